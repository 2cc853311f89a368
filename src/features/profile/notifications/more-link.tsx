/*
 * Draws a pressable line with ">> " before the title, so "Details" appears as ">> Details", while
 * the accessibility label keeps the title without the arrows.
 */
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** The line that leads on from a notice. */
export function MoreLink({ title, onPress }: { title: string; onPress: () => void }) {
  const { theme } = useTheme();
  return (
    <Press accessibilityRole="link" accessibilityLabel={title} hitSlop={12} onPress={onPress}>
      <Font
        style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}
      >{`>> ${title}`}</Font>
    </Press>
  );
}
