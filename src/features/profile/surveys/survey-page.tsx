/*
 * Holds the layout that the surveys share: a page with scrolling content and a footer, a card, a
 * submit button and common styles. The page has no state of its own; the caller's busy flag
 * decides whether Loading shows. The keyboard view wraps both the content and the footer, so they
 * make room for the keyboard together.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTitleCase } from '@/i18n/use-localize';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';

interface SurveyPageProps {
  title: string;
  onBack?: () => Promise<boolean>;
  busy: boolean;
  /** Stays above the keyboard. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the report and the feedback. */
export function SurveyPage({ title, onBack, busy, footer, children }: SurveyPageProps) {
  // The inset pads the footer and is taken off again while the keyboard is up: with an inset of 34
  // the padding is 54, and the offset of -34 leaves 20 above the keyboard.
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <Navigation title={title} onBack={onBack} bottomLine={false} />
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={SURVEY_STYLE.form}>
          {children}
        </ScrollView>
        <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>{footer}</View>
      </KeyboardAvoidingView>
      <Loading visible={busy} />
    </>
  );
}

export function SurveyCard({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  return <View style={[styles.card, theme.background.background1]}>{children}</View>;
}

interface SubmitButtonProps {
  title: string;
  /** Off: it looks pale, but still takes a press, which can then say what is missing. */
  isReady?: boolean;
  onPress: () => unknown;
}

/**
 * isReady is split off and only picks the kind of button; title and onPress pass through
 * unchanged.
 */
export function SubmitButton({ isReady = true, ...button }: SubmitButtonProps) {
  const titleCase = useTitleCase();
  return <Button {...button} kind={isReady ? 'primary' : 'quiet'} textStyle={titleCase} />;
}

/**
 * Exported because the screens style their own forms and text boxes with it.
 */
export const SURVEY_STYLE = StyleSheet.create({
  form: { padding: 15, gap: 12 },
  text: { height: 120 },
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { paddingHorizontal: 15, paddingTop: 8 },
  card: { padding: 15, borderRadius: 16, gap: 14 },
});
