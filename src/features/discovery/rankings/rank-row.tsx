/*
 * Gives the ranking rows their common layout and the name its colour by place.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/text/font';

import { PODIUM } from './place';

/** What the rows of all rankings share. */
export const ROW = StyleSheet.create({
  row: {
    paddingLeft: 12,
    paddingRight: 16,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  body: { flex: 1 },
});

/**
 * A row without a place counts as Infinity, so it fails the podium test and gets the ordinary
 * colour. Place 3 still gets the strong one.
 */
export function RankName({ name, place = Infinity }: { name?: string; place?: number }) {
  const { theme } = useTheme();
  const ink = place <= PODIUM ? theme.fontColor.color1 : theme.fontColor.color65;
  return (
    <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold, ink]}>
      {name}
    </Font>
  );
}
