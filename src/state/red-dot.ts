/*
 * Works out which red dots show and holds them as flags. The thunks for posts and for tasks ask
 * the service through `newestOnly` and yield just the flags to change, or none if the run is
 * outdated; the reducer lays them over the rest. For the new-year group, marks on the device tell
 * which tabs were opened already. The remaining flags take the value they are given.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { checkPostNotificationDotApi } from '@/core/api/post';
import { getRebateApi, getUserMessagesDetailApi, getUserTasksDetailApiV2 } from '@/core/api/user';
import { getCacheKivoUser, type UserInfo } from '@/core/cached-user';
import { BUTTON_STATUS } from '@/core/codes';
import {
  LAST_VIEW_TIME,
  MESSAGES_SHOW_REDDOT,
  REWARD_SHOW_REDDOT,
  TEXT_SIZE_RED_DOT_KEY,
} from '@/core/storage-keys';
import { storage } from '@/platform/storage';
import { timeZone } from '@/platform/time-zone';

export interface RedDotState {
  postRemindRedDot: boolean;
  notificationRedDot: boolean;
  taskRedDot: boolean;
  storeRedDot: boolean;
  forumRedDot: boolean;
  /** The text-size setting was opened once; its dot shows while this is false. */
  textSizeRedDot: boolean;
}

const initialState: RedDotState = {
  postRemindRedDot: false,
  notificationRedDot: false,
  taskRedDot: false,
  storeRedDot: false,
  forumRedDot: false,
  textSizeRedDot: false,
};

/** The first of January a hundred years ago, at this time of day: everything counts as new. */
export function getDate100YearsAgo(now = new Date()): string {
  const date = new Date(now);
  // A call on 15 March 2026 gives 1 January 1926 in local time. The text is in UTC, so in zones
  // ahead of it the date may read 31 December 1925.
  date.setFullYear(now.getFullYear() - 100, 0, 1);
  return date.toISOString();
}

type Dots = Partial<RedDotState>;

/** Several screens ask for the same dots when they open: only the newest answer is written, and only for its user. */
function newestOnly<Argument>(load: (argument: Argument) => Promise<Dots>, failed: Dots) {
  // One counter for each wrapped loader, so a run for posts does not outdate a run for tasks.
  let newest = 0;
  return async (argument: Argument): Promise<Dots> => {
    const run = ++newest;
    const userId = getCacheKivoUser()?.id;
    // A failure becomes a normal result, so the thunk is still fulfilled and its dots go out
    // instead of keeping an old value.
    const dots = await load(argument).catch(() => failed);
    // With runs 1 and 2 under way `newest` is 2, so run 1 returns an empty object, which changes
    // nothing in the merge, even if it ends last.
    return run === newest && userId === getCacheKivoUser()?.id ? dots : {};
  };
}

async function loadPostDot(): Promise<Dots> {
  const lastViewTime = storage.get(LAST_VIEW_TIME) ?? getDate100YearsAgo();
  const { data } = await checkPostNotificationDotApi({ lastViewTime });
  return { postRemindRedDot: Boolean(data?.unread) };
}

/**
 * The calls run one after another. If one throws, both dots go out through `newestOnly`; a reply
 * without data merely counts as an empty list.
 */
async function loadTaskDots(user: UserInfo): Promise<Dots> {
  const isNewYear = user.newyear_group === 'B';
  let reward = isNewYear && !storage.get(REWARD_SHOW_REDDOT);
  const store = isNewYear && !storage.get(MESSAGES_SHOW_REDDOT);
  if (isNewYear) {
    const { code, data } = await getRebateApi({});
    // A reply settles the matter; the mark on the device only stands in for a missing one.
    const levels = data?.rebate_list ?? [];
    if (code === 0) reward = levels.some((level) => level.status === 'unclaimed');
  }
  const who = { userId: user.id, userTimeZone: timeZone() };
  const tasks = (await getUserTasksDetailApiV2(who)).data?.details ?? [];
  // Other groups are not asked at all; their store dot depends on the device mark alone.
  const items = user.user_group === 'C' ? ((await getUserMessagesDetailApi(who)).data?.details ?? []) : [];
  const waits = (item: { button_status?: string }) => item.button_status === BUTTON_STATUS.check;
  return {
    taskRedDot: reward || tasks.some(waits),
    storeRedDot: store || items.some((item) => waits(item) || (isNewYear && item.show_special === true)),
  };
}

/**
 * Callers may pass a text or nothing: `loadPostDot` takes no argument.
 */
export const updatePostRemindRedDot = createAsyncThunk(
  'redDot/updatePostRemindRedDot',
  newestOnly<string | undefined>(loadPostDot, { postRemindRedDot: false }),
);

export const updateTaskRedDot = createAsyncThunk(
  'redDot/updateTaskRedDot',
  newestOnly(loadTaskDots, { taskRedDot: false, storeRedDot: false }),
);

/**
 * Writes the device first. If that throws, the thunk is rejected and the state stays as it was.
 */
export const updateTextSizeRedDot = createAsyncThunk('redDot/updateTextSizeRedDot', (opened: boolean) => {
  storage.set(TEXT_SIZE_RED_DOT_KEY, JSON.stringify(opened));
  return opened;
});

const slice = createSlice({
  name: 'redDot',
  initialState,
  reducers: {
    updateNotificationRedDot(state, { payload }: PayloadAction<boolean>) {
      state.notificationRedDot = payload;
    },
    updateForumRedDot(state, { payload }: PayloadAction<boolean>) {
      state.forumRedDot = payload;
    },
  },
  // Only `fulfilled` is handled, so the old dots stay visible while a run is under way.
  extraReducers: (on) =>
    on
      .addCase(updatePostRemindRedDot.fulfilled, (state, { payload }) => ({ ...state, ...payload }))
      .addCase(updateTaskRedDot.fulfilled, (state, { payload }) => ({ ...state, ...payload }))
      .addCase(updateTextSizeRedDot.fulfilled, (state, { payload }) => {
        state.textSizeRedDot = payload;
      }),
});

export const { updateNotificationRedDot, updateForumRedDot } = slice.actions;
export const redDotReducer = slice.reducer;
