import { checkActivityStatus, checkAppVersion, type ActivityInfo, type UpdateInfo } from '@/core/api/prompts';
import { PER_ACTIVITY_DIALOG_SHOW, PER_DAILY_DIALOG_SHOW } from '@/core/storage-keys';
import { compareVersion } from '@/core/text/compare-version';
import { APP_VERSION } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { getCache, setCache } from './expiring-cache';

/** So long an update that can wait is not offered again. */
const QUIET_MS = 3_600_000;

export type DuePopup =
  { id: 'forced_update' | 'update_version'; data: UpdateInfo } | { id: 'activity'; data: ActivityInfo };

async function checkAppUpdate(): Promise<DuePopup | undefined> {
  const reply = await checkAppVersion();
  if (!reply.data) return;
  const data: UpdateInfo = {
    timestamp: Date.now(),
    title: 'New version coming!',
    version: '1.1.0',
    is_update: false,
    url: '',
    content: '',
    ...reply.data,
  };
  if (compareVersion(data.version, APP_VERSION) <= 0) return;
  if (!data.is_update && getCache(PER_DAILY_DIALOG_SHOW)) return;
  setCache(PER_DAILY_DIALOG_SHOW, 'Y', QUIET_MS);
  return { id: data.is_update ? 'forced_update' : 'update_version', data };
}

/** The stored mark silences the activity that it names; the next one shows again. */
async function checkActivity(): Promise<DuePopup | undefined> {
  const { show, data } = (await checkActivityStatus()).data ?? {};
  if (show !== true || !data || storage.get(PER_ACTIVITY_DIALOG_SHOW) === String(data.id)) return;
  return { id: 'activity', data };
}

/** One popup for each start at most: the first that is due. A check that cannot read its reply has found none. */
export async function findDuePopup(): Promise<DuePopup | undefined> {
  for (const check of [checkAppUpdate, checkActivity]) {
    const due = await check().catch(() => undefined);
    if (due) return due;
  }
  return undefined;
}
