import { combineReducers, configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';

import { cacheKivoUser } from '@/core/cached-user';
import { APP_LANGUAGE, APP_THEME } from '@/core/storage-keys';
import { storedJson } from '@/core/stored-json';
import { storage } from '@/platform/storage';

import { advertiseReducer } from './advertise';
import { authReducer } from './auth';
import { chatReducer, restoreChat } from './chat';
import { commentReducer } from './comment';
import { configReducer } from './config';
import { boardingReducer } from './boarding';
import { dailyReducer } from './daily';
import { dreamReducer } from './dream';
import { favoritesReducer } from './favorites';
import { forumReducer } from './forum';
import { goodsReducer } from './goods';
import { hotSearchReducer } from './hot-search';
import { interviewReducer } from './interview';
import { languageReducer, updateAppLanguage } from './language';
import { memoryReducer } from './memory';
import { newSearchReducer } from './new-search';
import { pageReducer } from './page';
import { postReducer } from './post';
import { profileReducer } from './profile';
import { redDotReducer } from './red-dot';
import { restoreRole, roleReducer } from './role';
import { searchReducer } from './search';
import { searchHistoryReducer } from './search-history';
import { socketReducer } from './socket';
import { tabbarReducer } from './tabbar';
import { talkReducer } from './talk';
import { taskReducer } from './task';
import { themeReducer, updateAppTheme } from './theme';
import { ugcReducer } from './ugc';
import { restoreUser, updateUser, userReducer } from './user';

export const RESET_STORE = 'RESET_STORE';
export const resetStore = () => ({ type: RESET_STORE });

const slices = combineReducers({
  user: userReducer,
  chat: chatReducer,
  role: roleReducer,
  talk: talkReducer,
  favorites: favoritesReducer,
  auth: authReducer,
  search: searchReducer,
  ugc: ugcReducer,
  comment: commentReducer,
  goods: goodsReducer,
  profile: profileReducer,
  task: taskReducer,
  boarding: boardingReducer,
  newSearch: newSearchReducer,
  advertise: advertiseReducer,
  daily: dailyReducer,
  config: configReducer,
  hotSearch: hotSearchReducer,
  language: languageReducer,
  theme: themeReducer,
  tabbar: tabbarReducer,
  page: pageReducer,
  searchHistory: searchHistoryReducer,
  redDot: redDotReducer,
  socket: socketReducer,
  memory: memoryReducer,
  forum: forumReducer,
  dream: dreamReducer,
  post: postReducer,
  interview: interviewReducer,
});

export type RootState = ReturnType<typeof slices>;

/** Nothing of one person may greet the next: another user id starts from an empty store, as a sign-out does. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  const before = state?.user.user?.id;
  const isOther = updateUser.match(action) && before && action.payload?.id && action.payload.id !== before;
  return slices(action.type === RESET_STORE || isOther ? undefined : state, action);
}

/** Choices that have a copy of their own on the device. */
const deviceCopies: Middleware = (api) => (next) => (action) => {
  const result = next(action);
  if (updateUser.match(action) && action.payload?.id) {
    const { user } = (api.getState() as RootState).user;
    if (user) cacheKivoUser(user);
  }
  if (updateAppLanguage.match(action)) storage.set(APP_LANGUAGE, action.payload);
  if (updateAppTheme.match(action)) storage.set(APP_THEME, action.payload);
  return result;
};

const KEPT = 'root';
const SAVE_MS = 1000;

/** What stands on the device is read before the first frame; a broken or old entry counts as none. */
export function createStore() {
  const stored = storedJson<Record<'chat' | 'role', unknown>>(storage, KEPT);
  return configureStore({
    reducer: rootReducer,
    preloadedState: {
      user: restoreUser(),
      chat: restoreChat(stored?.chat),
      role: restoreRole(stored?.role),
    } as RootState,
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(deviceCopies),
  });
}

export const store = createStore();

let saved = store.getState();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Writes the kept slices now; the app calls it when it leaves the foreground. The user has a copy of their own. */
export function saveStore() {
  clearTimeout(timer);
  timer = undefined;
  saved = store.getState();
  storage.set(KEPT, JSON.stringify({ chat: saved.chat, role: saved.role }));
}

// A long chat is a long text: it is written at most once a second, not at every change.
store.subscribe(() => {
  const { chat, role } = store.getState();
  if (chat !== saved.chat || role !== saved.role) timer ??= setTimeout(saveStore, SAVE_MS);
});
