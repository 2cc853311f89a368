import { currentUserId, refreshPlan, setHearts } from '@/actions/user';
import type { RebateLevel, Rebates } from '@/core/api/hearts-records';
import { comfirmRebateApi, getRebateApi } from '@/core/api/user';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { withTimeout } from '@/core/timing';

import { refreshDots } from '../claims';
import {
  REWARD_MOCK_REWARD_CARD_WIDTH as CARD_WIDTH,
  REWARD_MOCK_REWARD_CHECK_CIRCLE_SIZE as MARK_SIZE,
} from '../constants';

export const CARD_GAP = 14;
const LEVELS = 6;

/** From the left edge of the first card to the mark of the last. */
export const TRACK_LENGTH = LEVELS * CARD_WIDTH + (LEVELS - 1) * CARD_GAP - CARD_WIDTH / 2;

/** The level that is next to reach; the last one when all are reached. */
export function findPosition(total: number, levels: RebateLevel[]): number {
  const next = levels.findIndex(({ message }) => message > total);
  return next < 0 ? levels.length - 1 : next;
}

export const heartsToNext = ({ total_purchase, rebate_list }: Rebates) =>
  Math.max(0, (rebate_list[findPosition(total_purchase, rebate_list)]?.message ?? 0) - total_purchase);

/** The track is filled up to the mark of the highest level reached. */
export function fillWidth({ total_purchase, rebate_list }: Rebates): number {
  const reached = rebate_list.slice(0, LEVELS).filter(({ message }) => message <= total_purchase).length;
  return reached ? reached * (CARD_WIDTH + CARD_GAP) - CARD_WIDTH / 2 - MARK_SIZE : MARK_SIZE;
}

/** Nothing when the levels did not come, or not all of them. */
export async function loadRebates(): Promise<Rebates | undefined> {
  const { code, data } = await getRebateApi({});
  return code === 0 && data?.rebate_list && data.rebate_list.length >= LEVELS ? data : undefined;
}

/** Tells whether the levels may have changed. */
export async function comfirmRebate(level: string): Promise<boolean> {
  const userId = currentUserId();
  const { code, data } = await withTimeout(comfirmRebateApi({ level }), NO_REPLY);
  // Without a reply it may have been credited all the same.
  if (code === CODES.no_reply) void refreshPlan(userId);
  if (code !== 0) return code === CODES.no_reply;
  if (data?.total) setHearts(userId, data.total);
  void refreshDots();
  return true;
}
