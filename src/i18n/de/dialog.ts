/*
 * German texts of the app's dialogs, one group for each, from rating the app and entering codes to
 * deleting an account. Inside a group, numbered labels and buttons are told apart only by their
 * keys. Swapping two of them still passes the type check but puts the words in the wrong place,
 * which matters most where one button cancels and the other deletes. Some sentences are split over
 * several labels and have to be translated together.
 */
import type { Namespace } from '../texts';

export default {
  appStore: {
    title: 'Gefällt dir Kivotalk?',
    subTitle: '!Deine Meinung ist uns wichtig',
    giveFeedback: 'Feedback geben',
    rate5Stars: '5 Sterne geben',
  },
  picker: { button1: 'Abbrechen', button2: 'Bestätigen' },
  newVersion: { button1: 'Jetzt aktualisieren', button2: 'Später' },
  chatBrank: {
    title: 'Neuen Chat starten?',
    label1: 'Der Verlauf eines Charakters ist auf 3 Einträge begrenzt. Für mehr wechsle zum',
    label2: 'Kivotalk Pro- oder Ultra-Abo',
    label3: '. Tippe unten auf die Schaltfläche, um die Abos zu sehen.',
    button1: 'Nein, danke',
    button2: 'Abo upgraden',
    label4: 'Der Verlauf eines Charakters ist auf 3 Gespräche begrenzt.',
    button3: 'Verstanden',
  },
  chatContext: {
    title: 'Für Pro- und Ultra-Nutzer',
    label1: 'Nur mit einem ',
    label2: 'Kivotalk Pro- oder Ultra-Abo',
    label3: ' kannst du diese Funktionen nutzen. Tippe unten auf die Schaltfläche, um dein Abo zu sehen.',
    button1: 'Nein, danke',
    button2: 'Abo upgraden',
  },
  chatHistoryDelete: {
    title: 'Chatverlauf löschen',
    label1:
      'Beim Löschen gehen Erinnerungen, Affinität und Verlauf verloren. Möchtest du diese Nachrichten wirklich löschen?',
    button1: 'Nein',
    button2: 'Löschen',
  },
  chatSettings: {
    title: 'Antwortlänge und Gedächtnis',
    label1: 'Maximale Antwortlänge',
    label2:
      'So lang darf eine Antwort der KI höchstens sein. Mit einem höheren Limit kann dir die KI in einer Nachricht mehr erzählen.',
    label3: 'Maximale Antwortlänge',
    label4:
      'So viel von deinem bisherigen Gespräch merkt sich die KI. Mit einem größeren Gedächtnis kann sie auf ältere Nachrichten zurückkommen.',
  },
  deleteAccount: {
    title: 'Bist du sicher?',
    label1: 'Dies lässt sich nicht rückgängig machen.',
    label2: 'Du verlierst alle Kontodaten, darunter Charaktere, Chatverlauf, Follower usw.',
    label3: 'Gib zur Bestätigung deine Nutzer-ID ein (du kannst sie in den Kontoeinstellungen kopieren)',
    label4: 'Hinweis: Nach dem Löschen kann dasselbe Konto 7 Tage lang nicht neu registriert werden.',
    button1: 'Abbrechen',
    button2: 'Konto löschen',
    placeholder: 'Deine Nutzer-ID',
    errorToast1: 'Bitte gib deine Nutzer-ID ein',
  },
  inviteCode: {
    title: 'Einladungscode eingeben',
    label1: 'Gib den Einladungscode ein, den du erhalten hast.',
    label2: 'Jeder Nutzer kann nur einmal eingeladen werden.',
    button1: 'Bestätigen',
  },
  chatReset: {
    title: 'Chat zurücksetzen',
    label1:
      'Beim Zurücksetzen werden alle Erinnerungen, die Affinität und der Verlauf gelöscht, und es gilt wieder Ihre Standard-Persona. Möchten Sie den Chat wirklich zurücksetzen?',
    button1: 'Nein',
    button2: 'Zurücksetzen',
  },
  chatModal1: {
    title: 'Keine Herzen mehr.',
    label1: '',
    label2: 'Melde dich morgen für deine kostenlose Tagesbelohnung an oder kaufe Herzen, um weiterzuchatten.',
    button1: 'Mehr Herzen holen',
    button2: 'Zur Tagesbelohnung',
  },
  chatModal: {
    title: 'Keine Herzen mehr 😭',
    label1: 'Hol dir neue Herzen! ✨',
    button1: 'Mehr Herzen holen',
  },
  affinity: {
    affinity: '❤️‍🔥Affinität',
    beta: 'Beta',
    label: 'Deine Worte verändern die Stimmung des Charakters und seine Zuneigung zu dir',
    chatButton: 'Fertig',
    label2: '❤️Affinität',
    label3: 'Der Charakter reagiert je nach Stimmung mit Emojis auf deine Worte',
    label4: 'Schön, dich kennenzulernen',
  },
  messageEdit: { button1: 'Abbrechen', button2: 'Bearbeiten' },
  mentionPopup: {
    button: 'Bestätigen',
    label1: 'Wen möchtest du mit @ erwähnen?',
    label2: 'Wen du mit @ erwähnst, der antwortet garantiert auf deinen Beitrag.',
  },
  checkAgeModal: {
    button: 'Bestätigen',
    title11: 'Hinweis zu Inhalten',
    label11:
      'Manche Inhalte können explizit sein und sind nur für Erwachsene bestimmt. Für Personen unter 18 sind sie nicht geeignet.',
    title22: 'Eingeschränkte Inhalte',
    label22: 'Wegen der Altersbeschränkung stehen dir manche Funktionen und Inhalte nicht zur Verfügung.',
    label33: 'So schützen wir Nutzer unter 18.',
    label44: 'Ich bin mindestens 18',
    label55: 'Indem du fortfährst, akzeptierst du die',
    label66: 'Nutzungsbedingungen ',
    label77: 'Nein, ich bin mindestens 18',
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: 'Hinweis zur Registrierung',
    label1: 'Dein früheres Konto wurde gelöscht. Bitte warte 7 Tage, bevor du dich erneut registrierst.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Geschenkcode eingeben',
    label1:
      'Geben Sie Ihren Geschenkcode ein. Folgen Sie uns auf {{link_discord}} oder {{link_x}}, um weitere Codes zu erhalten.',
    label2: 'Jeder Geschenkcode kann pro Nutzer nur einmal eingelöst werden.',
    button1: 'Bestätigen',
  },
} satisfies Namespace<'dialog'>;
