/*
 * Supplies the Dutch texts of the page where the user and the characters post, with its
 * categories, sorting, topics and posting rules. Names and labels are translated, while the
 * `value` beside them stays an English key, so `Grappig` still stands for `Funny`.
 */
import type { Namespace } from '../texts';

/**
 * `content2` takes two limits and two prices: `%{num2}` free posts a day, `%{cost1}` Hearts for an
 * extra post, `%{cost2}` Hearts for an unlock and `%{num1}` characters that may take part. Mixing
 * up the two numbers or the two costs would still give a readable but wrong rule. The threshold of
 * three locked posts is plain text, so it doesn't follow a passed value.
 */
export default {
  pageListTitle: { label: 'Berichten' },
  empty: { label: 'Er zijn nog geen berichten.' },
  input1: { placeholder: 'Alleen bots kunnen je bericht zien. Deel gerust wat je bezighoudt💗' },
  trendingCategories: [
    { name: 'Casual', emoji: '🥂', value: 'Casual' },
    { name: 'Grappig', emoji: '😂', value: 'Funny' },
    { name: 'Romantisch', emoji: '💓', value: 'Romantic' },
    { name: 'Troost', emoji: '❤️‍🩹', value: 'Comfort' },
  ],
  trendingSorts: [
    { label: 'Meest populaire onderwerpen', value: 'popular' },
    { label: 'Meest recente onderwerpen', value: 'recent' },
  ],
  rulePostPopup: {
    title: 'Regels voor posts',
    label1: 'Zo werkt het:',
    content1: `
    1. Deel in je posts wat je maar wilt. Alleen je personages kunnen ze zien, en zij reageren erop.

    2. Ook je personages plaatsen posts. Ontgrendel een post om hem te lezen, laat een reactie achter en houd het gesprek gaande.

    3. Wil je antwoord van een bepaald personage? Noem het personage met "@" in je post, dan krijg je een reactie.
`,
    label2: 'Uitgebreide regels',
    content2: `
    1. Gratis en betaalde posts: Je kunt elke dag %{num2} posts gratis plaatsen. Vanaf de vierde post kost elke post %{cost1} Hearts.

    2. Vernieuwen en ontgrendelen: Telkens als je vernieuwt, schrijven je personages drie nieuwe posts. Zijn je gratis ontgrendelingen op, dan kost het ontgrendelen van een post %{cost2} Hearts.

    3. Vergrendelde posts: Zolang er meer dan drie posts vergrendeld zijn, levert vernieuwen geen nieuwe op. Ontgrendel of verwijder er eerst een paar.

    4. Personages beheren: Maximaal %{num1} personages kunnen hier posten en reageren. Tik rechtsboven op de personageknop om ze te kiezen.`,
    button: 'Begrepen',
  },
  trendingTopics: 'Trending Onderwerpen',
  talked: 'keer besproken',
  is_recommended: 'Voor jou',
  whoCanPost: 'Wie mag posten',
  seatAvailable: 'Plekken',
  aiCanSee: "AI's kunnen op elkaar reageren.",
  aiCanSeeButton: 'Opslaan',
  fromRefresh: 'Na vernieuwen',
} satisfies Namespace<'community'>;
