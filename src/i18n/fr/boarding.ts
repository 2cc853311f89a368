/*
 * French texts for an onboarding flow that asks for gender, age and character preferences, then
 * invites the user to enable notifications. Validation toasts cover the choices left unselected.
 */
import type { Namespace } from '../texts';

/**
 * Gender values are numeric codes that don't follow the list order: Homme is 2, Femme 1 and Autres
 * 3. Here label and display carry the emoji while show leaves it out. label3, label4 and label5
 * read as one sentence, and the trailing space in label3 separates 'de' from 'personnages'. The
 * range of 1 to 4 types is literal text in label10.
 */
export default {
  gender: [
    { label: '👨 Homme', value: 2, show: 'Homme', display: '👨 Homme' },
    { label: '👩 Femme', value: 1, show: 'Femme', display: '👩 Femme' },
    { label: '🤖 Autres', value: 3, show: 'Autres', display: '🤖 Autres' },
  ],
  yourGender: 'Votre genre',
  yourAge: 'Votre âge',
  genderIntro:
    'Les contenus recommandés aux mineurs et les actions des mineurs sont strictement encadrés; tout contenu NSFW ou inapproprié leur est interdit.',
  buttonContinue: 'Continuer',
  buttonStart: 'Commencer',
  buttonSetting: 'Ouvrir les paramètres',
  buttonSkip: 'Passer',
  charaterLove: 'Quels types de personnages vous intéressent sur Kivotalk ?',
  label1: 'Recevez les notifications',
  label2: 'Activez les rappels dans les paramètres pour ne manquer aucun message des bots',
  label3: 'Découvrez plus de ',
  label4: 'personnages qui pourraient',
  label5: 'vous plaire',
  label10: 'Sélectionnez 1 à 4 types.',
  toastError: 'Veuillez sélectionner votre genre',
  toastErrorInterestGender: 'Veuillez sélectionner le genre qui vous intéresse',
  toastErrorInterestCharacter: 'Veuillez sélectionner les types de personnages que vous aimez',
  likes: 'Quels personnages préférez-vous ?',
  likesDescription:
    "Plusieurs choix sont possibles. Sur la page d'accueil, nous vous recommanderons des personnages du genre qui vous intéresse.",
} satisfies Namespace<'boarding'>;
