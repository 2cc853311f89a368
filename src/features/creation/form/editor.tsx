/*
 * Shows one text of the form in a sheet of full height, with templates to start from and chips
 * that insert ready-made pieces at the caret. The text has no copy here: `value` comes down from
 * the caller and each change goes straight back through `setValue`. `MulInput` is the outer part
 * and holds what should survive a closing, namely the caret and whether the template list is open.
 * `Editor` draws the page and reports to it. Both ways out, the sheet's back action and the close
 * mark, take the same path through `close`.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { countCodePoints } from '@/core/text/code-points';
import { useLocalize } from '@/i18n/use-localize';
import { Icon439, Icon440 } from '@/icons/icon-set';
import { focusField, KEEPS_FOCUS } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Counter } from '@/ui/form/counted-field';
import { Field } from '@/ui/form/field';
import { insertAt } from '@/ui/form/insert-at';
import { useCaret } from '@/ui/form/use-caret';
import { Pill } from '@/ui/pill';
import { Sheet } from '@/ui/popups/sheet';
import { Font } from '@/ui/text/font';
import { useDelayedPress } from '@/ui/use-delayed-press';
import { useFocusSoon } from '@/ui/use-focus-soon';

import { TextSwitch } from './field-label';
import { TemplateComp, type TextTemplate } from './templates';

/** `position`: where the caret lands in the inserted text. */
const CHIPS = [
  { label: '*action*', value: '**', position: 1 },
  { label: '{{user}}', value: '{{user}}', position: 8 },
  { label: '{{char}}', value: '{{char}}', position: 8 },
];

/** The keyboard goes first, or the form below would jump. */
const HIDE_MS = 400;

interface EditorProps {
  value: string;
  setValue: (text: string) => void;
  /**
   * Goes to the counter alone; the editor does not cut a text that is longer.
   */
  limit: number;
  title: string;
  placeholder: string;
  /** Offers the chips. */
  showAction: boolean;
  /** Offered in place of the title. */
  items?: readonly TextTemplate[];
  onClose: () => void;
}

/** A field over the whole screen. It writes straight into the form, so no way of closing it can lose a word. */
export function MulInput({ visible, onClose, ...editor }: EditorProps & { visible: boolean }) {
  // Both states sit above the sheet, so they do not depend on `Editor` staying mounted while it is
  // closed.
  const [isListOpen, setListOpen] = useState(false);
  // Undefined until the field has lost focus for the first time.
  const [caret, keepCaret] = useState<number>();
  const hideSoon = useDelayedPress(onClose, HIDE_MS, visible);
  // The order matters: dismissing the keyboard blurs the field, the blur stores the caret through
  // `keepCaret`, and `onClose` follows only after the delay.
  const close = () => {
    Keyboard.dismiss();
    hideSoon();
  };
  return (
    <Sheet visible={visible} height="100%" onBack={close}>
      <Editor {...editor} {...{ isListOpen, setListOpen, keepCaret }} lastCaret={caret} onClose={close} />
    </Sheet>
  );
}

interface OpenEditorProps extends EditorProps {
  isListOpen: boolean;
  setListOpen: (isOpen: boolean) => void;
  /** Where the caret was when the editor was last closed. */
  lastCaret?: number;
  keepCaret: (place: number) => void;
}

function Editor(props: OpenEditorProps) {
  const { value, setValue, title, items, setListOpen } = props;
  const { theme } = useTheme();
  const localize = useLocalize();
  const field = useFocusSoon(300);
  // Starts at the kept caret, or behind the last character when there is none. `??` lets a kept 0
  // count, so a caret left at the very beginning returns there.
  const caret = useCaret(() => focusField(field.current), props.lastCaret ?? value.length);

  // The new text is written before the caret is moved, because the new place is counted in the new
  // text and may lie beyond the end of the old one. The action chip writes two asterisks and puts
  // the caret at 1, between them; the other two are eight characters long and put it at 8, right
  // behind the name.
  const onInputAction = (chip: (typeof CHIPS)[number]) => {
    const written = insertAt(value, caret.read(), chip.value, chip.position);
    setValue(written.text);
    caret.moveTo(written.caret);
  };
  // A template replaces the whole text and is not inserted at the caret. The list closes so that
  // the result can be seen.
  const apply = (text: string) => {
    setValue(text);
    setListOpen(false);
  };

  // `onBlur` stands after the spread of `caret.props`, so it is the handler in force whatever the
  // spread holds. It keeps the end of the selection: with characters 2 to 5 selected, the next
  // opening starts at 5. The chip row is drawn even when `showAction` is false, since its `flex:
  // 1` is what holds the counter at the right edge.
  return (
    <View testID="editor" style={styles.page}>
      <View style={styles.header}>
        {items ? (
          <TextSwitch title={localize('ugc.template')} Icon={Icon440} onPress={() => setListOpen(true)} />
        ) : (
          <Font
            accessibilityRole="header"
            numberOfLines={1}
            style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}
          >
            {title}
          </Font>
        )}
        <IconButton label={localize('common.spoken.close')} onPress={props.onClose} style={styles.close}>
          <Icon439 width={18} height={18} color={theme.colors.brand} />
        </IconButton>
      </View>
      {items && props.isListOpen && <TemplateComp items={items} onApply={apply} />}
      <Field
        ref={field}
        multiline
        accessibilityLabel={title}
        placeholder={props.placeholder}
        value={value}
        onChangeText={setValue}
        style={[theme.font.font16, styles.field]}
        {...caret.props}
        onBlur={() => props.keepCaret(caret.read().end)}
      />
      <View style={styles.foot}>
        <View style={styles.chips} {...KEEPS_FOCUS}>
          {props.showAction &&
            CHIPS.map((chip) => (
              <Pill
                key={chip.label}
                ground={theme.colors.soft}
                onPress={() => onInputAction(chip)}
                style={styles.chip}
              >
                <Font style={theme.fontWeight.italic}>{chip.label}</Font>
              </Pill>
            ))}
        </View>
        <Counter count={countCodePoints(value)} longest={props.limit} />
      </View>
    </View>
  );
}

/**
 * `minHeight: 0` lets the field become smaller than its content, so a long text does not push the
 * chips and the counter off the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, paddingBottom: 10 },
  header: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // The margin weighs against the close mark.
  title: { flex: 1, marginLeft: 34, textAlign: 'center' },
  close: { marginRight: -10 },
  field: { flex: 1, minHeight: 0, lineHeight: 24 },
  foot: { flexDirection: 'row', marginTop: 8 },
  chips: { flex: 1, flexDirection: 'row', gap: 8 },
  chip: { minWidth: 0, paddingHorizontal: 10 },
});
