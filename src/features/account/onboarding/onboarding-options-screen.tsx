/*
 * Asks for gender, liked genders and age, and puts each answer into the boarding state as soon as
 * it is given. The page keeps no copy, so the answers are still there on coming back from the next
 * page, and the submit step reads them from the store. Continue checks the first two answers
 * before it opens that page; the age needs no check, because the store already holds a row for it.
 */
import { useFocusEffect } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { openPage } from '@/core/navigation';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { Icon39 } from '@/icons/icon-set';
import { onSystemBack } from '@/platform/system-back';
import { AGE_LIST, updateAge, updateGender, updateInterestGender, type GenderRow } from '@/state/boarding';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Chips } from '@/ui/form/chips';
import { SquarePicker } from '@/ui/form/square-picker';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { Question } from './question';

/** Up to this age the service holds back what is not for minors. */
const MINOR_UNTIL = 18;

/**
 * Compares by value and not by object, so an equal row from another array counts as the same. With
 * 1 and 2 chosen, pressing 1 leaves 2; pressing it again puts 1 at the end. The result is a new
 * array, as state in the store must not be changed in place.
 */
const turnedOver = (chosen: GenderRow[], row: GenderRow) =>
  chosen.some(({ value }) => value === row.value)
    ? chosen.filter(({ value }) => value !== row.value)
    : [...chosen, row];

/** Asks a new person three things before the first talk. */
export function OnboardingOptionsScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { top, bottom } = useSafeAreaInsets();
  // Both hold whole rows, not bare numbers; the submit step takes the values out of them.
  const { gender, interest_gender: liked } = useAppSelector((state) => state.boarding);
  // One list serves two questions: the first keeps a single row, the second any number of them.
  const rows = localize('boarding.gender');

  // Continue is the only way on.
  useFocusEffect(() => onSystemBack(() => true));

  // Checks in the order of the page and stops at the first gap, so one message shows at a time. A
  // gender value of 0 counts as not answered. The button stays enabled so that a press can tell
  // what is missing.
  const proceed = () => {
    if (!gender.value) return sayError(localize('boarding.toastError'));
    if (!liked.length) return sayError(localize('boarding.toastErrorInterestGender'));
    openPage('/boarding-tochat');
  };

  return (
    <View style={[styles.page, { paddingBottom: bottom + 20 }]}>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 72 }]}>
        <Question title={localize('boarding.yourGender')}>
          <Chips
            rows={rows}
            isChosen={({ value }) => value === gender.value}
            onPress={(row) => store.dispatch(updateGender(row))}
          />
        </Question>
        <Question title={localize('boarding.likes')} text={localize('boarding.likesDescription')}>
          <Chips
            rows={rows}
            isChosen={({ value }) => liked.some((row) => row.value === value)}
            onPress={(row) => store.dispatch(updateInterestGender(turnedOver(liked, row)))}
          />
        </Question>
        <AgeQuestion />
      </ScrollView>
      <Button
        title={localize('boarding.buttonContinue')}
        onPress={proceed}
        style={styles.button}
        textStyle={theme.font.font18}
      />
    </View>
  );
}

/**
 * Shows the age from the store and changes it only when the picker is confirmed; cancelling just
 * closes it. The extra text appears up to and including the limit: at 18 it shows, at 19 it is
 * gone.
 */
function AgeQuestion() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const age = useAppSelector((state) => state.boarding.age);
  const [isPicking, setPicking] = useState(false);
  // The picker can hand back an empty string. No row matches that, so the earlier age stays and
  // the picker closes all the same. Looking the row up also brings its label along, which the page
  // shows.
  const confirm = (chosen: number | '') => {
    const row = AGE_LIST.find(({ value }) => value === chosen);
    if (row) store.dispatch(updateAge(row));
    setPicking(false);
  };
  return (
    <Question
      title={localize('boarding.yourAge')}
      text={age.value <= MINOR_UNTIL ? localize('boarding.genderIntro') : undefined}
    >
      <Press
        testID="boarding-age"
        accessibilityLabel={`${localize('boarding.yourAge')}: ${age.label}`}
        onPress={() => setPicking(true)}
        style={[styles.age, theme.background.background13]}
      >
        <Font style={[theme.font.font18, theme.fontWeight.semibold]}>{age.label}</Font>
        <View style={styles.chevron}>
          <Icon39 width={12} height={12} color={theme.colors.muted} />
        </View>
      </Press>
      <SquarePicker
        visible={isPicking}
        items={AGE_LIST}
        selectedValue={[age.value]}
        onConfirm={confirm}
        onCancel={() => setPicking(false)}
      />
    </Question>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24 },
  content: { gap: 44, paddingBottom: 24 },
  age: { height: 52, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  chevron: { position: 'absolute', right: 18 },
  button: { minHeight: 55, borderRadius: 28 },
});
