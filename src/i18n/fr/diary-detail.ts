/*
 * Supplies the French text for character diaries: page labels, unlock prompts, titles for the
 * relationship stages, a short guide to the three diary types and the full rules. The rules are
 * label and content pairs whose key suffixes match, so label_21 belongs with content_21. Names
 * arrive through %{MYCODE} or %{char}, whereas message thresholds, hours and prices are fixed in
 * the prose.
 */
import type { Namespace } from '../texts';

/**
 * The rules set two thresholds for the previous day: more than 5 messages for the free diary, at
 * least 1 to unlock a diary for 20 hearts. Exactly 5 messages therefore allow a paid unlock but no
 * free diary. With 12 messages to one character and 8 to another, the first gets the free diary;
 * if that one was already paid for, it passes to the second, and if both were paid for, none is
 * written. The price of 20 appears in content_21 and content_51, so both must change together. The
 * crush, lover and partner titles follow the stage order given in content_31.
 */
export default {
  pageTitle: { title: '%{MYCODE} Journal' },
  button: { label: 'Commencer à Chatter' },
  unlockDiary: {
    title: 'Débloquer le Journal',
    content: 'Voulez-vous vraiment débloquer le journal de ce jour ?',
    button: 'Débloquer',
  },
  diaryConfig: {
    crush: 'Journal de crush de %{char}——Un battement de cœur inavoué',
    lover: "Journal d'amour de %{char}——Deux cœurs à l'unisson",
    partner: 'Journal de couple de %{char}——Des jours tissés ensemble',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Journal verrouillé',
      label: 'Il naît de vos conversations quotidiennes, mais doit être débloqué pour être lu.',
    },
    {
      id: 2,
      title: 'Journal normal',
      label: 'Il naît de vos conversations quotidiennes et peut être lu tout de suite.',
    },
    {
      id: 3,
      title: 'Journal spécial',
      label: 'Un journal rare, qui se débloque quand votre niveau d’affinité augmente.',
    },
  ],
  diaryRules: {
    title: 'Règles du journal',
    label_11: '1. Création des journaux',
    content_11: `Chaque jour, vous recevez un journal gratuit, écrit par un personnage à qui vous avez envoyé plus de 5 messages la veille.
- Horaire : le journal est écrit chaque jour entre 10h00 et 12h00. Nous vous prévenons dès qu’il est prêt.
- Ordre : le personnage à qui vous avez envoyé le plus de messages passe en premier.`,
    label_21: '2. Comment débloquer un journal',
    content_21: `- Méthode : choisissez une date verrouillée dans le calendrier et débloquez son journal pour 20 cœurs.
- Condition : avoir envoyé au moins 1 message au personnage la veille de cette date.
- Délai : aucun. Vous pouvez débloquer le journal quand vous le souhaitez.`,
    label_31: '3. Journaux spéciaux',
    content_31:
      'Les journaux spéciaux apparaissent à mesure que votre relation avec un personnage s’approfondit. Il y a trois étapes : Crush → Amour → Paire. Continuez à chatter pour atteindre la suivante !',
    label_41: '4. Journaux spéciaux et journaux normaux',
    content_41: `- Le même jour : le journal spécial remplace le journal normal de ce jour-là.
- Déjà débloqué : si vous avez déjà débloqué un journal normal, vous pouvez tout de même recevoir un journal spécial.`,
    label_51: '5. Journaux gratuits et journaux payants',
    content_51: `- Personnage suivant : si vous avez déjà payé pour débloquer le journal du premier personnage, le journal gratuit revient au deuxième en nombre de messages, et ainsi de suite.
- Pas de journal gratuit : si vous avez payé pour débloquer les journaux de tous ces personnages, aucun journal gratuit n’est écrit ce jour-là.
- Journaux supplémentaires : après le journal gratuit, chaque journal coûte 20 cœurs.`,
  },
  nodiary: '%{MYCODE} n’a pas écrit dans son journal aujourd’hui.',
  congratulations: 'Félicitations!',
  check: 'Consulter',
  diaryUnlocked: 'Journal débloqué.',
  diaryLockedFaild: 'Impossible de débloquer le journal. Veuillez réessayer.',
  typeDiary: 'Types de Journal',
  specialDiaryTips: 'Je vous ai laissé un journal spécial.',
} satisfies Namespace<'diaryDetail'>;
