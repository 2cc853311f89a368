/*
 * Draws a picture under a dark veil with a logo and a caption, and opens the drafts page on a tap.
 * Only the picture of `item` is used: the tap passes no id, so it leads to the page as a whole and
 * not to one draft.
 */
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { RoleCard } from '@/core/api/role-records';
import { fillAvatar } from '@/core/default-avatar';
import { DRAFT_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { DraftLogo } from '@/icons/discovery-icons';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** The first tile of the user's own characters: it leads to the unfinished ones. */
export function DraftTile({ item }: { item: RoleCard }) {
  const localize = useLocalize();
  const toDraft = () => {
    void triggerEvent(DRAFT_CLICK);
    openPage('/role-drafts', { source: 'profile' });
  };
  return (
    <Press onPress={toDraft} style={styles.tile}>
      <Avatar source={{ uri: fillAvatar(item.role_avatar_full) }} style={StyleSheet.absoluteFill} />
      <View style={styles.veil}>
        <DraftLogo width={40} height={40} color="#fff" />
        <Font style={styles.text}>{localize('roleDrafts.pageTitle.label')}</Font>
      </View>
    </Press>
  );
}

/**
 * The picture is taken out of the layout and gives the tile no height, hence the fixed 110.
 * Picture and veil have no radius here, so `overflow` is what cuts them to the tile's corners.
 */
const styles = StyleSheet.create({
  tile: {
    height: 110,
    margin: 3,
    borderRadius: 8,
    overflow: 'hidden',
    boxShadow: '0 3px 10px rgba(93,93,93,0.16)',
  },
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  text: { fontSize: 14, color: '#fff' },
});
