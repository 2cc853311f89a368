/*
 * Draws a search row whose text belongs to the caller: typing goes out through `onChangeText` and
 * shows once it returns as `text`. The clear button is there only while there is text. Focus is
 * taken both by the field as it mounts and by an effect that follows the screen.
 */
import { useEffect, useRef, type RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { ClearIcon, SearchIcon } from '@/icons/ui-icons';
import { KEEPS_FOCUS } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';

import { IconButton } from '../button';
import { useScreenFocused } from '../screen-focus';
import { Field } from './field';

interface SearchFieldProps {
  /**
   * For a caller that has to focus or blur the field itself.
   */
  input?: RefObject<TextInput | null>;
  /** Takes the focus whenever its screen comes to the front. On when left out. */
  autoFocus?: boolean;
  placeholder?: string;
  text: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  /** Left out, the clear button only empties the text. */
  onClear?: () => void;
}

/**
 * A given `onClear` replaces the default instead of adding to it, so it has to empty the text as
 * well.
 */
export function SearchField({
  input: given,
  autoFocus = true,
  placeholder,
  text,
  onChangeText,
  onSubmitEditing,
  onClear = () => onChangeText(''),
}: SearchFieldProps) {
  const { theme, isDarkTheme } = useTheme();
  const localize = useLocalize();
  // Made even when the caller brings a ref, since a hook may not be called conditionally.
  const own = useRef<TextInput>(null);
  const input = given ?? own;
  const isInFront = useScreenFocused();
  // `autoFocus` on the field works only at mounting. This runs again when `isInFront` turns from
  // false to true, so a return from another screen focuses the field too.
  useEffect(() => {
    if (autoFocus && isInFront) input.current?.focus();
  }, [autoFocus, isInFront, input]);

  return (
    <View style={[styles.field, { backgroundColor: theme.colors.soft }]}>
      <SearchIcon width={18} height={18} color={theme.colors.muted} />
      <Field
        ref={input}
        // While the screen still slides in, Android opens the keyboard for this alone.
        autoFocus={autoFocus}
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmitEditing}
        placeholder={placeholder ?? localize('common.search.label')}
        returnKeyType="search"
        keyboardAppearance={isDarkTheme ? 'dark' : 'light'}
        style={styles.input}
      />
      {!!text && (
        <IconButton label={localize('common.spoken.clear')} onPress={onClear} {...KEEPS_FOCUS}>
          <ClearIcon width={16} height={16} color={theme.colors.faint} />
        </IconButton>
      )}
    </View>
  );
}

/**
 * `Field` applies `input` last, so it wins over the defaults there: 40 high instead of 44, and no
 * background that would hide the row's own.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: 40,
    paddingLeft: 14,
    borderRadius: 20,
    flexDirection: 'row',
    alignItems: 'center',
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    backgroundColor: 'transparent',
    paddingVertical: 0,
    paddingHorizontal: 8,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
