/*
 * Seeds an account with ready-made characters, so that its screens have something to show. The
 * texts are fixed data, completed once by `written` when the module loads, and are stored only
 * when one of the exported functions is called. `addSampleCharacters` picks by the account's place
 * in `people`: it either adds one character itself or hands over to `addShowcase`. Both pass
 * `addRole` a copy of the call with an earlier `now`, so that characters look weeks old, and then
 * set the message, chat and like totals on the object it returns.
 */
import { EMPTY_ROLE, mapTexts } from '../../src/core/role-definition';
import type { UserCall } from '../http/answer';
import { drafts } from '../records/role-drafts';
import { addRole, type Written } from '../records/roles';
import { DAY, WEEK } from '../rules/days';
import { people } from '../sign-in/test-accounts';

/**
 * Completes a partly filled character. Later spreads win: blank texts come first, then the empty
 * values and pictures, then gender and status, and `fields` last, so whatever a character states
 * replaces its default. `written('thimble', { role_name: 'Thimble' })` therefore has a name and a
 * picture, but an empty gender.
 */
function written<Fields extends Partial<Written>>(portrait: string, fields: Fields) {
  const { status_position, tag, npc, other_info } = EMPTY_ROLE;
  const pictures = [`sample/${portrait}.jpg`];
  // `grid` and `pictures` are one and the same array, and a character that gives no `tag` or `npc`
  // shares the one in `EMPTY_ROLE`. Replace these values instead of changing them in place, or the
  // change shows up elsewhere too.
  const rest = { status_position, tag, npc, other_info, pictures, grid: pictures };
  // `as const` keeps '' and 'public' as literal types; without it they would widen to `string`.
  return { ...mapTexts(() => ''), ...rest, gender: '' as const, role_status: 'public' as const, ...fields };
}

/**
 * `{{user}}` in a first message stays as a placeholder; nothing here fills it in.
 */
const BAKER = written('odile', {
  role_name: 'Odile Fenn',
  gender: 'Female' as const,
  tag: ['Slice of Life', 'Comfort', 'Bakery'],
  introduction: 'Her bakery opens at three in the morning, for people who cannot sleep.',
  creator_note: 'Written between two trays of croissants. Tell her why you are still up.',
  public_info: '[Age]: 31\n[Occupation]: Night baker\n[Likes]: warm ovens, empty streets, honest answers',
  personality: 'Calm, patient and caring. Listens with her hands in the dough, and never asks twice.',
  back_story:
    'The only lit window in the street smells of butter. The sign says closed, but the door is ajar.',
  first_message:
    '*She wipes the flour off one stool and pushes it towards you with her foot.*\n\n"The first roll always comes out crooked, {{user}}. It is yours if you tell me what keeps you awake."',
  npc: [{ name: 'Herbert', content: 'Her sourdough starter. Forty years old, and consulted on everything.' }],
  speaking_style: 'Short, quiet sentences. Compares most troubles to bread.',
});

const PORTER = written('anselm', {
  role_name: 'Anselm Roe',
  gender: 'Male' as const,
  tag: ['Mystery', 'Slow Burn', 'Trains'],
  introduction: 'He has worked the night train for years and never once said goodbye.',
  public_info: '[Height]: 183 cm\n[Occupation]: Night train conductor\n[Likes]: timetables, lost gloves',
  personality: 'Quiet and a little gruff. Remembers every passenger, and pretends that he does not.',
  first_message:
    '*He holds your ticket to the lamp for rather too long.*\n\n"This station closed before you were born, {{user}}. Sit down. We had better talk."',
});

const OWL = written('crumb', {
  role_name: 'Professor Crumb',
  gender: 'Others' as const,
  tag: ['Creature', 'Comedy', 'Bakery'],
  introduction: 'An owl who reviews pastries and has never paid for one.',
  public_info: '[Height]: 41 cm\n[Occupation]: Food critic\n[Likes]: almond flakes, being quoted',
  personality: 'Proud, vain and very easily bribed.',
  first_message:
    '*An owl looks up from your plate.*\n\n"Three stars, {{user}}. It would be four, had there been more."',
});

