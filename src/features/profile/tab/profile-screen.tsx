/*
 * Builds the profile tab: top bar, identity, entries and the two grids of characters. The grid on
 * show is decided by `profile.tabType` in the store alone: `GridSwitch` writes it, and the screen
 * reads it to set the pager and to tell each list whether it is shown. `getUserTasksDetail` brings
 * the user record and red dots up to date, on mount, on a change of user and after a reload of
 * either grid. The settings drawer's open state stays local to the screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { refreshRedDots } from '@/actions/red-dots';
import { refreshAppUser } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { APPSETTING_CLICK, FAVORCHAR_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon300, Icon6 } from '@/icons/icon-set';
import { afterInteractions } from '@/platform/after-interactions';
import { handleHaptics } from '@/platform/haptics';
import { useAppSelector } from '@/state/hooks';
import { updateTabType, type ProfileTabType } from '@/state/profile';
import { store } from '@/state/store';
import { editUgc } from '@/state/ugc';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';
import { Pager } from '@/ui/pager';
import { RedDot } from '@/ui/red-dot';
import { TabList } from '@/ui/tab-list';

import { SettingsDrawer } from '../drawer/settings-drawer';
import { Entries } from './entries';
import { Identity } from './identity';
import { CollectedRolesList, CreatedRolesList } from './roles-lists';

/**
 * Starts both requests side by side and waits for neither. It returns nothing, so the effect below
 * can hand its result back without React taking it for a cleanup.
 */
function getUserTasksDetail() {
  void refreshAppUser();
  void refreshRedDots({ offAfterFailure: true });
}

/**
 * Runs when a touch begins anywhere in the screen, so a character left over in the editing state
 * is cleared before long. The dispatch goes through `afterInteractions` instead of running inside
 * the touch handler.
 */
const forgetEditedCharacter = () => afterInteractions(() => store.dispatch(editUgc(null)));

export function ProfileTabScreen() {
  const userId = useAppSelector(selectUserId);
  // Any value other than 'role-created' shows the collected grid, so exactly one of the two lists
  // has `isShown` set.
  const showsCreated = useAppSelector(({ profile }) => profile.tabType === 'role-created');
  const [isDrawerOpen, setDrawerOpen] = useState(false);

  // Opened by its address, the tab may be there before the user is.
  useEffect(() => getUserTasksDetail(), [userId]);

  // The pager's index follows the order of its children: 0 is the created list, 1 the collected
  // one, and they must be swapped together. Swiping is off and `onIndexChange` does nothing, so
  // the pager cannot drift from the store's `tabType`.
  return (
    <View style={styles.fill} onTouchStart={forgetEditedCharacter}>
      <TopBar onSettings={() => setDrawerOpen(true)} />
      <View style={styles.head}>
        <Identity />
        <Entries />
      </View>
      <GridSwitch />
      <Pager index={showsCreated ? 0 : 1} scrollEnabled={false} onIndexChange={() => {}}>
        <CreatedRolesList isShown={showsCreated} onRefresh={getUserTasksDetail} />
        <CollectedRolesList isShown={!showsCreated} onRefresh={getUserTasksDetail} />
      </Pager>
      <SettingsDrawer visible={isDrawerOpen} onClose={() => setDrawerOpen(false)} />
    </View>
  );
}

/**
 * The empty views on the left and in the centre are passed on purpose, in place of whatever the
 * bar would put there when given nothing.
 */
function TopBar({ onSettings }: { onSettings: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const hasNotice = useAppSelector(({ redDot }) => redDot.notificationRedDot);
  const openNotices = () => {
    handleHaptics();
    openPage('/notification');
  };
  const openSettings = () => {
    handleHaptics();
    // The drawer is asked to open before the click is reported, and the report is not awaited.
    onSettings();
    void triggerEvent(APPSETTING_CLICK);
  };
  return (
    <Navigation
      bottomLine={false}
      navigationStyle={theme.background.background37}
      left={<View />}
      center={<View />}
      right={
        <View style={styles.controls}>
          <IconButton label={localize('notification.pageTitle.label')} onPress={openNotices}>
            <Icon300 width={22} height={22} color={theme.colors.text} />
            {hasNotice && <RedDot dotStyle={styles.dot} />}
          </IconButton>
          <IconButton label={localize('profile.settings.label')} onPress={openSettings}>
            <Icon6 width={22} height={22} color={theme.colors.text} />
          </IconButton>
        </View>
      }
    />
  );
}

function GridSwitch() {
  const localize = useLocalize();
  const tabType = useAppSelector(({ profile }) => profile.tabType);
  // Comes from the user record, not from the loaded cards, so it can exceed the number of cards on
  // screen. `CreatedRolesList` lowers it after a deletion.
  const count = useAppSelector(({ user }) => user.user?.characters ?? 0);
  // Only the created tab carries the number: a label "Mine" with 3 characters reads "Mine (3)".
  // The values come from the text files, so the cast holds only while every language keeps the
  // values of `ProfileTabType` there.
  const tabs = localize('profile.tabs').map(({ label, value }) => ({
    label: value === 'role-created' ? `${label} (${count})` : label,
    value: value as ProfileTabType,
  }));
  const onTabPress = ({ value }: { value: ProfileTabType }) => {
    if (value === 'role-collected') void triggerEvent(FAVORCHAR_CLICK);
    store.dispatch(updateTabType(value));
  };
  return (
    <TabList
      tabList={tabs}
      tabType={tabType}
      onTabClick={onTabPress}
      showShadow={false}
      rowStyle={styles.tabs}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  controls: { flexDirection: 'row', paddingRight: 6 },
  dot: { top: 9, right: 10 },
  head: { paddingHorizontal: 15, paddingBottom: 6, gap: 12 },
  tabs: { flexGrow: 1, justifyContent: 'space-evenly' },
});
