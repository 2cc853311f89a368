import { onTrackAppExit, setUserId } from '@/core/analytics';
import { getAdConfigV2 } from '@/core/api/ads';
import { setSender } from '@/core/endpoint';
import { request, setSessionEndHandler } from '@/core/request';
import { sessionNumber, supabase } from '@/core/session';
import { onAppState } from '@/platform/app-state';
import { setCrashUser } from '@/platform/crash-reports';
import { settingProblems, settings } from '@/platform/settings';
import { updateAdvertiseConfig } from '@/state/advertise';
import { getActivityPageConfigAction, getAppConfigAction, getPersonalityConfigAction } from '@/state/config';
import { saveStore, store } from '@/state/store';

import { signOut } from './sign-out';

let loadedIn: number | undefined;

/** What the service decides for all screens. Runs at the start, and again after a sign-out emptied the store. */
export async function loadConfiguration() {
  loadedIn = sessionNumber();
  void store.dispatch(getAppConfigAction());
  void store.dispatch(getPersonalityConfigAction());
  void store.dispatch(getActivityPageConfigAction());
  const { code, data } = await getAdConfigV2();
  if (code === 0) store.dispatch(updateAdvertiseConfig(data?.data ?? {}));
}

function followUser() {
  let userId = store.getState().user.user?.id;
  store.subscribe(() => {
    const { config, user } = store.getState();
    if (user.user?.id === userId) return;
    userId = user.user?.id;
    void setUserId(userId);
    setCrashUser(user.user ? { id: user.user.id, email: user.user.user_email } : null);
    if (userId && (loadedIn !== sessionNumber() || !config.isLoaded)) void loadConfiguration();
  });
}

function followForeground() {
  onAppState((isActive) => {
    if (isActive) return void supabase.startAutoRefresh();
    void supabase.stopAutoRefresh();
    saveStore();
    void onTrackAppExit();
  });
}

/** Ties the parts below together. Called once, before the first screen. */
export function startCore() {
  for (const problem of settingProblems(settings)) console.warn(`Setting ${problem}`);
  setSender(request, { poster: settings.posterHost });
  setSessionEndHandler(() => signOut('refused'));
  followUser();
  followForeground();
}
