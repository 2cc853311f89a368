/*
 * Puts a character's card into a pressable frame and adds a menu and marks when the character is
 * the user's own. `CardFace` draws the content, and `openCard` decides where a tap leads, from the
 * list's props that are passed through to it. The list's `source` thus steers the tap and, for
 * similar characters, the look as well.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { RoleCard } from '@/core/api/role-records';
import { ROLE_STATUS } from '@/core/codes';
import { useLocalize } from '@/i18n/use-localize';
import { IconClock } from '@/icons/discovery-icons';
import { Icon73 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { CardFace } from './card-face';
import { openCard, type CardList } from './open-card';
import { OwnerMenu } from './owner-menu';

export interface TouchItemProps extends CardList {
  item: RoleCard;
  cardStyle?: StyleProp<ViewStyle>;
  /** Lets the service's recommendation show. */
  showComment?: boolean;
  /** The user's own characters: their state shows, and a menu. */
  isOwner?: boolean;
  /**
   * Both callbacks are used only together with `isOwner`, since the menu that calls them is not
   * created otherwise.
   */
  onDelete?: (role: RoleCard) => unknown;
  onShare?: (role: RoleCard) => unknown;
}

/** A character in a grid. */
export function TouchItem(props: TouchItemProps) {
  // `list` collects every prop not named here and goes to `openCard`. A new field of `CardList`
  // gets through by itself, while a new prop for the look has to be named here to stay out of it.
  const { item, cardStyle, showComment, isOwner, onDelete, onShare, ...list } = props;
  const { theme } = useTheme();
  const isSimilar = list.source === 'similar';
  return (
    <Press
      accessibilityLabel={item.role_name}
      onPress={() => openCard(item, list)}
      style={[styles.card, theme.background.background53, !isSimilar && styles.shadow, cardStyle]}
    >
      <CardFace
        item={item}
        isSimilar={isSimilar}
        showComment={showComment}
        menu={isOwner && <OwnerMenu item={item} onDelete={onDelete} onShare={onShare} />}
      />
      {isOwner && <OwnerMarks item={item} />}
    </Press>
  );
}

/**
 * The dark gradient behind the private mark keeps its white icon readable on a bright picture; the
 * pending mark has a ground of its own.
 */
function OwnerMarks({ item }: { item: RoleCard }) {
  const localize = useLocalize();
  return (
    <>
      {item.role_status === ROLE_STATUS.private && (
        <LinearGradient colors={['rgba(0,0,0,0.5)', 'transparent']} style={styles.shade}>
          <View style={styles.mark}>
            <Icon73 width={20} height={20} color="#fff" />
          </View>
        </LinearGradient>
      )}
      {!!item.is_pending && (
        <View style={[styles.mark, styles.pending]}>
          <IconClock width={16} height={16} color={ON_PENDING} />
          <Font style={styles.pendingText}>{localize('profile.pending')}</Font>
        </View>
      )}
    </>
  );
}

/**
 * Shared by the icon, which takes its colour as a prop, and the text. It has to stand above
 * `styles`, which reads it as soon as the module loads; `OwnerMarks` reads it only when it
 * renders.
 */
const ON_PENDING = '#4A0F2A';

/**
 * The card does not clip its content, so the shade repeats the radius of 8 at its upper corners,
 * as the picture in `CardFace` does. A new radius has to be set in all three places.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  shadow: { boxShadow: '0 3px 10px rgba(93,93,93,0.16)' },
  shade: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 80,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  mark: { position: 'absolute', top: 8, left: 8 },
  pending: {
    height: 20,
    paddingLeft: 3,
    paddingRight: 8,
    borderRadius: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    backgroundColor: '#F0849D',
  },
  pendingText: { fontSize: 10, color: ON_PENDING },
});
