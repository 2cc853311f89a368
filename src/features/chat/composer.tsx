import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { triggerEvent } from '@/core/analytics';
import { CHATACTION_CLICK } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon321, Icon322 } from '@/icons/icon-set';
import { GROWS, KEEPS_FOCUS } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Font } from '@/ui/font';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';

import { BannedVeil, useIsBanned } from './character-face';
import { PhotoPreview } from './photo-preview';
import { toggleActionBar } from './session/bar-entries';
import { sayBanned } from './session/refusals';
import { useChat, useChatPage } from './session/use-chat';

/** The keyboard takes this long to come. */
const KEYBOARD_MS = 167;
/** A caret that is set sooner is moved again by the new text. */
const CARET_MS = 120;

interface Caret {
  start: number;
  end: number;
}

/** Where the next message is written. */
export function Composer() {
  const { theme } = useTheme();
  const chat = useChat();
  const [isFocused, setFocused] = useState(false);
  const caret = useRef<Caret>({ start: 0, end: 0 });
  /** Set for one moment, to move the caret; afterwards it belongs to the user again. */
  const [forced, setForced] = useState<Caret>();
  const isBarOpen = useChatPage((page) => page.barOpen);

  /** Puts the marks of an action around the caret: what is typed next is something done, not said. */
  const onInputAction = () => {
    void triggerEvent(CHATACTION_CLICK);
    const { inputText } = chat.page;
    const { start, end } = caret.current;
    chat.setPage({ inputText: `${inputText.slice(0, start)}**${inputText.slice(end)}` });
    setTimeout(
      () =>
        requestAnimationFrame(() => {
          caret.current = { start: start + 1, end: start + 1 };
          setForced(caret.current);
          chat.focusInput();
        }),
      CARET_MS,
    );
  };

  return (
    <View style={{ paddingBottom: isFocused || isBarOpen ? 15 : 45 }}>
      {isFocused && <ActionMarker onPress={onInputAction} />}
      <PhotoPreview />
      <View style={styles.row}>
        <PlusButton />
        <InputBox
          selection={forced}
          onCaret={(now) => {
            caret.current = now;
            setForced(undefined);
          }}
          onFocused={(focused) => {
            setFocused(focused);
            if (!focused) return;
            chat.setPage({ barOpen: false });
            chat.scrollToEnd(KEYBOARD_MS);
          }}
        />
      </View>
    </View>
  );
}

function ActionMarker({ onPress }: { onPress: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Press
      {...KEEPS_FOCUS}
      hitSlop={8}
      onPress={onPress}
      style={[styles.marker, { backgroundColor: theme.colors.soft }]}
    >
      <Font style={[theme.fontWeight.italic, { color: theme.colors.muted }]}>
        {`*${localize('chat.action.label')}*`}
      </Font>
    </Press>
  );
}

function PlusButton() {
  const { theme } = useTheme();
  const chat = useChat();
  const isOpen = useChatPage((page) => page.barOpen);
  const hasDot = useChatPage((page) => page.diaryDots > 0 || page.isDiaryNew || page.isDreamNew);
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isOpen ? '45deg' : '0deg', { duration: 280 }) }],
  }));
  return (
    <IconButton label="More to do" onPress={() => toggleActionBar(chat)}>
      <Animated.View style={turned}>
        <Icon322 width={22} height={22} color={theme.colors.brand} />
      </Animated.View>
      {hasDot && <RedDot dotStyle={styles.dot} />}
    </IconButton>
  );
}

interface InputBoxProps {
  selection: Caret | undefined;
  onCaret: (caret: Caret) => void;
  onFocused: (isFocused: boolean) => void;
}

function InputBox({ selection, onCaret, onFocused }: InputBoxProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const chat = useChat();
  const text = useChatPage((page) => page.inputText);
  const isBanned = useIsBanned();
  const { brand, field, muted } = theme.colors;
  return (
    <View style={[styles.box, { borderColor: brand, backgroundColor: field }]}>
      <TextInput
        ref={chat.attachInput}
        multiline
        editable={!isBanned}
        allowFontScaling={false}
        value={text}
        selection={selection}
        placeholder={localize('chat.input.placeholder1')}
        placeholderTextColor={muted}
        selectionColor={brand}
        onChangeText={(inputText) => chat.setPage({ inputText })}
        onSelectionChange={({ nativeEvent }) => onCaret(nativeEvent.selection)}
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
      <IconButton label="Send" {...KEEPS_FOCUS} onPress={() => chat.sendMessageSync()}>
        <Icon321 width={19} height={18} color={brand} />
      </IconButton>
      {isBanned && (
        <Press
          accessibilityLabel={localize('role.bannedRole')}
          onPress={sayBanned}
          style={StyleSheet.absoluteFill}
        >
          <BannedVeil radius={17} />
        </Press>
      )}
    </View>
  );
}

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
    minHeight: 42,
    maxHeight: 78,
    paddingVertical: 11,
    paddingLeft: 14,
    textAlignVertical: 'center',
  },
  marker: {
    alignSelf: 'flex-start',
    marginTop: 8,
    marginLeft: 15,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
  },
  dot: { top: 8, right: 8 },
});
