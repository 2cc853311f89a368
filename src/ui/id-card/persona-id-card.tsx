import { useRef, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useLocalize } from '@/i18n/use-localize';

import { Font } from '../text/font';
import type { IdCardPayload } from './payload';

export const CARD_WIDTH = 308;
export const CARD_HEIGHT = 194;

interface PersonaIdCardProps {
  data: IdCardPayload;
  /** Runs once, when every picture has loaded or failed. */
  onReady: () => void;
  /** The surface to take a picture of. */
  ref: Ref<View>;
}

/** A character's ID card. It looks the same in both themes: it is made to leave the app. */
export function PersonaIdCard({ data, onReady, ref }: PersonaIdCardProps) {
  const localize = useLocalize();
  const creator = data.creator.trim();
  const rows = [
    [localize('role.idCardLabels.name'), data.name],
    [localize('role.idCardLabels.gender'), data.gender],
    [localize('role.idCardLabels.creator'), creator ? `@${creator}` : localize('role.idCardLabels.unknown')],
    [localize('role.idCardLabels.date'), data.date],
  ];
  const pictures = [
    { source: require('@assets/id-card/back.png'), style: styles.back },
    { source: require('@assets/id-card/panel.png'), style: styles.panel },
    { source: require('@assets/id-card/header.png'), style: styles.header },
    { source: { uri: data.avatarUrl }, style: styles.avatar },
  ];
  // By picture, not by report: a browser reports again when the card is drawn anew.
  const ended = useRef(new Set<number>());

  return (
    <View ref={ref} collapsable={false} style={styles.card}>
      {pictures.map(({ source, style }, index) => (
        // Not `expo-image`: on Android its pictures may live where no capture reaches them.
        <Image
          key={index}
          source={source}
          style={style}
          fadeDuration={0}
          onLoadEnd={() => {
            if (ended.current.has(index)) return;
            if (ended.current.add(index).size === pictures.length) onReady();
          }}
        />
      ))}
      <View style={styles.rows}>
        {rows.map(([caption, value]) => (
          <View key={caption} style={styles.row}>
            <Font style={styles.caption}>{caption}</Font>
            <Font numberOfLines={1} style={styles.value}>
              {value}
            </Font>
          </View>
        ))}
      </View>
      <Tags tags={data.tags} />
      {!!data.desc.trim() && (
        <View style={styles.about}>
          <Font numberOfLines={2} style={styles.aboutText}>
            {data.desc}
          </Font>
        </View>
      )}
    </View>
  );
}

/**
 * As many tags as one row holds, with hearts between them and at both ends. Those that do not fit wrap into a second
 * row, which is cut off. Every tag draws the heart after it, just where the next one draws its own.
 */
const Tags = ({ tags }: { tags: string[] }) => (
  <View style={styles.tags}>
    {tags
      .filter((tag) => tag.trim())
      .map((tag, index) => (
        <View key={index} style={styles.tag}>
          <Heart />
          <Font numberOfLines={1} style={styles.tagText}>
            {tag.trim()}
          </Font>
          <View style={styles.closing}>
            <Heart />
          </View>
        </View>
      ))}
  </View>
);

const Heart = () => (
  <Svg width={10} height={10} viewBox="0 0 24 24" style={styles.heart}>
    <Path
      d="M12 21C4.5 15.5 2 12 2 8.3a5.3 5.3 0 0 1 10-2.3 5.3 5.3 0 0 1 10 2.3C22 12 19.5 15.5 12 21z"
      fill="#ff8fa8"
    />
  </Svg>
);

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  back: { position: 'absolute', width: CARD_WIDTH, height: CARD_HEIGHT },
  panel: { position: 'absolute', left: 6, top: 19, width: 296, height: 166, borderRadius: 12 },
  header: { position: 'absolute', width: CARD_WIDTH, height: 40 },
  avatar: {
    position: 'absolute',
    left: 14,
    top: 47,
    width: 90,
    height: 90,
    borderRadius: 8,
    backgroundColor: '#f0f0f0',
  },
  rows: { position: 'absolute', left: 117.5, top: 62, width: 172 },
  row: { height: 15, flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  caption: { fontSize: 10, lineHeight: 14, color: '#5E5E5E' },
  value: { flexShrink: 1, fontSize: 10, lineHeight: 14, fontWeight: '600', color: 'rgb(105, 104, 105)' },
  tags: {
    position: 'absolute',
    left: 117,
    top: 122,
    width: 177,
    height: 15,
    // Room for the last heart.
    paddingRight: 15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    overflow: 'hidden',
  },
  tag: { maxWidth: '100%', height: 15, paddingRight: 5, flexDirection: 'row', alignItems: 'center', gap: 5 },
  heart: { flexShrink: 0 },
  tagText: { flexShrink: 1, fontSize: 8, color: '#B72A52' },
  closing: { position: 'absolute', right: -10 },
  about: {
    position: 'absolute',
    left: 14,
    top: 145,
    width: 280,
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 8,
    justifyContent: 'center',
    backgroundColor: 'rgba(255,242,245,0.95)',
  },
  aboutText: { fontSize: 9, lineHeight: 14, color: '#A83256' },
});
