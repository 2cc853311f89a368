/*
 * Connects the store, the session, the network layer and the app state. startCore installs the
 * sender and the session-end handler first, then subscribes to the store and to foreground
 * changes. From then on a new user id is passed to analytics and crash reports, and the
 * configuration is loaded again if the session changed or the store lacks it.
 */
import { onTrackAppExit, setUserId } from '@/core/analytics';
import { getAdConfigV2 } from '@/core/api/ads';
import type { UserInfo } from '@/core/cached-user';
import { setSender } from '@/core/endpoint';
import { markRenderStart } from '@/core/page-timing';
import { request, setSessionEndHandler } from '@/core/request';
import { sessionNumber, supabase } from '@/core/session';
import { hideToast } from '@/core/toast';
import { onAppState } from '@/platform/app-state';
import { setCrashUser } from '@/platform/crash-reports';
import { logFailure } from '@/platform/log';
import { settingProblems, settings } from '@/platform/settings';
import { updateAdvertiseConfig } from '@/state/advertise';
import { getActivityPageConfigAction, getAppConfigAction, getPersonalityConfigAction } from '@/state/config';
import { saveStore, store } from '@/state/store';

import { signOut } from './sign-out';

let loadedIn: number | undefined;

/** What the service decides for all screens. Runs at the start, and again after a sign-out emptied the store. */
export async function loadConfiguration() {
  // Noted before the await, so it names the session in which the load began.
  loadedIn = sessionNumber();
  void store.dispatch(getAppConfigAction());
  void store.dispatch(getPersonalityConfigAction());
  void store.dispatch(getActivityPageConfigAction());
  // The three actions above run on each call; advertisements are fetched only while none are
  // loaded.
  if (store.getState().advertise.isLoaded) return;
  const { code, data } = await getAdConfigV2();
  if (code === 0) store.dispatch(updateAdvertiseConfig(data?.data ?? data?.config ?? {}));
}

function tellWho(user: UserInfo | null) {
  void setUserId(user?.id);
  setCrashUser(user && { id: user.id, email: user.user_email });
}

function followUser() {
  let known = store.getState().user.user;
  tellWho(known);
  store.subscribe(() => {
    const { config, user } = store.getState();
    const before = known?.id;
    // Updated before anything below can dispatch: a dispatch runs this listener again, which must
    // then find equal ids and return.
    known = user.user;
    if (known?.id === before) return;
    // What was said to one person is not meant for the next.
    if (before) hideToast();
    tellWho(known);
    // A sign-out makes known null, so nothing loads until somebody signs in.
    if (known && (loadedIn !== sessionNumber() || !config.isLoaded)) void loadConfiguration();
  });
}

function followForeground() {
  onAppState((isActive) => {
    if (isActive) return void supabase.startAutoRefresh();
    void supabase.stopAutoRefresh();
    // The system may end a background app without notice, so the store is saved on leaving.
    saveStore();
    void onTrackAppExit();
  });
}

/** Ties the parts below together. Called once, before the first screen. */
export function startCore() {
  markRenderStart();
  for (const problem of settingProblems(settings)) logFailure('Setting', new Error(problem));
  setSender(request, { poster: settings.posterHost });
  setSessionEndHandler(() => signOut('refused'));
  followUser();
  followForeground();
}
