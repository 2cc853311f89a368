import { StyleSheet, View } from 'react-native';

/** Which of several pictures shows. */
export const Dots = ({ count, index }: { count: number; index: number }) => (
  <View pointerEvents="none" style={styles.row}>
    {Array.from({ length: count }, (_, place) => (
      <View key={place} style={[styles.dot, place === index && styles.shown]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 10,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 16,
  },
  // They lie on pictures, so their colours do not follow the theme.
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(255,255,255,0.55)' },
  shown: { backgroundColor: '#F0849D' },
});
