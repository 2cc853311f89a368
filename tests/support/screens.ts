/** Every route with what makes it show its content: for the test of the Android form and for the pictures. */
import { sampleBanners } from '../../service/sample/banners';
import { getPhoneHistoryApi } from '../../src/core/api/chat';
import { getDreamDetailApi } from '../../src/core/api/dream';
import type { PhoneRecord } from '../../src/core/api/phone-records';
import { generateInterviewApi } from '../../src/core/api/role';
import type { RoutePath, Routes } from '../../src/core/routes';
import { filled } from './routes';
import type { Ask, Door, Person } from './service';

/** Somebody called Ann, with 100 hearts, the persona "Annie" and a conversation. */
interface Given {
  /** Fills one of Ann's lists; see the test door's `seed`. */
  seed: <Reply = string[]>(kind: string, fields?: object) => Promise<Reply>;
  /**
   * Calls one of the app's own API functions with its parameters, for ids and texts that a seed
   * does not give back.
   */
  ask: Ask;
  /**
   * Both ids together, so that a row can spread them into its parameters.
   */
  chat: { roleId: string; convId: string };
  /** Who made the character. */
  uid: string;
  /** The service's address. */
  origin: string;
}

/** A screen that shows what the one before it has stored is reached `from` that one's address. */
type Way<Path extends RoutePath> =
  (undefined extends Routes[Path] ? { params?: never } : { params: Routes[Path] }) | { from: string };

/**
 * Either `params` or `from` says where to start, while the other fields are the same for both
 * ways.
 */
type Screen<Path extends RoutePath> = Way<Path> & {
  /** Kinds of seeds that need no more than their name. */
  seeds?: string[];
  /** Texts or labels to press on the way, or to close the notice of a first visit. */
  presses?: string[];
  /** A text that is only there once the content is: of the service's reply, where the screen asks for one. */
  shows: string;
};

/**
 * A function is for rows that need ids or texts known only once the service is filled. It may seed
 * by itself, and runs only when its route is prepared.
 */
type Row<Path extends RoutePath> = Screen<Path> | ((given: Given) => Screen<Path> | Promise<Screen<Path>>);

/**
 * prepareScreen does not set these fields, so the person passed to it must have been signed in
 * with them: "/edit-profile", for one, waits for the name.
 */
export const ANN = { user_name: 'Ann', messages: 100, meal_status: 'standard' };

/** The longest run of plain words: the marks between them are not shown as they are sent. */
export const plainWords = (text: string) =>
  text.match(/\w[\w ]+\w/g)!.reduce((longest, run) => (run.length > longest.length ? run : longest));

/**
 * Has to be the name of the character that the door's "sample" gives, since rows wait for it on
 * the screen.
 */
const CHARACTER = 'Isolde Vane';
/**
 * The user's first message in a seeded chat. It follows the greeting, so the three messages of
 * prepareScreen include it.
 */
const SAID = 'This is what I say at turn 1.';

/**
 * Parameters named in the path go there and the rest into the query: "/chat/[roleId]" with roleId
 * "r1" and convId "c1" becomes "/chat/r1?convId=c1". A query value that is undefined would be
 * written out as the word "undefined", so leave such a key away.
 */
function addressOf(path: string, params: object = {}) {
  const query = Object.entries(params)
    .filter(([name]) => !path.includes(`[${name}]`))
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return filled(path, params as Record<string, string>) + (query.length ? `?${query.join('&')}` : '');
}

/**
 * Runs while SCREENS is being built, so a type that no sample banner has throws on import and
 * stops every test that uses this module, not just the one route.
 */
const banner = (type: string) => ({ id: sampleBanners.find((one) => one.type === type)!.id });

/**
 * One time for all entries, which "/phone-index" also waits for.
 */
const time = '21:07';
/**
 * The phone rows of SCREENS wait for texts from this record and press "Kenji", so a changed text
 * has to be changed there too.
 */
const PHONE: PhoneRecord = {
  time,
  maps: { record: [{ time, duration: '12 min', source: 'Home', destination: 'The old harbour' }] },
  notes: { record: [{ time, content: 'Buy tea for Annie' }] },
  wallet: {
    balance: '84.20',
    record: [{ time, location_emoji: '🍵', location: 'Tea house', amount: '-6.50', reason: 'Jasmine tea' }],
  },
  message: {
    record: [
      {
        time,
        contact: 'Kenji',
        conversations: [{ role: 'char', content: 'Running late' }, { content: 'Again?' }],
      },
    ],
  },
  browser: { record: [{ content: 'What do cats dream of' }] },
};

