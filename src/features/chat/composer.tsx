/*
 * Holds the row where a message is written, with the plus button, the input and the send button,
 * and the photo preview above it. The draft lives in the session's page as `inputText`, not in a
 * component, so typing and the action marker change the same text and sending needs no argument.
 * The focus is kept in `Composer`, because the marker, the room below the row and the border of
 * the box all depend on it. Gaining the focus closes the action bar, so that it does not stay open
 * under the keyboard.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { CHATACTION_CLICK } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon321, Icon322 } from '@/icons/icon-set';
import { GROWS, KEEPS_FOCUS } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { useCaret, type CaretProps } from '@/ui/form/use-caret';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';

import { CLOSING, OPENING } from './action-bar';
import { ActionMarker, withActionMarks } from './action-marker';
import { BannedVeil, useIsBanned } from './character-face';
import { PhotoPreview } from './photo-preview';
import { toggleActionBar } from './session/bar-entries';
import { sayBanned } from './session/refusals';
import { useChat, useChatPage } from './session/use-chat';

/** The keyboard takes this long to come or go. */
const KEYBOARD_MS = 167;

/** Where the next message is written. */
export function Composer() {
  const chat = useChat();
  const { bottom } = useSafeAreaInsets();
  const [isFocused, setFocused] = useState(false);
  // One object serves two places: its `props` are spread on the `TextInput`, and `withActionMarks`
  // gets it together with the draft.
  const caret = useCaret(chat.focusInput);
  const isBarOpen = useChatPage((page) => page.barOpen);

  const onInputAction = () => {
    void triggerEvent(CHATACTION_CLICK);
    // The draft is read from `chat.page` at the press and not through `useChatPage`, so a typed
    // letter does not make the page draw `Composer` again.
    chat.setPage({ inputText: withActionMarks(chat.page.inputText, caret) });
  };

  // The footer keeps clear of the system's bar, which counts toward the room under a resting row.
  const gap = isFocused || isBarOpen ? 15 : Math.max(15, 45 - bottom);
  // An inset of 20 gives a resting row a gap of 45 - 20 = 25, which makes 45 with the footer's own
  // padding. An inset of 34 would leave 11, so the least gap of 15 holds. With the focus or an
  // open bar the gap is 15 whatever the inset.
  return (
    <View style={{ paddingBottom: gap }}>
      {isFocused && <ActionMarker onPress={onInputAction} style={styles.marker} />}
      <PhotoPreview />
      <View style={styles.row}>
        <PlusButton />
        <InputBox
          isFocused={isFocused}
          caret={caret.props}
          onFocused={(focused) => {
            setFocused(focused);
            // A blur leaves `barOpen` alone, so a bar that opens as the input loses the focus
            // stays open.
            if (focused) chat.setPage({ barOpen: false });
            // This runs on focus and on blur, since the room for the conversation changes both
            // when the keyboard comes and when it goes.
            chat.scrollToEnd(KEYBOARD_MS);
          }}
        />
      </View>
    </View>
  );
}

function PlusButton() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const chat = useChat();
  const isOpen = useChatPage((page) => page.barOpen);
  // One dot stands for three kinds of news, and any of them is enough. The result is a boolean, so
  // `diaryDots` going from 2 to 1 leaves it the same.
  const hasDot = useChatPage((page) => page.diaryDots > 0 || page.isDiaryNew || page.isDreamNew);
  // The icon turns by 45 degrees while the bar is open. `duration` stands after the spread
  // `OPENING`, so 280 wins over a duration given there; the way back uses `CLOSING` unchanged.
  const turned = useAnimatedStyle(() => ({
    transform: [
      { rotate: isOpen ? withTiming('45deg', { ...OPENING, duration: 280 }) : withTiming('0deg', CLOSING) },
    ],
  }));
  return (
    <IconButton
      label={localize('common.spoken.moreToDo')}
      {...KEEPS_FOCUS}
      onPress={() => toggleActionBar(chat)}
    >
      <Animated.View style={turned}>
        <Icon322 width={22} height={22} color={theme.colors.brand} />
      </Animated.View>
      {hasDot && <RedDot dotStyle={styles.dot} />}
    </IconButton>
  );
}

interface InputBoxProps {
  isFocused: boolean;
  caret: CaretProps;
  onFocused: (isFocused: boolean) => void;
}

function InputBox({ isFocused, caret, onFocused }: InputBoxProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // These are called without their object, and `attachInput` is handed over as a ref, so they must
  // work without `this`.
  const { attachInput, setPage, sendMessageSync } = useChat();
  const text = useChatPage((page) => page.inputText);
  const isBanned = useIsBanned();
  const { brand, brandFill, onBrand, brandSoft, field, line, muted } = theme.colors;
  // A draft of blanks counts as empty here. This decides only the colours of the send button: a
  // press calls `sendMessageSync` whatever the draft holds.
  const hasText = Boolean(text.trim());
  // For a banned character the input cannot be edited, and a `Press` covers the whole box, send
  // button included. The veil in it takes no touches itself, so a tap anywhere on the box runs
  // `sayBanned`.
  return (
    <View style={[styles.box, { borderColor: isFocused ? brand : line, backgroundColor: field }]}>
      <TextInput
        ref={attachInput}
        multiline
        editable={!isBanned}
        allowFontScaling={false}
        value={text}
        {...caret}
        placeholder={localize('chat.input.placeholder1')}
        placeholderTextColor={muted}
        cursorColor={brand}
        onChangeText={(inputText) => setPage({ inputText })}
        onFocus={() => onFocused(true)}
        onBlur={() => onFocused(false)}
        style={[
          styles.input,
          theme.font.font14,
          theme.fontWeight.regular,
          { color: theme.colors.text },
          GROWS as TextStyle,
        ]}
      />
      <IconButton label={localize('common.spoken.send')} {...KEEPS_FOCUS} onPress={() => sendMessageSync()}>
        <View style={[styles.send, { backgroundColor: hasText ? brandFill : brandSoft }]}>
          <Icon321 width={19} height={18} color={hasText ? onBrand : brand} />
        </View>
      </IconButton>
      {isBanned && (
        <Press
          accessibilityLabel={localize('role.bannedRole')}
          onPress={sayBanned}
          style={StyleSheet.absoluteFill}
        >
          <BannedVeil radius={14} />
        </Press>
      )}
    </View>
  );
}

/**
 * The input's 78 is the box's 80 less a border of 1 above and below. The veil's radius of 14 is
 * likewise the box's 15 less its border.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingTop: 10, paddingRight: 15, paddingLeft: 4 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    maxHeight: 80,
    borderWidth: 1,
    borderRadius: 15,
  },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 78,
    paddingVertical: 12,
    paddingLeft: 14,
    textAlignVertical: 'center',
  },
  send: { width: 34, height: 34, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  marker: { marginTop: 8, marginLeft: 10 },
  dot: { top: 8, right: 8 },
});
