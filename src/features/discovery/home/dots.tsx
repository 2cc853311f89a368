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
    bottom: 6,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'rgba(255,255,255,0.55)' },
  shown: { width: 14, backgroundColor: '#F0849D' },
});
