import { currentUserId } from '@/actions/user';
import { scoreApi } from '@/core/api/user';
import { HAS_COMMENT } from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { updatePopWindow, updateShowModelScorePopup } from '@/state/chat';
import { updateCommentForm, type CommentForm } from '@/state/comment';
import { store } from '@/state/store';

/** The same in every language. */
export const RATE_TAGS = [
  { tag: 'Character', label: '🧑\u200d🎨 Character' },
  { tag: 'AI Reply', label: '💬AI Reply' },
  { tag: 'App', label: '📱App' },
] as const;
export const OTHER_TAGS = 'Other Reasons';

/** Up to so many stars the user is asked what was wrong. */
export const LOW_RATING = 3;

export const changeRating = (fields: Partial<CommentForm>) =>
  store.dispatch(updateCommentForm({ ...store.getState().comment.formData, ...fields }));

/** Whatever the service says, the user has answered and is not asked again. */
export async function sendRating() {
  const { chat, comment } = store.getState();
  const { rateNum, content, tags } = comment.formData;
  await scoreApi({
    userId: currentUserId(),
    score: String(rateNum),
    convId: chat.convId,
    detail: JSON.stringify({ content, tags }),
  });
  storage.set(HAS_COMMENT, 'Y');
  store.dispatch(updateShowModelScorePopup(false));
  store.dispatch(updatePopWindow('no'));
}
