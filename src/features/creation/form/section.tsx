/*
 * Draws a foldable card with a gradient header that carries the title, a required mark and the
 * step count. Folding unmounts the children, so whatever they keep in their own state is lost;
 * text that must survive belongs in the form store.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon431, Icon432 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/**
 * The total in every header: step 2 reads "(2/5)". It is not derived from the sections drawn, so
 * it has to change along with their number.
 */
const STEPS = 5;

interface SectionProps {
  title: string;
  step: number;
  isRequired?: boolean;
  /**
   * Read only on the first render. A later change of this prop neither folds nor unfolds the card.
   */
  startsOpen?: boolean;
  /**
   * Called when a tap unfolds the card, not for a card that starts open.
   */
  onExpand?: () => void;
  children: ReactNode;
}

/** One step of the form: a card that its header folds and unfolds. */
export function Section({ title, step, isRequired, startsOpen = true, onExpand, children }: SectionProps) {
  const { theme } = useTheme();
  const [expanded, setExpanded] = useState(startsOpen);
  const Arrow = expanded ? Icon431 : Icon432;
  // expanded keeps its old value throughout this call, even after the setter, so "!expanded" below
  // means that the card is now opening.
  const toggle = () => {
    setExpanded(!expanded);
    if (!expanded) onExpand?.();
  };
  return (
    <View style={[styles.card, theme.background.background1]}>
      <Press aria-expanded={expanded} onPress={toggle}>
        <LinearGradient
          colors={[theme.colors.brandSoft, theme.colors.card]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.header}
        >
          <Font style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>
            {title}
            {isRequired && <Font style={[theme.font.font14, theme.fontColor.color1]}>*</Font>}
            <Font style={theme.fontColor.color63}>{` (${step}/${STEPS})`}</Font>
          </Font>
          <Arrow width={20} height={20} color={theme.colors.muted} />
        </LinearGradient>
      </Press>
      {expanded && <View style={styles.fields}>{children}</View>}
    </View>
  );
}

/**
 * Hiding the overflow trims the header's gradient to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden' },
  header: { minHeight: 46, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  fields: { paddingHorizontal: 12, paddingBottom: 14 },
});
