/*
 * Gives a sample user a short history of notices, from 30 days ago to a few hours ago. Two are
 * system messages written directly; the other two come from running the ordinary collect and
 * follow rules as if other people had acted. The sample creators, and a character made by this
 * user, must therefore be in the state before this runs.
 */
import type { UserCall } from '../http/answer';
import { highlighted, notify } from '../records/notices';
import { roles } from '../records/roles';
import { users } from '../records/users';
import { DAY } from '../rules/days';
import { collect, follow } from '../rules/fans';
import { sampleCreators } from './creators';

/** With the two rewards that the sample submissions bring, a notice of every kind. */
export function addSampleNotices(call: UserCall) {
  // The state is shared by all the calls below, while the user in them is changed for the last
  // two.
  const { state, user, origin } = call;
  // A shallow copy with an earlier clock; fractions of a day are fine.
  const ago = (days: number) => ({ ...call, now: call.now - days * DAY });
  // Takes the third and fourth sample creators, as slice stops before index 4. They are looked up
  // in the state, so they must be stored there already; the exclamation mark checks nothing at run
  // time.
  const [fan, follower] = sampleCreators.slice(2, 4).map(({ id }) => users(state).get(id)!);
  // The first character in the map's order that belongs to the user. It has to exist by now, for
  // it is the one that gets collected below.
  const own = [...roles(state).values()].find((role) => role.creator_id === user.id)!;
  // The fields that both system messages share. 'as const' keeps the type at exactly 'System'
  // rather than any string.
  const system = { userId: user.id, type: 'System' } as const;

  // The oldest notice. The user's name goes through highlighted() before it is set into the text.
  notify(ago(30), {
    ...system,
    title: 'Welcome to Kivotalk',
    content: `Glad you are here, ${highlighted(user.user_name)}. Somebody is already waiting to talk to you.`,
  });
  // The link starts with the origin of the current call, so it points to the host under which the
  // service was reached and not to a fixed one.
  notify(ago(9), {
    ...system,
    title: 'What is new',
    content: 'Read a character’s *inner thoughts*, and be somebody else with *personas*.',
    link: `${origin}/en/news`,
  });
  // The fan takes the place of the user in this call, because the rule acts for whoever the call
  // names; the character is the user's own. This happened one day ago.
  collect({ ...ago(1), user: fan! }, own);
  // The roles are turned round in the same way: the follower acts, and the user is the one being
  // followed. 0.1 days is 2.4 hours ago, which makes this the newest of the four.
  follow({ ...ago(0.1), user: follower! }, user);
}
