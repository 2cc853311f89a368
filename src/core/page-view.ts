import { APP_VERSION } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { triggerEvent } from './analytics';
import { updateCurrentAppVersionApi } from './api/user';
import { getCacheKivoUser } from './cached-user';
import { APP_PAGE_VIEW } from './event-names';
import { createCurrentPageUrl } from './page-path';
import { CURRENT_APP_VERSION_KEY } from './storage-keys';

const tried = new Set<string>();

/** Once for each user and version; a failed report is tried again at the next start. */
async function updateCurrentAppVersion(userId: string) {
  const marks = `${userId}_${CURRENT_APP_VERSION_KEY}`;
  const mark = `${marks}_${APP_VERSION}`;
  if (tried.has(userId) || storage.get(mark)) return;
  tried.add(userId);
  storage.remove(...storage.keys().filter((key) => key.startsWith(marks)));
  const { code } = await updateCurrentAppVersionApi({ userId, currentAppVersion: APP_VERSION });
  if (code === 0) storage.set(mark, 'Y');
}

/** Every page tells once that it was opened; calls to the service name it from then on. */
export function reportPageView(pageName: string, pathname: string) {
  const userId = getCacheKivoUser()?.id;
  void triggerEvent(pageName);
  void triggerEvent(APP_PAGE_VIEW, { page: pageName, pathname, userId: userId ?? '' });
  createCurrentPageUrl(pathname);
  if (userId) void updateCurrentAppVersion(userId);
}
