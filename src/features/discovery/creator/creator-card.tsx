/*
 * Draws one row from the creator it is given: picture, name, two counts and the follow button. It
 * keeps no state of its own, so a follow shows only once the parent passes a changed `creator`,
 * and both taps are left to the parent's handlers.
 */
import { StyleSheet, View } from 'react-native';

import type { CreatorRow } from '@/core/api/creator-records';
import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { FollowButton } from '../follow-button';

/** `isLoading`: the row's follow call is running. */
export type FollowedCreator = CreatorRow & { isLoading?: boolean };

interface CreatorCardProps {
  creator: FollowedCreator;
  /** A tap on the picture. */
  onOpen: () => void;
  /**
   * `isLoading` puts a spinner into the button but does not disable it, so the handler has to
   * ignore a second tap itself, as `useRowFollow` does.
   */
  onFollow: () => unknown;
}

/** A creator in a list, with the button to follow them. */
export function CreatorCard({ creator, onOpen, onFollow }: CreatorCardProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // A count that is missing reads as 0, and a missing `is_followed` as not followed. The counts
  // are put in as the service words them, without formatting here. The picture carries the name as
  // its label, since a screen reader has no text to read inside that press.
  return (
    <View testID="creator-card" style={[styles.card, theme.background.background53]}>
      <Press accessibilityLabel={creator.creator_name} onPress={onOpen}>
        <Avatar source={{ uri: fillAvatar(creator.creator_avatar_full) }} style={styles.avatar} />
      </Press>
      <View style={styles.texts}>
        <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold]}>
          {creator.creator_name}
        </Font>
        <Font style={[theme.fontColor.color6, styles.count]}>
          {`${creator.follower_num_string ?? 0} ${localize('profile.followers.label')}`}
        </Font>
        <Font style={[theme.fontColor.color6, styles.count]}>
          {`${creator.character_num_string ?? 0} ${localize('profile.characters.label')}`}
        </Font>
      </View>
      <FollowButton isFollowed={!!creator.is_followed} isLoading={creator.isLoading} onPress={onFollow} />
    </View>
  );
}

/**
 * `texts` takes the width that picture and button leave over, so a long name is cut to its one
 * line instead of pushing the button out. A radius of 30 is half of the picture's 60, which makes
 * it a circle.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 10,
    padding: 14,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, gap: 2 },
  // Below the name, also in Arabic.
  count: { textAlign: 'left' },
});
