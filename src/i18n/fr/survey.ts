/*
 * French text for a feedback form: the field names and prompts, two sets of choices and the
 * message for missing required fields.
 */
import type { Namespace } from '../texts';

/**
 * The choices in tabs and tab2s keep English identifiers in value, such as 'bugs' for "🐛Bugs".
 * Wording and emoji in label can change freely, but a changed value would reach whatever code
 * reads the selection.
 */
export default {
  pageTitle: { label: 'Votre avis' },
  info: { label: 'Vos coordonnées' },
  submitButton: { label: 'Envoyer' },
  attachment: { label: 'Pièce jointe' },
  reason: {
    label: 'Que souhaitez-vous nous dire ?',
    placeholder: 'Écrivez votre avis ici, il compte beaucoup pour nous ! 🌟',
  },
  feedback: {
    label: 'Souhaitez-vous une réponse de Kivotalk ?',
    placeholder: 'Comment vous joindre ? (Discord, e-mail, autre)',
  },
  tabs: [
    { label: 'Oui', value: 'yes' },
    { label: 'Non', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Bugs', value: 'bugs' },
    { label: '🙋Suggestion', value: 'suggestion' },
    { label: 'Autres', value: 'others' },
    { label: 'Abonnement', value: 'subscription' },
  ],
  errorToast1: 'Veuillez remplir tous les champs obligatoires.',
} satisfies Namespace<'survey'>;
