/*
 * Shows the character's face beside a bubble of pulsing dots, and takes no props.
 */
import { FACE } from '@/ui/pictures/face';

import { StyleSheet, View } from 'react-native';

import { CharacterFace } from '../character-face';
import { BESIDE_FACE, Bubble, ROW } from './bubble';
import { Dots } from './pulse';

/** A reply that is being written. */
export const MessageLoadingItem = () => (
  <View style={[ROW.char, styles.row]} testID="typing">
    <CharacterFace size={FACE} />
    <Bubble side="char">
      <Dots step={150} duration={200} faintest={0.3} />
    </Bubble>
  </View>
);

/**
 * `BESIDE_FACE` includes the width of the face, so taking `FACE` away leaves just the gap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: BESIDE_FACE - FACE },
});
