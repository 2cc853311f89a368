/*
 * Shows the banners as a carousel with dots and two arrows, and reports which were seen and
 * tapped. The carousel owns the movement: it tells `settle` where it has come to rest, which moves
 * the dots and reports the view, while the arrows push it through its ref. Screen focus and
 * `isShown` together decide whether it runs by itself and whether a view counts.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { Banner } from '@/core/api/role-records';
import { ANNUALREPORT_CLICK, ANNUALREPORT_VIEW, BANNER_CLICK, BANNER_VIEW } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { IconBack01, IconBack02 } from '@/icons/ui-icons';
import { useWindowSize } from '@/platform/window';
import { useTheme } from '@/theme/theme-provider';
import { Carousel, type CarouselHandle } from '@/ui/carousel';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { useScreenFocused } from '@/ui/screen-focus';
import { StillPress } from '@/ui/still-press';

import { openBanner } from './banner-route';
import { Dots } from './dots';

const HEIGHT = 120;
const MARGIN = 6;

/**
 * The fallbacks keep both fields strings when a banner lacks its title or id.
 */
const named = ({ id, title }: Banner) => ({ bannername: title ?? '', bannerid: id ?? '' });
/**
 * A banner without a link gives false. The reports use this to send a second event beside the
 * general one.
 */
const isReport = ({ link }: Banner) => !!link?.includes('annual-report');

function reportView(banner: Banner) {
  void triggerEvent(BANNER_VIEW, named(banner));
  if (isReport(banner)) void triggerEvent(ANNUALREPORT_VIEW, named(banner));
}

/**
 * The events go out first and are not awaited, so they do not hold up the opening.
 */
function open(banner: Banner) {
  void triggerEvent(BANNER_CLICK, { bannername: banner.title });
  if (isReport(banner)) void triggerEvent(ANNUALREPORT_CLICK, named(banner));
  openBanner(banner);
}

interface BannerCarouselProps {
  items: readonly Banner[];
  /** Its page of the home tab is the one that shows. */
  isShown: boolean;
  /** A finger lies on the band, or has left it. */
  onInteractStart: () => void;
  /**
   * Also called when the touch is cancelled, for instance because a scroll took it over; otherwise
   * a parent that pauses on the start would never hear of the end.
   */
  onInteractEnd: () => void;
}

/** News from the makers above the characters. It rests while nobody can see it. */
export function BannerCarousel({ items, isShown, onInteractStart, onInteractEnd }: BannerCarouselProps) {
  const { theme } = useTheme();
  // The carousel needs its page width as a number: a window of 390 leaves 390 - 2 * 6 = 378.
  const width = useWindowSize().width - 2 * MARGIN;
  // The hook has to stand first. Behind `isShown &&` it would be skipped on some renders, which
  // breaks React's order of hooks.
  const isSeen = useScreenFocused() && isShown;
  const carousel = useRef<CarouselHandle>(null);
  // Only the dots read this; the carousel keeps its own position.
  const [shown, setShown] = useState(0);

  // The dots follow even while nobody can see the band, but the view is reported only when it is
  // seen. An index without a banner moves the dots and reports nothing.
  const settle = (index: number) => {
    const banner = items[index];
    setShown(index);
    if (isSeen && banner) reportView(banner);
  };

  // The `!` relies on the carousel asking only for indexes below `count`.
  const renderBanner = (index: number) => {
    const banner = items[index]!;
    return (
      <StillPress accessibilityLabel={banner.title} onPress={() => open(banner)}>
        <Avatar source={{ uri: banner.img_url ?? '' }} style={styles.picture} />
      </StillPress>
    );
  };

  // The touch handlers only listen and do not claim the gesture, so swipes and taps still reach
  // the carousel. A single banner stays still, as there is nothing to move on to.
  return (
    <View
      testID="banners"
      onTouchStart={onInteractStart}
      onTouchEnd={onInteractEnd}
      onTouchCancel={onInteractEnd}
      style={[styles.band, theme.background.background6]}
    >
      <Carousel
        ref={carousel}
        count={items.length}
        width={width}
        height={HEIGHT}
        interval={5000}
        duration={500}
        active={isSeen && items.length > 1}
        renderPage={renderBanner}
        onSettle={settle}
      />
      <Dots count={items.length} index={shown} />
      <Arrow side="left" onPress={() => carousel.current?.move(-1)} />
      <Arrow side="right" onPress={() => carousel.current?.move(1)} />
    </View>
  );
}

/**
 * `side` picks the icon and the spoken label, and also serves as the style key, so "left" becomes
 * `left: 10`. The `hitSlop` widens the touch area from 24 by 42 to 44 by 62.
 */
function Arrow({ side, onPress }: { side: 'left' | 'right'; onPress: () => void }) {
  const localize = useLocalize();
  const Icon = side === 'left' ? IconBack01 : IconBack02;
  return (
    <Press
      accessibilityLabel={localize(side === 'left' ? 'common.spoken.previous' : 'common.spoken.next')}
      onPress={onPress}
      hitSlop={10}
      style={[styles.arrow, { [side]: 10 }]}
    >
      <Icon width={18} height={18} color="#fff" />
    </Press>
  );
}

/**
 * The arrow's `top` of 39 centres it in the band: (120 - 42) / 2. It has to change along with
 * `HEIGHT`.
 */
const styles = StyleSheet.create({
  band: { height: HEIGHT, margin: 3, marginBottom: 6, borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: HEIGHT },
  arrow: {
    position: 'absolute',
    top: 39,
    width: 24,
    height: 42,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
});