/**
 * The id of the phone is read back from the first row of the history, because the seed's reply is
 * not used. The result serves "/phone-index" as parameters and the screens behind it as their
 * starting address.
 */
async function phone({ seed, ask, chat }: Given) {
  await seed('phones', { record: PHONE });
  const { items } = await ask(getPhoneHistoryApi, { convId: chat.convId, page: 1, pageSize: 1 });
  return { ...chat, roleName: CHARACTER, phoneId: items![0]!.id };
}

/**
 * Screens within the phone are reached by presses from its index, which stores what they show. The
 * phone is seeded only when the returned function is called.
 */
const inPhone = (presses: string[], shows: string) => async (given: Given) => ({
  from: addressOf('/phone-index', await phone(given)),
  presses,
  shows,
});

/**
 * Starts in the chat and opens the action bar before the given presses. For
 * "/inner-thought-detail" the presses are "More to do", "Inner Thoughts" and "Thought 1", and then
 * "Question 1" must show. The seed is only named here; prepareScreen plants it.
 */
const inChat =
  (seed: string, presses: string[], shows: string) =>
  ({ chat }: Given) => ({
    seeds: [seed],
    from: addressOf('/chat/[roleId]', chat),
    presses: ['More to do', ...presses],
    shows,
  });

/**
 * The topic is the text that "/forum-index" and "/forum-create" wait for. The object fits both as
 * route parameters and as fields of a "forum-post" seed.
 */
async function forum({ seed, chat }: Given) {
  const [forumId] = await seed('forums', { topic: 'Harbour gossip', roleIds: [chat.roleId] });
  return { forumId: forumId! };
}

/**
 * An unfinished dream is for "/dream-start", where the cards are still to be chosen;
 * "/dream-detail" needs a finished one, whose text can be asked for.
 */
async function dream({ seed, chat }: Given, unfinished = false) {
  const [id] = await seed('dreams', { unfinished });
  return { ...chat, id: id! };
}

/**
 * The mapped type demands a row for each route and checks its parameters against that route, so a
 * new route does not compile until it has one here. Plain rows are built on import, functions wait
 * for prepareScreen.
 */
