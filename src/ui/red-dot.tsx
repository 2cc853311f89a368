import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

/** Marks something new. The caller places it with `dotStyle`. */
export const RedDot = ({ dotStyle }: { dotStyle?: StyleProp<ViewStyle> }) => (
  <View testID="red-dot" style={[styles.dot, dotStyle]} />
);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    width: 8,
    height: 8,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: '#fff',
    backgroundColor: '#EA4138',
  },
});
