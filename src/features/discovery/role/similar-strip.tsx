/*
 * Shows a row of similar characters and reports a card when at least half of it comes into view.
 * The check runs on scroll events and again when the list changes. A set of ids in a ref remembers
 * what was reported, so each card counts once per list and marking it causes no render. Taps hand
 * the card to onOpen.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { RoleCard } from '@/core/api/role-records';
import { SIMILAR_SHOW } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { useWindowSize } from '@/platform/window';

import { characterParams, reportView } from '../cards/card-source';
import { TouchItem } from '../cards/touch-item';
import type { RoleRecord } from './role-record';
import { SectionTitle } from './section';

/**
 * These sizes feed both the styles and the arithmetic of halfVisible; a width changed in the
 * styles alone would report the wrong cards.
 */
const CARD = 160;
const GAP = 12;
const INSET = 12;

/** Which cards show at least half of themselves. */
function halfVisible(count: number, scrolled: number, width: number): number[] {
  const places = Array.from({ length: count }, (_, place) => place);
  return places.filter((place) => {
    // The card's middle, measured from the left edge of the strip. Unscrolled, the first three lie
    // at 92, 264 and 436, so a width of 390 shows two. Scrolled by 100 they lie at -8, 164 and
    // 336: the first drops out and the third comes in.
    const middle = INSET + place * (CARD + GAP) + CARD / 2 - scrolled;
    return middle >= 0 && middle <= width;
  });
}

interface SimilarStripProps {
  role: RoleRecord;
  onOpen: (card: RoleCard) => void;
}

/** Characters like this one. A tap turns the page to them. */
export function SimilarStrip({ role, onOpen }: SimilarStripProps) {
  const localize = useLocalize();
  const { width } = useWindowSize();
  const reported = useRef(new Set<string>());
  const cards = role.similar_roles ?? [];

  const report = (scrolled: number) => {
    for (const place of halfVisible(cards.length, scrolled, width)) {
      const card = cards[place]!;
      if (reported.current.has(card.id)) continue;
      reported.current.add(card.id);
      void triggerEvent(SIMILAR_SHOW, characterParams(card));
      reportView(card, 'similar');
    }
  };
  // An effect event reads the latest cards and width without making them dependencies, so a
  // resized window does not clear the set and report everything again.
  const startOver = useEffectEvent(() => {
    reported.current.clear();
    report(0);
  });
  // The first cards are visible before any scroll event, so they are reported from here. The
  // dependency is the role's own field and not cards, whose fallback is a new empty array in each
  // render.
  useEffect(() => startOver(), [role.similar_roles]);

  // Stands after the hooks, so they still run when the list is empty.
  if (!cards.length) return null;
  return (
    <View testID="similar" style={styles.strip}>
      <View style={styles.title}>
        <SectionTitle>{localize('role.similarRoles', { name: role.role_name ?? '' })}</SectionTitle>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => report(nativeEvent.contentOffset.x)}
        contentContainerStyle={styles.cards}
      >
        {cards.map((card) => (
          <TouchItem
            key={card.id}
            item={card}
            source="similar"
            onCardClick={onOpen}
            cardStyle={styles.card}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12, marginTop: 4 },
  title: { paddingHorizontal: 16 },
  cards: { paddingHorizontal: INSET, gap: GAP },
  card: { width: CARD, minHeight: 260 },
});
