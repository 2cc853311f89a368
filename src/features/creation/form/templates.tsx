/*
 * Lists templates as rows, each with a button that hands its text to the caller. Nothing is stored
 * here: the caller decides what applying does and whether the list stays open.
 */
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Pill } from '@/ui/pill';
import { Font } from '@/ui/text/font';

/** A text to start from, with its title and a sentence about it. */
export interface TextTemplate {
  label1: string;
  /**
   * Cut off after two lines in the row.
   */
  label2: string;
  /**
   * The text that gets applied. It is also the row's React key, so two templates in one list must
   * not share it.
   */
  value: string;
}

interface TemplateProps {
  items: readonly TextTemplate[];
  /**
   * The index is the position in items, by which the caller tells the templates apart.
   */
  onApply: (text: string, index: number) => void;
}

export function TemplateComp({ items, onApply }: TemplateProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Returns the bare rows without a wrapper, so they are laid out by the parent, and an empty list
  // draws nothing.
  return items.map(({ label1, label2, value }, index) => (
    <View key={value} style={[styles.row, theme.borderColor.borderColor13]}>
      <View style={styles.texts}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{label1}</Font>
        <Font numberOfLines={2} style={[theme.fontColor.color6, styles.about]}>
          {label2}
        </Font>
      </View>
      <Pill ground={theme.colors.brandFill} onPress={() => onApply(value, index)} style={styles.apply}>
        <Font style={[theme.fontWeight.semibold, theme.fontColor.color8]}>{localize('ugc.applyBtn')}</Font>
      </Pill>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: {
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  texts: { flex: 1, gap: 2 },
  about: { lineHeight: 20 },
  apply: { minWidth: 0 },
});
