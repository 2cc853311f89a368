import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View, type TextInput, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalize } from '@/i18n/use-localize';
import { Icon321 } from '@/icons/icon-set';
import { focusField, GROWS, KEEPS_FOCUS, KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';

import { IconButton } from '../button';
import { useBusy } from '../use-busy';
import { Field } from './field';

export interface CommentBarHandle<Target> {
  /** Opens the keyboard for a reply to `target`, or without one for a comment on the post. */
  write: (target?: Target) => void;
}

interface CommentBarProps<Target> {
  ref?: Ref<CommentBarHandle<Target>>;
  placeholder: (target: Target | undefined, isSending: boolean) => string;
  /** Of the placeholder while a reply is written. */
  replyColor?: string;
  /** Tells whether the comment was taken. If not, text and target come back; the toast is the caller's. */
  onSend: (text: string, target: Target | undefined) => Promise<boolean>;
  maxLength?: number;
  /** Before the field: an avatar, or the switch for "anonymous". */
  leading?: ReactNode;
  /** In the field while nobody writes: the price. */
  badge?: ReactNode;
  /** The user touches the field, whether or not it has the focus. */
  onFieldPress?: (target: Target | undefined) => void;
  /** Every press of Send, also one that sends nothing. */
  onSendPress?: () => void;
}

/** Where a comment or a reply is written. The last child of a view that fills the screen; it rides on the keyboard. */
export function CommentBar<Target>({
  ref,
  placeholder,
  replyColor,
  onSend,
  maxLength,
  leading,
  badge,
  onFieldPress,
  onSendPress,
}: CommentBarProps<Target>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [target, setTarget] = useState<Target>();
  const [isWriting, setWriting] = useState(false);
  const [isSending, run] = useBusy();

  useImperativeHandle(ref, () => ({
    write: (to) => {
      if (isSending) return;
      setTarget(to);
      focusField(field.current);
    },
  }));

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setWriting(!!field.current?.isFocused())),
      Keyboard.addListener('keyboardDidHide', () => setWriting(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  const send = async () => {
    setText('');
    setTarget(undefined);
    field.current?.blur();
    if (await onSend(text, target)) return;
    setText(text);
    setTarget(target);
  };

  const { brand, brandFill, brandSoft, muted, onBrand } = theme.colors;
  const hint = placeholder(target, isSending);
  return (
    // The keyboard covers the system's bar, so the room kept free for that bar goes behind it.
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={-bottom}
      style={theme.background.background1}
    >
      <View style={[styles.bar, { paddingBottom: bottom + 8 }]}>
        {/* Losing the focus ends a reply, so no button in the bar may take it. */}
        {!!leading && (
          <View {...KEEPS_FOCUS} style={styles.beside}>
            {leading}
          </View>
        )}
        <View
          onStartShouldSetResponderCapture={() => {
            onFieldPress?.(target);
            return false;
          }}
          style={[styles.box, { backgroundColor: theme.colors.field }]}
        >
          <Field
            ref={field}
            multiline
            accessibilityLabel={hint}
            placeholder={hint}
            placeholderTextColor={(target && replyColor) || muted}
            maxLength={maxLength}
            readOnly={isSending}
            value={text}
            onChangeText={setText}
            onFocus={() => setWriting(true)}
            onBlur={() => {
              setWriting(false);
              setTarget(undefined);
            }}
            style={[styles.field, GROWS as TextStyle]}
          />
          {!!badge && !text && !target && !isWriting && !isSending && (
            <View style={styles.badge}>{badge}</View>
          )}
        </View>
        <IconButton
          label={localize('common.spoken.send')}
          {...KEEPS_FOCUS}
          onPress={() => {
            onSendPress?.();
            if (text) run(send);
          }}
        >
          <View style={[styles.send, { backgroundColor: text ? brandFill : brandSoft }]}>
            {isSending ? (
              <ActivityIndicator size="small" color={brand} />
            ) : (
              <Icon321 width={19} height={18} color={text ? onBrand : brand} />
            )}
          </View>
        </IconButton>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingTop: 8, paddingHorizontal: 12 },
  beside: { minHeight: 44, justifyContent: 'center' },
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', borderRadius: 22 },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    maxHeight: 124,
    paddingBottom: 12,
    borderRadius: 22,
    lineHeight: 20,
  },
  badge: { paddingRight: 12 },
  send: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
});
