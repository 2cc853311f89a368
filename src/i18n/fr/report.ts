/*
 * Provides the French text for reporting content: the user picks the element concerned, then a
 * problem, and can add details.
 */
import type { Namespace } from '../texts';

/**
 * Each choice shows a French label but carries an English value, so picking Contenu sexuel yields
 * Sexual content. Translate labels only; a changed value would no longer equal the one code
 * expects.
 */
export default {
  pageTitle: { label: 'Signaler' },
  submitButton: { label: 'Envoyer' },
  content: { placeholder: 'Précisez votre signalement' },
  surfaceLabel: "Sélectionnez l'élément à signaler",
  problemLabel: 'Sélectionnez un problème à signaler',
  problems: [
    { label: 'Contenu sexuel', value: 'Sexual content' },
    { label: 'Suicide ou automutilation', value: 'Suicide or self-harm' },
    { label: 'Sécurité des enfants', value: 'Child safety' },
    { label: 'Propos haineux et discrimination', value: 'Hate speech and discrimination' },
    { label: 'Autre problème', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Image', value: 'Image' },
    { label: 'Nom/Accroche', value: 'Name/Tagline' },
    { label: "Message d'accueil", value: 'Greeting' },
    { label: 'Messages', value: 'Messages' },
    { label: 'Autres', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
