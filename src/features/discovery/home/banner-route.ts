import type { Banner } from '@/core/api/role-records';
import { openPage, openRoute, openWebPage } from '@/core/navigation';

/** A route that a banner names may come with or without slashes before it; the router would take two for a host. */
const inApp = (link: string) => `/${link.replace(/^[/\\]+/, '')}`;

export function openBanner({ id, type, link }: Banner) {
  switch (type) {
    case 'event_in_link':
      return link && openRoute(inApp(link), { id });
    case 'event_out_link':
      return link && openWebPage(link);
    case 'event_text':
      return openPage('/activity-text', { id });
    case 'event_share':
      return openPage('/activity-share', { id });
    default:
      return openPage('/activity-detail', { id });
  }
}
