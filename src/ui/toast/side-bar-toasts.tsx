/*
 * Draws the toasts that share one card with a coloured bar down its left edge. The exported toasts
 * fill that card with their texts and differ in their distance from the top, in what a press does
 * and in whether a close mark is shown. They hold no state of their own: the close mark ends the
 * toast through the shared `hideToast`, not through a callback from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fillAvatar } from '@/core/default-avatar';
import { hideToast } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { Icon224 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { IconButton } from '../button';
import { Avatar } from '../pictures/avatar';
import { Font } from '../text/font';
import { Answer } from './answer';

const Bold = ({ children }: { children?: ReactNode }) => {
  const { theme } = useTheme();
  return (
    <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color5]}>{children}</Font>
  );
};

const Plain = ({ children }: { children?: ReactNode }) => {
  const { theme } = useTheme();
  return <Font style={[theme.font.font14, theme.fontColor.color5]}>{children}</Font>;
};

interface SideBarCardProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A card with a bar in the brand's colour down its left edge. */
function SideBarCard({ children, style, onPress }: SideBarCardProps) {
  const { theme } = useTheme();
  // With a handler the whole card answers to a press. Without one it is a plain view, and only
  // what lies inside it can be pressed.
  const Card = onPress ? Answer : View;
  return (
    <Card
      // It may hold a button, so it cannot be one.
      accessibilityRole="none"
      onPress={onPress}
      style={[styles.card, theme.background.background1, { borderColor: theme.colors.line }, style]}
    >
      <View style={[styles.bar, theme.background.background4]} />
      {children}
    </Card>
  );
}

/**
 * Placed absolutely, so it takes no room in the column that holds it. That column's right padding
 * of 34 keeps the words clear of it.
 */
function CloseMark() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <IconButton label={localize('common.spoken.close')} onPress={hideToast} style={styles.close}>
      <Icon224 width={10} height={10} color={theme.fontColor.color5.color} />
    </IconButton>
  );
}

interface FavoriteCheckToastProps {
  text?: string;
  name?: string;
  onPress?: () => void;
}

/**
 * The press lies on the inner `Answer`; the card itself gets no handler and so stays a plain view.
 */
export function FavoriteCheckToast({ text, name, onPress }: FavoriteCheckToastProps) {
  const { theme } = useTheme();
  return (
    <SideBarCard style={styles.lowest}>
      <Answer onPress={onPress} style={styles.favorite}>
        <Bold>{text}</Bold>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color13]}>{name}</Font>
      </Answer>
    </SideBarCard>
  );
}

interface DiaryToastProps {
  title?: string;
  text?: string;
  avatar?: string;
  /**
   * Runs on a press anywhere on the card but the close mark. Left out, the card does not react.
   */
  toDetail?: () => void;
}

export const DiaryToast = ({ title, text, avatar, toDetail }: DiaryToastProps) => (
  <SideBarCard style={styles.shadow} onPress={toDetail}>
    <View style={styles.column}>
      <View style={styles.person}>
        <Avatar source={{ uri: fillAvatar(avatar) }} style={styles.avatar} />
        <Bold>{title}</Bold>
      </View>
      <Plain>{text}</Plain>
      <CloseMark />
    </View>
  </SideBarCard>
);

/**
 * Has no handler for the card, so the close mark is the one thing to press here.
 */
export const PayToast = ({ title, text }: { title?: string; text?: string }) => (
  <SideBarCard style={styles.shadow}>
    <View style={styles.column}>
      <Bold>{title}</Bold>
      <Plain>{text}</Plain>
      <CloseMark />
    </View>
  </SideBarCard>
);

/**
 * Offers nothing to press, so the host's timer or a swipe has to end it.
 */
export const PlainToast = ({ text }: { text?: string }) => (
  <SideBarCard style={[styles.shadow, styles.lower]}>
    <View style={styles.column}>
      <Bold>{text}</Bold>
    </View>
  </SideBarCard>
);

/**
 * The card takes 90% of the width up to 330: 324 on a screen of 360, but 330 on one of 400.
 * `overflow` cuts the bar to the rounded corners. The bar is 10 wide, so a left padding of 20
 * leaves 10 between it and the words. The top margins of `lower` and `lowest` come on top of the
 * distance that the host has already kept.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 330,
    paddingVertical: 10,
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    overflow: 'hidden',
  },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 10 },
  shadow: { boxShadow: '0 0 10px rgba(93,93,93,0.25)' },
  lower: { marginTop: 30 },
  lowest: { marginTop: 80 },
  favorite: { alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  column: { paddingVertical: 10, paddingLeft: 20, paddingRight: 34, gap: 10 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: 20, height: 20, borderRadius: 10 },
  close: { position: 'absolute', top: -10, right: -2 },
});
