/*
 * Holds the sample text and settings for three banner pages, keyed by the title of the banner, so
 * code that has a title can look its page up directly. The page fields come from the app's own
 * BannerPage type, which makes the compiler check these records against what the app expects. To
 * them each record adds a list of tags that links the banner to sample characters. The
 * descriptions are Markdown, and in the template strings line breaks and blank lines are part of
 * the text.
 */
import type { BannerPage } from '../../src/core/api/activity-records';

/**
 * Leaves out 'items' and 'total', so a record here cannot carry a fixed list or count of entries;
 * the tags say who belongs instead. For example, 'Night Market Week' lists both 'Night' and
 * 'Music', and the sample character 'mateo' has both of those tags. An empty list, as in 'How to
 * write a first line', matches no character. Layout, tabs and button fields may be missing: only
 * 'Paws, Wings & Tails' sets tabs and a button.
 */
export interface BannerEvent extends Omit<BannerPage, 'items' | 'total'> {
  /** Sample characters with one of these tags count as entered. */
  tags: string[];
}

/** What stands behind the sample banners, by their title. */
export const sampleEvents: Record<string, BannerEvent> = {
  'Night Market Week': {
    desc: `The lanterns are lit and the stalls are open: fortune tellers, noodle cooks, a thief or two. **Who would you like to meet after dark?**

Enter a character of your own and earn **200 hearts**.`,
    banner_page_config: 'night_market',
    tags: ['Night Market', 'Night', 'Magic', 'City', 'Mystery', 'Music', 'Cooking'],
  },
  'Paws, Wings & Tails': {
    desc: 'Not every good friend walks on two legs. Meet the furry, the feathered and the slightly rusty, and **bring one of your own** for 150 hearts.',
    banner_page_config: 'creatures',
    tabs: [
      { name: 'Crowd favourites', type: 'recommend' },
      { name: 'Just arrived', type: 'latest' },
    ],
    button_type: 'in',
    button_title: 'Join the parade',
    tags: ['Non-human', 'Robot', 'Dragons', 'Ghost'],
  },
  'How to write a first line': {
    desc: `The greeting is the first thing that people read of your character. It decides whether they answer.

## Start in the middle
Something should already be going on: a cup slides across the counter, a train pulls out.

> *She turns the cup so that you can read it.* "Do not order. I already know."

## Three things to try
1. **One action, one line of speech.** Put actions between asterisks and speech in quotation marks.
2. **Leave room.** Never say what the reader does or feels.
3. **End on a hook.** A question, an offer or a small dare is easy to answer.

## Then read it aloud
If you would like to reply to it yourself, it is ready.`,
    tags: [],
  },
};
