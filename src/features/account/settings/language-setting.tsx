/*
 * Shows the languages on offer as a radio list and applies the chosen one on confirmation. Tapping
 * a row only moves the mark in local state; changeLanguage runs when the button is pressed, and
 * the screen is left after that. Going back without confirming therefore changes nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack, useLeaveIfOpen } from '@/core/navigation';
import { APP_LANGUAGE } from '@/core/storage-keys';
import { sayError } from '@/core/toast';
import { currentLocale } from '@/i18n/translator';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { changeLanguage } from './change-language';

/** The language of the moment comes first; the rest keep their order. */
const startingWith = <Row extends { value: string }>(first: string, rows: readonly Row[]) => [
  ...rows.filter(({ value }) => value === first),
  ...rows.filter(({ value }) => value !== first),
];

export function LanguageSetting() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  // Held without a setter, so the order of the rows is fixed for the life of the screen. With 'de'
  // stored and the options en, de, fr, the list reads de, en, fr, and tapping fr marks that row
  // without moving it. The current locale stands in when nothing is stored.
  const [stored] = useState(() => storage.get(APP_LANGUAGE) || currentLocale());
  const [selected, select] = useState<string>(stored);

  const confirm = async () => {
    // Without a selection nothing is changed and the screen stays; the person gets a message
    // instead.
    if (!selected) return sayError(localize('languageSetting.languageError'));
    await changeLanguage(selected);
    // Reached only once changeLanguage has resolved; if it rejects, the screen stays. goBack is
    // passed uncalled, which leaves it to leaveIfOpen whether to run it after the wait.
    leaveIfOpen(goBack);
  };

  return (
    <View style={styles.page}>
      <Navigation title={localize('languageSetting.pageTitle.label')} />
      <ScrollView contentContainerStyle={styles.list}>
        {startingWith(stored, localize('common.language').options).map(({ label, value }) => {
          const isSelected = value === selected;
          return (
            <Press
              key={value}
              accessibilityRole="radio"
              accessibilityState={{ selected: isSelected }}
              aria-checked={isSelected}
              onPress={() => select(value)}
              style={[
                styles.row,
                theme.background.background1,
                { borderColor: isSelected ? theme.colors.brand : theme.colors.line },
              ]}
            >
              <Font
                style={[theme.font.font16, isSelected && [theme.fontWeight.semibold, theme.fontColor.color1]]}
              >
                {label}
              </Font>
            </Press>
          );
        })}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 20 }]}>
        <Button
          title={localize('languageSetting.submitButton.label')}
          testID="language-confirm"
          onPress={confirm}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { padding: 16, gap: 10 },
  row: { minHeight: 52, borderWidth: 1.5, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  foot: { paddingHorizontal: 16, paddingTop: 12 },
  button: { minHeight: 54, borderRadius: 27 },
});
