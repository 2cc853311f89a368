import type { BannerPage } from '@/core/api/activity-records';
import type { TabItem } from '@/ui/tab-list';

/** What a reply leaves out keeps its value, and a later page without tabs does not take the tab bar away. */
export function mergeBanner(before: BannerPage | undefined, reply: BannerPage, page: number): BannerPage {
  const sent = Object.entries(reply).filter(([name, value]) => name !== 'items' && value !== null);
  const keepsTabs = page > 1 && !reply.tabs?.length;
  return { ...before, ...Object.fromEntries(sent), ...(keepsTabs && { tabs: before?.tabs }) };
}

export const tabRows = (tabs: BannerPage['tabs']): TabItem[] =>
  (Array.isArray(tabs) ? tabs : [])
    .map(({ name, type }) => ({ label: name || type || '', value: type || name || '' }))
    .filter(({ value }) => value);