const SCREENS: { [Path in RoutePath]: Row<Path> } = {
  // Start, tabs and web pages
  '/': { shows: 'Juno Park' },
  '/(tabs)': { shows: 'Juno Park' },
  '/(tabs)/chat-history': { shows: CHARACTER },
  '/(tabs)/community': { seeds: ['posts'], presses: ['Continue'], shows: 'Post 1' },
  '/(tabs)/create': { shows: 'Enter character name' },
  '/(tabs)/profile': { seeds: ['characters'], shows: 'Character 1' },
  '/webview': ({ origin }) => ({ params: { jumpUrl: `${origin}/en/news` }, shows: '/en/news' }),

  // Account
  '/login': { shows: 'Continue With Email' },
  '/email': { shows: 'Forgot password?' },
  // The number of the last portrait.
  '/boarding-gender': { shows: '12' },
  '/boarding-notify': { shows: 'Turn on reminders' },
  '/boarding-options': { shows: 'Your Age' },
  '/boarding-tochat': { shows: 'characters that you might' },
  '/settings': { shows: '@example.com' },
  '/edit-profile': { shows: 'Ann' },
  '/gender-preference': { shows: 'Female' },
  '/language-setting': { shows: 'Deutsch' },

  // Discovery
  '/search': { params: {}, presses: ['Slow Burn'], shows: 'Corvin Ashdown' },
  '/follow': { seeds: ['follows'], shows: 'Lanternfox' },
  '/role/[roleId]': ({ chat }) => ({ params: { roleId: chat.roleId }, shows: 'Haggle with her!' }),
  '/user/[uid]': ({ uid }) => ({ params: { uid }, shows: CHARACTER }),

  // Chat
  '/chat/[roleId]': ({ chat }) => ({ params: chat, shows: SAID }),
  '/afinity-level': { shows: 'Partner' },
  '/conversation': ({ chat }) => ({ params: { convId: chat.convId }, shows: 'AI Reply' }),

  // Conversations
  '/role-chat-history': ({ chat }) => ({ params: { roleId: chat.roleId }, shows: '3 Messages' }),
  '/favorites': inChat('collections', ['Favorites'], 'Collection 1'),
  // Its `roleId` is the id of the collection.
  '/favorites-messages-detail': async ({ seed }) => ({
    params: { roleId: (await seed('collections'))[0]! },
    shows: SAID,
  }),
  '/inner-thoughts': inChat('thoughts', ['Inner Thoughts'], 'Thought 1'),
  '/inner-thought-detail': inChat('thoughts', ['Inner Thoughts', 'Thought 1'], 'Question 1'),
  '/connection': { seeds: ['connections'], shows: CHARACTER },
  '/invite-conn': { params: {}, shows: 'Suggested' },

  // Store
  '/messages': { params: {}, shows: 'heart packs' },
  '/cost-history': { seeds: ['hearts'], shows: 'Gift 1' },

  // Creation
  '/persona': { params: {}, shows: 'Annie' },
  '/create-persona': { params: {}, shows: 'Appearance' },
  '/ugc': async ({ seed }) => ({
    params: { id: (await seed<{ id: string }[]>('characters'))[0]!.id },
    shows: 'Character 1',
  }),
  '/ugc-guide': { shows: 'Welcome, creator!' },
  '/role-drafts': { seeds: ['drafts'], params: {}, shows: 'Draft 1' },
  '/creator-center': { seeds: ['weeks'], shows: '238.4K' },
  '/creator-guide': { shows: 'Dear creators' },
  '/creator-poster': { seeds: ['weeks'], shows: 'Odile Fenn' },

  // Profile
  '/notification': { seeds: ['notices'], shows: 'Notice 1' },
  '/notification-details': {
    params: {
      title: 'Your post was approved',
      taskDetail: JSON.stringify({
        id: 'submission',
        task_type: 'share_post',
        status: 'Approved',
        reward: 30,
        reward_status: 'unclaimed',
      }),
    },
    shows: 'Claim Reward',
  },
  '/faq-lists': { shows: 'What is a persona?' },
  '/faq-detail': { params: { id: 'prices' }, shows: 'A reply costs hearts' },
  '/report': ({ chat }) => ({ params: { roleId: chat.roleId }, shows: 'Child safety' }),
  '/survey': { shows: 'Bugs' },
  '/form': { shows: 'Long stories' },
  '/policy': { shows: 'Example Company' },
  '/service': { shows: 'Example Company' },

  // Community
  '/create-post': { presses: ['Got it'], shows: 'Free(3/3)' },
  '/post-detail': async ({ seed }) => {
    // The post comes first, as its id ties the comment to it and is also the route's parameter.
    const postId = (await seed('posts'))[0]!;
    await seed('post-comments', { postId });
    return { params: { postId }, shows: 'Comment 1' };
  },
  '/post-trending': { shows: 'Early bird or night owl?' },
  '/community-guide': { shows: 'Which Characters We Ban' },
  '/community-remind': async ({ seed }) => {
    // The route takes no parameters, so the post's id is needed for the comment alone.
    await seed('post-comments', { postId: (await seed('posts'))[0] });
    return { shows: 'Comment 1' };
  },

  // Diary
  '/diary-detail': async ({ seed, chat }) => {
    // The seeded date and the numbers in `day` must name the same day. The "+" of `source` is
    // escaped as "%2B" in the address; left bare, it would be read as a space.
    await seed('diary', { date: '2025-03-14', types: ['normal'] });
    const day = { year: 2025, month: 3, day: 14 };
    return { params: { ...chat, ...day, roleName: CHARACTER, source: '+' }, shows: 'I thought of you' };
  },

  // Dreams
  '/dream-index': ({ chat }) => ({ params: chat, shows: 'Free (3/3)' }),
  '/dream-start': async (given) => ({ params: await dream(given, true), shows: 'Card 5' }),
  '/dream-detail': async (given) => {
    const one = await dream(given);
    // The seed gives only an id, so the text to wait for comes from the service. From "*She
    // smiles.* The rain has stopped." plainWords takes "The rain has stopped", the longer of two
    // runs; a text without any run would throw.
    const { content } = await given.ask(getDreamDetailApi, { dreamId: one.id });
    return { params: { ...one, needGenerate: 'N' }, shows: plainWords(content!) };
  },
  '/dream-history': ({ chat }) => ({ seeds: ['dreams'], params: chat, shows: 'Dream of Pure Love' }),

  // Memory
  '/memory-index': async ({ seed, chat }) => {
    // No convId is given here because `seed` adds that of Ann's conversation.
    await seed('memories', { memories: [{ content: 'Annie has a cat called Miso.' }] });
    return { params: { ...chat, roleName: CHARACTER }, presses: ['Got it'], shows: 'a cat called Miso' };
  },
  '/memory-post': ({ chat }) => ({
    params: { ...chat, roleName: CHARACTER, personaName: 'Annie' },
    shows: `you want ${CHARACTER} to remember`,
  }),

  // Phone
  '/phone-index': async (given) => ({ params: await phone(given), shows: time }),
  '/phone-history': ({ chat }) => ({
    seeds: ['phones'],
    params: { ...chat, roleName: CHARACTER },
    shows: `You checked ${CHARACTER}'s phone`,
  }),
  '/phone-browser': inPhone(['Browser'], 'What do cats dream of'),
  '/phone-maps': inPhone(['Maps'], 'The old harbour'),
  '/phone-message': inPhone(['Message'], 'Kenji'),
  '/phone-message-detail': inPhone(['Message', 'Kenji'], 'Running late'),
  '/phone-notes': inPhone(['Notes'], 'Buy tea for Annie'),
  '/phone-wallet': inPhone(['Wallet'], 'Jasmine tea'),

  // Forum
  '/forum-index': async (given) => {
    // Only the topic matters here, so the id is dropped.
    await forum(given);
    return { params: {}, shows: 'Harbour gossip' };
  },
  '/forum-create': async (given) => ({
    params: await forum(given),
    presses: ['Got it'],
    shows: 'Harbour gossip',
  }),
  '/forum-options': { shows: 'Campus Confessions' },
  '/forum-notes': async (given) => {
    const params = await forum(given);
    // The votes make the post a poll, and the list is recognised by the poll's mark.
    await given.seed('forum-post', { ...params, votes: [3, 1] });
    return { params, shows: '【Poll】' };
  },
  '/forum-note-detail': async (given) => {
    // This seed replies with an object, not with a list of ids as "forums" does. The forum is made
    // first, since its id goes into the post.
    const { id } = await given.seed<{ id: string }>('forum-post', { ...(await forum(given)), votes: [3, 1] });
    return { params: { forumPostId: id }, shows: 'Option 1' };
  },
  '/forum-note-publish': async (given) => ({ params: await forum(given), shows: 'Post anonymously' }),

  // Events
  '/activity-detail': { params: banner('event_detail'), shows: 'Mateo Rivas' },
  '/activity-share': { params: banner('event_share'), shows: 'Mochi' },
  '/activity-text': { params: banner('event_text'), shows: 'Start in the middle' },
  '/activity-review': { params: {}, shows: CHARACTER },
  '/activity-festival': async ({ ask, chat }) => ({
    params: { interviewId: (await ask(generateInterviewApi, { roleId: chat.roleId })).interview_id! },
    shows: CHARACTER,
  }),
  '/custom-activity': { params: { id: 'share_post' }, shows: 'Link to your post' },
  '/submission': { seeds: ['submissions'], params: { taskType: 'share_post' }, shows: 'In review' },
};

