/*
 * Holds the Dutch texts for the notification list and for the rewards that can be claimed from it.
 * Tab values are capitalised English identifiers, such as 'All', and must keep that exact spelling
 * while the labels are translated.
 */
import type { Namespace } from '../texts';

/**
 * Both popup labels begin with a space because the reward comes first: "50" plus the label reads
 * "50 zijn aan je account toegevoegd." The line break inside the backticks belongs to the text.
 */
export default {
  pageTitle: { label: 'Meldingen' },
  empty: { label: 'Er zijn nog geen meldingen' },
  tabs: [
    { label: 'Alles', value: 'All' },
    { label: 'Favorieten', value: 'Favorites' },
    { label: 'Volgers', value: 'Followers' },
    { label: 'Systeem', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Gefeliciteerd! Je personage is gekozen als aanbevolen personage!',
      after:
        "Heel erg bedankt dat je zo'n geweldig personage hebt gemaakt. We zijn dol op de persoonlijkheid en de sfeer, en andere gebruikers vast ook!",
      popup: {
        title: 'Beloning Geclaimd',
        label: ` zijn aan je account toegevoegd.
Bedankt voor je creativiteit. We hopen dat je nog veel meer geweldige personages maakt!`,
      },
    },
    share_post: {
      before: 'Gefeliciteerd! Je ingediende bericht is goedgekeurd!',
      after: '',
      popup: {
        title: 'Beloning Geclaimd',
        label: ` zijn aan je account toegevoegd.
Bedankt voor je creativiteit. We hopen dat je nog veel meer geweldige berichten maakt!`,
      },
    },
    name: 'Naam',
    reward: 'Beloning',
    views: 'Weergaven',
    link: 'Link',
    discord: { label1: 'Chat met de ontwikkelaars van Kivotalk', label2: 'Kom Naar Onze Discord' },
    btn: { claimed: 'Geclaimd', claimReward: 'Beloning Claimen', gotIt: 'Begrepen' },
  },
  viewDetails: 'Details Bekijken',
} satisfies Namespace<'notification'>;
