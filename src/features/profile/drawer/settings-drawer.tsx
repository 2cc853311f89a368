/*
 * Shows the settings as a panel that slides in from the right over an overlay, with the menu, a
 * theme picker and a log-out row. The caller owns whether the drawer is open, and every way out
 * goes through `onClose`. The panel itself only remembers whether the theme picker is open. The
 * menu entries come from `useMenu`, which is given the means to close the drawer and to open that
 * picker.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { signOut } from '@/actions/sign-out';
import { triggerEvent } from '@/core/analytics';
import { THEME_CHANGE } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon6, Icon7 } from '@/icons/icon-set';
import { handleHaptics } from '@/platform/haptics';
import { getAppConfigAction } from '@/state/config';
import { store } from '@/state/store';
import { updateAppTheme } from '@/state/theme';
import { useTheme } from '@/theme/theme-provider';
import { SquarePicker } from '@/ui/form/square-picker';
import { Overlay } from '@/ui/popups/overlay';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { MenuEntry } from './menu-entry';
import { useMenu } from './use-menu';

export function SettingsDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  // The links at the end of the menu come with the configuration.
  useEffect(() => void store.dispatch(getAppConfigAction()), []);
  // Only a tap on the mask gives haptic feedback; the back action calls `onClose` directly.
  const dismiss = () => {
    handleHaptics();
    onClose();
  };
  return (
    <Overlay visible={visible} maskClick={dismiss} onBack={onClose}>
      <Panel onClose={onClose} />
    </Overlay>
  );
}

function Panel({ onClose }: { onClose: () => void }) {
  const { theme, themeName, toggleTheme } = useTheme();
  const localize = useLocalize();
  const { top, bottom } = useSafeAreaInsets();
  const [isPickingTheme, setPickingTheme] = useState(false);
  const menu = useMenu(onClose, () => setPickingTheme(true));

  // The picker and the drawer close before the name is looked at, so an empty name still closes
  // both but changes nothing. A real name goes to the theme provider, to the store and to
  // analytics.
  const onPickerThemeConfirm = (name: string) => {
    setPickingTheme(false);
    onClose();
    if (!name) return;
    toggleTheme(name);
    store.dispatch(updateAppTheme(name));
    void triggerEvent(THEME_CHANGE, { theme: name });
  };
  // Closes the drawer before the sign-out starts.
  const logOut = () => {
    onClose();
    signOut();
  };

  // The top inset is padding, so the panel's background reaches up to the screen edge. The bottom
  // one is a margin, so the panel ends above that area.
  const insets = { paddingTop: top, marginBottom: bottom };
  return (
    <Animated.View style={[styles.panel, theme.background.background1, insets, SLIDES_IN]}>
      <View style={styles.bar}>
        <Font accessibilityRole="header" style={[theme.font.font18, theme.fontWeight.semibold, styles.title]}>
          {localize('profile.settings.label')}
        </Font>
        <Icon6 width={20} height={20} color={theme.colors.muted} />
      </View>
      <ScrollView contentContainerStyle={styles.menu}>
        {menu.map((entry, index) => (
          <MenuEntry key={index} entry={entry} />
        ))}
      </ScrollView>
      <Press onPress={logOut} style={[styles.bar, styles.footer, { borderColor: theme.colors.line }]}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1, styles.title]}>
          {localize('profile.logOut.label')}
        </Font>
        <Icon7 width={20} height={20} color={theme.colors.brand} />
      </Press>
      <SquarePicker
        visible={isPickingTheme}
        items={localize('common.theme').options}
        selectedValue={[themeName]}
        onConfirm={onPickerThemeConfirm}
        onCancel={() => setPickingTheme(false)}
      />
    </Animated.View>
  );
}

/**
 * Starts one full panel width to the right, as the percentage refers to the panel itself, and
 * reaches its place in 200 ms. It may stand below `Panel` because it is read only when the panel
 * renders.
 */
const SLIDES_IN: CSSAnimationProperties = {
  animationName: { from: { transform: [{ translateX: '100%' }] }, to: { transform: [{ translateX: '0%' }] } },
  animationDuration: 200,
  animationTimingFunction: 'ease-out',
};

/**
 * The left margin leaves a strip 85 wide uncovered beside the panel, and only the corners on that
 * side are rounded. `bar` lays out both the heading and the log-out row.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, marginLeft: 85, borderTopLeftRadius: 24, borderBottomLeftRadius: 24 },
  bar: { minHeight: 64, marginHorizontal: 20, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  menu: { paddingHorizontal: 20, paddingBottom: 12 },
  footer: { borderTopWidth: StyleSheet.hairlineWidth },
});
