import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon431, Icon432 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { Press } from '../press';
import { Font } from './font';

interface FoldedTextProps {
  text: string;
  lineHeight: number;
  style?: StyleProp<TextStyle>;
  /** The colour behind the text, as "#rrggbb": the way to unfold it lies over the end of the last line. */
  ground: string;
  /** Lines are counted as if the text were so much narrower. */
  spare?: number;
}

const LINES = 3;

/** Three lines of a text, and all of it after a press. Another text starts folded again. */
export const FoldedText = (props: FoldedTextProps) => <Folded key={props.text} {...props} />;

function Folded({ text, lineHeight, style, ground, spare = 0 }: FoldedTextProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [isOpen, setOpen] = useState(false);
  const [lines, setLines] = useState(0);
  const isLong = lines > LINES;
  const look = [style, { lineHeight }];
  const link = [theme.fontColor.color1, theme.fontWeight.semibold];

  if (isOpen)
    return (
      <Font style={look}>
        {text}
        {isLong && (
          <Text accessibilityRole="button" onPress={() => setOpen(false)} style={link}>
            {`  ${localize('user.hideBtn')}`}
            <View style={styles.inline}>
              <Icon431 width={16} height={16} color={theme.colors.brand} />
            </View>
          </Text>
        )}
      </Font>
    );
  return (
    <View>
      <Font numberOfLines={LINES} style={look}>
        {text}
      </Font>
      {/* Nothing tells in every build how many lines a text takes; the height of an unseen copy does. */}
      <View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        pointerEvents="none"
        style={[styles.copy, { right: spare }]}
        onLayout={({ nativeEvent }) => setLines(Math.round(nativeEvent.layout.height / lineHeight))}
      >
        <Font style={look}>{text}</Font>
      </View>
      {isLong && (
        <Press hitSlop={12} onPress={() => setOpen(true)} style={[styles.more, { height: lineHeight }]}>
          <LinearGradient
            colors={[`${ground}00`, ground]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            locations={[0, 0.4]}
            style={styles.fade}
          >
            <Font style={[look, link]}>{localize('user.showBtn')}</Font>
            <Icon432 width={16} height={16} color={theme.colors.brand} />
          </LinearGradient>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  copy: { position: 'absolute', top: 0, left: 0, opacity: 0 },
  more: { position: 'absolute', right: 0, bottom: 0 },
  fade: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 48 },
  inline: { width: 16, height: 13 },
});
