import { storage } from '@/platform/storage';

import { CURRENT_PAGE_URL, REFERER_PAGE_URL } from './storage-keys';

/** The page opened last and the one before it. Every call to the service names both. */
export const getCurrentPageUrl = () => storage.get(CURRENT_PAGE_URL);
export const getRefererPageUrl = () => storage.get(REFERER_PAGE_URL);

/** Nobody is signed in there, although the device may still keep a user from before. */
export const isSignInPage = (path: string | null) => path === '/login' || path === '/email';

/** Called once by each page as it opens. */
export function createCurrentPageUrl(path: string) {
  const previous = getCurrentPageUrl();
  if (previous !== null) storage.set(REFERER_PAGE_URL, previous);
  storage.set(CURRENT_PAGE_URL, path);
}
