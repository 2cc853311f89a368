/*
 * Shows favourite characters as a horizontal strip of avatars; a press switches to the character
 * and then opens its page.
 */
import { FlatList, StyleSheet } from 'react-native';

import { switchCharacter } from '@/actions/open-chat';
import type { FavoriteRole } from '@/core/api/role-records';
import { openRole } from '@/core/navigation';
import { Face } from '@/ui/pictures/face';
import { Press } from '@/ui/press';

/**
 * The avatar goes along with the id, so the switch has the pressed picture at hand.
 */
function toRole({ role_id: id, role_avatar_full }: FavoriteRole) {
  switchCharacter({ id, role_avatar_full });
  openRole(id);
}

export const FavoritesStrip = ({ items }: { items: FavoriteRole[] }) => (
  <FlatList
    horizontal
    testID="favorites"
    data={items}
    keyExtractor={({ role_id }) => role_id}
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.avatars}
    renderItem={({ item }) => (
      <Press accessibilityLabel={item.role_name} onPress={() => toRole(item)}>
        <Face address={item.role_avatar_full} size={50} />
      </Press>
    )}
  />
);

/**
 * A scroll view grows into the free space of a column by default; `flexGrow: 0` keeps the strip as
 * high as its avatars.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, marginTop: 4, marginBottom: 16 },
  avatars: { paddingHorizontal: 20, gap: 10 },
});
