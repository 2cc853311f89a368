/*
 * Connects one text of the form to an inline field, a counter and a larger editor. Field and
 * editor share the same value and setter from the form store, so an edit in one is at once in the
 * other and closing the editor has nothing to copy back. The field's name selects its label and
 * its longest length from TEXT_FIELDS.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { EXPANDINPUT_CLICK } from '@/core/event-names';
import { isRequired, TEXT_FIELDS, type TextKey } from '@/core/role-definition';
import { countCodePoints } from '@/core/text/code-points';
import { useLocalize } from '@/i18n/use-localize';
import { Icon433 } from '@/icons/icon-set';
import { GROWS } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { Counter } from '@/ui/form/counted-field';
import { Field } from '@/ui/form/field';
import { Press } from '@/ui/press';

import { MulInput } from './editor';
import { FieldLabelComp } from './field-label';
import { useField } from './form-store';
import type { TextTemplate } from './templates';

interface TextAreaProps {
  unikey: TextKey;
  placeholder: string;
  /**
   * Used only by the editor; the inline card shows no templates.
   */
  items?: readonly TextTemplate[];
}

/** One text of the form, with its counter and the mark that opens it in the editor. */
export function TextAreaCard({ unikey, placeholder, items }: TextAreaProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [value, setValue] = useField(unikey);
  // Local to the card, so folding the section around it also forgets an open editor.
  const [isExpanded, setExpanded] = useState(false);
  const { longest, label } = TEXT_FIELDS[unikey];
  const title = localize(label);
  // Puts the keyboard away before the editor opens, so that the inline field does not keep it.
  const expand = () => {
    void triggerEvent(EXPANDINPUT_CLICK, { source: unikey });
    Keyboard.dismiss();
    setExpanded(true);
  };
  // The counter goes by code points and not by string length: a single emoji such as 😀 counts as
  // 1, though its length is 2. The inline field is given no limit, while the counter and the
  // editor both get one. Only first_message turns on the editor's action.
  return (
    <>
      <View>
        <Field
          multiline
          accessibilityLabel={title}
          placeholder={placeholder}
          value={value}
          onChangeText={setValue}
          style={[TEXT_AREA, styles.clearOfMark]}
        />
        <Press
          accessibilityLabel={localize('common.spoken.enlarge', { name: title })}
          hitSlop={10}
          onPress={expand}
          style={styles.mark}
        >
          <Icon433 width={16} height={16} color={theme.colors.brand} />
        </Press>
      </View>
      <Counter count={countCodePoints(value)} longest={longest} />
      <MulInput
        visible={isExpanded}
        onClose={() => setExpanded(false)}
        {...{ value, setValue, title, placeholder, items }}
        limit={longest}
        showAction={unikey === 'first_message'}
      />
    </>
  );
}

/**
 * Taken from the label component's own props, so the types follow when those change.
 */
type LabelProps = Pick<Parameters<typeof FieldLabelComp>[0], 'tips' | 'right'>;

/** The same under the field's label. */
export function LabelledText({ tips, right, ...card }: TextAreaProps & LabelProps) {
  const localize = useLocalize();
  // tips and right were split off for the label; what remains in card is exactly what TextAreaCard
  // takes.
  const label = localize(TEXT_FIELDS[card.unikey].label);
  return (
    <>
      <FieldLabelComp label={label} required={isRequired(card.unikey)} tips={tips} right={right} />
      <TextAreaCard {...card} />
    </>
  );
}

/** Grows with its text, and scrolls inside once that is long. */
export const TEXT_AREA = { minHeight: 78, maxHeight: 200, lineHeight: 20, ...GROWS };

/**
 * The padding of 32 keeps text from running under the mark: a 16 point icon, 6 of padding on both
 * sides and 4 from the edge.
 */
const styles = StyleSheet.create({
  clearOfMark: { paddingRight: 32 },
  mark: { position: 'absolute', right: 4, bottom: 4, padding: 6 },
});
