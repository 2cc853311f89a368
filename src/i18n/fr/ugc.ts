/*
 * Supplies the French text for the form that creates or edits a character. The nested groups
 * follow the sections of the form, from basic settings through public information, opening
 * dialogue and advanced settings to personality; the flat keys and toasts after them cover saving,
 * drafts and validation. Besides labels and hints, it carries the starter text of the templates,
 * so some strings here are content for the user to complete and not just interface wording. The
 * guide in ugc-guide.ts refers to many of these labels by name, including the limit of 9 avatar
 * images.
 */
import type { Namespace } from '../texts';

/**
 * In a templates entry, label1 is the name, label2 the description and value the text to fill in;
 * value opens right after the backtick, so it has no leading blank line, while popup_content of
 * the avatar does begin with one. Slot names differ between messages: fieldLengthLimit takes
 * propname and length, errorToastLength takes field and length. With field "Nom" and length 20,
 * the latter reads "Le champ « Nom » ne peut pas dépasser 20 caractères". The keys of
 * publicSetting, public and private, mirror the values of the privacySetting tabs. subTitle
 * repeats two section labels, so rename them together.
 */
export default {
  pageEditTitle: { label: 'Modifier le personnage' },
  pageCreateTitle: { label: 'Créer un personnage' },
  basicSettings: {
    label: 'Paramètres de base',
    name: { label: 'Nom', placeholder: 'Saisissez le nom du personnage' },
    avatar: {
      label: 'Avatar',
      popup_title: 'Avatar',
      popup_content: `
Sélectionnez jusqu'à 9 images pour l'avatar ; l'une d'elles peut servir d'image principale.
Veuillez les importer dans l'ordre.
Le format 1:1 est recommandé.
Vérifiez que les images importées n'enfreignent aucun droit d'auteur.`,
    },
    gender: { label: 'Genre' },
    tag: { label: 'Tag', placeholder: '+ Ajouter un tag' },
    introduction: {
      label: 'Accroche',
      placeholder:
        "Écrivez une phrase marquante qui résume l'essence du personnage ou un moment qui fait battre le cœur.",
    },
    creator_note: {
      label: 'Note du créateur',
      placeholder: "Parlez de votre inspiration, ou du modèle d'IA qui convient le mieux à ce personnage.",
    },
    privacySetting: {
      label: 'Confidentialité',
      tabs: [
        { label: 'Public', value: 'public' },
        { label: 'Privé', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Confidentialité',
      content: `Les personnages publics peuvent être recommandés et rapporter une récompense de 200 messages.
Pour supprimer ou modifier un personnage recommandé, veuillez contacter Kivotalk par e-mail.`,
    },
  },
  public_info: {
    label: 'Informations publiques',
    placeholder: 'Rédigez une présentation captivante pour faire découvrir ce personnage.',
    templates: [
      {
        label1: 'Profil de base',
        label2: 'Des informations concises et des tags pour que les joueurs cernent aussitôt le personnage.',
        value: `[Taille] :
[Métier/Identité] :
[Signe astrologique] :
[Traits physiques] :
[MBTI] :
[Anniversaire] :
[Univers du personnage] :
[Relation avec le joueur] :`,
      },
      {
        label1: 'Profil détaillé',
        label2:
          "Des informations de base aux liens affectifs, façonnez toutes les facettes de l'âme de votre personnage.",
        value: `[Âge] :
-Âge réel ou approximatif :
-Étape de la vie :

[Métier/Identité] :
-Rôle actuel :
-Regard porté sur ce rôle :

[Taille] :
-Valeur :
-Impression donnée :

[Signe astrologique] :
-Signe :
-Traits hérités du signe :

[Traits physiques] :
-Allure générale :
-Première impression :
-Signes particuliers :

[MBTI] :
-Type :
-Façon de parler :

[Anniversaire] :
-Date :
-Signification particulière :

[Univers du personnage] :
-Monde ou époque :
-Cadre quotidien :
-Mode de vie :
-Entourage :

[Relation avec le joueur] :
-Relation actuelle :
-Dynamique à deux :`,
      },
    ],
  },
  opening_dialogue: {
    label: "Dialogue d'ouverture",
    backstory: {
      label: 'Contexte',
      placeholder:
        'Décrivez le moment, le lieu et les émotions qui rendent la première rencontre palpitante ou tendue.',
    },
    first_message: {
      label: 'Premier message',
      placeholder: 'Écrivez la première réplique du personnage, avec le ton qui lui est propre.',
    },
    status_bar: {
      label: 'Statut',
      placeholder: `Indiquez ce qui accompagne chaque message, par exemple :

Date : AAAA/MM/JJ
Pensées intimes : ce que pense le personnage
Tenue : ce que porte le personnage`,
      label1: 'Avant le message',
      label2: 'Après le message',
      popup_title: 'Statut',
      popup_content:
        "La barre de statut permet à l'IA de générer automatiquement des informations sur la situation à la fin (ou au début) de chaque message, pour renforcer la continuité de l'histoire.",
    },
  },
  advanced_settings: {
    label: 'Paramètres avancés',
    npc_label2: 'PNJ secondaire',
    npc_btn: 'Nouveau PNJ',
    npc_label3: 'Saisissez le nom du PNJ',
    npc_label4: 'Décrivez les traits du PNJ et sa relation avec le personnage principal.',
    npc_name: 'Nom du PNJ',
    npc_content: 'Description du PNJ',
    npc_popup_title: 'PNJ secondaire',
    npc_popup_content:
      'Les PNJ sont des personnages secondaires clés. Leurs traits nourrissent des échanges immersifs à plusieurs et de riches conflits émotionnels.',
    other_info_label: 'Autres informations',
    other_info_btn: 'Nouvelle information',
    info_label: 'Information',
    other_info_label2: 'Titre de la catégorie à ajouter',
    other_info_label3: 'Donnez ici tous les détails.',
    other_info_name: "Titre de l'information",
    other_info_content: "Contenu de l'information",
    user_persona_label: "Persona de l'utilisateur",
    user_persona_placeholder: "Détaillez cette catégorie pour donner de la profondeur à l'histoire.",
    user_persona_popup_title: "Persona de l'utilisateur",
    user_persona_popup_content:
      "Il définit l'utilisateur du point de vue du personnage, qui se comportera en conséquence.",
    speaking_style_label: 'Façon de parler',
    speaking_style_placeholder:
      "Décrivez la façon de parler du personnage. Par exemple : bref et froid en public, mais doux et taquin en tête-à-tête avec l'utilisateur.",
    life_experience_label: 'Parcours de vie',
    life_experience_placeholder: 'Racontez les grands événements qui ont forgé sa vision du monde.',
  },
  personality: {
    label: 'Personnalité',
    placeholder: 'Décrivez ce que le personnage pense et ressent, et comment il traite les autres.',
    templates: [
      {
        label1: 'Personnalité simple',
        label2: "Se concentre sur les traits essentiels du personnage, ce qu'il aime et ce qu'il n'aime pas.",
        value: `[Mots-clés de la personnalité] :

[Comportement affectif] :

[Aime] :

[N'aime pas] :

[Contrastes charmants] :

[Habitudes cachées] :

[Ce qui fait battre son cœur] :`,
      },
      {
        label1: 'Personnalité détaillée',
        label2: 'Des élans du cœur aux petites manies secrètes, créez un personnage captivant.',
        value: `[Personnalité profonde] :
-En apparence :
-Au fond :
-Comportement habituel :

[Comportement affectif] :
-Façon de montrer ses sentiments :
-Besoins affectifs :
-Rythme du rapprochement :

[Aime] :
[N'aime pas] :
[Contrastes charmants] :
[Manies cachées] :
[Ce qui fait battre son cœur] :`,
      },
    ],
  },
  button: { gotIt: 'Compris' },
  subTitle: { firstMessage: 'Premier message', publicInfo: 'Informations publiques' },
  toast: {
    notEmpty: 'Veuillez remplir tous les champs obligatoires.',
    avatarUploading: "Importation de l'avatar en cours, veuillez patienter...",
  },
  publicSetting: {
    public:
      "Une fois public, votre personnage est visible de tous et tout le monde peut chatter avec lui.\n\rSi vous le supprimez, les utilisateurs qui ont chatté avec lui pourront toujours consulter l'historique des conversations.",
    private: "Rendez votre personnage public : s'il est recommandé, vous gagnez 200 cœurs.",
  },
  remainToast: {
    title: 'Enregistrer les modifications ?',
    content: 'Certaines modifications ne sont pas enregistrées. Voulez-vous vraiment quitter ?',
    button1: 'Abandonner',
    button2: 'Enregistrer',
  },
  draftConfirm: { title: 'Enregistrer dans les brouillons ?', yes: 'Oui', no: 'Non' },
  updateToast: {
    title: 'Mettre à jour le personnage',
    label1: "Les modifications d'un personnage public s'appliquent immédiatement pour tous les utilisateurs.",
    label2:
      "S'il s'agit d'un personnage recommandé, vos modifications seront examinées et ne seront visibles qu'une fois approuvées.",
    button1: 'Compris',
  },
  template: 'Modèle',
  button3: 'Mettre à jour',
  button4: 'Créer',
  postFailed: 'Erreur du service. Veuillez réessayer plus tard.',
  draftSaveSuccess: 'Vos modifications ont été enregistrées.',
  deleteFirstMessageToast: 'Vous ne pouvez pas supprimer le premier message.',
  fieldLengthLimit: '%{propname} : %{length} caractères maximum',
  errorToast: 'Le champ « %{field} » ne peut pas être vide',
  errorToastLength: 'Le champ « %{field} » ne peut pas dépasser %{length} caractères',
  applyBtn: 'Appliquer',
} satisfies Namespace<'ugc'>;
