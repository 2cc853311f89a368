/*
 * Shows the top-up event: a title with a button for the rules, then the hearts still missing for
 * the next level and a strip of level cards above a progress track. TopUpEvent holds only whether
 * the rules are open, while Cumulative runs the claims and shows the numbers that top-up-levels
 * computes. A claim does not change the levels here: it calls onRefresh, and the new state comes
 * back through data.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { track } from '@/core/analytics';
import type { Rebates } from '@/core/api/hearts-records';
import { CUMULATIVE_REWARD_CLICK, CUMULATIVE_RULE_CLICK } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { IconClaimed, IconHeart, IconUnclaimed } from '@/icons/store-icons';
import { HelpIcon } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Dialog } from '@/ui/popups/dialog';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { REWARD_MOCK_REWARD_CHECK_CIRCLE_SIZE as MARK_SIZE, STORE_TIME_RANGE } from '../constants';
import { LevelCard } from './level-card';
import { CARD_GAP, comfirmRebate, fillWidth, heartsToNext, TRACK_LENGTH } from './top-up-levels';

/** Bonus hearts for the hearts that were bought. Until `data` is there, only the title stands. */
export function TopUpEvent({ data, onRefresh }: { data?: Rebates; onRefresh: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Kept here and not in Cumulative, so that the rules can be opened before the levels have come.
  const [showsRules, setShowsRules] = useState(false);
  const openRules = () => {
    setShowsRules(true);
    void track(CUMULATIVE_RULE_CLICK);
  };
  return (
    <>
      <View style={[styles.row, styles.title]}>
        <Font
          accessibilityRole="header"
          style={[theme.font.font14, theme.fontWeight.semibold, styles.shrinks]}
        >
          {localize('pay.topUpEvent')}
        </Font>
        <Press
          accessibilityLabel={localize('pay.rules.title')}
          onPress={openRules}
          hitSlop={{ left: 50, right: 14, top: 14, bottom: 14 }}
        >
          <HelpIcon width={16} height={16} color={theme.fontColor.color63.color} />
        </Press>
      </View>
      {data && <Cumulative data={data} onRefresh={onRefresh} />}
      <TopUpRulesPopup visible={showsRules} onClose={() => setShowsRules(false)} />
    </>
  );
}

/**
 * Suppose the levels start at 100, 300 and 600 and total_purchase is 350. heartsToNext gives 600 -
 * 350 = 250, the first two marks are checked, and the track is filled for two levels. The marks
 * follow the purchases alone, whereas each card follows its status, so a level can be reached and
 * still wait for its claim. Both track bars come before the cards, so the marks are drawn over
 * them.
 */
function Cumulative({ data, onRefresh }: { data: Rebates; onRefresh: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { colors } = theme;
  // Never cleared when a claim ends, so it means something only together with busy. A card shows
  // its spinner when both apply, and the other cards keep their usual look.
  const [claiming, setClaiming] = useState<string>();
  const [busy, run] = useBusy();

  const claim = (level: string) => {
    // Tracked outside run, so the tap is counted before the claim begins and whatever its outcome.
    void track(CUMULATIVE_REWARD_CLICK, { source: level });
    run(async () => {
      setClaiming(level);
      // True also when no reply came, because the hearts may have been credited all the same; the
      // levels are then loaded again to find out. After a refusal they are left as they are.
      if (await comfirmRebate(level)) onRefresh();
    });
  };

  return (
    <LinearGradient colors={[colors.brandSoft, colors.strong]} style={styles.block}>
      <View style={[styles.row, styles.header]}>
        <View style={[styles.next, theme.background.background1]}>
          <Font style={[theme.fontWeight.semibold, styles.shrinks]}>
            {localize('pay.totalTopUp')} {heartsToNext(data)}
          </Font>
          <IconHeart width={16} height={16} color={colors.brand} />
        </View>
        <Font>{STORE_TIME_RANGE}</Font>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        <View style={[styles.track, { width: TRACK_LENGTH, backgroundColor: colors.card }]} />
        <View style={[styles.track, { width: fillWidth(data) }, theme.background.background4]} />
        {data.rebate_list.map((level) => (
          <View key={level.level} style={styles.column}>
            <LevelCard
              level={level}
              busy={busy && claiming === level.level}
              onClaim={() => claim(level.level)}
            />
            <View style={styles.mark}>
              {data.total_purchase >= level.message ? (
                <IconClaimed width={MARK_SIZE} height={MARK_SIZE} color={colors.brandFill} />
              ) : (
                <IconUnclaimed width={MARK_SIZE} height={MARK_SIZE} color={colors.card} />
              )}
            </View>
            <Font style={styles.threshold}>{level.message}</Font>
          </View>
        ))}
      </ScrollView>
    </LinearGradient>
  );
}

/**
 * Has no state of its own: the dialog and its button both call onClose, and TopUpEvent then sets
 * visible to false.
 */
function TopUpRulesPopup({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Dialog visible={visible} onClose={onClose}>
      <Font
        accessibilityRole="header"
        style={[theme.font.font16, theme.fontWeight.semibold, styles.rulesTitle]}
      >
        {localize('pay.rules.title')}
      </Font>
      <Font style={[theme.font.font14, styles.rules]}>{localize('pay.rules.content')}</Font>
      <Button title={localize('pay.rules.button')} onPress={onClose} style={styles.gotIt} />
    </Dialog>
  );
}

/**
 * The strip's padding and the left edge of the track must be the same, because TRACK_LENGTH and
 * fillWidth count from the left edge of the first card. With two different values the fill would
 * miss the marks.
 */
const INSIDE = 12;

/**
 * The track's bottom depends on the threshold's fixed height: 24 - 18 = 6, so the bar runs 6 above
 * the box of the number, at the height of the marks. Change the two together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { marginTop: 20, marginBottom: 8 },
  block: { paddingVertical: INSIDE, borderRadius: 8, gap: INSIDE },
  // On a narrow screen the dates go below, so that the amount is never cut.
  header: { flexWrap: 'wrap', marginHorizontal: INSIDE },
  next: {
    flexShrink: 1,
    minHeight: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
  },
  shrinks: { flexShrink: 1 },
  strip: { paddingHorizontal: INSIDE, gap: CARD_GAP },
  track: { position: 'absolute', left: INSIDE, bottom: 24, height: 6, borderRadius: 3 },
  column: { alignItems: 'center' },
  mark: { marginTop: 8 },
  threshold: { height: 18, lineHeight: 20 },
  rulesTitle: { textAlign: 'center' },
  rules: { lineHeight: 24 },
  gotIt: { minHeight: 55, borderRadius: 28, marginTop: 8 },
});
