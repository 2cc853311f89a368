import { StyleSheet } from 'react-native';

import { BUTTON_STATUS, type ButtonStatus } from '@/core/codes';
import { Icon36 } from '@/icons/icon-set';
import type { Palette } from '@/theme/palette';
import { useTheme } from '@/theme/theme-provider';
import { Pill } from '@/ui/pill';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';

/** Ground and text of a button by its status. */
export const ColorMap: Record<ButtonStatus, [keyof Palette, keyof Palette]> = {
  go: ['brandSoft', 'brand'],
  check: ['brandFill', 'onBrand'],
  done: ['strong', 'muted'],
  normal: ['brandSoft', 'brand'],
};

interface StatusButtonProps {
  status: string;
  title: string;
  /** What it belongs to, for those who hear the screen: a list has many buttons called "Go". */
  subject: string;
  onPress: () => unknown;
  /** "arrow" shows while the status is "go", "dot" while it is "check". */
  mark: 'arrow' | 'dot';
}

/** The button of a task and of the monthly pass. */
export function StatusButton({ status, title, subject, onPress, mark }: StatusButtonProps) {
  const { theme } = useTheme();
  const [ground, ink] = ColorMap[status as ButtonStatus] ?? ColorMap.normal;
  const color = theme.colors[ink];
  return (
    <Pill accessibilityLabel={`${subject}: ${title}`} onPress={onPress} ground={theme.colors[ground]}>
      <Font style={[theme.fontWeight.semibold, { color }]}>{title}</Font>
      {mark === 'arrow' && status === BUTTON_STATUS.go && <Icon36 width={12} height={12} color={color} />}
      {mark === 'dot' && status === BUTTON_STATUS.check && <RedDot dotStyle={styles.dot} />}
    </Pill>
  );
}

const styles = StyleSheet.create({
  dot: { top: 0, right: 0 },
});
