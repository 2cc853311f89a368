/*
 * Draws the panel of activity tiles that slides open in the chat and starts the activity whose
 * tile is pressed. ActionBar reads barOpen from the chat page, animates its height and builds a
 * Tile for each localized entry. A press stores the entry in a ref and starts a delayed call,
 * which hands that entry to openEntry. Tile looks up its own icon, dot and ban look.
 */
import { useRef, useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useLocalize } from '@/i18n/use-localize';
import type { IconProps } from '@/icons/icon';
import {
  Icon323,
  Icon324,
  Icon325,
  Icon326,
  Icon341,
  Icon343,
  Icon346,
  Icon360,
  Icon398,
} from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';
import { useDelayedPress } from '@/ui/use-delayed-press';

import { BannedVeil, useIsBanned } from './character-face';
import { openEntry, type BarEntry } from './session/bar-entries';
import { useChat, useChatPage } from './session/use-chat';

const BAR_HEIGHT = 270;
const ITEM_SIZE = 62;
const GAP = 20;
const COLUMN_COUNT = 4;

/** Quick taps in a row open the last one only. */
const LAST_TAP_MS = 300;

/**
 * The sizes differ by icon while the square around them stays the same. The Record type makes a
 * new BarEntry without an icon a type error.
 */
const ICONS: Record<BarEntry, [Icon: ComponentType<IconProps>, size: number]> = {
  photo: [Icon323, 30],
  innerThought: [Icon324, 30],
  dream: [Icon398, 40],
  chatHistory: [Icon326, 30],
  diary: [Icon341, 26],
  phone: [Icon343, 26],
  memory: [Icon346, 26],
  forum: [Icon360, 40],
  favorites: [Icon325, 30],
};

export const OPENING = { duration: 250, easing: Easing.bezier(0.33, 0.01, 0.44, 1) };
export const CLOSING = { duration: 250, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** What can be done together besides talking. Takes the keyboard's place. */
export function ActionBar() {
  const localize = useLocalize();
  const chat = useChat();
  const isOpen = useChatPage((page) => page.barOpen);
  const hasDreams = useAppSelector(({ user }) => user.user?.dream_group === 'B');
  const [wasOpened, setWasOpened] = useState(isOpen);
  // Set while rendering, so the tiles are there from the first frame of opening. The check on
  // wasOpened stops a render loop. It never goes back to false, so the tiles stay mounted while
  // the bar shrinks.
  if (isOpen && !wasOpened) setWasOpened(true);

  // A ref, so the delayed call reads the entry at the time it runs: photo tapped, then diary 100
  // ms later, leaves diary here.
  const tapped = useRef<BarEntry>(undefined);
  const open = useDelayedPress(() => tapped.current && openEntry(chat, tapped.current), LAST_TAP_MS);
  const height = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? BAR_HEIGHT : 0, isOpen ? OPENING : CLOSING),
  }));
  // The localized list sets the order of the tiles. Dream is dropped unless the user's dream_group
  // is B.
  const entries = localize('chat.barActions').filter(({ value }) => value !== 'dream' || hasDreams);
  return (
    <Animated.View style={[styles.bar, height]} aria-hidden={!isOpen}>
      {wasOpened && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {entries.map(({ value, label }) => (
            <Tile
              key={value}
              entry={value}
              label={label}
              onPress={() => {
                // Must be set before open(), whose callback does nothing while this is undefined.
                tapped.current = value;
                open();
              }}
            />
          ))}
        </ScrollView>
      )}
    </Animated.View>
  );
}

function Tile({ entry, label, onPress }: { entry: BarEntry; label: string; onPress: () => void }) {
  const { theme, isDarkTheme } = useTheme();
  const isBanned = useIsBanned();
  // The diary has two reasons for a dot, a count above 0 or the new flag; dream has one, and other
  // entries get none.
  const hasDot = useChatPage(
    ({ diaryDots, isDiaryNew, isDreamNew }) =>
      (entry === 'diary' && (diaryDots > 0 || isDiaryNew)) || (entry === 'dream' && isDreamNew),
  );
  const [Icon, size] = ICONS[entry];
  return (
    <Press accessibilityLabel={label} onPress={onPress} style={styles.tile}>
      <View
        style={[
          styles.square,
          isDarkTheme ? theme.background.background6 : [theme.background.background17, styles.raised],
        ]}
      >
        <Icon width={size} height={size} color={theme.colors.brand} />
        {isBanned && <BannedVeil radius={12} />}
        {hasDot && <RedDot dotStyle={styles.dot} />}
      </View>
      <Font
        style={[
          theme.fontWeight.semibold,
          styles.label,
          { color: isBanned ? theme.colors.muted : theme.colors.text },
        ]}
      >
        {label}
      </Font>
    </Press>
  );
}

/**
 * A tile is 62 + 20 = 82 wide, so a row of four takes 328 and the fifth wraps.
 */
const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 10,
    paddingVertical: 15,
    width: COLUMN_COUNT * (ITEM_SIZE + GAP),
    alignSelf: 'center',
  },
  // A label may be wider than its square: the gap belongs to the tile.
  tile: { width: ITEM_SIZE + GAP, alignItems: 'center', gap: 10 },
  square: {
    width: ITEM_SIZE,
    height: ITEM_SIZE,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { boxShadow: '0 0 8px rgba(147,147,147,0.25)' },
  label: { textAlign: 'center' },
  dot: { top: -2, right: -2 },
});
