import type { RewardTaskDetail } from '@/core/api/notification';

const REWARD_TYPES = ['recommend_character', 'share_post'] as const;

/** The kinds of task that are claimed from a notice; each has texts of its own. */
export const rewardTypeOf = (task?: RewardTaskDetail) =>
  REWARD_TYPES.find((type) => type === task?.task_type);

const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** The task in a route, which any link can make up: only texts and numbers get through to the screen. */
export function readTask(json = ''): RewardTaskDetail | undefined {
  try {
    const { id, task_type, status, reward, reward_status, detail_json } = JSON.parse(json);
    return {
      id: text(id),
      task_type: text(task_type),
      status: text(status),
      reward: Number(text(reward)) || 0,
      reward_status: reward_status === 'unclaimed' ? 'unclaimed' : 'claimed',
      detail_json: { views: text(detail_json?.views), link: text(detail_json?.link) },
    };
  } catch {
    return undefined;
  }
}
