/*
 * Draws one character of a popular ranking as a row that can be pressed. A press on the row goes
 * through `open`, which reports the click and then opens the character, while a press on a tag
 * leads to the search page with that tag. The place decides both the medal and the colour of the
 * name, since `RankName` receives it too.
 */
import { StyleSheet, View } from 'react-native';

import type { RoleCard } from '@/core/api/role-records';
import { fillAvatar } from '@/core/default-avatar';
import { openPage, openRole } from '@/core/navigation';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Tag } from '@/ui/tag';
import { Font } from '@/ui/text/font';

import { reportClick } from '../cards/card-source';
import { Medal, Place, PlaceNumber, PODIUM } from './place';
import { RankName, ROW } from './rank-row';

/**
 * Without an id there is no page to open, so the press is not reported either.
 */
function open(role: RoleCard) {
  if (!role.id) return;
  reportClick(role, 'popular');
  openRole(role.id);
}

/**
 * `place` counts from 1. Places 1 to 3 get a medal, whose lookup goes by strings, hence
 * `String(place)`; place 4 gets the plain number. Tags are keyed by index, so a tag that occurs
 * twice makes no clash of keys.
 */
export function CharacterItem({ role, place }: { role: RoleCard; place: number }) {
  const { theme } = useTheme();
  return (
    // A link, since a button may not hold the buttons of the tags.
    <Press testID="rank-row" accessibilityRole="link" onPress={() => open(role)} style={ROW.row}>
      <Place>{place <= PODIUM ? <Medal rank={String(place)} /> : <PlaceNumber rank={place} />}</Place>
      <Avatar source={{ uri: fillAvatar(role.role_avatar_full) }} style={styles.avatar} />
      <View style={ROW.body}>
        <RankName name={role.role_name} place={place} />
        {!!role.creator_name && (
          <Font numberOfLines={1} style={[theme.font.font10, theme.fontColor.color6]}>
            {`@${role.creator_name}`}
          </Font>
        )}
        <Font numberOfLines={1} style={theme.fontColor.color6}>
          {role.introduction}
        </Font>
        <View style={styles.tags}>
          {role.tag?.map((tag, index) => (
            <Press key={index} onPress={() => openPage('/search', { tag })} style={styles.link}>
              <Tag text={tag} style={[styles.tag, theme.background.background52]} />
            </Press>
          ))}
        </View>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  avatar: { width: 72, height: 72, borderRadius: 4 },
  // Tags that do not fit wrap onto a line that is cut off, so none shows in half.
  tags: { height: 20, marginTop: 4, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  link: { maxWidth: '100%' },
  tag: { borderWidth: 0, borderRadius: 4 },
});
