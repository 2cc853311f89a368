/*
 * French texts for a Valentine's Day event in which users unlock interviews with characters. They
 * cover the rules popup, character selection, the interview's details and the messages for a
 * running or finished event.
 */
import type { Namespace } from '../texts';

/**
 * The event dates 13.02 – 25.02 are literal text in the rules. Labels such as interviewTime
 * already end in a colon, so displaying code should not add another.
 */
export default {
  rules: {
    title: 'Événement spécial Saint-Valentin',
    content: `Que dirait votre personnage préféré dans une interview de la Saint-Valentin — dix questions, et des réponses qui viennent droit du cœur ?

1. Période de l'événement (13.02 – 25.02) : pendant cette période, chaque utilisateur peut voir gratuitement l'interview d'un personnage.
2. Toute interview consultée est enregistrée. Choisissez le même personnage pour la revoir.
3. Après l'événement, vous ne pourrez plus débloquer de nouvelles interviews, mais celles déjà débloquées resteront accessibles.`,
    button: 'Compris',
  },
  pageTitle: 'Interview de rue de la Saint-Valentin',
  interviewee: 'Personne interviewée',
  view: 'Voir',
  activityActive: 'Chattez avec au moins un personnage pour voir son interview.',
  activityEnd: 'Cet événement est terminé. Rendez-vous au prochain !',
  interviewTime: "Date de l'interview:",
  interviewLocation: "Lieu de l'interview:",
  interviewInterviewee: 'Personne interviewée:',
  selectCharacter: 'Sélectionnez un personnage',
  confirmBtn: 'Confirmer',
  afterword: 'Le mot de la fin',
} satisfies Namespace<'activityFestival'>;
