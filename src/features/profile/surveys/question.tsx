/*
 * Draws one survey field with the control that fits its type: a scale, a dropdown, a list of
 * choices or a text box. The answer is not kept here: a press goes through choose, typing copies
 * the field with new content, and either way onChange passes a whole new field to the owner. Scale
 * and Dropdown take the same props as Choices, so one object feeds all three.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FormField } from '@/core/api/support';
import { Icon39 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Field } from '@/ui/form/field';
import { SquarePicker } from '@/ui/form/square-picker';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { choose, OTHERS } from './answers';
import { Choices, type ChoicesProps } from './choices';
import { SURVEY_STYLE, SurveyCard } from './survey-page';

interface QuestionProps {
  field: FormField;
  /**
   * Receives the complete field with its new answer, not just the value, so the owner can put it
   * in the old one's place.
   */
  onChange: (field: FormField) => void;
}

/** One field of the questionnaire. The few words around the service's texts are English, like those. */
export function Question({ field, onChange }: QuestionProps) {
  const { theme } = useTheme();
  const { type } = field;
  const chosen = field.selected ?? [];
  // A field without options gives an empty list, so the controls can map over it without a check.
  // The field itself is not modified, since choose returns a copy.
  const choice = {
    options: field.options ?? [],
    chosen,
    onPress: (value: string) => onChange(choose(field, value)),
  };
  const isList = type === 'radio' || type === 'checkbox';
  // The extra text box needs a list type, the field's hasInput and a chosen 'Others'. On a radio,
  // pressing another option hides the box and choose empties the text. On a checkbox, unticking
  // 'Others' hides it but keeps the text, which comes back when it is ticked again.
  const asksForMore = isList && !!field.hasInput && chosen.includes(OTHERS);
  const heading = [theme.font.font16, theme.fontWeight.semibold];
  return (
    <SurveyCard>
      <View style={styles.header}>
        <Font style={heading}>
          {!field.optional && <Font style={[heading, theme.fontColor.color1]}>* </Font>}
          {field.label}
        </Font>
        {!!field.subLabel && <Font style={theme.fontColor.color6}>{field.subLabel}</Font>}
      </View>
      {type === 'select' && <Scale {...choice} />}
      {type === 'dropdown' && <Dropdown {...choice} />}
      {isList && <Choices {...choice} isSquare={type === 'checkbox'} />}
      {(type === 'textarea' || asksForMore) && (
        <Field
          multiline
          accessibilityLabel={field.label}
          placeholder={asksForMore ? 'Please specify' : field.placeholder}
          value={field.content ?? ''}
          onChangeText={(content) => onChange({ ...field, content })}
          style={SURVEY_STYLE.text}
        />
      )}
    </SurveyCard>
  );
}

/**
 * Shows each option's value and not its label, between the fixed words No and Yes. The role and
 * aria-checked tell screen readers what the colours show to the eye.
 */
function Scale({ options, chosen, onPress }: ChoicesProps) {
  const { theme } = useTheme();
  const { colors } = theme;
  return (
    <View style={styles.scale}>
      <Font style={theme.fontColor.color6}>No</Font>
      {options.map(({ value }) => {
        const isChosen = chosen.includes(value);
        return (
          <Press
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onPress(value)}
            style={[styles.step, { backgroundColor: isChosen ? colors.brandFill : colors.soft }]}
          >
            <Font style={[theme.font.font14, { color: isChosen ? colors.onBrand : colors.muted }]}>
              {value}
            </Font>
          </Press>
        );
      })}
      <Font style={theme.fontColor.color6}>Yes</Font>
    </View>
  );
}

/**
 * Takes only the first chosen value. Before an answer it is undefined, and the hint is shown in
 * its place.
 */
function Dropdown({ options, chosen: [chosen], onPress }: ChoicesProps) {
  const { theme } = useTheme();
  const [isOpen, setOpen] = useState(false);
  // Only a confirmed row is reported; cancelling just closes the picker and leaves the earlier
  // answer alone.
  const confirm = (value: string) => {
    setOpen(false);
    onPress(value);
  };
  return (
    <>
      <Press onPress={() => setOpen(true)} style={[styles.dropdown, { backgroundColor: theme.colors.field }]}>
        <Font style={[theme.font.font14, !chosen && theme.fontColor.color6, styles.value]}>
          {chosen || 'Please select'}
        </Font>
        <Icon39 width={12} height={12} color={theme.colors.muted} />
      </Press>
      <SquarePicker
        visible={isOpen}
        items={options}
        // A wheel that was not turned shows its first row, so Confirm has to take that one.
        selectedValue={[chosen || options[0]?.value || '']}
        onConfirm={confirm}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}

/**
 * The steps may shrink below 40 to stay on one line: ten of them need 400 before gaps, more than a
 * screen 360 wide has.
 */
const styles = StyleSheet.create({
  header: { gap: 4 },
  scale: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  step: {
    flexShrink: 1,
    width: 40,
    height: 40,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dropdown: {
    minHeight: 50,
    paddingHorizontal: 14,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
  },
  value: { flex: 1 },
});
