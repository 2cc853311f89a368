import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getLanguageAffinityTypes } from '@/core/affinity';
import { triggerEvent } from '@/core/analytics';
import { AFFINITYLEVEL_SHOW } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { Icon108 } from '@/icons/icon-set';
import { updateShowConnectedPopup } from '@/state/chat';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/font';
import { Press } from '@/ui/press';

export const STRIP_HEIGHT = 34;

/** How close the character feels: level, way to the next one, score. */
export function AffinityStrip() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const dispatch = useAppDispatch();
  const [width, setWidth] = useState(0);
  const score = useAppSelector(({ chat }) => chat.totalScore);
  const progress = useAppSelector(({ chat }) => chat.barProgress);
  const level = getLanguageAffinityTypes(localize).find(({ min, max }) => score >= min && score <= max);
  const { brand, muted, soft, strong } = theme.colors;
  const [fill, track] = score < 0 ? [muted, strong] : [brand, soft];
  const text = [theme.font.font14, { color: brand }];
  return (
    <Press
      accessibilityLabel={`Affinity ${score}`}
      testID="affinity"
      onPress={() => {
        void triggerEvent(AFFINITYLEVEL_SHOW);
        dispatch(updateShowConnectedPopup(true));
      }}
      style={styles.strip}
    >
      <Font style={[text, theme.fontWeight.semibold]}>{level?.label}</Font>
      <View
        style={[styles.track, { backgroundColor: track }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <View style={[styles.fill, { backgroundColor: fill, width: `${progress * 100}%` }]} />
        <View style={[styles.marker, { left: width * progress - 6 }]}>
          <Icon108 width={12} height={12} color={theme.colors.card} color2={fill} />
        </View>
      </View>
      <Font style={text}>{`${score}${level?.suffix ?? ''}`}</Font>
    </Press>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: STRIP_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingBottom: 4,
  },
  track: { flex: 1, height: 5, borderRadius: 3 },
  fill: { height: 5, borderRadius: 3 },
  marker: { position: 'absolute', top: -3.5 },
});
