/*
 * Draws the head of a creator's page from a profile that may still be missing: a strip for a
 * banned account, then picture, name, follower count and follow button, then the introduction. All
 * of it is derived from the props on each render, so the head fills itself in when the profile
 * arrives.
 */
import { StyleSheet, View } from 'react-native';

import type { CreatorProfile } from '@/core/api/creator-records';
import { USER_STATUS } from '@/core/codes';
import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { Icon383 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { FoldedText } from '@/ui/text/folded-text';
import { Font } from '@/ui/text/font';

import { isFollowed } from '../follow';
import { FollowButton } from '../follow-button';

interface CreatorHeaderProps {
  /** None until it is loaded. */
  profile?: CreatorProfile;
  isOwn: boolean;
  /**
   * Called without a direction; whoever handles it works out whether to follow or to unfollow.
   */
  onFollow: () => void;
}

export function CreatorHeader({ profile, isOwn, onFollow }: CreatorHeaderProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // False as well while there is no profile, so the strip cannot flash up during the load.
  const isBanned = profile?.user_status === USER_STATUS.banned;
  // Trimmed so that an introduction of nothing but blanks counts as none. The `!!` below matters
  // too: a bare empty string would be rendered as text directly inside a `View`, which React
  // Native does not allow.
  const intro = profile?.user_intro?.trim();
  // The button is left out on the user's own page and veiled for each status but authenticated.
  // That includes the time before the profile is there, when the count reads 0.
  return (
    <View style={[styles.header, theme.background.background1]}>
      {isBanned && <BannedStrip />}
      <View style={styles.row}>
        <Avatar
          source={{ uri: fillAvatar(profile?.user_avatar_full) }}
          style={[styles.avatar, isBanned && styles.veiled]}
        />
        <View style={styles.fill}>
          <Font numberOfLines={1} style={[theme.font.font18, theme.fontWeight.semibold, styles.name]}>
            {profile?.user_name}
          </Font>
          <Font style={theme.fontColor.color6}>
            {`${profile?.follow_num ?? 0} ${localize('user.follower.label')}`}
          </Font>
        </View>
        {!isOwn && (
          <FollowButton
            isFollowed={isFollowed(profile)}
            disabled={profile?.user_status !== USER_STATUS.authenticated}
            onPress={onFollow}
          />
        )}
      </View>
      {!!intro && (
        <FoldedText text={intro} lineHeight={18} style={theme.fontColor.color6} ground={theme.colors.card} />
      )}
    </View>
  );
}

/**
 * Its row layout is the one of the header, with the text taking the width beside the icon.
 */
function BannedStrip() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={[styles.row, styles.strip, { backgroundColor: theme.colors.brandSoft }]}>
      <Icon383 width={24} height={24} color={theme.colors.bad} />
      <Font style={[styles.fill, styles.warning]}>{localize('user.userBanned')}</Font>
    </View>
  );
}

/**
 * The name's minimum height equals its line height, so the line keeps its 26 points while the name
 * is empty and nothing below jumps when it comes.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 20, paddingVertical: 8, gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  veiled: { opacity: 0.4 },
  name: { minHeight: 26, lineHeight: 26 },
  strip: { padding: 12, borderRadius: 12 },
  warning: { lineHeight: 18 },
});
