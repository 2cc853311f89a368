/*
 * German texts of the first steps in the app: gender and age, preferred characters, and the
 * request to turn on notifications.
 */
import type { Namespace } from '../texts';

/**
 * The gender values are the numbers 2, 1 and 3 in display order, so they must move together with
 * their labels and never be renumbered by position. label3 ends in a blank because a screen puts
 * it right beside something else; the catalogue test checks that blank, and an editor that trims
 * the string would break it.
 */
export default {
  gender: [
    { label: '👨 Männlich', value: 2, show: 'Männlich', display: '👨 Männlich' },
    { label: '👩 Weiblich', value: 1, show: 'Weiblich', display: '👩 Weiblich' },
    { label: '🤖 Divers', value: 3, show: 'Divers', display: '🤖 Divers' },
  ],
  yourGender: 'Ihr Geschlecht',
  yourAge: 'Ihr Alter',
  genderIntro:
    'Empfehlungen und Nutzungsmöglichkeiten für Minderjährige sind streng eingeschränkt; alle NSFW-Inhalte und sonstigen unangemessenen Inhalte sind für sie gesperrt.',
  buttonContinue: 'Weiter',
  buttonStart: 'Jetzt starten',
  buttonSetting: 'Einstellungen öffnen',
  buttonSkip: 'Überspringen',
  charaterLove: 'Welche Charaktertypen interessieren dich auf Kivotalk?',
  label1: 'Nichts mehr verpassen',
  label2: 'Aktiviere Benachrichtigungen in den Einstellungen, damit du keine Nachricht der Bots verpasst',
  label3: 'Entdecke über ',
  label4: 'Charaktere, die dich',
  label5: 'interessieren könnten',
  label10: 'Wähle 1–4 Typen.',
  toastError: 'Bitte wähle dein Geschlecht',
  toastErrorInterestGender: 'Bitte wähle, welches Geschlecht dich interessiert',
  toastErrorInterestCharacter: 'Bitte wähle die Charaktertypen, die dir gefallen',
  likes: 'Welche Charaktere bevorzugst du?',
  likesDescription:
    'Du kannst mehrere auswählen. Auf der Startseite empfehlen wir dir Charaktere des Geschlechts, das dich interessiert.',
} satisfies Namespace<'boarding'>;
