/*
 * Reads the user and the red-dot flags from the store and lays them out as a header, two groups of
 * rows and a log-out button. Most rows open another page; the theme row raises a picker whose
 * visibility is local state. A confirmed theme goes three ways: to the theme provider, to the
 * store and to analytics.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { signOut } from '@/actions/sign-out';
import { triggerEvent } from '@/core/analytics';
import { fillAvatar } from '@/core/default-avatar';
import { MYFOLLOWING_CLICK, THEME_CHANGE } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { MESSAGE_SOURCE, PAY_ENTRY } from '@/core/pay-tags';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { updateAppTheme } from '@/state/theme';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { SquarePicker } from '@/ui/form/square-picker';
import { Avatar } from '@/ui/pictures/avatar';
import { SettingGroup } from '@/ui/setting-group';
import { Font } from '@/ui/text/font';

/** Who is signed in, the ways to their hearts and settings, and the way out. */
export function ProfileScreen() {
  const { theme, themeName, toggleTheme } = useTheme();
  const localize = useLocalize();
  const { top } = useSafeAreaInsets();
  const user = useAppSelector((state) => state.user.user);
  // One mark on the hearts row stands for two flags: either the task dot or the store dot is
  // enough to show it.
  const hasReward = useAppSelector(({ redDot }) => redDot.taskRedDot || redDot.storeRedDot);
  // Holds only whether the picker is up. The theme in use stays with the theme provider and comes
  // back as themeName.
  const [isPickingTheme, setPickingTheme] = useState(false);

  // The picker closes before the name is checked, so confirming an empty name still dismisses it
  // and leaves the theme as it was.
  const chooseTheme = (name: string) => {
    setPickingTheme(false);
    if (!name) return;
    toggleTheme(name);
    // The provider and the store each get the name; leaving out one of the calls would let the two
    // disagree.
    store.dispatch(updateAppTheme(name));
    void triggerEvent(THEME_CHANGE, { theme: name });
  };
  const openHearts = () =>
    openPage('/messages', { from: PAY_ENTRY.type4, source: MESSAGE_SOURCE.mymessages });
  // The event is not awaited, so opening the page does not wait for analytics.
  const openFollowed = () => {
    void triggerEvent(MYFOLLOWING_CLICK, { source: 'my' });
    openPage('/follow');
  };
  // The part that the rows have in common. The hearts row spreads the result and adds its count
  // and its mark.
  const row = (title: string, onPress: () => void) => ({ title, onPress, leads: true });

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + 48 }]}>
      <View style={styles.person}>
        <Avatar source={{ uri: fillAvatar(user?.user_avatar_full) }} style={styles.avatar} />
        <Font numberOfLines={1} style={[theme.font.font20, theme.fontWeight.semibold]}>
          {user?.user_name}
        </Font>
      </View>
      <SettingGroup
        rows={[
          {
            ...row(localize('profile.myMessages.label'), openHearts),
            value: String(user?.messages ?? 0),
            isNew: hasReward,
          },
          row(localize('profile.follow'), openFollowed),
        ]}
      />
      <SettingGroup
        rows={[
          row(localize('profile.accountSetting.label'), () => openPage('/settings')),
          row(localize('profile.language.label'), () => openPage('/language-setting')),
          row(localize('profile.theme.label'), () => setPickingTheme(true)),
        ]}
      />
      <Button kind="quiet" title={localize('profile.logOut.label')} onPress={() => signOut()} />
      <SquarePicker
        visible={isPickingTheme}
        items={localize('common.theme').options}
        selectedValue={[themeName]}
        onConfirm={chooseTheme}
        onCancel={() => setPickingTheme(false)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  person: { alignItems: 'center', gap: 12, paddingBottom: 16 },
  avatar: { width: 96, height: 96, borderRadius: 48 },
});
