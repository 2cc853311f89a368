/*
 * Builds the sample pages of the activities, each a title and a list of blocks that are shown in
 * order. Small helpers make the blocks, so that a page states only its own words and rewards, and
 * `all` turns each text into its localized form, here and there with a German wording of its own.
 * A page ends either in a question with a link or in the choice of a character. Each amount stands
 * both in the text and in `reward`, so the two have to be changed together.
 */
import type {
  ActivityPageConfig,
  CharBlock,
  Localized,
  PostBlock,
  TextBlock,
  UploadBlock,
} from '../../src/core/api/activity-records';
import { inEveryLanguage as all } from '../rules/languages';

/**
 * Without a tip the spread adds nothing, so the block has no `tip` key at all instead of an
 * undefined one.
 */
const text = (title: string, content: string, tip?: string): TextBlock => ({
  type: 'textBlock',
  title: all(title),
  content: all(content),
  ...(tip && { tip: all(tip) }),
});

/**
 * The key is the same on every page that has this block, so a second one on the same page would
 * share it.
 */
const screenshot = (hint: string): UploadBlock => ({
  type: 'uploadBlock',
  key: 'screenshot',
  label: all('Screenshot'),
  uploadTips: all(hint),
});

/**
 * Spread into both kinds of closing block, which add the remaining labels themselves. The copy is
 * shallow: all blocks share one `toast` object, and changing it in place would change it
 * everywhere.
 */
const SUBMITTING = {
  btn: all('Submit'),
  label3: all('Submission history'),
  toast: {
    success: all('Submitted! We will let you know after the review.'),
    imgToast: all('Please add a screenshot first.'),
  },
};

/**
 * `radio` and `reward` belong together by position and need the same length: on the page for
 * shared posts the second answer, "100 to 999", earns the second reward, 300. The image is
 * required, so a page with this block also needs a `screenshot` block.
 */
const link = (question: string, radio: Localized<string[]>, reward: number[], label: string): PostBlock => ({
  ...SUBMITTING,
  type: 'postBlock',
  label1: all(question),
  radio,
  reward,
  label2: all(label),
  isRequiredImage: true,
});

/**
 * There is no answer to choose from here, so the single amount is wrapped in a list to fit the
 * shape of `reward`.
 */
const character = (reward: number): CharBlock => ({
  ...SUBMITTING,
  type: 'charBlock',
  label1: all('Choose a character'),
  label2: all('Create a new one'),
  label4: all('Search your characters'),
  reward: [reward],
});

/**
 * For the two events only. The page for recommendations asks for a public character and must not
 * show this.
 */
const PUBLIC_ONLY = 'A private character can be entered too. It shows in the event once you make it public.';

/** The pages of the reward tab's tasks and of the events. "{service}" is the address of this service. */
export const sampleActivities: ActivityPageConfig = {
  discord: {
    title: all('Join us on Discord'),
    pageContent: [
      text(
        'How it works',
        '1. Join <a href="{service}/en/community">our community</a> and say hello.<br>2. Send us a screenshot and the link to your message.<br>3. After the review, claim <b>50 hearts</b> in the reward tab.',
      ),
      screenshot('Your name and your message should be visible.'),
      link('What brings you here?', all(['chatting', 'creating']), [50, 50], 'Link to your message'),
    ],
  },
  x: {
    title: all('Follow us on X'),
    pageContent: [
      text(
        'How it works',
        '1. Follow <a href="{service}/en/news">our news</a>.<br>2. Send us a screenshot and the link to your profile.<br>3. After the review, claim <b>50 hearts</b> in the reward tab.',
      ),
      screenshot('It should show that you follow us.'),
      link(
        'What would you like to see?',
        all(['characters', 'gift codes']),
        [50, 50],
        'Link to your profile',
      ),
    ],
  },
  share_post: {
    title: all('Share a post', { de: 'Beitrag teilen' }),
    pageContent: [
      text(
        'How it works',
        'Post about a character or a conversation that you love, wherever you like. Then send us the link and a screenshot.',
        'The post must be your own and visible to everybody. Each post counts once.',
      ),
      text(
        'Rewards',
        'Under 100 views: <b>100 hearts</b><br>100 to 999 views: <b>300 hearts</b><br>1,000 views or more: <b>800 hearts</b>',
      ),
      screenshot('It should show the post and its number of views.'),
      link(
        'Views of your post',
        all(['under 100', '100 to 999', '1,000 or more'], { de: ['unter 100', '100 bis 999', 'ab 1.000'] }),
        [100, 300, 800],
        'Link to your post',
      ),
    ],
  },
  recommend_character: {
    title: all('Get recommended'),
    pageContent: [
      text(
        'How it works',
        'Show our editors a public character that you are proud of. If they recommend it, more people will meet it, and you get <b>500 hearts</b>.',
        'Editors look for a clear picture, an introduction that makes curious, and a greeting that invites an answer.',
      ),
      character(500),
    ],
  },
  night_market: {
    title: all('Night Market Week'),
    pageContent: [
      text(
        'Open your stall',
        'Enter a character whom one could meet between the lanterns. Every approved entry earns <b>200 hearts</b>.',
        PUBLIC_ONLY,
      ),
      character(200),
    ],
  },
  creatures: {
    title: all('Paws, Wings & Tails'),
    pageContent: [
      text(
        'Join the parade',
        'Enter a character with fur, feathers, scales or gears. Every approved entry earns <b>150 hearts</b>.',
        PUBLIC_ONLY,
      ),
      character(150),
    ],
  },
};
