/*
 * Draws the line above a form field: its label, an optional explanation and an optional element at
 * the right. `FieldLabelComp` builds the label once and, when there are `tips`, wraps it in
 * `Explained`, which turns it into a button that opens a dialog. `TextSwitch` stands apart from
 * these two; it is the word with an icon that the editor puts in its header.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import type { Icon440 } from '@/icons/icon-set';
import { HelpIcon } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';
import { Label } from '@/ui/form/label';
import { Dialog } from '@/ui/popups/dialog';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

interface Tips {
  title: string;
  text: string;
}

interface FieldLabelProps {
  label: string;
  required?: boolean;
  /** A tap on the label explains the field. */
  tips?: Tips;
  /**
   * Pushed to the far end of the row by `space-between`.
   */
  right?: ReactNode;
}

export function FieldLabelComp({ label, required, tips, right }: FieldLabelProps) {
  const name = <Label label={label} required={required} wrapStyle={styles.label} />;
  return (
    <View style={styles.row}>
      {tips ? (
        <Explained label={label} {...tips}>
          {name}
        </Explained>
      ) : (
        name
      )}
      {right}
    </View>
  );
}

/**
 * Whether the dialog is open is known only here, so each label opens its own. The button inside
 * the dialog and the dialog's own `onClose` share one handler. Screen readers hear a phrase built
 * from the field's label in place of the bare label.
 */
function Explained({ label, title, text, children }: Tips & { label: string; children: ReactNode }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Press
        accessibilityLabel={localize('common.spoken.moreAbout', { name: label })}
        hitSlop={12}
        onPress={() => setOpen(true)}
        style={styles.pair}
      >
        {children}
        <HelpIcon width={14} height={14} color={theme.colors.muted} />
      </Press>
      <Dialog
        visible={isOpen}
        title={title}
        onClose={close}
        buttons={[{ title: localize('ugc.button.gotIt'), onPress: close }]}
      >
        <Font style={[theme.font.font14, styles.tips]}>{text.trim()}</Font>
      </Dialog>
    </>
  );
}

interface TextSwitchProps {
  title: string;
  /**
   * The type of one icon stands for all: any component that takes the same props fits.
   */
  Icon: typeof Icon440;
  onPress: () => void;
}

/** A word and a mark that change something about the field below. */
export function TextSwitch({ title, Icon, onPress }: TextSwitchProps) {
  const { theme } = useTheme();
  return (
    <Press hitSlop={12} onPress={onPress} style={styles.pair}>
      <Font style={[theme.fontWeight.semibold, theme.fontColor.color1, styles.label]}>{title}</Font>
      <Icon width={16} height={16} color={theme.colors.brand} />
    </Press>
  );
}

/**
 * `flexShrink` on both the pair and the label lets a long label give way, so the icon beside it
 * stays inside the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginVertical: 12,
  },
  label: { flexShrink: 1, paddingBottom: 0 },
  pair: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  tips: { lineHeight: 24 },
});
