/*
 * Draws the rows of the creator rankings and the bar with the user's own standing. `OwnRankBar`
 * builds a creator entry from the signed-in user and the `self` part of the ranking, then hands it
 * to the same `CreatorItem` that the list uses. `byFollowers` has to be the same for both, so that
 * the bar shows the same figures as the rows above it.
 */
import { StyleSheet, View } from 'react-native';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import type { CreatorRankEntry } from '@/core/api/creator-records';
import { fillAvatar } from '@/core/default-avatar';
import { CREATORCENTER_CLICK } from '@/core/event-names';
import { openCreator, openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { Medal, Place, PlaceNumber, PODIUM, RankChange } from './place';
import { RankName, ROW } from './rank-row';

/**
 * The user's own row leads to the creator center and reports that click; any other row opens the
 * page of that creator. `void` lets the event go out without holding up the navigation.
 */
function openUserPage(id: string) {
  if (id !== currentUserId()) return openCreator(id, { source: 'popular' });
  void triggerEvent(CREATORCENTER_CLICK, { source: 'popular' });
  openPage('/creator-center');
}

interface CreatorItemProps {
  creator: CreatorRankEntry;
  /** In the list. Creators can share a rank, so the medal goes by `rank_str`. */
  place?: number;
  /** Shows the followers in place of chats and characters. */
  byFollowers: boolean;
}

/**
 * Position and rank are two things here: with ranks 1, 1 and 3 the second row has place 2 but
 * wears the medal of rank 1. From place 4 on, or with no place at all, the plain `rank_str` is
 * drawn and the change of rank is left out.
 */
export function CreatorItem({ creator, place, byFollowers }: CreatorItemProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Press testID="rank-row" onPress={() => openUserPage(creator.id)} style={ROW.row}>
      <Place>
        {place && place <= PODIUM ? (
          <>
            <Medal rank={creator.rank_str} />
            <RankChange {...creator} />
          </>
        ) : (
          <PlaceNumber rank={creator.rank_str} />
        )}
      </Place>
      <Avatar source={{ uri: fillAvatar(creator.user_avatar_full) }} style={styles.avatar} />
      <View style={ROW.body}>
        <RankName name={creator.user_name} place={place} />
        {!byFollowers && (
          <View style={[styles.counts, theme.borderColor.borderColor8]}>
            <Count value={creator.chat_num_str || '0'} of={localize('square.chat')} />
            <Count value={creator.role_num_str || '0'} of={localize('square.characters')} />
          </View>
        )}
      </View>
      {byFollowers && <Count value={creator.follower_num_str} of={localize('square.followers')} isAtEnd />}
    </Press>
  );
}

/** The user's own place, which stays in view below the list. */
export function OwnRankBar({ self, byFollowers }: { self?: CreatorRankEntry; byFollowers: boolean }) {
  // The stored user is spread after `self`, so id, name and picture come from the app state even
  // where the ranking has its own. Without `self` the bar still appears, with an empty rank and
  // '0' for the missing counts. No `place` is passed, so the bar has neither medal nor podium
  // colour.
  const { theme } = useTheme();
  const user = useAppSelector((state) => state.user.user);
  if (!user) return null;
  const { id, user_name, user_avatar_full } = user;
  const follower_num_str = self?.follower_num_str || '0';
  return (
    <View
      testID="own-rank"
      style={[styles.bar, theme.background.background51, theme.borderColor.borderColor8]}
    >
      <CreatorItem
        creator={{ ...self, id, user_name, user_avatar_full, follower_num_str }}
        byFollowers={byFollowers}
      />
    </View>
  );
}

/**
 * Two counts side by side each take half of the line through `ROW.body`. At the end of a row a
 * count takes only the width it needs and leaves the rest to the name.
 */
function Count({ value, of, isAtEnd }: { value?: string; of: string; isAtEnd?: boolean }) {
  const { theme } = useTheme();
  return (
    <View style={isAtEnd ? styles.end : [ROW.body, styles.start]}>
      <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{value}</Font>
      <Font style={[theme.font.font10, theme.fontColor.color6]}>{of}</Font>
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: { width: 72, height: 72, borderRadius: 36 },
  counts: { marginTop: 6, paddingTop: 6, borderTopWidth: StyleSheet.hairlineWidth, flexDirection: 'row' },
  start: { alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  bar: {
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 -4px 12px rgba(20,12,18,0.1)',
  },
});
