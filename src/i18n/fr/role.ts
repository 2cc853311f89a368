/*
 * Supplies the French text for a character's page and for the identity card that can be saved or
 * shared from it. The default export is a plain object with no logic, so screens read strings from
 * it by key. The import is type-only and leaves nothing behind at run time.
 */
import type { Namespace } from '../texts';

/**
 * {{name}} in similarRoles and shareMessage is a slot for the character's name and has to survive
 * translation letter for letter: with the name Léon, similarRoles reads "Ceux qui aiment Léon
 * aiment aussi…". The idCardLabels are capitalised in the text itself. In idCardModal the toast
 * strings come in title and subtitle pairs for three outcomes: photo access still needed, card
 * saved, and saving failed. Edit both halves of a pair together.
 */
export default {
  submitButton: { label: 'Commencer à Chatter' },
  comment: {
    label: 'Aucun commentaire pour le moment.',
    label2: 'Lancez la discussion en donnant votre avis !',
  },
  shareButton: { labelIDCard: "Carte d'identité", labelLink: 'Lien' },
  idCardLabels: { name: 'NOM', gender: 'GENRE', creator: 'CRÉATEUR', date: 'CRÉÉ LE', unknown: 'Anonyme' },
  idCardModal: {
    toastPermissionTitle: 'Autorisation requise',
    toastPermissionSubtitle:
      "Appuyez ici pour autoriser l'accès aux photos et enregistrer la carte d'identité.",
    toastSaveTitle: 'Enregistrée dans la galerie',
    toastSaveSubtitle: "Partagez votre carte d'identité quand vous voulez !",
    toastSaveErrorTitle: "Échec de l'enregistrement",
    toastSaveErrorSubtitle: 'Veuillez réessayer plus tard.',
    title: 'Félicitations !',
    subtitle: 'Votre personnage a été créé !',
    description: "Voici la carte d'identité unique de votre personnage. Partagez-la avec vos amis !",
    shareDescription: 'Faites découvrir ce personnage autour de vous !',
    saveButton: 'Enregistrer',
  },
  blocked: 'Vous avez bloqué le créateur de ce personnage',
  collectSuccess: 'Ajouté aux favoris',
  uncollectSuccess: 'Retiré des favoris',
  similarRoles: 'Ceux qui aiment {{name}} aiment aussi…',
  createdOn: 'Créé le',
  bannedRole: 'Ce personnage a été banni.',
  deleteRole: 'Ce personnage a été supprimé.',
  privateRole: 'Ce personnage est désormais privé.',
  shareBy: 'Partager le personnage par',
  shareMessage: 'Venez chatter avec {{name}} sur Kivotalk !',
  shareTitle: 'Partager',
  creator_note: 'Note du créateur',
  backstory: 'Contexte',
} satisfies Namespace<'role'>;
