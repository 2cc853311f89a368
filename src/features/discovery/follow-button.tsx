import { ActivityIndicator, StyleSheet } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon59 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Pill } from '@/ui/pill';
import { Font } from '@/ui/text/font';

interface FollowButtonProps {
  isFollowed: boolean;
  isLoading?: boolean;
  /** Veiled, for somebody who cannot be followed. */
  disabled?: boolean;
  onPress: () => unknown;
}

/** Warm while there is something to win, quiet afterwards. */
export function FollowButton({ isFollowed, isLoading, disabled, onPress }: FollowButtonProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { brandFill, onBrand, strong, text } = theme.colors;
  const ink = isFollowed ? text : onBrand;
  return (
    <Pill
      onPress={onPress}
      disabled={disabled}
      ground={isFollowed ? strong : brandFill}
      style={[styles.pill, disabled && styles.veiled]}
    >
      {isLoading ? (
        <ActivityIndicator size={12} color={ink} />
      ) : (
        !isFollowed && <Icon59 width={11} height={11} color={ink} />
      )}
      <Font style={[theme.fontWeight.semibold, styles.label, { color: ink }]}>
        {localize(isFollowed ? 'common.unFollow.label' : 'common.follow.label')}
      </Font>
    </Pill>
  );
}

const styles = StyleSheet.create({
  // A longer label takes two lines, and leaves room for the name beside it.
  pill: { maxWidth: 132, paddingVertical: 2 },
  label: { flexShrink: 1, textAlign: 'center' },
  veiled: { opacity: 0.4 },
});
