import type { Area } from './area';
import type { Call } from './http/answer';
import { addCollection } from './records/collections';
import { collects } from './records/collects';
import { openConversation, talk, type Conversation } from './records/conversations';
import { fillSampleRoles, roles, speakerOf, type Role } from './records/roles';
import { newUser, users, type User } from './records/users';
import { DAY } from './rules/days';
import { credit } from './rules/ledger';
import { addAccount } from './sign-in/accounts';
import { people } from './sign-in/test-accounts';
import type { State } from './state';
import { write } from './writer';

/** What the people of the account picker said so far; each line of talk goes to another character. */
const TALKS = [
  [
    'Hi! I only meant to look in for a minute.',
    'Tell me something nobody asks you about.',
    'I will think about that tonight.',
  ],
  ['Rain again. What do you do on days like this?', 'That sounds better than my plan.'],
  [
    'I had the strangest dream, and you were in it.',
    'You held a lantern and would not say where we were going.',
  ],
  ['Quick question before I sleep: tea or coffee?'],
];

/** The character had its thoughts; the person kept it, and the first thing that it answered. */
function addKeepsakes(
  state: State,
  { id: convId, userId, title, messages, last_at: at }: Conversation,
  role: Role,
) {
  for (const [index, { role: who, content_list }] of messages.entries()) {
    const heard = messages[index - 1]?.content;
    if (who === 'char' && heard)
      content_list[0]!.inner_thought = write(speakerOf(role), 'thought', { text: heard }, index);
  }
  const saved = messages.slice(1, 3);
  addCollection(state, { userId, convId, title, show_text: saved[0]!.content, at, messages: saved });
  collects(state).set(`${userId}>${role.id}`, { userId, roleId: role.id, at });
}

/** Puts in the characters and creators that are missing, and into a fresh state the people of the account picker. */
export function fillSampleData(call: Call, areas: Area[]) {
  const { state, now } = call;
  const added = new Map<User, Conversation[]>();
  const isFresh = !roles(state).size;
  fillSampleRoles(state);
  // Somebody who is missing later has deleted their account.
  if (!isFresh) return;
  const open = [...roles(state).values()].filter((role) => role.role_status === 'public');
  for (const [number, person] of people.entries()) {
    const account = addAccount(state, person.email, 'google', now);
    account.confirmed_at = account.created_at;
    const user = newUser({
      id: account.id,
      user_email: account.email,
      user_name: person.name,
      user_gender: person.gender,
      age: person.age,
      user_intro: person.intro,
      dream_group: 'B',
      register_at: new Date(now - 30 * DAY).toISOString(),
    });
    users(state).set(user.id, user);
    credit(state, user.id, { key: 'welcome', amount: 500, reason: 'Welcome gift', at: now - 30 * DAY });
    const chats: Conversation[] = [];
    added.set(user, chats);
    for (const [index, lines] of TALKS.entries()) {
      const role = open[(number * TALKS.length + index) % open.length]!;
      const begin = now - (index + number / 4) * DAY - 3600_000;
      const conversation = openConversation(state, {
        role,
        userId: user.id,
        userName: user.user_name,
        now: begin,
      });
      for (const [turn, said] of lines.entries()) talk(conversation, role, said, begin + (turn + 1) * 60_000);
      conversation.total_score = lines.length * 4;
      addKeepsakes(state, conversation, role);
      chats.push(conversation);
    }
  }
  // Once everybody is there, since an area's rows may name the other people.
  for (const [user, chats] of added) for (const area of areas) area.sample?.({ ...call, user }, chats);
}