/**
 * In the order of the rows above. The cast is needed because Object.keys gives plain strings.
 */
export const PATHS = Object.keys(SCREENS) as RoutePath[];

/** Fills the service for that route and the signed-in `ANN`. Tells where to start, what to press and what shows then. */
export async function prepareScreen(path: RoutePath, door: Door, { id: userId, origin, ask }: Person) {
  const { roleId, uid } = await door('sample');
  await door('seed', { kind: 'personas', userId, persona_name: 'Annie' });
  // Three messages with the greeting counted, which is what "/role-chat-history" shows as "3
  // Messages".
  const { conv_id: convId } = await door('chat', { userId, roleId, messages: 3 });
  // The fields come last, so a row can replace the user or the conversation that is filled in for
  // it.
  const seed: Given['seed'] = (kind, fields) => door('seed', { kind, userId, convId, ...fields });

  const row = SCREENS[path];
  // A function row does its own seeding here, before the kinds listed in `seeds` are planted.
  const screen =
    typeof row === 'function' ? await row({ seed, ask, chat: { roleId, convId }, uid, origin }) : row;
  // One after the other, so the rows are made in the listed order.
  for (const kind of screen.seeds ?? []) await seed(kind);
  // With `from` the browser starts on an earlier screen and the presses lead to the route itself.
  // Otherwise the address is the route's own, and a row without parameters gets its bare path.
  const address = 'from' in screen ? screen.from : addressOf(path, screen.params);
  return { address, presses: screen.presses ?? [], shows: screen.shows };
}
