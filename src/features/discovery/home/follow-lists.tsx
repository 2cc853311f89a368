/*
 * Shows a horizontal strip of round avatars, one for each creator row, and nothing for an empty
 * list. A press on a face opens that creator and passes the source 'following' along. When the
 * faces would fill the window, a fading button lies over the right end of the strip and toShowMore
 * opens the whole list.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { CreatorRow } from '@/core/api/creator-records';
import { fillAvatar } from '@/core/default-avatar';
import { MYFOLLOWING_CLICK } from '@/core/event-names';
import { openCreator, openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { IconBack02 } from '@/icons/ui-icons';
import { useWindowSize } from '@/platform/window';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { SpiltLine } from '@/ui/split-line';

/**
 * These three sizes feed both the styles and the sum in isFull, so a size changed in the styles
 * alone would bring the button too early or too late.
 */
const FACE = 50;
const GAP = 10;
const INSET = 14;

function toShowMore() {
  // The event is not waited for, so the page opens at once.
  void triggerEvent(MYFOLLOWING_CLICK, { source: 'following' });
  openPage('/follow');
}

/** The faces of the followed creators. When they fill the row, its end leads to the whole list. */
export function FollowLists({ items }: { items: readonly CreatorRow[] }) {
  const localize = useLocalize();
  // The gradient below appends 00 to page to get the same colour fully transparent, which works
  // only while the theme gives it as a six-digit hex colour.
  const { page, text } = useTheme().theme.colors;
  const { width } = useWindowSize();
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render, with or without items.
  if (!items.length) return null;
  // Each face counts with one gap, and the inset counts on both sides. In a window 390 wide, six
  // faces need 6 * 60 + 28 = 388 and get no button, while seven need 448 and do.
  const isFull = items.length * (FACE + GAP) + 2 * INSET >= width;
  return (
    <View style={styles.strip}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.faces}
      >
        {items.map(({ creator_id, creator_name, creator_avatar_full }) => (
          <Press
            key={creator_id}
            accessibilityLabel={creator_name}
            onPress={() => openCreator(creator_id, { source: 'following' })}
          >
            <Avatar source={{ uri: fillAvatar(creator_avatar_full) }} style={styles.face} />
          </Press>
        ))}
      </ScrollView>
      {isFull && (
        <Press
          accessibilityLabel={localize('common.spoken.showAll')}
          onPress={toShowMore}
          style={styles.more}
        >
          <LinearGradient
            colors={[`${page}00`, page]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            locations={[0, 0.55]}
            style={styles.fade}
          >
            <IconBack02 width={20} height={20} color={text} />
          </LinearGradient>
        </Press>
      )}
      <SpiltLine customStyle={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Out to the edges of the window, over the inset of the grid.
  strip: { marginHorizontal: -3 },
  // The last face can be scrolled clear of the button.
  faces: { gap: GAP, paddingVertical: 5, paddingLeft: INSET, paddingRight: 60 },
  face: { width: FACE, height: FACE, borderRadius: FACE / 2 },
  more: { position: 'absolute', top: 0, right: 0, width: 62, height: 60 },
  fade: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 8 },
  line: { marginVertical: 6 },
});
