/*
 * Shows the diary entries of one day on a decorated sheet, with a pager below when there is more
 * than one. The page number is the only state and selects the entry to draw; the pager changes it.
 * The sheet takes any content, so it can also carry other messages. An entry's text arrives as
 * HTML and is adapted to the light or dark theme before it is drawn.
 */
import { Image } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { DiaryEntry } from '@/core/api/diary';
import { transformDiaryHtml } from '@/core/text/display-html';
import { useLocalize } from '@/i18n/use-localize';
import { Icon394 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { EmptyState } from '@/ui/lists/empty-state';
import { Illustration } from '@/ui/pictures/illustration';
import { Font } from '@/ui/text/font';
import { RichText } from '@/ui/text/rich-text';

import { DiaryPager } from './diary-pager';
import { Paper } from './paper';

/**
 * Banners by diary type. A type listed here also needs a text under `diaryDetail.diaryConfig`,
 * since the caption's key is built from the same name.
 */
const DIARY_LOCAL_IMAGES = {
  crush: require('@assets/diary/crush.webp'),
  lover: require('@assets/diary/lover.webp'),
  partner: require('@assets/diary/partner.webp'),
};

const BLOSSOMS = require('@assets/diary/blossoms.webp');

/**
 * One heart for each corner of the sheet, 14 from both edges. The offsets only work together with
 * the absolute position in `styles.corner`.
 */
const CORNERS = [
  { top: 14, left: 14 },
  { top: 14, right: 14 },
  { bottom: 14, left: 14 },
  { bottom: 14, right: 14 },
];

/** The sheet on which a day is shown, or that it is loading or has failed. */
export function EntryCard({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <Paper style={styles.card}>
      <View pointerEvents="none" style={styles.print}>
        <Image source={BLOSSOMS} style={styles.upperBlossoms} />
        <Image source={BLOSSOMS} style={styles.lowerBlossoms} />
      </View>
      {CORNERS.map((corner, index) => (
        <View key={index} style={[styles.corner, corner]}>
          <Icon394 width={14} height={13} color={theme.colors.brandSoft} />
        </View>
      ))}
      {children}
    </Paper>
  );
}

/** The entries of one day, one at a time. */
export function DayPages({ entries, roleName }: { entries: DiaryEntry[]; roleName: string }) {
  const localize = useLocalize();
  // Counts from 1, as the pager does, so page 3 reads index 2. It stays as it is when other
  // entries come in while this component is mounted; a caller that switches days needs a new key
  // to start again at page 1.
  const [current, setCurrent] = useState(1);
  // Undefined when the day has no entries, or when the page lies past the end of the list; the
  // sheet then says that there is no diary. Otherwise the page number is also the entry's key, so
  // turning the page mounts a fresh scroll view that starts at the top.
  const entry = entries[current - 1];
  return (
    <>
      <EntryCard>
        {entry ? (
          <Entry key={current} entry={entry} roleName={roleName} />
        ) : (
          <EmptyState
            picture={<Illustration name="diary" />}
            text={localize('diaryDetail.nodiary', { MYCODE: roleName })}
          />
        )}
      </EntryCard>
      {entries.length > 1 && (
        <DiaryPager current={current} total={entries.length} onPageChange={setCurrent} />
      )}
    </>
  );
}

function Entry({ entry, roleName }: { entry: DiaryEntry; roleName: string }) {
  const { theme, isDarkTheme } = useTheme();
  const localize = useLocalize();
  // Banner and caption appear only for a type that has a picture. The `in` test keeps a type
  // without one from asking for a missing image and caption; its entry shows just the date and the
  // text.
  const level = entry.diary_type;
  const heading = [theme.fontWeight.semibold, styles.centred];
  return (
    <>
      <Font style={[theme.font.font16, heading, styles.date]}>{entry.date}</Font>
      <Image source={require('@assets/diary/divider.webp')} style={styles.divider} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.text}>
        {level !== 'normal' && level in DIARY_LOCAL_IMAGES && (
          <View style={styles.level}>
            <Image source={DIARY_LOCAL_IMAGES[level]} contentFit="contain" style={styles.banner} />
            <Font style={[theme.font.font14, theme.fontColor.color1, heading]}>
              {localize(`diaryDetail.diaryConfig.${level}`, { char: roleName })}
            </Font>
          </View>
        )}
        <RichText
          html={transformDiaryHtml(entry.content, isDarkTheme)}
          styles={{ div: { fontSize: 15, lineHeight: 26 } }}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, paddingVertical: 30 },
  print: { position: 'absolute', inset: 0, borderRadius: 19, overflow: 'hidden' },
  upperBlossoms: { width: 110, height: 110, opacity: 0.2, transform: [{ rotate: '180deg' }] },
  lowerBlossoms: { position: 'absolute', right: 0, bottom: 0, width: 200, height: 200, opacity: 0.22 },
  corner: { position: 'absolute' },
  centred: { textAlign: 'center' },
  date: { marginHorizontal: 30 },
  divider: { alignSelf: 'center', width: 200, height: 20, marginTop: 8, marginBottom: 6 },
  text: { paddingHorizontal: 26, paddingVertical: 10 },
  level: { alignItems: 'center', gap: 6, marginBottom: 16 },
  banner: { width: 270, height: 72 },
});
