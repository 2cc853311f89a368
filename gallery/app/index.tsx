/*
 * The gallery's start page: a row for each entry of PAGES, which opens the page of that name when
 * pressed.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';

import { IconBack02 } from '@/icons/ui-icons';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { Page } from '../page';

/**
 * Each key is both the route and the row's React key: `forms` opens /forms. The cast at the push
 * hides a wrong name from the type checker, so a key must match a file in this folder.
 */
const PAGES = {
  text: 'Text, bars and tabs',
  presses: 'Buttons and fields',
  forms: 'Pickers and comments',
  waiting: 'Waiting, empty, failed',
  list: 'A list in pages',
  popups: 'Popups and menus',
  toasts: 'Toasts',
  reading: 'A Markdown page',
  pictures: 'Pictures and pages',
} as const;

export default function Gallery() {
  const { theme } = useTheme();
  return (
    <Page title="Widgets">
      {Object.entries(PAGES).map(([name, title]) => (
        <Press
          key={name}
          onPress={() => router.push(`/${name}` as '/')}
          style={[styles.row, theme.background.background1]}
        >
          <Font style={theme.font.font16}>{title}</Font>
          <IconBack02 color={theme.colors.muted} />
        </Press>
      ))}
    </Page>
  );
}

/**
 * The negative margin pulls the following row 16 closer than the page's own spacing would put it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 20,
    marginBottom: -16,
    borderRadius: 16,
  },
});
