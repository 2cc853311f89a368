/*
 * Shows the portraits and three lines of text above the start button, and reports once that the
 * page was opened. The button reads the answers from the store and hands them in by itself, so
 * this page passes it nothing. Unlike the pages before and after it, this one does not hold the
 * system's back button.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

import { OnboardingSubmit } from './onboarding-submit';
import { PortraitFan } from './portrait-fan';

/**
 * Fixed text that does not go through localize, so it looks the same in each language.
 */
const CHARACTERS = '121,369  ';

/** The last look ahead before the app opens. */
export function Tochat() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { top, bottom } = useSafeAreaInsets();
  const progress = useAppSelector((state) => state.boarding.progress);

  // An effect event reads the progress of the moment without being a dependency, so a later change
  // of progress sends no second report.
  const tellOpening = useEffectEvent(() => triggerEvent('onboarding', { page: 'tochat', progress }));
  // The void drops the result, because React takes what an effect returns for its cleanup
  // function.
  useEffect(() => void tellOpening(), []);

  const line = [theme.font.font20, theme.fontWeight.semibold, styles.line];
  return (
    <View style={[styles.page, { paddingBottom: bottom + 20 }]}>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 60 }]}>
        <PortraitFan />
        <View style={styles.text}>
          <Font style={line}>
            {localize('boarding.label3')}
            <Font style={[theme.font.font24, theme.fontWeight.semibold, theme.fontColor.color1]}>
              {CHARACTERS}
            </Font>
          </Font>
          <Font style={line}>{localize('boarding.label4')}</Font>
          <Font style={line}>{localize('boarding.label5')}</Font>
        </View>
      </ScrollView>
      <View style={styles.button}>
        <OnboardingSubmit />
      </View>
    </View>
  );
}

/**
 * With flexGrow the content fills a tall screen, yet can grow past a low one and scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: 24 },
  text: { marginTop: 80 },
  button: { paddingHorizontal: 24 },
  line: { lineHeight: 34, textAlign: 'center' },
});
