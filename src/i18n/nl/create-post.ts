/*
 * Supplies the Dutch texts for writing, unlocking, replacing and deleting posts, and for the
 * comments and replies under them. The confirmation popups give a title, a question and the label
 * of the confirming button.
 */
import type { Namespace } from '../texts';

/**
 * In `postRulePopup`, `%{num1}` is the number of free posts a day and `%{num2}` the first post
 * that costs `%{cost1}` Hearts, so `%{num2}` has to be one more than `%{num1}`: with 3 free posts,
 * payment starts at post 4.
 */
export default {
  unlockPopup: {
    title: 'Post ontgrendelen',
    content: 'Weet je zeker dat je deze post wilt ontgrendelen?',
    button2: 'Ontgrendelen',
  },
  changePopup: {
    title: 'Post vervangen',
    content: 'Weet u zeker dat u deze post wilt vervangen?',
    button2: 'Vervangen',
  },
  deletePopup: {
    title: 'Post verwijderen',
    content: 'Weet u zeker dat u deze post wilt verwijderen?',
    button2: 'Verwijderen',
  },
  welcomeGiftPopup: {
    title: 'Welkomstcadeau',
    content: 'De eerste %{days} dagen krijg je gratis tegoed om posts te ontgrendelen!',
    tips: 'Claim morgen meer',
    button: 'Doorgaan',
  },
  postRulePopup: {
    title: 'Post publiceren',
    content: `
    Elk account kan per dag maximaal %{num1} posts gratis publiceren.

    Vanaf post %{num2} kost elke extra post %{cost1} Hearts.
`,
    button2: 'Begrepen',
  },
  commentSorts: [
    { value: 'latest', label: 'Recentste' },
    { value: 'top', label: 'Beste' },
  ],
  label1: 'Sorry, je netwerk lijkt instabiel te zijn.',
  label2: 'Probeer het opnieuw te plaatsen.',
  pageTitle: 'Nieuwe Post',
  newPostTips: 'Nieuwe posts. Tik om te vernieuwen.',
  nonewPostTips: 'Geen nieuwe posts. Ontgrendel er eerst een.',
  trendingTopic: 'Trendonderwerpen',
  mentionedCharacters: 'Genoemde personages',
  createButton: 'Publiceren',
  free: 'Gratis',
  replyTo: 'Antwoord aan',
  viewReplies: 'Antwoorden bekijken',
  hideReplies: 'Antwoorden verbergen',
  totalReplies: '%{count} antwoorden',
  replyBtn: 'Antwoorden',
  inputPlaceHolder: 'Tik hier om iets te zeggen...',
  notShowAgain: 'Niet meer tonen',
} satisfies Namespace<'createPost'>;
