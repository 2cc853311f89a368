/*
 * Explains dreams in a popup of two pages that lies over the whole screen. One slide index drives
 * the pager, the heading, the dots and the arrows, so swiping and pressing a dot keep them in
 * step. The owner decides whether the popup is visible.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalize } from '@/i18n/use-localize';
import { Icon396 } from '@/icons/icon-set';
import { IconBack01, IconBack02 } from '@/icons/ui-icons';
import { useWindowSize } from '@/platform/window';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Pager } from '@/ui/pager';
import { Font } from '@/ui/text/font';

import { GOLD, VEIL, WHITE } from './dream-look';
import { GildedPanel } from './gilded';
import { CatchDreamSlide, DreamTypeSlide } from './intro-slides';

/**
 * Used for the border itself and for the panel's width, which has to make room for it.
 */
const BORDER = 1.5;

/** Two slides: how a dream is caught, and which kinds there are. It opens at the slide on which it was closed. */
export function DreamIntroPopup({ visible, onCancel }: { visible: boolean; onCancel: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { top, bottom } = useSafeAreaInsets();
  // At most 344, and otherwise the window less 24: a window 390 wide gives 344, one 360 wide gives
  // 336. Borders count as part of a view's width, so the panel gets twice the border on top, here
  // 347 or 339, and a page fits inside exactly.
  const pageWidth = Math.min(344, Math.floor(useWindowSize().width) - 24);
  // The state stands before the early return for two reasons: hooks must run in the same order on
  // each render, and the index outlives a closed popup as long as the owner keeps this component
  // mounted.
  const [slide, setSlide] = useState(0);
  if (!visible) return null;

  // In the order of the slides. Each title also labels the dot that leads to its slide, so a
  // screen reader names the target.
  const titles = [localize('dream.intro_page_popup.title'), localize('dream.intro_page_popup.title2')];
  // The arrows only hint at the side on which the other slide lies and cannot be pressed. Their
  // places keep a width of 40 even when empty, so the dots do not shift.
  const arrow = { width: 16, height: 16, color: GOLD };
  return (
    <View style={[styles.layer, { paddingTop: top + 12, paddingBottom: bottom + 12 }]}>
      <GildedPanel style={[styles.panel, { width: pageWidth + 2 * BORDER }]}>
        <View style={styles.header}>
          <Font
            accessibilityRole="header"
            style={[theme.font.font18, theme.fontWeight.semibold, WHITE, styles.title]}
          >
            {titles[slide]}
          </Font>
          <IconButton label={localize('common.spoken.close')} onPress={onCancel}>
            <Icon396 width={16} height={16} color="#bbbbbb" />
          </IconButton>
        </View>
        <Pager index={slide} onIndexChange={setSlide} pageWidth={pageWidth}>
          <CatchDreamSlide />
          <DreamTypeSlide />
        </Pager>
        <View style={styles.footer}>
          <View style={styles.arrow}>{slide === 1 && <IconBack01 {...arrow} />}</View>
          {titles.map((title, index) => (
            <IconButton key={index} label={title} onPress={() => setSlide(index)} style={styles.dotPlace}>
              <View style={[styles.dot, index !== slide && styles.unlit]} />
            </IconButton>
          ))}
          <View style={styles.arrow}>{slide === 0 && <IconBack02 {...arrow} />}</View>
        </View>
      </GildedPanel>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: VEIL,
  },
  panel: { flex: 1, maxHeight: 669, borderWidth: BORDER },
  header: { flexDirection: 'row', alignItems: 'center', marginTop: 22, marginLeft: 66, marginRight: 22 },
  title: { flex: 1, textAlign: 'center' },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
  arrow: { width: 40, alignItems: 'center' },
  dotPlace: { minWidth: 24 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#fff' },
  unlit: { opacity: 0.25 },
});
