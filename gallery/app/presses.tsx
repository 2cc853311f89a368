/*
 * Shows the app's buttons, form fields, choices and price tag in working order on one page. Inputs
 * with a value are controlled: the page holds the value, passes it down and takes the change back
 * through a setter. Some state is shared on purpose, so that a change in one widget can be watched
 * in another. Handlers with no effect to show are empty functions.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sleep } from '@/core/timing';
import { CloseIcon, SearchIcon } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';
import { Chips } from '@/ui/form/chips';
import { Field } from '@/ui/form/field';
import { Radio } from '@/ui/form/radio';
import { SearchField } from '@/ui/form/search-field';
import { Switch } from '@/ui/form/switch';
import { Wheel } from '@/ui/form/wheel';
import { Pill } from '@/ui/pill';
import { HelpTip } from '@/ui/popups/help-tip';
import { SettingGroup } from '@/ui/setting-group';
import { Font } from '@/ui/text/font';
import { LightTheme } from '@/ui/light-theme';
import { freeQuota, PriceTag } from '@/ui/price-tag';

import { Page, Piece } from '../page';

/**
 * The index is shifted by 18, so 82 entries run from 18 (index 0) to 99 (index 81). To move the
 * upper end, change the length; to move the lower end, change both offsets and the length.
 */
const AGES = Array.from({ length: 82 }, (_, index) => ({ label: `${index + 18}`, value: index + 18 }));
const LENGTHS = ['Short', 'Medium', 'Long'].map((label) => ({ label, value: label }));
/**
 * Returns the promise of `sleep`, so the button has something pending for two seconds after a
 * press.
 */
const twoSeconds = () => sleep(2000);

export default function Presses() {
  const { theme } = useTheme();
  // Shared by both radios and the Voice switch. The second radio shows the opposite and inverts
  // what it reports: checking "not agreed" passes true, which stores false, so the first radio and
  // the switch go off.
  const [agreed, setAgreed] = useState(true);
  // The type admits an empty string beside numbers, and `setAge` is handed to the wheel unwrapped,
  // so whatever it reports is stored as it is. The start value 27 is entry 9 of `AGES`.
  const [age, setAge] = useState<number | ''>(27);
  const [word, setWord] = useState('lighthouse');
  // Starts on a value from `LENGTHS`; a word outside that list would leave no chip chosen.
  const [length, setLength] = useState('Medium');
  // Props common to both looks of `Chips`. Spreading one object into the two keeps them in step: a
  // press in the filled row also moves the mark in the outlined one.
  const choice = {
    rows: LENGTHS,
    // Selection is worked out by comparing values rather than stored on the rows. With 'Medium'
    // held, the test gives false, true, false, so one row at a time is chosen.
    isChosen: ({ value }: { value: string }) => value === length,
    onPress: ({ value }: { value: string }) => setLength(value),
  };
  // The price tag is a sibling of its button inside a plain `View`, so the two share one box. The
  // long title is there to make the button grow to more than one line, which shows where the tag
  // sits then.
  return (
    <Page title="Buttons and fields">
      <Piece name="Button">
        <Button title="Works for two seconds" onPress={twoSeconds} />
        <View style={styles.row}>
          <Button kind="quiet" title="Later" onPress={() => {}} style={styles.half} />
          <Button title="Not yet" disabled onPress={() => {}} style={styles.half} />
        </View>
      </Piece>
      <Piece name="Pill" style={styles.row}>
        <Pill ground={theme.colors.brandFill} onPress={() => {}}>
          <Font style={[theme.fontWeight.semibold, theme.fontColor.color8]}>Claim</Font>
        </Pill>
      </Piece>
      <Piece name="IconButton, HelpTip" style={styles.row}>
        <IconButton label="Search" onPress={() => {}}>
          <SearchIcon width={20} height={20} color={theme.colors.text} />
        </IconButton>
        <IconButton label="Close" disabled onPress={() => {}}>
          <CloseIcon width={16} height={16} color={theme.colors.text} />
        </IconButton>
        <HelpTip text="A bubble that explains what stands beside the mark. A press anywhere closes it." />
      </Piece>
      <Piece name="SearchField, Field">
        <View style={styles.row}>
          <SearchField text={word} onChangeText={setWord} onSubmitEditing={() => {}} />
        </View>
        <Field placeholder="How should I call you?" />
        <Field multiline defaultValue="A quiet lighthouse keeper who collects the names of storms." />
      </Piece>
      <Piece name="Radio" style={styles.row}>
        <Radio
          label="agreed"
          checked={agreed}
          onChecked={setAgreed}
          activeColor={theme.fontColor.color1.color}
        />
        <Radio
          label="not agreed"
          checked={!agreed}
          onChecked={(no) => setAgreed(!no)}
          activeColor={theme.fontColor.color1.color}
        />
      </Piece>
      <Piece name="Chips">
        <Chips {...choice} />
        <Chips {...choice} look="outlined" />
      </Piece>
      <Piece name="SettingGroup, Switch">
        <SettingGroup
          rows={[
            { title: 'Language', value: 'English', leads: true, isNew: true, onPress: () => {} },
            { title: 'Voice', control: <Switch label="Voice" isOn={agreed} onChange={setAgreed} /> },
          ]}
        />
      </Piece>
      <Piece name="Wheel">
        <View style={[styles.card, theme.background.background1]}>
          <Wheel items={AGES} value={age} onTurn={setAge} />
        </View>
      </Piece>
      <Piece name="PriceTag, on a Button whose title wraps">
        <View>
          <Button
            title="Publish this post and tell every character in my circle about it"
            onPress={() => {}}
          />
          <PriceTag cost={10} free={freeQuota('Free', 2, 3)} />
        </View>
      </Piece>
      <Piece name="LightTheme">
        <LightTheme>
          <Button kind="quiet" title="Light in both themes" onPress={() => {}} />
        </LightTheme>
      </Piece>
    </Page>
  );
}

/**
 * `half` needs a row as its parent: two children with `flex: 1` share the width left after the gap
 * of 16. In `card`, the hidden overflow clips the wheel to the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  half: { flex: 1 },
  card: { borderRadius: 16, overflow: 'hidden' },
});
