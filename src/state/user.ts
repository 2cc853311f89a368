import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { getCacheKivoUser, type UserInfo } from '@/core/cached-user';

export interface UserState {
  user: UserInfo | null;
  /** Within the first three days, when the chat may show its subscription offer. */
  showPayDialog: boolean;
  /** From the start of a sign-out until the store is reset; the tab bar is folded meanwhile. */
  isLogout: boolean;
}

const NEW_USER_MS = 3 * 24 * 60 * 60 * 1000;

export function isNewUser(registeredAt: string | undefined, now = Date.now()): boolean {
  const registered = Date.parse(registeredAt ?? '');
  return now < registered + NEW_USER_MS;
}

const signedIn = (user: UserInfo | null): UserState => ({
  user: user && { ...user, ...(user.messages !== undefined && { messages: Number(user.messages) }) },
  showPayDialog: isNewUser(user?.register_at),
  isLogout: false,
});

const slice = createSlice({
  name: 'user',
  initialState: signedIn(null),
  reducers: {
    /** Replaces the whole record; `patchUser` lays single fields over the current one. */
    updateUser(state, { payload }: PayloadAction<UserInfo>) {
      return payload?.id ? { ...signedIn(payload), isLogout: state.isLogout } : state;
    },
    setIsLogout(state, { payload }: PayloadAction<boolean>) {
      state.isLogout = payload;
    },
  },
});

export const { updateUser, setIsLogout } = slice.actions;
export const userReducer = slice.reducer;

/** Empty while nobody is signed in. */
export const selectUserId = (state: { user: UserState }) => state.user.user?.id ?? '';

/** The device's copy of the user is what the app starts with. */
export const restoreUser = (): UserState => signedIn(getCacheKivoUser());
