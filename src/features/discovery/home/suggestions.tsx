/*
 * Lists suggested creators under a heading, each as a card that can be opened or followed. The
 * component keeps no state: a press on follow sends two events and then goes to onUpdateFollow,
 * and the changed row comes back through items.
 */
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { CREATOR_FOLLOW, FOLLOWING_FORU_CLICK } from '@/core/event-names';
import { openCreator } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

import { CreatorCard, type FollowedCreator } from '../creator/creator-card';
import { followAction } from '../follow';

interface SuggestionsProps {
  items: readonly FollowedCreator[];
  /**
   * Receives the creator as it was before the press, so is_followed still holds the old state.
   */
  onUpdateFollow: (creator: FollowedCreator) => unknown;
}

/** Creators worth following. */
export function Suggestions({ items, onUpdateFollow }: SuggestionsProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Without suggestions the heading goes too. The return stands after the hooks, which have to run
  // on every render.
  if (!items.length) return null;

  const follow = (creator: FollowedCreator) => {
    const creatorid = creator.creator_id;
    // The action names the state that the press leads to: a creator with is_followed false is
    // reported with followAction(true).
    const action = followAction(!creator.is_followed);
    void triggerEvent(FOLLOWING_FORU_CLICK, { creatorid });
    void triggerEvent(CREATOR_FOLLOW, { creatorid, action, source: 'following' });
    // The result is handed back through onFollow, so the card receives whatever onUpdateFollow
    // returns.
    return onUpdateFollow(creator);
  };

  return (
    <View style={styles.block}>
      <Font accessibilityRole="header" style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>
        {localize('square.foryou')}
      </Font>
      {items.map((creator) => (
        <CreatorCard
          key={creator.creator_id}
          creator={creator}
          onOpen={() => openCreator(creator.creator_id, { source: 'following' })}
          onFollow={() => follow(creator)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: 16 },
  title: { paddingHorizontal: 14, paddingBottom: 2 },
});