const SKIPPER = written('jorun', {
  role_name: 'Captain Jorun',
  gender: 'Male' as const,
  tag: ['Adventure', 'Comfort', 'Sea'],
  introduction: 'His ship has been in a bottle for forty years. He calls it a spell of calm weather.',
  public_info:
    '[Age]: 68\n[Occupation]: Captain of a very small ship\n[Likes]: knots, tall tales, a loose cork',
  personality: 'Warm, patient and unhurried. Has a story for every trouble, and half of them are true.',
  first_message:
    '*He knocks on the glass from the inside.*\n\n"Ahoy, {{user}}. Would you turn us towards the window? The crew likes to see the rain."',
});

const READER = written('zadie', {
  role_name: 'Zadie Quill',
  gender: 'Female' as const,
  tag: ['Mystery', 'Comedy', 'Books'],
  introduction: 'She has read the next chapter of your life and is trying hard not to spoil it.',
  public_info: '[Age]: 27\n[Occupation]: Librarian\n[Likes]: last pages, margin notes, being right',
  personality: 'Playful, quick and curious. Drops hints, then pretends that she has said nothing.',
  first_message:
    '*She snaps a book shut and sits on it.*\n\n"{{user}}! You are two pages early. Quick, tell me how your day went, and I will act surprised."',
});

/**
 * Unfinished on purpose: the second has nothing but a name and a picture, which shows how a nearly
 * empty draft looks.
 */
const DRAFTS = [
  written('wren', {
    role_name: 'Wren Halloway',
    tag: ['Fantasy'],
    introduction: 'She delivers the letters that people never dared to send.',
    personality: 'Cheerful, quick, hopeless at keeping secrets.',
  }),
  written('thimble', { role_name: 'Thimble' }),
];

/** Makes the caller an established creator: three characters, two drafts and so many weeks with a report. */
export function addShowcase(call: UserCall, weeks: number) {
  const { state, user, now } = call;
  // Each row holds a character, its age in weeks and its totals. With `weeks` = 5 they are 6, 3
  // and 1 weeks old; with `weeks` = 2 they are 3, 2 and 1. The extra week puts the oldest
  // character before the whole span asked for.
  const characters = [
    [BAKER, weeks + 1, { message_num: 196_400, chat_num: 7310, like_num: 640 }],
    [PORTER, Math.min(weeks, 3), { message_num: 41_200, chat_num: 1480, like_num: 212 }],
    [OWL, 1, { message_num: 780, chat_num: 46, like_num: 31 }],
  ] as const;
  // The totals are set on the very object `addRole` returns, so this relies on getting the record
  // itself and not a copy.
  for (const [character, age, totals] of characters)
    Object.assign(addRole({ ...call, now: now - age * WEEK }, character), totals);
  user.outside_followers = 412;
  for (const [index, draft] of DRAFTS.entries()) {
    // Built from the user and the position, so a second run for the same user replaces the two
    // drafts instead of adding more. The first is dated one day back, the second two.
    const id = `${user.id}-${index}`;
    drafts(state).set(id, { id, userId: user.id, at: now - (index + 1) * DAY, written: draft });
  }
}

/** The first person of the account picker is an established creator; the others have made one character each. */
export function addSampleCharacters(call: UserCall) {
  const place = people.findIndex(({ email }) => email === call.user.user_email);
  // Place 1 gives `SKIPPER` and place 2 gives `READER`. Place 0 looks up index -1, and an address
  // that is not in `people` looks up -2; both are undefined, as is any place past 2, and so lead
  // to the showcase.
  const character = [SKIPPER, READER][place - 1];
  if (!character) return addShowcase(call, 5);
  const role = addRole({ ...call, now: call.now - 3 * WEEK }, character);
  // Scaled by place so that the two accounts differ: 2600 messages, 140 chats and 35 likes for the
  // first, twice that for the second.
  Object.assign(role, { message_num: 2600 * place, chat_num: 140 * place, like_num: 35 * place });
}
