/*
 * Draws one character as a row: face, name with a word on how it stands with the user, an
 * introduction if there is one, and a slot at the end. It keeps no state, and the press props go
 * on to Press, so the caller decides what a tap does and how it is read aloud. ROW is exported so
 * that rows built elsewhere can share the measures.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAffinityLabelByScore } from '@/core/affinity';
import type { ConnectionRole } from '@/core/api/role-records';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Face } from '@/ui/pictures/face';
import { Press, type PressProps } from '@/ui/press';
import { Font } from '@/ui/text/font';

interface ConnectionRowProps extends Omit<PressProps, 'children'> {
  item: ConnectionRole;
  /** Stands at the end of the row. */
  mark?: ReactNode;
}

/** A character, and how it stands with the user. */
export function ConnectionRow({ item, mark, ...press }: ConnectionRowProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { color1, color6, color16 } = theme.fontColor;
  // A suggested character gets the fixed label and its score is not looked at. Otherwise the score
  // gives both label and colour: -5 takes color16, while 0 is not negative and takes color1.
  const [level, color] = item.isSuggested
    ? [localize('connection.suggested.label'), color6]
    : [getAffinityLabelByScore(item.total_score, localize), item.total_score < 0 ? color16 : color1];
  // The row's own style comes after the spread, so a style handed in by a caller gives way to it.
  return (
    <Press {...press} style={ROW.row}>
      <Face address={item.role_avatar_full} size={50} />
      <View style={styles.lines}>
        <View style={styles.name}>
          <Font style={[theme.font.font16, theme.fontWeight.semibold]}>{item.role_name}</Font>
          {!!level && <Font style={color}>{level}</Font>}
        </View>
        {!!item.introduction && (
          <Font numberOfLines={2} style={[color6, styles.introduction]}>
            {item.introduction}
          </Font>
        )}
      </View>
      <View style={styles.mark}>{mark}</View>
    </Press>
  );
}

export const ROW = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20, paddingVertical: 12 },
});

/**
 * The lines take up what width is left, and the mark keeps its 22 even when empty, so the text
 * ends at the same place with or without one.
 */
const styles = StyleSheet.create({
  lines: { flex: 1, gap: 3 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  introduction: { lineHeight: 18 },
  mark: { width: 22 },
});
