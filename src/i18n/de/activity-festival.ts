/*
 * German texts of the Valentine's Day event, in which a character's interview can be watched, from
 * the rules to the afterword.
 */
import type { Namespace } from '../texts';

/**
 * The rules are one template literal, so its line breaks belong to the text and its lines start at
 * the margin to keep indentation out of it. The event period is written out there without
 * placeholders and has to be changed by hand in each language.
 */
export default {
  rules: {
    title: 'Valentinstags-Event',
    content: `Was würde dein Lieblingscharakter in einem Interview zum Valentinstag verraten? Zehn Fragen, zehn Antworten direkt aus dem Herzen!

1. Eventzeitraum: 13.02. – 25.02. Während des Events kannst du das Interview eines Charakters kostenlos ansehen.
2. Angesehene Interviews werden gespeichert. Wähle denselben Charakter, um sein Interview noch einmal anzusehen.
3. Nach dem Event kannst du keine neuen Interviews mehr freischalten, die freigeschalteten aber weiterhin ansehen.`,
    button: 'Verstanden',
  },
  pageTitle: 'Valentins-Straßeninterview',
  interviewee: 'Im Interview',
  view: 'Ansehen',
  activityActive: 'Chatte mit mindestens einem Charakter, um sein Interview zu sehen.',
  activityEnd: 'Dieses Event ist beendet. Freu dich auf das nächste!',
  interviewTime: 'Zeit des Interviews:',
  interviewLocation: 'Ort des Interviews:',
  interviewInterviewee: 'Im Interview:',
  selectCharacter: 'Charakter wählen',
  confirmBtn: 'Bestätigen',
  afterword: 'Nachwort',
} satisfies Namespace<'activityFestival'>;
