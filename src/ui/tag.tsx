/*
 * Draws one line of text in a small rounded chip. The border has the brand fill in either state;
 * checked fills the chip with that colour too and switches the colour of the text. A caller's
 * style reaches the box, not the text.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/theme/theme-provider';

import { Font } from './text/font';

interface TagProps {
  text: string;
  checked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A chip with one word. */
export function Tag({ text, checked = false, style }: TagProps) {
  const { theme } = useTheme();
  const { brandFill } = theme.colors;
  return (
    <View style={[styles.chip, { borderColor: brandFill }, checked && { backgroundColor: brandFill }, style]}>
      <Font numberOfLines={1} style={checked ? theme.fontColor.color8 : theme.fontColor.color1}>
        {text}
      </Font>
    </View>
  );
}

/**
 * The radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: 30,
    maxWidth: '100%',
    height: 20,
    paddingHorizontal: 6,
    marginRight: 5,
    marginBottom: 6,
    borderWidth: 1,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
