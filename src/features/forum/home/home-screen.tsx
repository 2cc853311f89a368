/*
 * Holds the forum's home: a backdrop, one of two tabs with its own top bar, the floating tab bar,
 * a loading cover and the guide. The chosen tab is state here, and the bar merely reports presses.
 * The cover is up from the start and comes down when an app event says that content has loaded, so
 * the lists need no callback from this screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { appEvents } from '@/core/app-events';
import { FORUM_ADD_CLICK, FORUM_ME_CLICK, FORUM_TAB_CHANGE } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useLocalize } from '@/i18n/use-localize';
import { Icon369, Icon378 } from '@/icons/icon-set';
import { getForumConfigAction } from '@/state/forum';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { CLEAR_BAR, ForumBackdrop } from '../backdrop';
import { IntroForumPopup } from '../popups';
import { ForumIndex } from './forum-list';
import { HomeTabs, type HomeTab } from './home-tabs';
import { AppForumMine } from './mine';

function toOptions() {
  void triggerEvent(FORUM_ADD_CLICK);
  openPage('/forum-options');
}

export function ForumHome({ showPopUp }: RouteParams<'/forum-index'>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [tab, setTab] = useState<HomeTab>('tab1');
  // Nothing sets this back to true, so the cover belongs to the first load and doesn't return on a
  // change of tab.
  const [isLoading, setLoading] = useState(true);
  // The route's value counts at mount alone. Later the title of the first tab opens the guide.
  const [showsGuide, setShowsGuide] = useState(showPopUp === 'Y');

  useEffect(() => {
    // The tabs load the prices; opened by its address, this screen comes without them.
    if (!store.getState().forum.config) void store.dispatch(getForumConfigAction());
    // What `on` returns becomes the effect's cleanup. Effects of children run before this one, so
    // a list that emitted the event synchronously in its own mount effect would be too early to be
    // heard.
    return appEvents.on('forum-content-loaded', () => setLoading(false));
  }, []);

  // Going to the second tab sends two events, the change with its type and then the click; going
  // to the first sends the change alone. A press on the tab that is already active is reported as
  // well.
  const changeTab = (type: HomeTab) => {
    void triggerEvent(FORUM_TAB_CHANGE, { type });
    setTab(type);
    if (type === 'tab2') void triggerEvent(FORUM_ME_CLICK);
  };

  // One tab is mounted at a time, so switching discards the component state of the other. The
  // backdrop comes first and the tabs after the content, because later siblings are drawn on top.
  return (
    <>
      <ForumBackdrop />
      {tab === 'tab1' ? (
        <>
          <Navigation
            {...CLEAR_BAR}
            center={
              <Press onPress={() => setShowsGuide(true)} style={styles.title}>
                <Font style={[theme.font.font16, theme.fontWeight.semibold]}>
                  {localize('forum.forumIndexTopic')}
                </Font>
                <Icon378 width={16} height={16} color={theme.colors.text} />
              </Press>
            }
            right={
              <IconButton label={localize('forum.pageTitle')} onPress={toOptions} style={styles.add}>
                <Icon369 width={24} height={24} color={theme.colors.brand} />
              </IconButton>
            }
          />
          <ForumIndex />
        </>
      ) : (
        <>
          <Navigation {...CLEAR_BAR} title={localize('forum.forumMineTitle')} />
          <AppForumMine />
        </>
      )}
      <HomeTabs active={tab} onChange={changeTab} />
      <Loading visible={isLoading} />
      <IntroForumPopup visible={showsGuide} onConfirm={() => setShowsGuide(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 12 },
  add: { minWidth: 50, paddingRight: 8 },
});
