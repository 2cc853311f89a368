/*
 * Shows the app's text renderers, bars, tabs, avatars and diary icons with fixed samples. The
 * selected tab is the page's one piece of state; the rest is drawn from constants and the current
 * theme, so switching the theme redraws the samples in its colours. The samples are chosen to
 * exercise the renderers, with markup, emphasis and a text long enough to fold.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/theme/theme-provider';
import {
  IconCrush,
  IconDaySpecial2,
  IconLockedDay,
  IconLover,
  IconNormal,
  IconNormalDay,
  IconPartner,
} from '@/ui/diary-icons';
import { Label } from '@/ui/form/label';
import { Navigation } from '@/ui/navigation-bar';
import { Avatar } from '@/ui/pictures/avatar';
import { RedDot } from '@/ui/red-dot';
import { SpiltLine } from '@/ui/split-line';
import { TabList } from '@/ui/tab-list';
import { Tag } from '@/ui/tag';
import { FoldedText } from '@/ui/text/folded-text';
import { Font } from '@/ui/text/font';
import { Html } from '@/ui/text/html';
import { Markdown } from '@/ui/text/markdown';
import { RichText } from '@/ui/text/rich-text';

import { Page, Piece } from '../page';
import { portrait } from '../portrait';

/**
 * The label doubles as the value, so the tab state holds the visible word. Only 'ranking' gets a
 * red dot, which puts tabs with and without one side by side.
 */
const TABS = ['following', 'for you', 'ranking', 'new this week', 'stories'].map((label) => ({
  label,
  value: label,
  showRedDot: label === 'ranking',
}));

/**
 * The `\n` escapes are real line breaks, which Markdown needs to see a heading and two list items;
 * joined by spaces, the whole string would be one heading.
 */
const GUIDE = '## First lines\n- Begin **in the middle** of something.\n- Leave the reader *one* question.';
/**
 * Written as one paragraph in two joined pieces; the space that ends the first keeps "it" and
 * "brought" apart. It has to stay longer than the folded height, or `FoldedText` would have
 * nothing to fold.
 */
const STORY =
  'Mira has kept the light for eleven winters. She writes down the name of every storm, what it took and what it ' +
  'brought ashore, and she has never shown the book to anybody. Tonight the boat brings a visitor.';

export default function Texts() {
  const { theme } = useTheme();
  // Must equal the `value` of an entry in `TABS`. The list reports the pressed entry, and its
  // value is stored and passed back as `tabType`.
  const [tab, setTab] = useState('for you');
  // The bare colour string from a text style object. The icons take `color` as a prop, so they
  // need the string and not the style.
  const rose = theme.fontColor.color1.color;
  // The `RichText` sample ends with a bare `<3`. An HTML tag name starts with a letter, so this is
  // text and should show as typed; keep it when editing the sample, since it checks that user text
  // survives beside real tags. `onBack` answers with a promise of false, and `FoldedText` gets the
  // page colour as its ground, matching what lies behind it.
  return (
    <Page title="Text, bars and tabs">
      <Piece name="Font">
        <Font style={[theme.font.font24, theme.fontWeight.semibold]}>Twenty-four, bold</Font>
        <Font style={theme.font.font16}>Sixteen, as in most texts that are read at length</Font>
        <Font style={[theme.font.font14, theme.fontColor.color6]}>Fourteen, quiet</Font>
        <Font style={[theme.fontWeight.italic, theme.fontColor.color1]}>
          Twelve, slanted, in the brand colour
        </Font>
      </Piece>
      <Piece name="Html">
        <Html
          source={{
            html: '<span>She looks up from her book.</span> <strong>“You came!”</strong> The rain goes on.',
          }}
        />
      </Piece>
      <Piece name="RichText">
        <RichText
          html='With a look of its own: <b>bold</b>, <i>slanted</i>, <a href="https://example.com">a link</a>, and I <3 you.'
          styles={{ div: { ...theme.font.font16, ...theme.fontColor.color6 } }}
        />
      </Piece>
      <Piece name="Markdown">
        <Markdown text={GUIDE} />
      </Piece>
      <Piece name="FoldedText">
        <FoldedText text={STORY} lineHeight={21} ground={theme.colors.page} style={theme.font.font14} />
      </Piece>
      <Piece name="Tag" style={styles.tags}>
        <Tag text="Mystery" checked />
        <Tag text="Seaside" />
        <Tag text="Slow burn" />
      </Piece>
      <Piece name="Navigation" style={styles.wide}>
        <Navigation title="With a shadow" shadow bottomLine={false} onBack={async () => false} />
      </Piece>
      <Piece name="TabList, RedDot" style={styles.wide}>
        <TabList tabList={TABS} tabType={tab} onTabClick={({ value }) => setTab(value)} />
      </Piece>
      <Piece name="Label, SpiltLine">
        <Label label="Name of the character" required wrapStyle={styles.flat} />
        <SpiltLine />
      </Piece>
      <Piece name="Avatar, RedDot" style={styles.row}>
        <Avatar source={{ uri: portrait }} style={styles.round} />
        <View>
          <Avatar source={{ uri: portrait }} style={styles.square} />
          <RedDot dotStyle={styles.dot} />
        </View>
        <Avatar source={{ uri: '' }} style={styles.round} />
      </Piece>
      <Piece name="Icons of the diary" style={styles.row}>
        <IconNormal color={rose} />
        <IconCrush width={34} height={34} />
        <IconLover />
        <IconPartner />
        <IconNormalDay color={rose} />
        <IconLockedDay color={rose} />
        <IconDaySpecial2 />
      </Piece>
    </Page>
  );
}

/**
 * `wide` cancels the page's padding of 20, so bars run from edge to edge. `round` is a circle
 * because its radius of 24 is half of 48; a new size needs a new radius. `tags` sets the gap to 0
 * to override the 12 that a piece has by default, and `flat` takes away the label's bottom
 * padding. The negative offsets in `dot` push it outwards, up and to the right.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -20 },
  tags: { flexDirection: 'row', gap: 0 },
  flat: { paddingBottom: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  round: { width: 48, height: 48, borderRadius: 24 },
  square: { width: 64, height: 64, borderRadius: 16 },
  dot: { top: -2, right: -2 },
});
