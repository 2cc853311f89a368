/*
 * Builds the help texts as a map from section title to a list of questions with their answers.
 * Numbers for prices, rewards and limits are imported from the modules that own them and set into
 * the template strings. That happens once, when the module loads, so the finished answers are
 * plain strings and a value that changed at run time would not reach them. Answers are Markdown,
 * with bold menu paths and lists that depend on their line breaks. The wording around the numbers
 * is written by hand and has to follow the app's menus and rules.
 */
import { DIARY_UNLOCK_COST } from '../../src/core/api/diary';
import { DREAM_PLAY_COST } from '../../src/core/api/dream';
import {
  USER_CREATE_FREE_POST_NUM,
  USER_CREATE_POST_COST_HEART_NUM,
  USER_CREATE_POST_UNLOCK_COST_HEART_NUM,
} from '../../src/core/api/post-records';
import { CHECK_PHONE_COST } from '../../src/core/codes';
import { MOST } from '../../src/core/role-definition';
import { VOICE_COST } from '../areas/start-up';
import { MODELS } from '../records/chat-settings';
import { MOST_CONVERSATIONS } from '../records/conversations';
import { PASS, PLAN } from '../records/goods';
import { FREE_SLOTS } from '../records/memories';
import { AD } from '../records/tasks';

/**
 * A tuple, so the position alone tells the parts apart. All three are strings, which means that a
 * swapped question and answer would still compile. The ids are different across all sections, not
 * just within one; keep it so when adding an entry, since the id is the part that stays the same
 * when a question is reworded.
 */
type Entry = [id: string, question: string, answer: string];

/**
 * One Markdown bullet for each chat mode, in the order of MODELS. A mode with name 'A' and cost 5
 * would become "- **A**: 5 for each reply". The line breaks come from the join, so there is none
 * after the last bullet, and the 'prices' answer supplies the blank lines that set the list apart
 * from the text around it. This must stay above FAQ, because that object reads it while it is
 * being built and a const cannot be read before its own line has run.
 */
const modelPrices = MODELS.map(({ name, cost }) => `- **${name}**: ${cost} for each reply`).join('\n');

/** Prices and limits are the constants that the rules use, so an answer cannot go out of date. */
export const FAQ: Record<string, Entry[]> = {
  'Getting started': [
    [
      'real',
      'Am I talking to real people?',
      'No. Every character is fictional, and its replies are written by software. Enjoy the story, but do not take it for medical, legal or financial advice.',
    ],
    [
      'first-chat',
      'How do I start a chat?',
      `1. Pick a character on the home tab, or search for one.
2. Open its chat and read the greeting.
3. Answer in your own words. Put what you *do* between asterisks.

Your chats wait for you on the chats tab.`,
    ],
    [
      'persona',
      'What is a persona?',
      'It is who you are in a chat: a name, a gender and a few words about you. Keep several under **Settings > My Account > Persona**, and choose one for each conversation.',
    ],
  ],
  'Hearts and plans': [
    [
      'prices',
      'What do hearts pay for?',
      `A reply costs hearts by the chat mode you chose:

${modelPrices}

Some extras cost hearts once their free uses are gone:

- Hearing a reply spoken: ${VOICE_COST}
- A locked diary page: ${DIARY_UNLOCK_COST}
- A dream: ${DREAM_PLAY_COST}
- A look at a character’s phone: ${CHECK_PHONE_COST}
- A post, after ${USER_CREATE_FREE_POST_NUM} free ones a day: ${USER_CREATE_POST_COST_HEART_NUM}
- Unlocking a character’s post: ${USER_CREATE_POST_UNLOCK_COST_HEART_NUM}

The history under **My Hearts** lists everything you earned and spent.`,
    ],
    [
      'free-hearts',
      'How do I get hearts for free?',
      `Open **Settings > Tasks and Achievements**. There you can:

- check in once a day
- watch up to ${AD.perDay} short videos a day, for ${AD.hearts} hearts each
- finish tasks, invite a friend or redeem a gift code`,
    ],
    [
      'plans',
      'What do the monthly pass and the plan give me?',
      `- **${PASS.title}**: ${PASS.hearts} hearts at once, and ${PASS.daily} more to claim on each of ${PASS.days} days.
- **${PLAN.title}**: ${PLAN.hearts} hearts at once.`,
    ],
    [
      'missing-hearts',
      'I paid, but my hearts have not arrived',
      'Please do not pay again. Restart the app while you are online: it hands in every purchase that is still open. If the hearts are still missing, tell us under **Settings > Contact Us > Feedback** and attach the receipt.',
    ],
  ],
  Chats: [
    [
      'other-reply',
      'Can I get a different reply?',
      'Yes. Regenerate the last reply and page through its versions with the arrows; each new one costs as much as a reply. Hold a message to edit, copy or delete it.',
    ],
    [
      'start-over',
      'How do I start over with a character?',
      `The chat’s settings offer **Reset Chat**, which clears this conversation, and **Start New Chat**, which keeps it. You can have ${MOST_CONVERSATIONS} conversations with one character.`,
    ],
    [
      'memory',
      'How does a character remember things?',
      `Open **Memory** in a chat and write down what matters. Each conversation starts with room for ${FREE_SLOTS} memories.`,
    ],
  ],
  'Your own characters': [
    [
      'create',
      'How do I create a character?',
      `Tap the middle button of the tab bar and fill in the form. A character can have ${MOST.images} pictures and ${MOST.tags} tags, and you can keep ${MOST.drafts} drafts. Only you see a private one.`,
    ],
    [
      'delete-character',
      'What happens when I delete a character?',
      'Nobody can find it any more, but people who already chat with it can go on. This cannot be undone. A recommended character cannot be deleted.',
    ],
  ],
  'Account and safety': [
    [
      'private',
      'Can other people read my chats?',
      'Other users cannot, not even the creator of the character, unless you share messages yourself. The privacy policy under **Settings > User Agreements** says how chats are stored.',
    ],
    [
      'report',
      'How do I report a character or block a creator?',
      'Choose **Report** in the chat’s settings. To see nothing more of a creator, choose **Block** in the menu of their page.',
    ],
    [
      'delete-account',
      'How do I delete my account?',
      'Open **Settings > My Account > Account Setting** and choose **Delete Account**. Your chats and hearts go with it, for good.',
    ],
  ],
};
