/*
 * Supplies the Italian text for creating and editing a character: section labels, placeholders,
 * help pop-ups, fill-in templates, toasts and confirmations. The form sections come first,
 * followed by buttons and the messages for saving, leaving with unsaved changes and failed
 * posting. Public information and personality each offer a short and a detailed template, where
 * label1 names it, label2 describes it and value is the skeleton to fill in. The guide in
 * ugc-guide.ts walks through the same sections and repeats many of these labels, so the two have
 * to be kept in step. Nothing is computed here; strings with %{...} slots are completed elsewhere.
 */
import type { Namespace } from '../texts';

/**
 * Template literals keep their line breaks, so each template field sits on its own line, and value
 * starts right after the backtick to avoid an empty first line; avatar.popup_content does begin
 * with a line break. Brackets are plain here, while the guide escapes the same ones for Markdown.
 * 'public' and 'private' are option values and stay untranslated. Slot names must survive editing:
 * with field 'Nome' and length 20, errorToastLength reads 'Nome non può superare i 20 caratteri'.
 * Strings containing an apostrophe use double quotes, since a bare apostrophe would end a
 * single-quoted one.
 */
export default {
  pageEditTitle: { label: 'Aggiorna Personaggio' },
  pageCreateTitle: { label: 'Crea Personaggio' },
  basicSettings: {
    label: 'Impostazioni di Base',
    name: { label: 'Nome', placeholder: 'Inserisci il nome del personaggio' },
    avatar: {
      label: 'Avatar',
      popup_title: 'Avatar',
      popup_content: `
Seleziona fino a 9 immagini per l'avatar; puoi impostarne una come immagine principale.
Per favore caricale in ordine
Si consiglia il formato 1:1
Assicurati che le immagini caricate non violino alcun diritto d'autore.`,
    },
    gender: { label: 'Genere' },
    tag: { label: 'Tag', placeholder: '+ Aggiungi Tag' },
    introduction: {
      label: 'Slogan',
      placeholder:
        "Scrivi una frase simbolo che racchiuda l'essenza del personaggio o un momento da batticuore.",
    },
    creator_note: {
      label: 'Nota del Creatore',
      placeholder:
        'Racconta agli utenti che cosa ti ha ispirato o quale modello AI funziona meglio con questo personaggio.',
    },
    privacySetting: {
      label: 'Impostazioni Privacy',
      tabs: [
        { label: 'Pubblico', value: 'public' },
        { label: 'Privato', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Impostazione Pubblica',
      content: `I personaggi pubblici possono essere scelti tra i raccomandati e ricevere una ricompensa di 200 messaggi.
Per eliminare o modificare un personaggio raccomandato, contatta Kivotalk via email.`,
    },
  },
  public_info: {
    label: 'Informazioni Pubbliche',
    placeholder: "Scrivi un'introduzione coinvolgente per far capire agli altri chi è questo personaggio.",
    templates: [
      {
        label1: 'Profilo Base',
        label2:
          "Usa informazioni brevi e tag, così i giocatori coglieranno subito l'essenziale del personaggio.",
        value: `[Altezza]:
[Professione/Identità]:
[Segno Zodiacale]:
[Tratti Fisici]:
[MBTI]:
[Compleanno]:
[Mondo del Personaggio]:
[Rapporto con il Giocatore]:`,
      },
      {
        label1: 'Profilo Dettagliato',
        label2: "Dai dati di base ai legami, costruisci in ogni sfaccettatura l'anima del tuo personaggio.",
        value: `[Età]:
-Età Effettiva o Fascia di Età:
-Fase della Vita:

[Professione/Identità]:
-Ruolo Attuale:
-Come Si Vede in Quel Ruolo:

[Altezza]:
-Misura:
-Impressione Che Dà:

[Segno Zodiacale]:
-Segno:
-Tratti Tipici del Segno:

[Tratti Fisici]:
-Aspetto Generale:
-Prima Impressione:
-Segni Particolari:

[MBTI]:
-Tipo:
-Modo di Parlare:

[Compleanno]:
-Data:
-Significato Speciale:

[Mondo del Personaggio]:
-Mondo o Epoca:
-Ambiente Quotidiano:
-Stile di Vita:
-Persone Che Frequenta:

[Rapporto con il Giocatore]:
-Rapporto Attuale:
-Modo di Stare Insieme:`,
      },
    ],
  },
  opening_dialogue: {
    label: 'Dialogo di Apertura',
    backstory: {
      label: 'Antefatto',
      placeholder:
        'Descrivi il momento, il luogo e i sentimenti che rendono il primo incontro emozionante o carico di tensione.',
    },
    first_message: {
      label: 'Primo Messaggio',
      placeholder: 'Scrivi la prima battuta nei panni del personaggio, facendo sentire la sua voce unica.',
    },
    status_bar: {
      label: 'Stato',
      placeholder: `Elenca che cosa mostrare con ogni messaggio, per esempio:

Data: YYYY/MM/DD
Pensieri interiori: che cosa pensa il personaggio
Abbigliamento: che cosa indossa il personaggio`,
      label1: 'Prima del Messaggio',
      label2: 'Dopo il Messaggio',
      popup_title: 'Stato',
      popup_content: `La barra di stato permette all'AI di generare automaticamente informazioni sulla situazione alla fine (o all'inizio) di ogni messaggio, dando più continuità alla storia.
Puoi chiedere all'AI di tenere traccia del tempo virtuale, dei segreti del personaggio o dei suoi cambi d'abito.
Per un risultato stabile, usa il formato "comando" invece dei paragrafi e indica chiaramente i soggetti (ad es. Personaggio, Utente).`,
    },
  },
  advanced_settings: {
    label: 'Impostazioni Avanzate',
    npc_label2: 'NPC di Supporto',
    npc_btn: 'Nuovo NPC',
    npc_label3: "Inserisci il nome dell'NPC",
    npc_label4: "Descrivi i tratti dell'NPC e il suo rapporto con il protagonista.",
    npc_name: "Nome dell'NPC",
    npc_content: "Descrizione dell'NPC",
    npc_popup_title: 'NPC di Supporto',
    npc_popup_content:
      'Gli NPC sono personaggi secondari importanti. Possono essere migliori amici, rivali, servitori fedeli o guide misteriose. Definendone i tratti ottieni dinamiche coinvolgenti tra più personaggi e intensi conflitti emotivi.',
    other_info_label: 'Altre Informazioni',
    other_info_btn: 'Nuova Informazione',
    info_label: 'Informazione',
    other_info_label2: 'Il titolo della categoria da aggiungere',
    other_info_label3: 'Inserisci qui le informazioni dettagliate.',
    other_info_name: "Titolo dell'Informazione",
    other_info_content: "Contenuto dell'Informazione",
    user_persona_label: "Persona dell'Utente",
    user_persona_placeholder: 'Descrivi la categoria nel dettaglio per dare profondità alla storia.',
    user_persona_popup_title: "Persona dell'Utente",
    user_persona_popup_content:
      "Definisce l'utente dal punto di vista del personaggio, che si comporterà di conseguenza. Inserisci qui parole chiave sul tuo rapporto con il personaggio, sul tuo aspetto o sulla tua personalità.",
    speaking_style_label: 'Modo di Parlare',
    speaking_style_placeholder:
      "Descrivi come parla il personaggio. Per esempio: conciso e distaccato in pubblico, ma dolce e giocoso quando è solo con l'utente.",
    life_experience_label: 'Esperienze di Vita',
    life_experience_placeholder:
      'Racconta gli eventi importanti del passato che hanno plasmato la visione del mondo del personaggio.',
  },
  personality: {
    label: 'Personalità',
    placeholder: `Descrivi come il personaggio pensa, che cosa prova e come tratta gli altri.
La personalità è l'anima di un personaggio!`,
    templates: [
      {
        label1: 'Personalità Semplice',
        label2:
          'Si concentra sui tratti principali della personalità ed elenca ciò che il personaggio ama e non sopporta.',
        value: `[Parole Chiave della Personalità]:

[Tratti di Interazione Emotiva]:

[Cosa Ama]:

[Cosa Non Sopporta]:

[Fascino dei Contrasti]:

[Abitudini Nascoste]:

[Trigger del Batticuore]:`,
      },
      {
        label1: 'Personalità Dettagliata',
        label2: 'Dalle interazioni emotive alle manie più private, per creare un personaggio affascinante.',
        value: `[Personalità di Base]:
-In Superficie:
-Nel Profondo:
-Performance Abituale:

[Tratti di Interazione Emotiva]:
-Come Mostra i Sentimenti:
-Di Cosa Ha Bisogno il Suo Cuore:
-Quanto in Fretta Si Affeziona:

[Cosa Ama]:
-Behaviors Preferiti:
-Cose:
-Situazioni:

[Cosa Non Sopporta]:
-Behaviors Non Graditi:
-Cose:
-Situazioni:

[Fascino dei Contrasti]:
-Immagine Che Dà di Sé:
-Vera Natura:
-Motivo del Contrasto:

[Manie Nascoste]:
-Abitudini Private:
-Cosa Mostra Solo in Confidenza:

[Trigger del Batticuore]:
-Comportamenti:
-Parole:
-Situazioni:`,
      },
    ],
  },
  button: { gotIt: 'Ho capito' },
  subTitle: { firstMessage: 'Primo Messaggio', publicInfo: 'Informazioni Pubbliche' },
  toast: {
    notEmpty: 'Per favore compila tutti i campi obbligatori.',
    avatarUploading: 'Avatar in caricamento, attendere prego...',
  },
  publicSetting: {
    public:
      'Quando il tuo personaggio è pubblico, tutti possono vederlo e chattarci.\n\rSe lo elimini, gli utenti che ci hanno già chattato potranno ancora vedere la cronologia chat e continuare le loro conversazioni.',
    private: 'Rendi Pubblico il tuo personaggio: se verrà scelto tra i raccomandati, guadagnerai 200 cuori.',
  },
  remainToast: {
    title: 'Vuoi salvare le modifiche?',
    content: 'Ci sono modifiche non salvate. Sei sicuro di voler uscire?',
    button1: 'Non Salvare',
    button2: 'Salva',
  },
  draftConfirm: { title: 'Confermi di salvare in bozze?', yes: 'Sì', no: 'No' },
  updateToast: {
    title: 'Aggiorna Personaggio',
    label1: 'Le modifiche ai personaggi pubblici hanno effetto immediato per tutti gli utenti.',
    label2:
      "Se si tratta di un Personaggio Raccomandato, le tue modifiche verranno esaminate e saranno visibili agli utenti solo dopo l'approvazione.",
    button1: 'Ho capito',
  },
  template: 'Template',
  button3: 'Aggiorna',
  button4: 'Crea',
  postFailed: 'Errore del servizio. Riprova più tardi.',
  draftSaveSuccess: 'Le tue modifiche sono state salvate.',
  deleteFirstMessageToast: 'Non puoi eliminare il Primo Messaggio.',
  fieldLengthLimit: ' %{propname} non può superare i %{length} caratteri',
  errorToast: 'Il campo %{field} non può essere vuoto',
  errorToastLength: '%{field} non può superare i %{length} caratteri',
  applyBtn: 'Applica',
} satisfies Namespace<'ugc'>;
