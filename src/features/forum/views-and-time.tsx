/*
 * Draws one line with an icon, a view count and a time, all handed in by the caller.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/icons/icon';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

interface ViewsAndTimeProps {
  /**
   * Both values are shown as they come, with no formatting here, so a count may be a ready-made
   * string.
   */
  row: { view: number | string; time_str: string };
  Mark: ComponentType<IconProps>;
}

/** The bottom line of a forum's or a post's card. */
export function ViewsAndTime({ row, Mark }: ViewsAndTimeProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.line}>
      <Mark width={16} height={16} color={theme.colors.text} />
      <Font style={[theme.fontColor.color6, styles.views]}>{row.view}</Font>
      <Font style={theme.fontColor.color6}>{row.time_str}</Font>
    </View>
  );
}

/**
 * `views` takes the spare width and so pushes the time to the far end.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  views: { flex: 1 },
});
