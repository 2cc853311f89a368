/*
 * Draws the floating bar that switches the forum's home between its tabs. The bar keeps no state:
 * the parent says which tab is active and gets the pressed one back. A single table supplies the
 * key, title and icon of each tab, and the type of the keys is derived from it.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalize } from '@/i18n/use-localize';
import { Icon367, Icon368 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** From the bottom inset to the top of the bar. */
export const TAB_BAR_ROOM = 76;

/**
 * `as const` keeps the keys as literals; without it HomeTab would widen and no longer be the union
 * of 'tab1' and 'tab2'.
 */
const TABS = [
  ['tab1', 'forum.forumIndexTopic', Icon367],
  ['tab2', 'forum.forumMineTitle', Icon368],
] as const;

export type HomeTab = (typeof TABS)[number][0];

/** Floats over the bottom of the list. */
export function HomeTabs({ active, onChange }: { active: HomeTab; onChange: (tab: HomeTab) => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      accessibilityRole="tablist"
      style={[
        styles.bar,
        theme.background.background1,
        theme.borderColor.borderColor8,
        { bottom: bottom + 12 },
      ]}
    >
      {TABS.map(([tab, title, Mark]) => {
        const isActive = tab === active;
        // Icon and title share one colour, so they change together.
        const color = isActive ? theme.colors.brand : theme.colors.text;
        return (
          <Press
            key={tab}
            accessibilityRole="tab"
            aria-selected={isActive}
            onPress={() => onChange(tab)}
            style={[styles.tab, isActive && theme.background.background18]}
          >
            <Mark width={24} height={24} color={color} />
            <Font style={[theme.font.font14, theme.fontWeight.semibold, { color }]}>{localize(title)}</Font>
          </Press>
        );
      })}
    </View>
  );
}

/**
 * The bar stands 12 above the inset and is 52 + 2 × 5 = 62 high, so its top is at 74 plus two
 * hairlines, just within TAB_BAR_ROOM. A change of height, padding or offset needs that constant
 * changed too, or the bar covers the last row. The tab's radius of 26 is half its height, which
 * makes the ends round.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    padding: 5,
    borderRadius: 32,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 6px 20px rgba(20,12,18,0.16)',
  },
  tab: {
    minWidth: 110,
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 26,
  },
});
