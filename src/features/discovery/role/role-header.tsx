/*
 * Shows the head of a character page: a carousel of pictures under a shade, with the name, byline,
 * counts and creation date over it. The carousel reports the page it settles on and its taps
 * through optional callbacks, and the caller can steer it through the ref. It is active only while
 * the screen has focus and nothing covers it. Whether onCreator is given decides for the byline
 * and the clock together if they can be pressed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { CreatorProfile } from '@/core/api/creator-records';
import { USER_STATUS } from '@/core/codes';
import { CREATIONTIME_CLICK } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { IconTriangle } from '@/icons/created-time-icons';
import { IconClock, IconCollectBefore } from '@/icons/discovery-icons';
import { Icon2 } from '@/icons/icon-set';
import { useWindowSize } from '@/platform/window';
import { useTheme } from '@/theme/theme-provider';
import { Carousel, type CarouselHandle } from '@/ui/carousel';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { useScreenFocused } from '@/ui/screen-focus';
import { StillPress } from '@/ui/still-press';
import { Font } from '@/ui/text/font';

import { characterParams } from '../cards/card-source';
import type { RoleRecord } from './role-record';

/**
 * Used for the header's own style and for the carousel, which takes its page size as numbers; one
 * constant keeps the two equal.
 */
const HEADER_HEIGHT = 380;

interface RoleHeaderProps {
  role: RoleRecord;
  creator?: CreatorProfile;
  pictures: readonly string[];
  /**
   * Lets the caller turn the pages from outside, as the page does when its full-screen viewer
   * closes.
   */
  carousel?: Ref<CarouselHandle>;
  /** The viewer lies over it; it would come back to another picture than the one that was looked at. */
  isCovered?: boolean;
  /**
   * Gets the zero-based place in pictures once the carousel settles.
   */
  onPicture?: (index: number) => void;
  onOpenPicture?: () => void;
  /** Left out in a preview, where neither the byline nor the clock does anything. */
  onCreator?: () => unknown;
}

/** The character's pictures with its name and figures over their lower part. */
export function RoleHeader({ role, creator, pictures, carousel, isCovered, ...on }: RoleHeaderProps) {
  const { theme } = useTheme();
  const { width } = useWindowSize();
  // The hook has to stand first: behind a false left side of && it would be skipped on some
  // renders, and React needs the same hooks in each.
  const isSeen = useScreenFocused() && !isCovered;
  // A deleted creator appears by name alone. While creator is still undefined the comparison
  // fails, so the form with "By" is used until the profile says otherwise.
  const byline =
    creator?.user_status === USER_STATUS.deleted ? role.creator_name : `By ${role.creator_name ?? ''}`;
  // The key mounts a new carousel for another character, so the page reached in the old one does
  // not carry over. The shade lets touches through, and box-none makes the text layer catch them
  // only on its children, so the pictures between the texts can still be swiped and tapped.
  // Missing counts show as 0.
  return (
    <View style={styles.header}>
      <Carousel
        key={role.id}
        ref={carousel}
        count={pictures.length}
        width={width}
        height={HEADER_HEIGHT}
        interval={5000}
        duration={650}
        active={isSeen}
        onSettle={(index) => on.onPicture?.(index)}
        renderPage={(page) => (
          <StillPress accessibilityLabel={role.role_name} onPress={on.onOpenPicture} style={styles.fill}>
            <Avatar source={{ uri: pictures[page] ?? '' }} style={styles.fill} />
          </StillPress>
        )}
      />
      <LinearGradient
        pointerEvents="none"
        colors={['transparent', 'rgba(14,8,14,0.45)', 'rgba(14,8,14,0.85)']}
        style={styles.shade}
      />
      <View style={styles.over} pointerEvents="box-none">
        <Font
          accessibilityRole="header"
          numberOfLines={1}
          style={[theme.font.font20, theme.fontWeight.semibold, styles.white]}
        >
          {role.role_name}
        </Font>
        <Press disabled={!on.onCreator} onPress={on.onCreator} hitSlop={8} style={styles.byline}>
          <Font numberOfLines={1} style={styles.white}>
            {byline}
          </Font>
        </Press>
        <View style={styles.figures}>
          <Icon2 width={13.6} height={13.6} color="#fff" />
          <Font style={[theme.font.font14, styles.white, styles.figure]}>{role.chat_num || 0}</Font>
          <IconCollectBefore width={14} height={14} color="#fff" />
          <Font style={[theme.font.font14, styles.white, styles.figure]}>{role.like_num || 0}</Font>
          <CreatedTime role={role} disabled={!on.onCreator} />
        </View>
      </View>
    </View>
  );
}

/** The day on which the character was made, behind a clock. */
function CreatedTime({ role, disabled }: { role: RoleRecord; disabled: boolean }) {
  const localize = useLocalize();
  const [isShown, setShown] = useState(false);
  // Runs on opening and on closing alike, so each press sends an event. The event is not awaited,
  // and the chip does not depend on its outcome.
  const toggle = () => {
    setShown(!isShown);
    void triggerEvent(CREATIONTIME_CLICK, characterParams(role));
  };
  // The row is aligned to its end and the chip comes before the clock, so the clock keeps its
  // place when the chip appears. The hitSlop of 20 widens the 20 point icon to a 60 point target.
  return (
    <View style={styles.created}>
      {isShown && (
        <View style={styles.pointer}>
          <View style={styles.chip}>
            <Font style={styles.white}>{`${localize('role.createdOn')} ${role.created_time ?? ''}`}</Font>
          </View>
          <IconTriangle />
        </View>
      )}
      <Press
        accessibilityLabel={localize('role.createdOn')}
        disabled={disabled}
        onPress={toggle}
        hitSlop={20}
      >
        <IconClock width={20} height={20} color="#fff" />
      </Press>
    </View>
  );
}

/**
 * The text layer ends 34 above the lower edge because the cards below rise 20 over the pictures,
 * which leaves 14 points free between them.
 */
const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT },
  fill: { width: '100%', height: '100%' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 190 },
  over: { position: 'absolute', left: 16, right: 16, bottom: 34, gap: 6 },
  byline: { alignSelf: 'flex-start' },
  white: { color: '#fff' },
  figures: { height: 26, flexDirection: 'row', alignItems: 'center', gap: 5 },
  figure: { marginRight: 12 },
  created: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  pointer: { flexDirection: 'row', alignItems: 'center' },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 8,
    backgroundColor: 'rgba(255,255,255,0.25)',
  },
});
