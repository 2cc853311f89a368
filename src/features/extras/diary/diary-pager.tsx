/*
 * Draws one numbered button for each page between two arrows. It holds no page of its own: a press
 * reports the wanted page through onPageChange, and the highlight moves once the owner passes a
 * new current.
 */
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { IconBack01, IconBack02 } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Font } from '@/ui/text/font';

interface DiaryPagerProps {
  /** The first is 1. */
  current: number;
  total: number;
  /**
   * Gets a page from 1 to total; pressing the number of the current page calls it too.
   */
  onPageChange: (page: number) => void;
}

/** Leafs through the entries of one day. */
export function DiaryPager({ current, total, onPageChange }: DiaryPagerProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { color1, color6, color8 } = theme.fontColor;
  // Takes the page that the arrow leads to, and turns it off outside 1 to total. On page 1 of 3
  // the previous arrow aims at 0 and is disabled, while the next one aims at 2.
  const arrow = (label: string, Icon: typeof IconBack01, page: number) => {
    const isOff = page < 1 || page > total;
    return (
      <IconButton label={label} disabled={isOff} onPress={() => onPageChange(page)}>
        <Icon width={16} height={16} color={(isOff ? color6 : color1).color} />
      </IconButton>
    );
  };
  return (
    <View style={[styles.pill, theme.background.background17]}>
      {arrow(localize('common.spoken.previous'), IconBack01, current - 1)}
      {Array.from({ length: total }, (_, index) => index + 1).map((page) => (
        <IconButton key={page} label={String(page)} onPress={() => onPageChange(page)}>
          <View style={[styles.page, page === current && theme.background.background4]}>
            <Font style={page === current ? color8 : color1}>{page}</Font>
          </View>
        </IconButton>
      ))}
      {arrow(localize('common.spoken.next'), IconBack02, current + 1)}
    </View>
  );
}

/**
 * Pages that do not fit in one line wrap into further rows.
 */
const styles = StyleSheet.create({
  pill: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', borderRadius: 22 },
  page: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});
