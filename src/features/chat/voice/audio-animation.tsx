/*
 * Draws the state of a voice clip from the status alone and keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { Dots, PINK, Pulse } from '../bubbles/pulse';

/**
 * Height scales at rest, so the outer bars stand 7.5 of 15 high. The length also sets how many
 * bars pulse.
 */
const AT_REST = [0.5, 0.7, 1, 0.7, 0.5];

/** Five bars that dance while a clip plays, and turn into dots while it is made. */
export function AudioAnimation({ status }: { status: 'default' | 'loading' | 'playing' }) {
  if (status === 'loading') return <Dots step={100} duration={300} faintest={0.2} />;
  // Durations run from 300 to 700, so the bars fall out of step.
  return (
    <View style={styles.bars}>
      {AT_REST.map((scaleY, index) =>
        status === 'playing' ? (
          <Pulse key={index} duration={300 + index * 100} faintest={0.4} lowest={0.3} style={styles.bar} />
        ) : (
          <View key={index} style={[styles.bar, { opacity: 0.8, transform: [{ scaleY }] }]} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', gap: 3 },
  bar: { width: 2, height: 15, borderRadius: 3, backgroundColor: PINK },
});
