/*
 * Shows a grid of portraits to choose from and a button that leads to `/boarding-tochat`. A tap
 * changes the list `chosen`, and each card draws its border and its selected state from that list.
 * The upper limit is kept while choosing; the lower one is tested when the button is pressed.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { openPage } from '@/core/navigation';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { PORTRAITS } from '../portraits';

const MOST = 4;

/** One to four characters that a new person likes the look of. */
export function CharacterTypePicker() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { top, bottom } = useSafeAreaInsets();
  // Holds the entries of `PORTRAITS` themselves, not their positions, in the order they were
  // tapped.
  const [chosen, setChosen] = useState<number[]>([]);

  // Removal is tested first, so a full choice can still be changed. With four chosen, tapping a
  // fifth does nothing, while tapping one of the four leaves three. Each change makes a new array,
  // since React skips the redraw when it is given the same one.
  const turnOver = (portrait: number) => {
    if (chosen.includes(portrait)) setChosen(chosen.filter((other) => other !== portrait));
    else if (chosen.length < MOST) setChosen([...chosen, portrait]);
  };
  const proceed = () => {
    if (chosen.length) openPage('/boarding-tochat');
    else sayError(localize('boarding.toastErrorInterestCharacter'));
  };

  // The button stands outside the scroll view, so it stays in sight however long the grid is.
  return (
    <>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 40 }]}>
        <Font accessibilityRole="header" style={[theme.font.font20, theme.fontWeight.semibold, styles.wide]}>
          {localize('boarding.charaterLove')}
        </Font>
        <Font style={[theme.font.font14, theme.fontColor.color6, styles.wide]}>
          {localize('boarding.label10')}
        </Font>
        {PORTRAITS.map((portrait, index) => {
          const isChosen = chosen.includes(portrait);
          // The border is 3 wide in either state and merely turns transparent, so choosing a card
          // does not shift its picture. The label is the position counted from 1, as the portraits
          // have no names here.
          return (
            <Press
              key={index}
              accessibilityLabel={String(index + 1)}
              accessibilityState={{ selected: isChosen }}
              onPress={() => turnOver(portrait)}
              style={[styles.card, { borderColor: isChosen ? theme.colors.brand : 'transparent' }]}
            >
              <Image source={portrait} style={styles.portrait} />
            </Press>
          );
        })}
      </ScrollView>
      <Button
        title={localize('boarding.buttonContinue')}
        onPress={proceed}
        style={[styles.button, { marginBottom: bottom + 20 }]}
      />
    </>
  );
}

/**
 * `wide` takes a full line of the wrapping row, which keeps the heading and the hint above the
 * cards. The radii belong together: 22 outside, less 3 of border and 3 of padding, gives the 16 of
 * the portrait, so both curves run parallel.
 */
const styles = StyleSheet.create({
  content: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10, padding: 20 },
  wide: { width: '100%' },
  // Three in a row, also on a narrow phone.
  card: { width: '31%', maxWidth: 104, aspectRatio: 3 / 4, padding: 3, borderWidth: 3, borderRadius: 22 },
  portrait: { flex: 1, borderRadius: 16 },
  button: { minHeight: 55, borderRadius: 28, marginHorizontal: 24 },
});
