/*
 * Two introductory pages about dreams, laid out as scroll views and filled from localized texts.
 * The first shows numbered steps in tinted boxes, one with card backs that a timer lights in turn,
 * the other with the history pill. The second lists the dream types and joins each localized row
 * by its id to its picture, its colour and its percentage.
 */
import { Image } from 'expo-image';
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { DREAM_CARD_APPEAR_PERCENT } from '@/core/api/dream';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

import { DIMMED, GOLD, KINDS, NIGHT, PICTURES, WHITE } from './dream-look';
import { HistoryPill } from './gilded';

/**
 * One card stays lit this long, so a round of the three takes 6000 ms. The 100 ms fade in `motion`
 * is far shorter, so a card is at full strength well before the next turn.
 */
const HIGHLIGHT_MS = 2000;
/**
 * These serve as keys and are also compared with `lit`, so they must run from 0 without gaps: the
 * timer counts modulo the length.
 */
const CARDS = [0, 1, 2];

export function CatchDreamSlide() {
  const localize = useLocalize();
  const [lit, setLit] = useState(0);
  useEffect(() => {
    // The updater form reads the current card, so the effect needs no dependencies and one
    // interval serves throughout: 0, 1, 2, then (2 + 1) % 3 = 0.
    const timer = setInterval(() => setLit((card) => (card + 1) % CARDS.length), HIGHLIGHT_MS);
    // Without this the interval would go on setting state after the slide is gone.
    return () => clearInterval(timer);
  }, []);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.steps}>
      <Step number={1} text={localize('dream.intro_page_popup.tips1')}>
        <View style={styles.cards}>
          {CARDS.map((card) => (
            <Animated.View key={card} style={[motion.fade, { opacity: card === lit ? 1 : 0.3 }]}>
              <Image source={PICTURES.cardBack} style={styles.card} />
            </Animated.View>
          ))}
        </View>
      </Step>
      <Step number={2} text={localize('dream.intro_page_popup.tips2')}>
        <HistoryPill title={localize('dream.home_history_btn')} />
      </Step>
    </ScrollView>
  );
}

/**
 * The badge is placed absolutely and takes no room in the column. Its top of -15 is half its
 * height, so it straddles the edge of the box, and the top padding of 28 leaves 13 between it and
 * the text.
 */
function Step({ number, text, children }: { number: number; text: string; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.box, styles.step]}>
      <View style={styles.badge}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, { color: NIGHT }]}>{number}</Font>
      </View>
      <Font style={[theme.font.font16, theme.fontWeight.semibold, WHITE, styles.tip]}>{text}</Font>
      {children}
    </View>
  );
}

/**
 * Ids in the localized list must also be keys of `KINDS` and `DREAM_CARD_APPEAR_PERCENT`; one
 * missing from `KINDS` would throw at `.avatar`. The dividing line belongs to the top of a row, so
 * the first row goes without.
 */
export function DreamTypeSlide() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.box, styles.kinds]}>
      {localize('dream.dream_types').map(({ id, title, desc }, index) => (
        <View key={id} style={[styles.kind, index > 0 && styles.separated]}>
          <View style={styles.odds}>
            <Image source={KINDS[id].avatar} style={styles.avatar} />
            <Font style={[theme.fontWeight.semibold, { color: KINDS[id].glow }]}>
              {`${DREAM_CARD_APPEAR_PERCENT[id]}%`}
            </Font>
          </View>
          <View style={styles.words}>
            <Font style={[theme.font.font14, theme.fontWeight.semibold, WHITE]}>{title}</Font>
            <Font style={[DIMMED, styles.desc]}>{desc}</Font>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * A rerender with a new opacity is enough to start the fade; without this transition the cards
 * would switch abruptly.
 */
const motion = css.create({ fade: { transitionProperty: 'opacity', transitionDuration: 100 } });

/**
 * Two hex digits are appended to `GOLD` for its alpha, `99` for 60% and `33` for 20%, so it must
 * stay a six-digit hex colour.
 */
const styles = StyleSheet.create({
  box: { marginHorizontal: 18, paddingHorizontal: 12, borderRadius: 16, backgroundColor: '#FFFFFF14' },
  steps: { flexGrow: 1, justifyContent: 'center', gap: 40, paddingTop: 24, paddingBottom: 8 },
  step: { alignItems: 'center', gap: 18, paddingTop: 28, paddingBottom: 24 },
  badge: {
    position: 'absolute',
    top: -15,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: GOLD,
    boxShadow: `0 0 12px ${GOLD}99`,
  },
  tip: { lineHeight: 24, textAlign: 'center' },
  cards: { flexDirection: 'row', gap: 8 },
  card: { width: 84, height: 125 },
  kinds: { marginTop: 8 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  separated: { borderTopWidth: 1, borderColor: `${GOLD}33` },
  odds: { alignItems: 'center', gap: 3 },
  avatar: { width: 56, height: 56 },
  words: { flex: 1, gap: 4 },
  desc: { lineHeight: 18 },
});
