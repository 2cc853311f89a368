/*
 * Edits a persona's free text in a multiline field and offers chips that write an English key such
 * as "age: " at the caret. The text itself lives with the caller: typing and chips both report a
 * whole new text through onChange, and it comes back as value. A chip press reads the caret, lets
 * insertKey build the text and then moves the caret behind the key. The counter shows the length
 * against LONGEST_PROMPT, the same limit that checkParams applies before a save.
 */
import { useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { PERSONA_TEMPLATE } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { focusField, KEEPS_FOCUS } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { Counter } from '@/ui/form/counted-field';
import { Field } from '@/ui/form/field';
import { useCaret } from '@/ui/form/use-caret';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { insertKey } from './insert-key';
import { LONGEST_PROMPT } from './personas';

/** Written in English whatever the language: the characters read them. */
const KEYS = ['age', 'appearance', 'personality'] as const;

/** The free text of a persona, with chips that begin its usual lines. */
export function AboutMe({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const field = useRef<TextInput>(null);
  // The ref is read inside the callback, because it is still null while the first render runs.
  const caret = useCaret(() => focusField(field.current), value.length);

  const insertAtCursor = (key: string) => {
    void triggerEvent(PERSONA_TEMPLATE, { content: key });
    // With the value "tall" and the caret at 4, the key "age: " gets a line break before it: the
    // text becomes "tall\nage: " and the caret 4 + 6 = 10.
    const written = insertKey(value, caret.read(), `${key}: `);
    onChange(written.text);
    // Comes after onChange because the position counts in the new text and can lie beyond the end
    // of the old one.
    caret.moveTo(written.caret);
  };

  return (
    <>
      <View style={[styles.box, { backgroundColor: theme.colors.field }]}>
        <Field
          ref={field}
          multiline
          accessibilityLabel={localize('persona.prompt.label')}
          placeholder={localize('persona.prompt.placeholder')}
          value={value}
          onChangeText={onChange}
          style={styles.field}
          {...caret.props}
        />
        <View style={styles.keys} {...KEEPS_FOCUS}>
          {KEYS.map((key) => (
            <Press
              key={key}
              hitSlop={{ top: 7, bottom: 7 }}
              onPress={() => insertAtCursor(key)}
              style={[styles.key, theme.background.background1, theme.borderColor.borderColor13]}
            >
              <Font style={[theme.fontWeight.semibold, theme.fontColor.color1]}>
                + {localize(`persona.prompt.${key}`)}
              </Font>
            </Press>
          ))}
        </View>
      </View>
      <Counter count={value.length} longest={LONGEST_PROMPT} />
    </>
  );
}

/**
 * A chip is 30 high, and its hitSlop of 7 above and below makes 44 to touch.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 12 },
  field: { height: 200, lineHeight: 21 },
  keys: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 10 },
  key: { height: 30, paddingHorizontal: 10, borderWidth: 1, borderRadius: 15, justifyContent: 'center' },
});
