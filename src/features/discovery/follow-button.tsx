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
      style={disabled && styles.veiled}
    >
      {isLoading ? (
        <ActivityIndicator size={12} color={ink} />
      ) : (
        !isFollowed && <Icon59 width={11} height={11} color={ink} />
      )}
      <Font style={[theme.fontWeight.semibold, { color: ink }]}>
        {localize(isFollowed ? 'common.unFollow.label' : 'common.follow.label')}
      </Font>
    </Pill>
  );
}

const styles = StyleSheet.create({
  veiled: { opacity: 0.4 },
});
