/*
 * Puts a creator's page together: `useCreator` supplies the profile and the actions, the header
 * and the block menu show and trigger them, and a grid below loads the characters page by page.
 * Profile and grid load independently of each other. A failed profile replaces the grid with a
 * retry, and a banned one removes it.
 */
import { StyleSheet } from 'react-native';

import { getUserProfileRoleCardListApi } from '@/core/api/user';
import { USER_STATUS } from '@/core/codes';
import { useRouteParams } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { LoadFailed } from '@/ui/lists/load-failed';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { TabList } from '@/ui/tab-list';

import { cardId, WaterFall } from '../cards/water-fall';
import { BlockMenu } from './block-menu';
import { CreatorHeader } from './creator-header';
import { useCreator } from './use-creator';

/** Somebody who makes characters, and those characters. */
export function CreatorPage() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { uid = '', source } = useRouteParams<'/user/[uid]'>();
  const userId = useAppSelector(selectUserId);
  const { profile, hasFailed, reload, toggleFollow, block } = useCreator(uid, userId, source);
  // Without the first check, a missing user id and a missing `uid`, both empty strings, would
  // count as the user's own page.
  const isOwn = !!userId && userId === uid;
  // Needs a loaded profile, so the menu appears only after the status is known.
  const canBlock = !isOwn && profile?.user_status === USER_STATUS.authenticated;
  // This text is a list of tabs, not a string. The first one stays the chosen one, since a tap on
  // a tab changes nothing.
  const tabs = localize('user.tabs');

  // The grid waits for the user id but not for the profile: an undefined status is not the banned
  // one, so the characters can start loading at once.
  return (
    <>
      <Navigation
        title={localize('user.pageTitle.label')}
        bottomLine={false}
        right={canBlock ? <BlockMenu onBlock={block} /> : undefined}
      />
      <CreatorHeader profile={profile} isOwn={isOwn} onFollow={toggleFollow} />
      <TabList
        tabList={tabs}
        tabType={tabs[0]?.value}
        onTabClick={() => {}}
        showLine={false}
        tabContainerStyle={[styles.tabs, theme.background.background1]}
      />
      {/* The grid comes back with the next try, and loads anew. */}
      {hasFailed && <LoadFailed onRetry={reload} />}
      {!!userId && !hasFailed && profile?.user_status !== USER_STATUS.banned && (
        <CreatorRoleGrid uid={uid} userId={userId} />
      )}
    </>
  );
}

/**
 * A component of its own, so that the list's hook starts and ends with the grid; a hook could not
 * stand behind the page's condition.
 */
function CreatorRoleGrid({ uid, userId }: { uid: string; userId: string }) {
  const list = usePagedList({
    of: uid,
    idOf: cardId,
    // Asks for 20 characters at a time, and `pageOfReply` turns the answer into what the list
    // expects.
    load: (page) =>
      getUserProfileRoleCardListApi({
        userId,
        targetUserId: uid,
        page,
        pageSize: 20,
        type: 'role-created',
      }).then(pageOfReply),
  });
  // An empty fragment, so a creator without characters gets no message.
  return <WaterFall list={list} source="creator" empty={<></>} />;
}

const styles = StyleSheet.create({ tabs: { paddingLeft: 5 } });
