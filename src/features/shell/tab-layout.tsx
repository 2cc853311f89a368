/*
 * Draws the bottom tab bar around the app's main screens and starts the duties that run while it
 * is mounted. One table drives it: a row gives a route its icon, spoken label, analytics event
 * and, where wanted, a test on the Redux state for a red dot. The layout turns the rows into
 * `Tabs.Screen` entries, and each icon subscribes to its own dot. The store also decides whether
 * the bar shows; hiding it folds its height to zero and leaves the screens mounted.
 */
import { router, Tabs, useFocusEffect } from 'expo-router';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { CHATLIST_CLICK, CREATE_CLICK, INDEX_CLICK, POST_CLICK, PROFILE_CLICK } from '@/core/event-names';
import { useFirstScreenTrack } from '@/core/page-timing';
import type { TextAt } from '@/i18n/texts';
import { useLocalize } from '@/i18n/use-localize';
import type { IconProps } from '@/icons/icon';
import { Icon1, Icon2, Icon3, Icon4, Icon97 } from '@/icons/icon-set';
import { handleHaptics } from '@/platform/haptics';
import { onSystemBack } from '@/platform/system-back';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { RedDot } from '@/ui/red-dot';

import { useAppDuties } from './use-app-duties';

interface Tab {
  name: string;
  /**
   * Heard by screen readers only: the place of the visible label is taken by an underline.
   */
  label: keyof TextAt<'common.spoken.tabs'>;
  Icon: ComponentType<IconProps>;
  width: number;
  event: string;
  /**
   * Runs as a selector inside `TabIcon`, so it must be pure. A tab without it has no dot.
   */
  hasDot?: (state: RootState) => boolean;
}

/**
 * The rows stand on the bar in this order. `name` must match the route's file name, and it also
 * forms the button's test id.
 */
const TABS: Tab[] = [
  { name: 'index', label: 'home', Icon: Icon1, width: 22, event: INDEX_CLICK },
  {
    name: 'chat-history',
    label: 'chats',
    Icon: Icon2,
    width: 25,
    event: CHATLIST_CLICK,
    // One unread chat is enough; an empty list gives no dot.
    hasDot: ({ favorites }) => favorites.chatLists.some((item) => !item.is_read),
  },
  { name: 'create', label: 'create', Icon: Icon3, width: 25, event: CREATE_CLICK },
  {
    name: 'community',
    label: 'community',
    Icon: Icon97,
    width: 25,
    event: POST_CLICK,
    hasDot: ({ redDot }) => redDot.postRemindRedDot,
  },
  {
    name: 'profile',
    label: 'profile',
    Icon: Icon4,
    width: 25,
    event: PROFILE_CLICK,
    // The task and store dots lead on to the hearts page, where each marks its own tab.
    hasDot: ({ redDot }) => redDot.taskRedDot || redDot.notificationRedDot || redDot.storeRedDot,
  },
];

export function TabLayout() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Added once, as padding of the page. The navigator is given a bottom inset of 0, or the same
  // space would be counted again inside the bar.
  const { bottom } = useSafeAreaInsets();
  const { onLayout } = useFirstScreenTrack();
  // Signing out folds the bar even while `showTabBar` is still true.
  const shown = useAppSelector(({ tabbar, user }) => tabbar.showTabBar && !user.isLogout);
  useAppDuties();

  // The tabs are the ground floor: back leads nowhere from here.
  useFocusEffect(() => onSystemBack(() => true));

  return (
    <View style={[styles.page, theme.background.background37, { paddingBottom: bottom }]} onLayout={onLayout}>
      <Tabs
        safeAreaInsets={{ bottom: 0 }}
        screenOptions={{
          headerShown: false,
          // A tablet would put the line beside the icon.
          tabBarLabelPosition: 'below-icon',
          tabBarStyle: [styles.bar, theme.background.background37, !shown && styles.folded],
          tabBarInactiveTintColor: theme.colors.muted,
        }}
      >
        {TABS.map((tab) => (
          <Tabs.Screen
            key={tab.name}
            name={tab.name}
            options={{
              tabBarAccessibilityLabel: localize(`common.spoken.tabs.${tab.label}`),
              tabBarButtonTestID: `tab-${tab.name}`,
              tabBarIcon: ({ focused, color }) => (
                <TabIcon tab={tab} focused={focused} color={color as string} />
              ),
              // The line keeps its 2 points of height when the tab is not focused and merely loses
              // its colour, so the icons stay put as the selection moves.
              tabBarLabel: ({ focused }) => (
                <View style={[styles.underline, focused && { backgroundColor: theme.colors.primary }]} />
              ),
            }}
            listeners={{
              tabPress(press) {
                const isCreate = tab.name === 'create';
                // Sent on every press, also on a press of the tab that is already selected.
                void triggerEvent(tab.event, isCreate ? { source: 'firsttab' } : {});
                handleHaptics();
                if (!isCreate) return;
                // The create tab is a shortcut to the form and never becomes the selected one.
                press.preventDefault();
                // Not `push`: two quick taps open one form.
                router.navigate('/ugc');
              },
            }}
          />
        ))}
      </Tabs>
    </View>
  );
}

function TabIcon({ tab, focused, color }: { tab: Tab; focused: boolean; color: string }) {
  const { theme } = useTheme();
  const hasDot = useAppSelector((state) => tab.hasDot?.(state) ?? false);
  return (
    <View>
      <tab.Icon width={tab.width} height={25} color={focused ? theme.colors.primary : color} />
      {hasDot && <RedDot dotStyle={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    height: 55,
    paddingTop: 10,
    paddingBottom: 5,
    borderTopWidth: 0,
    elevation: 0,
    shadowOpacity: 0,
  },
  folded: { height: 0, paddingTop: 0, paddingBottom: 0, overflow: 'hidden' },
  dot: { top: -1, right: -4 },
  underline: { width: 35, height: 2, borderRadius: 1, marginTop: 6 },
});
