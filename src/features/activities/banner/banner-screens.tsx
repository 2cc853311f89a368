/*
 * Holds the screens that a banner opens: two with characters and one with text alone. The first
 * two get their state from `useBannerPage` and hand it to `BannerView`, differing in where the
 * tabs and the button come from. The text screen makes a single request and keeps no list.
 */
import { getBannerRoleApi, getBannerRoleV2Api } from '@/core/api/role';
import { BANNER_CREATE_CLICK, BANNER_LINK_CLICK } from '@/core/event-names';
import { openWebPage } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useLocalize } from '@/i18n/use-localize';
import { Button } from '@/ui/button';
import { useLoad } from '@/ui/lists/use-load';
import { Navigation } from '@/ui/navigation-bar';
import { MarkdownPage } from '@/ui/text/markdown-page';

import { PendingPage } from '../pending-page';
import { BannerView } from './banner-view';
import { PAGE_SIZE, useBannerPage } from './use-banner-page';

/** An event with the two fixed tabs and the Create button. */
export function ActivityDetail({ id = '', title }: RouteParams<'/activity-detail'>) {
  const localize = useLocalize();
  // The fixed tabs are known before any reply, so the first request can already ask for
  // 'recommend'.
  const page = useBannerPage(id, getBannerRoleApi, 'recommend');
  const create = () => {
    page.report(BANNER_CREATE_CLICK);
    page.toTask();
  };
  return (
    <BannerView
      page={page}
      linkTitle={title}
      tabs={localize('activityDetail.tabList')}
      onTabPress={page.chooseTab}
      button={
        <Button title={localize('activityDetail.createBtn')} disabled={!page.banner} onPress={create} />
      }
    />
  );
}

/** An event whose tabs and button the service defines. */
export function ActivityShare({ id = '', title }: RouteParams<'/activity-share'>) {
  // No first sort is given, so the first request goes out with an empty one. This service takes
  // the sort under `tabType` as well.
  const page = useBannerPage(id, (body) => getBannerRoleV2Api({ ...body, tabType: body.sort }));
  const { banner, list } = page;
  // Tabs and button come with the banner, so nothing can be laid out before the first reply.
  if (!banner) return <Pending hasFailed={list.phase === 'firstFailed'} onRetry={list.reload} />;

  const { button_type = 'none', button_title = '', button_link = '' } = banner;
  // A press is reported whatever the type. Then 'out' opens the web page, 'in' reports a second
  // event and opens the task, and another type does nothing more.
  const handleButtonPress = () => {
    page.report(BANNER_CREATE_CLICK);
    if (button_type === 'out') openWebPage(button_link);
    if (button_type !== 'in') return;
    page.report(BANNER_LINK_CLICK);
    page.toTask();
  };
  return (
    <BannerView
      page={page}
      linkTitle={title}
      tabs={page.tabs}
      onTabPress={(tab) => {
        // Pressing the chosen tab again leaves the list's key as it was, so the list has to be
        // reloaded by hand.
        if (!page.chooseTab(tab)) void list.reload();
      }}
      button={button_type !== 'none' && <Button title={button_title} onPress={handleButtonPress} />}
    />
  );
}

export function ActivityTextScreen({ id = '' }: RouteParams<'/activity-text'>) {
  const { data, phase, reload } = useLoad({
    of: id,
    // An accepted reply without data becomes an empty record, which passes the check below and
    // shows an empty page instead of waiting on.
    load: async () => {
      const reply = await getBannerRoleApi({ bannerId: id, sort: 'recommend', pageSize: PAGE_SIZE, page: 1 });
      return reply.code === 0 ? (reply.data ?? {}) : undefined;
    },
  });
  if (!data) return <Pending hasFailed={phase === 'failed'} onRetry={reload} />;
  return <MarkdownPage shadow title={data.title} text={data.desc ?? ''} />;
}

/**
 * Brings its own bar, because it stands in for the whole screen, the bar of `BannerView` included.
 */
const Pending: typeof PendingPage = (props) => (
  <>
    <Navigation bottomLine={false} />
    <PendingPage {...props} />
  </>
);
