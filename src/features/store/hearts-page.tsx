/*
 * Puts the balance above two tabs, one to buy hearts and one to earn them. The route's parameters
 * choose the first tab and name the source for analytics; after that the tab is local state. The
 * red dots come from the store, and only the chosen tab's content is mounted.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { MSGBILLS_CLICK, MYMESSAGES_VIEW } from '@/core/event-names';
import { openPage, useRouteParams } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon317 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';

import { CentredTabs } from './centred-tabs';
import { HeartBalanceHeader } from './heart-balance-header';
import { CompTask } from './rewards/reward-tab';
import { loadStoreItems } from './shop/store-items';
import { CompMessages } from './shop/store-tab';

function openHistory() {
  void triggerEvent(MSGBILLS_CLICK);
  openPage('/cost-history');
}

/** The balance, and the two ways to more: buying and earning. */
export function HeartsPage() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { type, source } = useRouteParams<'/messages'>();
  // The parameter counts only at mount; a missing or empty one means the store. Any value other
  // than 'store' shows the tasks, as 'reward' does when the out-of-hearts popup sends it.
  const [tab, setTab] = useState(type || 'store');
  const storeRedDot = useAppSelector(({ redDot }) => redDot.storeRedDot);
  const taskRedDot = useAppSelector(({ redDot }) => redDot.taskRedDot);

  // An effect event, so that it can read `source` and `tab` without making them dependencies:
  // changing tabs must not count as another visit.
  const opened = useEffectEvent(() => {
    void triggerEvent(MYMESSAGES_VIEW, { source });
    // Every visit of the page counts as one of the store, whichever tab it shows.
    if (tab !== 'store') void loadStoreItems();
  });
  useEffect(() => opened(), []);

  return (
    <>
      <Navigation
        title={localize('profile.myMessages.label')}
        bottomLine={false}
        navigationStyle={theme.background.background37}
        right={
          <IconButton
            label={localize('costHistory.pageTitle.label')}
            onPress={openHistory}
            style={styles.history}
          >
            <Icon317 width={26} height={26} color={theme.colors.text} />
          </IconButton>
        }
      />
      <HeartBalanceHeader />
      <CentredTabs
        tabs={localize('messages.storeTabs').map((row) => ({
          ...row,
          showRedDot: row.value === 'store' ? storeRedDot : taskRedDot,
        }))}
        shown={tab}
        onChoose={(value) => {
          // The event's name is built from the tab's value, so 'store' sends `store_click`.
          // Renaming a value in the localized texts would rename the event too.
          void triggerEvent(`${value}_click`);
          setTab(value);
        }}
      />
      {tab === 'store' ? <CompMessages /> : <CompTask />}
    </>
  );
}

const styles = StyleSheet.create({ history: { width: 50, paddingRight: 8 } });
