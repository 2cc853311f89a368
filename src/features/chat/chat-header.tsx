/*
 * Draws the top of the chat in one of two forms, chosen by `isCheckMode`: the header for selecting
 * messages, or a row with the way back, the character, the model, the hearts and the menu. An
 * affinity strip can hang below the row. The parts of the row read their own values from the store
 * or the session, so a new count of hearts gives the header itself no reason to draw again. The
 * model chip and the menu button hold no popup: they raise a flag in the store, and the popup
 * shows itself from that.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { CHAT_MORE, MODEL_CHOOSE } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon1 as HeartsIcon } from '@/icons/chat-icons';
import { Icon66 } from '@/icons/icon-set';
import { IconBack } from '@/icons/ui-icons';
import { updateShowChatModePopup, updateShowMorePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { NAVIGATION_HEIGHT } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';

import { AffinityStrip } from './affinity-strip';
import { CharacterFace, useIsBanned } from './character-face';
import { nameRegularizer, SHOWN_NAME } from './name-regularizer';
import { SelectionHeader } from './selection-header';
import { aboutCharacter } from './session/after-reply';
import { useCurrentModel } from './session/use-chat';
import { toRole } from './to-role';

/** Stays where it is while the keyboard moves the conversation. */
export function ChatHeader({ onBack }: { onBack: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { top } = useSafeAreaInsets();
  const isSelecting = useAppSelector(({ chat }) => chat.isCheckMode);
  // The corners and the strip both follow this one value, so they come and go together. The strict
  // comparison keeps the strip away while the flag is not set, and selecting hides it too.
  const hasStrip = useAppSelector(({ chat }) => chat.enableAffinity === true && !chat.isCheckMode);
  return (
    <View
      style={[
        styles.header,
        hasStrip && styles.rounded,
        { paddingTop: top, backgroundColor: theme.colors.card },
      ]}
    >
      {isSelecting ? (
        <SelectionHeader />
      ) : (
        <View style={styles.row}>
          <IconButton label={localize('common.spoken.back')} onPress={onBack}>
            <IconBack width={24} height={24} color={theme.colors.brand} />
          </IconButton>
          <CharacterName />
          <ModelChip />
          <HeartsChip />
          <MoreButton />
        </View>
      )}
      {hasStrip && <AffinityStrip />}
    </View>
  );
}

function CharacterName() {
  const { theme } = useTheme();
  const name = useAppSelector(({ role }) => role.roleInfo?.role_name);
  // The muted name goes with the veil over the face: both depend on `useIsBanned`.
  const color = useIsBanned() ? theme.colors.muted : theme.colors.text;
  return (
    <Press onPress={toRole} style={styles.character}>
      <CharacterFace size={34} />
      <Font numberOfLines={1} style={[theme.font.font16, theme.fontWeight.semibold, styles.name, { color }]}>
        {nameRegularizer(name, SHOWN_NAME)}
      </Font>
    </Press>
  );
}

interface ChipProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The frame that the model and the hearts share. Their content is a mere sign or number, so
 * `label` has to say in words what the chip is. The chip is 34 high, and `hitSlop` adds 5 above
 * and below: 44 to touch.
 */
function Chip({ label, onPress, children }: ChipProps) {
  const { theme } = useTheme();
  return (
    <Press
      accessibilityLabel={label}
      hitSlop={5}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: theme.colors.soft }]}
    >
      {children}
    </Press>
  );
}

function ModelChip() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // While no model is known, the label gets an empty name and the chip stays empty at its least
  // width, 34.
  const model = useCurrentModel();
  return (
    <Chip
      label={localize('common.spoken.model', { name: model?.name ?? '' })}
      onPress={() => {
        void triggerEvent(MODEL_CHOOSE);
        store.dispatch(updateShowChatModePopup(true));
      }}
    >
      <Font style={theme.font.font14}>{model?.icon}</Font>
    </Chip>
  );
}

function HeartsChip() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The hearts shown are the user's `messages`; without a loaded user the chip says 0.
  const hearts = useAppSelector(({ user }) => user.user?.messages ?? 0);
  return (
    <Chip
      label={localize('common.spoken.hearts', { count: hearts })}
      onPress={() => openPage('/messages', { source: 'chat', from: 'character' })}
    >
      <Font testID="hearts" style={[theme.font.font14, theme.fontWeight.semibold]}>
        {hearts}
      </Font>
      <HeartsIcon width={18} height={14} color={theme.colors.brand} />
    </Chip>
  );
}

function MoreButton() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The flag works in reverse: the dot shows while `textSizeRedDot` is falsy, so also when it was
  // not set yet.
  const hasDot = useAppSelector(({ redDot }) => !redDot.textSizeRedDot);
  return (
    <IconButton
      label={localize('common.spoken.chatSettings')}
      onPress={() => {
        void triggerEvent(CHAT_MORE, aboutCharacter());
        // The keyboard is told to go before the popup is raised, or the two would share the
        // screen.
        Keyboard.dismiss();
        store.dispatch(updateShowMorePopup(true));
      }}
    >
      <Icon66 width={20} height={20} color={theme.colors.text} />
      {hasDot && <RedDot dotStyle={styles.dot} />}
    </IconButton>
  );
}

/**
 * The header comes before the conversation in the tree, so without `zIndex` the conversation would
 * be drawn over its shadow. In the row, `character` takes the free width and `name` may shrink, so
 * a long name is cut off instead of pushing the chips out.
 */
const styles = StyleSheet.create({
  header: { zIndex: 2, boxShadow: '0 1px 8px rgba(44,33,38,0.08)' },
  rounded: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  row: { height: NAVIGATION_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: 4 },
  character: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  name: { flexShrink: 1 },
  chip: {
    height: 34,
    minWidth: 34,
    marginLeft: 6,
    paddingHorizontal: 8,
    borderRadius: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  dot: { top: 8, right: 8 },
});
