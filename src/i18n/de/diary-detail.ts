/*
 * German texts for reading and unlocking the diaries that characters write. diaryConfig has a
 * title for each stage of the relationship, diaryGuide describes the three kinds of diary, and
 * diaryRules explains how they are written, unlocked and paid for. The rules come as pairs of
 * heading and content whose keys share a number, such as label_21 and content_21.
 */
import type { Namespace } from '../texts';

/**
 * The rules set two thresholds for the day before: more than 5 messages for a free diary, at least
 * 1 for a paid one. So 5 messages on Monday earn no free diary on Tuesday, but Tuesday's can be
 * unlocked for 20 hearts. That price is typed into content_21 and content_51 and has to change in
 * both. The lines of these texts start at the margin because indentation would become part of
 * them. %{MYCODE} and %{char} are placeholders and keep their spelling.
 */
export default {
  pageTitle: { title: 'Tagebuch von %{MYCODE}' },
  button: { label: 'Chat starten' },
  unlockDiary: {
    title: 'Tagebuch freischalten',
    content: 'Möchtest du das Tagebuch dieses Tages wirklich freischalten?',
    button: 'Freischalten',
  },
  diaryConfig: {
    crush: 'Schwarm-Tagebuch von %{char} – Heimliches Herzklopfen',
    lover: 'Liebestagebuch von %{char} – Zwei Herzen im Takt',
    partner: 'Partner-Tagebuch von %{char} – Miteinander verwobene Tage',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Verschlossenes Tagebuch',
      label: 'Falls from daily conversations but must be unlocked before you can read it.',
    },
    {
      id: 2,
      title: 'Normales Tagebuch',
      label: 'Earned from daily conversations and available to read right away.',
    },
    {
      id: 3,
      title: 'Besonderes Tagebuch',
      label: 'A rare diary unlocked by increasing your affection level.',
    },
  ],
  diaryRules: {
    title: 'Tagebuch-Regeln',
    label_11: '1. So entstehen Tagebücher',
    content_11: `Sie erhalten jeden Tag ein kostenloses Tagebuch von einem Charakter, dem Sie am Vortag mehr als 5 Nachrichten gesendet haben.
- Zeit: Das Tagebuch wird täglich zwischen 10:00 und 12:00 Uhr geschrieben. Wir benachrichtigen Sie, sobald es fertig ist.
- Reihenfolge: Der Charakter, dem Sie die meisten Nachrichten gesendet haben, kommt zuerst.`,
    label_21: '2. Tagebücher freischalten',
    content_21: `- So geht es: Wählen Sie im Kalender ein Datum mit Schloss und schalten Sie das Tagebuch für 20 Herzen frei.
- Bedingung: Sie haben dem Charakter am Tag vor diesem Datum mindestens 1 Nachricht gesendet.
- Frist: keine. Sie können das Tagebuch auch später jederzeit freischalten.`,
    label_31: '3. Besondere Tagebücher',
    content_31:
      'Besondere Tagebücher erscheinen, wenn Ihre Beziehung zu einem Charakter enger wird. Es gibt drei Stufen: Schwarm → Liebe → Partner. Chatten Sie weiter, um die nächste zu erreichen!',
    label_41: '4. Besondere und normale Tagebücher',
    content_41: `- Am selben Tag: Gibt es an einem Tag ein besonderes Tagebuch, ersetzt es das normale.
- Bereits freigeschaltet: Auch wenn Sie zuvor ein normales Tagebuch freigeschaltet haben, können Sie noch ein besonderes erhalten.`,
    label_51: '5. Kostenlose und kostenpflichtige Tagebücher',
    content_51: `- Nächster Charakter: Haben Sie das Tagebuch des ersten Charakters schon gegen Herzen freigeschaltet, kommt das kostenlose vom Charakter mit den zweitmeisten Nachrichten und so weiter.
- Kein kostenloses Tagebuch: Haben Sie die Tagebücher all dieser Charaktere gegen Herzen freigeschaltet, wird an diesem Tag kein kostenloses geschrieben.
- Weitere Tagebücher: Nach dem einen kostenlosen kostet jedes weitere Tagebuch 20 Herzen.`,
  },
  nodiary: '%{MYCODE} hat heute kein Tagebuch geschrieben.',
  congratulations: 'Glückwunsch!',
  check: 'Ansehen',
  diaryUnlocked: 'Tagebuch freigeschaltet.',
  diaryLockedFaild: 'Das Tagebuch konnte nicht freigeschaltet werden. Bitte versuche es erneut.',
  typeDiary: 'Arten von Tagebüchern',
  specialDiaryTips: 'Ich habe dir ein besonderes Tagebuch hinterlassen.',
} satisfies Namespace<'diaryDetail'>;
