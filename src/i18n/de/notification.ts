/*
 * Supplies the German wording for notifications and for the rewards announced in them, with
 * separate texts for a recommended character and an accepted post. Tab labels are translated,
 * while their values stay English and capitalised, so comparisons must use "All", not "all".
 */
import type { Namespace } from '../texts';

/**
 * Each popup.label starts with a space and lacks a subject because the amount goes in front: "50
 * Herzen" plus the label gives "50 Herzen wurden deinem Konto gutgeschrieben." Its second line
 * starts at the left margin since any indentation inside the backticks would become part of the
 * text.
 */
export default {
  pageTitle: { label: 'Benachrichtigungen' },
  empty: { label: 'Noch keine Benachrichtigungen' },
  tabs: [
    { label: 'Alle', value: 'All' },
    { label: 'Favoriten', value: 'Favorites' },
    { label: 'Follower', value: 'Followers' },
    { label: 'System', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Glückwunsch! Dein Charakter wurde als Empfehlung ausgewählt!',
      after:
        'Vielen Dank, dass du einen so großartigen Charakter erstellt hast. Wir lieben seine Persönlichkeit und Ausstrahlung, und den anderen wird es sicher genauso gehen!',
      popup: {
        title: 'Belohnung erhalten',
        label: ` wurden deinem Konto gutgeschrieben.
Danke für deine Kreativität – wir freuen uns auf viele weitere tolle Charaktere von dir!`,
      },
    },
    share_post: {
      before: 'Glückwunsch! Dein eingereichter Beitrag wurde angenommen!',
      after: '',
      popup: {
        title: 'Belohnung erhalten',
        label: ` wurden deinem Konto gutgeschrieben.
Danke für deine Kreativität – wir freuen uns auf viele weitere tolle Beiträge von dir!`,
      },
    },
    name: 'Name',
    reward: 'Belohnung',
    views: 'Aufrufe',
    link: 'Link',
    discord: { label1: 'Chatte mit den Entwicklern von Kivotalk', label2: 'Komm auf unseren Discord' },
    btn: { claimed: 'Abgeholt', claimReward: 'Belohnung abholen', gotIt: 'Verstanden' },
  },
  viewDetails: 'Details ansehen',
} satisfies Namespace<'notification'>;
