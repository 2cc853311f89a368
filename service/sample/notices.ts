import type { UserCall } from '../http/answer';
import { highlighted, notify } from '../records/notices';
import { roles } from '../records/roles';
import { users } from '../records/users';
import { DAY } from '../rules/days';
import { collect, follow } from '../rules/fans';
import { sampleCreators } from './creators';

/** Oldest first. A sample person who has made a character gets a notice of every kind. */
export function addSampleNotices(call: UserCall) {
  const { state, user, origin } = call;
  const ago = (days: number) => ({ ...call, now: call.now - days * DAY });
  const [fan, follower] = sampleCreators.slice(2, 4).map(({ id }) => users(state).get(id)!);
  const own = [...roles(state).values()].find((role) => role.creator_id === user.id);
  const system = { userId: user.id, type: 'System' } as const;
  const approved = (task_type: string, reward: number) =>
    ({
      id: `${user.id}-${task_type}`,
      task_type,
      status: 'Approved',
      reward,
      reward_status: 'unclaimed',
    }) as const;

  notify(ago(30), {
    ...system,
    title: 'Welcome to Kivotalk',
    content: `Glad you are here, ${highlighted(user.user_name)}. Somebody is already waiting to talk to you.`,
  });
  notify(ago(9), {
    ...system,
    title: 'What is new',
    content: 'Read a character’s *inner thoughts*, and be somebody else with *personas*.',
    link: `${origin}/en/news`,
  });
  notify(ago(4), {
    ...system,
    title: 'Submission approved',
    content: 'Thank you for sharing your post. *100 hearts* are waiting for you.',
    task_detail: {
      ...approved('share_post', 100),
      detail_json: { views: 1280, link: 'https://example.com/posts/an-evening-to-keep' },
    },
  });
  if (own) {
    notify(ago(2), {
      ...system,
      title: 'Your character is recommended',
      content: `We loved ${highlighted(own.role_name)}. *200 hearts* are waiting for you.`,
      to_role_id: own.id,
      task_detail: approved('recommend_character', 200),
    });
    collect({ ...ago(1), user: fan! }, own);
  }
  follow({ ...ago(0.1), user: follower! }, user);
}
