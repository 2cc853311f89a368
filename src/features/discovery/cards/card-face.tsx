/*
 * Draws the inside of a character's card: a square picture with labels over its lower right, then
 * name, creator and introduction, then the tags. It handles no tap and draws no frame, so the
 * component around it has to bring both, and may hand in a `menu` for the line with the name.
 * Parts whose field is empty are left out, except the count, which falls back to 0.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoleCard } from '@/core/api/role-records';
import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { IconVoice1 } from '@/icons/discovery-icons';
import { Icon2, Icon89 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Tag } from '@/ui/tag';
import { Font } from '@/ui/text/font';

import { CountLabel } from './count-label';

interface CardFaceProps {
  item: RoleCard;
  /** On the page of another character it shows that page's count, and is a little plainer. */
  isSimilar?: boolean;
  /**
   * The label needs both this flag and the item's own `show_recommend`.
   */
  showComment?: boolean;
  /** At the end of the line with the name. */
  menu?: ReactNode;
}

/** What a character's card shows, the same in every list. */
export function CardFace({ item, isSimilar, showComment, menu }: CardFaceProps) {
  const { theme } = useTheme();
  // The two cases read different fields. A missing or empty count becomes 0 and then the text "0",
  // which is not an empty string, so `CountLabel` still shows it.
  const count = (isSimilar ? item.chat_num : item.total_messages_string) || 0;
  // The `!!` matters: a bare `&&` would hand on a 0 or an empty string as a child, and React
  // Native does not allow text directly inside a `View`. The tags use a condition on their length
  // instead, so an empty list gets the small spacer that closes the card. Tags are keyed by place,
  // so two equal ones do not clash.
  return (
    <>
      <View>
        <Avatar
          contentFit="contain"
          source={{ uri: fillAvatar(item.role_avatar_full) }}
          style={styles.cover}
        />
        <View style={styles.labels}>
          {!!showComment && !!item.show_recommend && <RecommendLabel />}
          <View style={styles.row}>
            {!!item.voice_id && <CountLabel icon={<IconVoice1 width={12} height={12} color="#fff" />} />}
            <CountLabel icon={<Icon2 width={10} height={10} color="#fff" />} text={String(count)} />
          </View>
        </View>
      </View>
      <View style={styles.body}>
        <View style={styles.row}>
          <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold, styles.name]}>
            {item.role_name}
          </Font>
          {menu}
        </View>
        {!!item.creator_name && (
          <Font numberOfLines={1} style={[theme.font.font10, theme.fontColor.color6]}>
            @{item.creator_name}
          </Font>
        )}
        {!!item.introduction && (
          <Font numberOfLines={3} style={[theme.fontColor.color6, styles.introduction]}>
            {item.introduction}
          </Font>
        )}
      </View>
      {item.tag?.length ? (
        <>
          {!isSimilar && <View style={[styles.line, { backgroundColor: theme.colors.line }]} />}
          <View style={styles.tags}>
            {item.tag.map((tag, place) => (
              <Tag key={place} text={tag} style={[styles.tag, theme.background.background15]} />
            ))}
          </View>
        </>
      ) : (
        <View style={styles.end} />
      )}
    </>
  );
}

/**
 * The same label as for a count, with words in place of the number and the brand's colour as its
 * ground.
 */
function RecommendLabel() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <CountLabel
      colour={theme.colors.brandFill}
      icon={<Icon89 width={10} height={10} color="#fff" />}
      text={localize('common.recommend.label')}
    />
  );
}

/**
 * `labels` is positioned against the view around the picture and touches its right edge, where
 * `CountLabel` has square corners. `name` takes the free width of its row, so a long name is cut
 * to one line and the menu keeps its place at the end.
 */
const styles = StyleSheet.create({
  // Its height is known before the picture is there, so nothing moves when it comes.
  cover: { width: '100%', aspectRatio: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  labels: { position: 'absolute', right: 0, bottom: 12, alignItems: 'flex-end', gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  body: { minHeight: 60, paddingHorizontal: 8, paddingVertical: 6, gap: 2 },
  name: { flex: 1 },
  introduction: { lineHeight: 17, marginTop: 2 },
  line: {
    width: '80%',
    height: StyleSheet.hairlineWidth,
    alignSelf: 'center',
    marginTop: 2,
    marginBottom: 8,
  },
  tags: { minHeight: 30, flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
  tag: { borderWidth: 0 },
  end: { height: 5 },
});
