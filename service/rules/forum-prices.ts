/*
 * Prices the paid forum actions and books each one in the hearts ledger. The ledger is also the
 * memory of what was used: the rows that chargeFor books are those that isFirst looks for. So the
 * config has to be read before the charge, as the new row itself ends the free first time.
 */
import { randomUUID } from 'node:crypto';

import type { ForumConfig } from '../../src/core/api/config';
import type { OpenCall, UserCall } from '../http/answer';
import { forumTerms } from '../records/forums';
import { balance, charge, rowsOf } from './ledger';

const ACTIONS = {
  forum: { reason: 'Forum created', price: 'createForumCost', free: 'isCreateForumFree' },
  post: { reason: 'Forum post', price: 'createForumPostCost', free: 'isCreateForumPostFree' },
  refresh: { reason: 'Forum refresh', price: 'refreshForumCost' },
  moreComments: { reason: 'New forum comments', price: 'addMoreCommentCost' },
  comment: { reason: 'Forum comment', price: 'replyCommentCost' },
} as const;

type Action = keyof typeof ACTIONS;

/**
 * Used for both booking and looking up; the closing colon keeps one action from matching a longer
 * name that begins alike.
 */
const keyOf = (action: Action) => `forum:${action}:`;

/** The free first time is read from the ledger, so that deleting brings no second one. */
export function forumConfig({ state, user }: OpenCall): Required<ForumConfig> {
  const isFirst = (action: Action) =>
    !!user && !rowsOf(state, user.id).some(({ key }) => key.startsWith(keyOf(action)));
  return {
    isCreateForumFree: isFirst('forum'),
    createForumCost: 60,
    isCreateForumPostFree: isFirst('post'),
    createForumPostCost: 20,
    refreshForumCost: 60,
    addMoreCommentCost: 20,
    replyCommentCost: 2,
    ...forumTerms(state).get(user?.id ?? ''),
  };
}

/** A free action is booked too, with no hearts. */
export function chargeFor(call: UserCall, action: Action) {
  const config = forumConfig(call);
  const terms = ACTIONS[action];
  // Only forum and post have a free flag: a first post costs 0 and the next 20, unless the user's
  // forumTerms, spread last, say otherwise.
  const amount = 'free' in terms && config[terms.free] ? 0 : config[terms.price];
  // The random part makes each key new, so charge takes payment for every repeat.
  charge(call.state, call.user.id, {
    key: keyOf(action) + randomUUID(),
    amount,
    reason: terms.reason,
    at: call.now,
  });
}

export const remains = ({ state, user }: UserCall) => ({ remains: balance(state, user.id) });
