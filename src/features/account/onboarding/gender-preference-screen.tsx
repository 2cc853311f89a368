/*
 * Gathers a set of gender values in local state and saves it in up to three places. The service
 * comes first; only when it answers with code 0 do the onboarding answers still waiting on the
 * device and the store follow. Any other code leaves the page open with the choice intact, so the
 * button can be pressed again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { updateInterestGenderApi } from '@/core/api/user';
import { GENDER_ORIENT_SAVE } from '@/core/event-names';
import { goBack, useLeaveIfOpen } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { updateGenderPreference } from '@/state/new-search';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Chips } from '@/ui/form/chips';
import { Navigation } from '@/ui/navigation-bar';

import { amendAnswers } from './onboarding-answers';
import { Question } from './question';

/** Which characters the home page recommends. The choice is made anew each time. */
export function GenderPreferenceScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  // Starts empty instead of from the store, which keeps the button disabled until something is
  // chosen.
  const [checked, setChecked] = useState<number[]>([]);
  const rows = localize('boarding.gender');

  // Makes a new array each time, as React skips a redraw when it gets the same one. From [1, 2],
  // pressing 1 gives [2], and pressing 1 again gives [2, 1].
  const turnOver = (value: number) =>
    setChecked(checked.includes(value) ? checked.filter((other) => other !== value) : [...checked, value]);

  const save = async () => {
    void triggerEvent(GENDER_ORIENT_SAVE);
    // Goes through the rows and not through checked, so the values leave in the order of the rows,
    // whatever the order of the taps. With rows 1, 2, 3 and taps on 3 and then 1, it sends [1, 3].
    const interestGender = rows.map(({ value }) => value).filter((value) => checked.includes(value));
    const { code } = await updateInterestGenderApi({ interestGender });
    if (code !== 0) return;
    amendAnswers({ interestGender });
    store.dispatch(updateGenderPreference(interestGender));
    leaveIfOpen(goBack);
  };

  return (
    <View style={[styles.page, { paddingBottom: bottom + 20 }]}>
      <Navigation
        title={localize('genderPreference.pageTitle.label')}
        bottomLine={false}
        navigationStyle={theme.background.background37}
      />
      <View style={styles.content}>
        <Question title={localize('boarding.likes')} text={localize('boarding.likesDescription')}>
          <Chips
            look="outlined"
            rows={rows}
            isChosen={({ value }) => checked.includes(value)}
            onPress={({ value }) => turnOver(value)}
          />
        </Question>
      </View>
      <Button
        title={localize('genderPreference.button')}
        disabled={!checked.length}
        onPress={save}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, paddingHorizontal: 24, paddingTop: 24 },
  button: { minHeight: 54, borderRadius: 10, marginHorizontal: 24 },
});
