/*
 * Draws a title with a star, an optional line of explanation and the answer controls that the
 * caller passes in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

interface QuestionProps {
  title: string;
  /**
   * Missing and empty text both leave the line out. The double negation matters for '', as React
   * Native wants strings inside a text component.
   */
  text?: string;
  children: ReactNode;
}

/** A question that needs an answer, and below it the ways to answer. */
export function Question({ title, text, children }: QuestionProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.question}>
      <Font accessibilityRole="header" style={[theme.font.font20, theme.fontWeight.semibold]}>
        {title}
        <Font style={[theme.font.font20, theme.fontColor.color1]}> *</Font>
      </Font>
      {!!text && <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>{text}</Font>}
      {children}
    </View>
  );
}

/**
 * The negative margin pulls the explanation closer to the title: 14 - 6 = 8, while the answers
 * keep the full 14.
 */
const styles = StyleSheet.create({
  question: { gap: 14 },
  text: { lineHeight: 21, marginTop: -6 },
});
