/*
 * Supplies the German wording for the form in which users create and edit characters, together
 * with ready-made templates for the public info and the personality. The templates and the status
 * example pass through indented while the object is being built, so readers of the object get
 * finished strings and no work is left for later. That is also why the helper must stand above the
 * export: a const cannot be used before its own line has run. Everything else is plain text, some
 * of it with %{...} tokens to be filled in when shown.
 */
import type { Namespace } from '../texts';

/** Indents every line after the first, the empty ones too. */
const indented = (text: string) => text.replace(/\n/g, '\n  ');

/**
 * Template lines begin at the left margin because indented adds the two spaces itself:
 * "[Größe]:\n[Beruf/Identität]:" becomes "[Größe]:\n  [Beruf/Identität]:", with the first line
 * left flush. Indenting them in the source would add to that. The avatar popup_content skips the
 * helper and carries its two spaces in the source. Brackets stay unescaped here, unlike in the
 * Markdown guide. Token names differ between similar messages: fieldLengthLimit expects propname,
 * errorToastLength expects field. With "Name" and 20 the latter reads "Name darf höchstens 20
 * Zeichen lang sein". Only the labels under privacySetting are German; public and private are
 * fixed values.
 */
export default {
  pageEditTitle: { label: 'Charakter bearbeiten' },
  pageCreateTitle: { label: 'Charakter erstellen' },
  basicSettings: {
    label: 'Grundeinstellungen',
    name: { label: 'Name', placeholder: 'Gib den Namen des Charakters ein' },
    avatar: {
      label: 'Avatar',
      popup_title: 'Avatar',
      popup_content: `
  Wähle bis zu 9 Bilder für den Avatar.
  Eines davon kannst du als Hauptbild festlegen.
  Bitte lade sie der Reihe nach hoch.
  Wir empfehlen das Seitenverhältnis 1:1.
  Achte darauf, dass die Bilder keine Urheberrechte verletzen.`,
    },
    gender: { label: 'Geschlecht' },
    tag: { label: 'Tag', placeholder: '+ Tag hinzufügen' },
    introduction: {
      label: 'Slogan',
      placeholder:
        'Schreib einen typischen Satz, der das Wesen des Charakters oder einen Moment voller Herzklopfen einfängt.',
    },
    creator_note: {
      label: 'Notiz des Erstellers',
      placeholder:
        'Erzähl, was dich inspiriert hat oder welches KI-Modell am besten zu diesem Charakter passt.',
    },
    privacySetting: {
      label: 'Sichtbarkeit',
      tabs: [
        { label: 'Öffentlich', value: 'public' },
        { label: 'Privat', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Sichtbarkeit',
      content: `Öffentliche Charaktere können als Empfehlung ausgewählt und mit 200 Nachrichten belohnt werden.
Wenn du einen empfohlenen Charakter löschen oder bearbeiten möchtest, wende dich bitte per E-Mail an Kivotalk.`,
    },
  },
  public_info: {
    label: 'Öffentliche Infos',
    placeholder: 'Schreib eine fesselnde Vorstellung, damit andere erfahren, wer dieser Charakter ist.',
    templates: [
      {
        label1: 'Kurzprofil',
        label2: 'Knappe Angaben und Stichwörter zeigen Spielern sofort das Wichtigste über den Charakter.',
        value: indented(`[Größe]:
[Beruf/Identität]:
[Sternzeichen]:
[Äußere Merkmale]:
[MBTI]:
[Geburtstag]:
[Welt des Charakters]:
[Beziehung zum Nutzer]:`),
      },
      {
        label1: 'Ausführliches Profil',
        label2:
          'Von den Eckdaten bis zu den Beziehungen: Gestalte die Seele deines Charakters in all ihren Facetten.',
        value: indented(`[Alter]:
-Genaues Alter oder Altersspanne:
-Lebensphase:

[Beruf/Identität]:
-Aktuelle Rolle:
-Selbstbild in dieser Rolle:

[Größe]:
-Wert:
-Wirkung auf andere:

[Sternzeichen]:
-Zeichen:
-Typische Eigenschaften des Zeichens:

[Äußere Merkmale]:
-Gesamterscheinung:
-Erster Eindruck:
-Besondere Merkmale:

[MBTI]:
-Typ:
-Gesprächsstil:

[Geburtstag]:
-Datum:
-Besondere Bedeutung:

[Welt des Charakters]:
-Welt oder Epoche:
-Alltägliche Umgebung:
-Lebensweise:
-Menschen im Umfeld:

[Beziehung zum Nutzer]:
-Aktuelle Beziehung:
-Umgang miteinander:`),
      },
    ],
  },
  opening_dialogue: {
    label: 'Eröffnungsdialog',
    backstory: {
      label: 'Vorgeschichte',
      placeholder:
        'Beschreibe die Zeit, den Ort und die Gefühle, die die erste Begegnung aufregend oder spannend machen.',
    },
    first_message: {
      label: 'Erste Nachricht',
      placeholder: 'Schreib den ersten Satz so, wie ihn nur dieser Charakter sagen würde.',
    },
    status_bar: {
      label: 'Status',
      placeholder: indented(`Liste auf, was bei jeder Nachricht erscheinen soll, zum Beispiel:

Date: YYYY/MM/DD
Inner Thoughts: was der Charakter gerade denkt
Outfit: was der Charakter trägt`),
      label1: 'Vor der Nachricht',
      label2: 'Nach der Nachricht',
      popup_title: 'Status',
      popup_content:
        'Mit der Statusleiste ergänzt die KI am Ende (oder Anfang) jeder Nachricht automatisch Angaben zur Situation, damit die Geschichte stimmig bleibt. Bitte schreibe im „Befehlsformat“ statt in Fließtext und gib klar an, wer gemeint ist.',
    },
  },
  advanced_settings: {
    label: 'Erweiterte Einstellungen',
    npc_label2: 'Neben-NPC',
    npc_btn: 'Neuer NPC',
    npc_label3: 'Gib den Namen des NPCs ein',
    npc_label4: 'Beschreibe die Eigenschaften des NPCs und seine Beziehung zur Hauptfigur.',
    npc_name: 'NPC Name',
    npc_content: 'NPC Content',
    npc_popup_title: 'Neben-NPC',
    npc_popup_content:
      'NPCs sind wichtige Nebenfiguren. Du kannst sie als beste Freunde, Rivalen, treue Diener oder geheimnisvolle Wegbegleiter anlegen.',
    other_info_label: 'Weitere Infos',
    other_info_btn: 'Neue Info',
    info_label: 'Info',
    other_info_label2: 'Titel der neuen Kategorie',
    other_info_label3: 'Gib hier die Einzelheiten an.',
    other_info_name: 'Other Info Name',
    other_info_content: 'Other Info Content',
    user_persona_label: 'Persona des Nutzers',
    user_persona_placeholder: 'Beschreibe die Kategorie genauer, um der Geschichte mehr Tiefe zu geben.',
    user_persona_popup_title: 'Persona des Nutzers',
    user_persona_popup_content:
      'Hier legst du fest, wer der Nutzer aus Sicht des Charakters ist. Der Charakter verhält sich dann entsprechend.',
    speaking_style_label: 'Sprechweise',
    speaking_style_placeholder: 'Beschreibe, wie der Charakter spricht.',
    life_experience_label: 'Lebenserfahrung',
    life_experience_placeholder:
      'Beschreibe wichtige Erlebnisse, die das Weltbild des Charakters geprägt haben.',
  },
  personality: {
    label: 'Persönlichkeit',
    placeholder: 'Beschreibe, wie der Charakter denkt, fühlt und mit anderen umgeht.',
    templates: [
      {
        label1: 'Einfache Persönlichkeit',
        label2:
          'Konzentriert sich auf die wichtigsten Wesenszüge und nennt klare Vorlieben und Abneigungen des Charakters.',
        value: indented(`[Stichwörter zum Wesen]:

[Umgang mit Gefühlen]:

[Vorlieben]:

[Abneigungen]:

[Reizvolle Gegensätze]:

[Heimliche Gewohnheiten]:

[Auslöser für Herzklopfen]:`),
      },
      {
        label1: 'Ausführliche Persönlichkeit',
        label2:
          'Vom Umgang mit Gefühlen bis zu heimlichen Eigenheiten: So entsteht ein fesselnder Charakter.',
        value: indented(`[Wesenskern]:
-Nach außen:
-Tief im Inneren:
-Übliches Verhalten:

[Umgang mit Gefühlen]:
-Wie Gefühle gezeigt werden:
-Was das Herz braucht:
-Wie schnell Nähe entsteht:

[Vorlieben]:
-Verhaltensweisen:
-Dinge:
-Situationen:

[Abneigungen]:
-Verhaltensweisen:
-Dinge:
-Situationen:

[Reizvolle Gegensätze]:
-Bild nach außen:
-Wahres Ich:
-Grund für den Gegensatz:

[Heimliche Eigenheiten]:
-Private Gewohnheiten:
-Zeigt sich erst bei Vertrautheit:

[Auslöser für Herzklopfen]:
-Verhalten:
-Worte:
-Situationen:`),
      },
    ],
  },
  button: { gotIt: 'Verstanden' },
  subTitle: { firstMessage: 'Erste Nachricht', publicInfo: 'Öffentliche Infos' },
  toast: {
    notEmpty: 'Bitte fülle alle Pflichtfelder aus.',
    avatarUploading: 'Der Avatar wird hochgeladen, bitte warte kurz …',
  },
  publicSetting: {
    public:
      'Sobald dein Charakter öffentlich ist, können ihn alle sehen und mit ihm chatten.\n\rWenn du ihn löschst, können Nutzer, die mit ihm gechattet haben, den Chatverlauf weiterhin sehen.',
    private: 'Mach deinen Charakter öffentlich: Wird er als Empfehlung ausgewählt, erhältst du 200 Herzen.',
  },
  remainToast: {
    title: 'Änderungen speichern?',
    content: 'Du hast ungespeicherte Änderungen. Möchtest du die Seite wirklich verlassen?',
    button1: 'Verwerfen',
    button2: 'Speichern',
  },
  draftConfirm: { title: 'Als Entwurf speichern?', yes: 'Ja', no: 'Nein' },
  updateToast: {
    title: 'Charakter aktualisieren',
    label1: 'Änderungen an öffentlichen Charakteren gelten sofort für alle Nutzer.',
    label2: 'Bei einem empfohlenen Charakter werden deine Änderungen zuerst geprüft.',
    button1: 'Verstanden',
  },
  template: 'Vorlage',
  button3: 'Aktualisieren',
  button4: 'Erstellen',
  postFailed: 'Der Dienst ist gestört. Versuche es später erneut.',
  draftSaveSuccess: 'Deine Änderungen wurden gespeichert.',
  deleteFirstMessageToast: 'Die erste Nachricht kannst du nicht löschen.',
  fieldLengthLimit: ' %{propname} darf höchstens %{length} Zeichen lang sein',
  errorToast: '%{field} darf nicht leer sein',
  errorToastLength: '%{field} darf höchstens %{length} Zeichen lang sein',
  applyBtn: 'Anwenden',
} satisfies Namespace<'ugc'>;
