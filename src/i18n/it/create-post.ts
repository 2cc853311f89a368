/*
 * Gathers the Italian texts for writing, unlocking, changing and deleting posts, along with
 * replies, comment sorting and connection errors. Popups share a title and content layout, but the
 * welcome gift names its action button while the others use button2.
 */
import type { Namespace } from '../texts';

/**
 * The two numbers in postRulePopup depend on each other: num1 is the free daily allowance and num2
 * the first paid post, so 3 free posts call for num2 to be 4. Reply texts take their number
 * through %{count}, which each translation must keep.
 */
export default {
  unlockPopup: {
    title: 'Sblocca il Post',
    content: 'Sei sicuro di voler sbloccare questo post?',
    button2: 'Sblocca',
  },
  changePopup: {
    title: 'Cambia il Post',
    content: 'Sei sicuro di voler cambiare questo post?',
    button2: 'Cambiare',
  },
  deletePopup: {
    title: 'Elimina il Post',
    content: 'Sei sicuro di voler eliminare questo post?',
    button2: 'Eliminare',
  },
  welcomeGiftPopup: {
    title: 'Regalo di benvenuto',
    content: 'Nei primi %{days} giorni ricevi crediti gratuiti per sbloccare i post!',
    tips: 'Domani potrai riscattarne altri',
    button: 'Continua',
  },
  postRulePopup: {
    title: 'Pubblica il Post',
    content: `
    Ogni account può pubblicare gratis fino a %{num1} post al giorno.

    A partire dal post numero %{num2}, ogni post costerà %{cost1} Cuori.
`,
    button2: 'Ho capito',
  },
  commentSorts: [
    { value: 'latest', label: 'Più recenti' },
    { value: 'top', label: 'I migliori' },
  ],
  label1: 'Spiacenti, la tua connessione sembra instabile.',
  label2: 'Per favore riprova a pubblicare.',
  pageTitle: 'Nuovo Post',
  newPostTips: 'Nuovi posts. Tocca per aggiornare.',
  nonewPostTips: 'Nessun nuovo post. Prima sbloccane uno.',
  trendingTopic: 'Argomenti in tendenza',
  mentionedCharacters: 'Personaggi menzionati',
  createButton: 'Pubblica',
  free: 'Gratis',
  replyTo: 'Risposta a',
  viewReplies: 'Vedi %{count} risposte',
  hideReplies: 'Nascondi %{count} risposte',
  totalReplies: '%{count} risposte',
  replyBtn: 'Rispondi',
  inputPlaceHolder: 'Tocca qui per dire qualcosa...',
  notShowAgain: 'Non mostrare più',
} satisfies Namespace<'createPost'>;
