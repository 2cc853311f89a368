/*
 * Draws the bar at the top of a screen: a spacer as tall as the top safe-area inset, then a row
 * with a left, a centre and a right part. Parts that the caller leaves out fall back to a back
 * button, the title and an empty spacer. The back button may first ask the caller's `onBack` and
 * calls `goBack` only on a truthy answer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBack } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { IconBack } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';

import { IconButton } from './button';
import { Font } from './text/font';
import { useBusy } from './use-busy';

/** Of the row below the status bar. */
export const NAVIGATION_HEIGHT = 55;

interface NavigationProps {
  /** Each replaces its part of the bar. */
  left?: ReactNode;
  /**
   * With a node here, `title` is not rendered, and neither is its header role.
   */
  center?: ReactNode;
  right?: ReactNode;
  title?: string;
  /** Asked before the bar goes back; it stays unless the answer is true. */
  onBack?: () => Promise<boolean | void>;
  shadow?: boolean;
  /**
   * The line is a sibling below the bar, so `navigationStyle` does not reach it.
   */
  bottomLine?: boolean;
  /** Off: white in both themes. */
  adaptTheme?: boolean;
  /**
   * Applied last, so it can override the background chosen by `adaptTheme`.
   */
  navigationStyle?: StyleProp<ViewStyle>;
}

export function Navigation(props: NavigationProps) {
  const { shadow = false, bottomLine = true, adaptTheme = true } = props;
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  // The parts use `??`, so null still brings the default, while `false` leaves the place empty.
  // With a top inset of 47 the row ends at 47 + 55 = 102.
  return (
    <>
      <View
        style={[
          shadow && styles.shadow,
          adaptTheme ? theme.background.background1 : styles.white,
          props.navigationStyle,
        ]}
      >
        <View style={{ height: top }} />
        <View style={styles.row}>
          {props.left ?? <BackButton onBack={props.onBack} />}
          {props.center ?? (
            <Font
              accessibilityRole="header"
              numberOfLines={2}
              style={[
                theme.font.font16,
                theme.fontWeight.semibold,
                adaptTheme ? theme.fontColor.color5 : styles.grey,
                styles.title,
              ]}
            >
              {props.title}
            </Font>
          )}
          {props.right ?? <View style={styles.side} />}
        </View>
      </View>
      {bottomLine && <View style={[styles.line, { backgroundColor: theme.colors.line }]} />}
    </>
  );
}

function BackButton({ onBack }: Pick<NavigationProps, 'onBack'>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [, run] = useBusy();
  // The press goes through `run` from `useBusy`, which receives the whole wait for the answer and
  // not just the tap.
  const back = async () => {
    // A refused or failed answer keeps the screen; whoever was asked has told the user why.
    const leave = onBack ? await onBack().catch(() => false) : true;
    // A handler that resolves without a value keeps the screen too, because undefined is falsy.
    // Without a handler the bar goes back directly.
    if (leave) goBack();
  };
  return (
    <IconButton label={localize('common.spoken.back')} onPress={() => run(back)} style={styles.back}>
      <IconBack width={24} height={24} color={theme.fontColor.color1.color} />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: '0 0 8px rgba(147,147,147,0.25)', zIndex: 2 },
  white: { backgroundColor: '#fff' },
  grey: { color: '#5e5e5e' },
  row: {
    height: NAVIGATION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  back: { minWidth: 50, height: NAVIGATION_HEIGHT, paddingLeft: 20, alignItems: 'flex-start' },
  title: { flexShrink: 1, textAlign: 'center' },
  side: { minWidth: 50 },
  line: { height: StyleSheet.hairlineWidth },
});
