/*
 * Turns Markdown into native views by walking the token tree that marked returns. Block draws the
 * block tokens and goes back to Blocks for the content of list items and quotes; Inline and
 * Stretch do the same for the marks within a line. A block type without a case of its own falls
 * back to its text or its source. Addresses of links go to openUrl when pressed.
 */
import { Image } from 'expo-image';
import { lexer, type MarkedToken, type Token } from 'marked';
import { useState } from 'react';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';

import { openUrl } from '@/platform/open-url';
import { useTheme } from '@/theme/theme-provider';

import { Font } from './font';
import { readEntities } from './rich-text-runs';

/** Long texts with headings and lists: guides, answers, news. Raw HTML in them stays text. */
export const Markdown = ({ text }: { text: string }) => (
  <View>
    <Blocks tokens={lexer(text, { gfm: true, breaks: true })} />
  </View>
);

const Blocks = ({ tokens }: { tokens: Token[] }) =>
  tokens.map((token, index) => <Block key={index} token={token as MarkedToken} />);

function Block({ token }: { token: MarkedToken }) {
  const { theme } = useTheme();
  const body = [theme.font.font16, theme.fontWeight.regular, theme.fontColor.color5, styles.body];
  switch (token.type) {
    // Blank lines and link definitions have nothing to show; the lexer has already put the defined
    // addresses into the links.
    case 'space':
    case 'def':
      return null;
    // Levels 1 and 2 get the larger font; deeper ones have the size of the body and differ by
    // weight.
    case 'heading':
      return (
        <Font
          accessibilityRole="header"
          style={[
            token.depth < 3 ? theme.font.font18 : theme.font.font16,
            theme.fontWeight.semibold,
            theme.fontColor.color5,
            styles.heading,
          ]}
        >
          <Inline tokens={token.tokens} />
        </Font>
      );
    // Only the number of the first item counts: a list written as 3, 7 has start 3 and shows 3 and
    // 4.
    case 'list':
      return token.items.map((item, index) => (
        <View key={index} style={styles.item}>
          <Font style={[body, theme.fontColor.color1, styles.marker]}>
            {token.ordered ? `${Number(token.start) + index}.` : '•'}
          </Font>
          <View style={styles.content}>
            <Blocks tokens={item.tokens} />
          </View>
        </View>
      ));
    case 'hr':
      return <View style={[styles.rule, { backgroundColor: theme.colors.line }]} />;
    case 'blockquote':
      return (
        <View style={[styles.quote, { borderColor: theme.colors.line }]}>
          <Blocks tokens={token.tokens} />
        </View>
      );
    // List items bring their words as such tokens. They get no margin here, since the item has its
    // own.
    case 'text':
      return <Font style={body}>{token.tokens ? <Inline tokens={token.tokens} /> : token.text}</Font>;
    case 'paragraph': {
      // A picture with nothing after it gets a line of its own. Beside other content it goes
      // through Inline, which writes its label instead.
      const [picture, more] = token.tokens as MarkedToken[];
      if (picture?.type === 'image' && !more) return <Picture address={picture.href} label={picture.text} />;
      return (
        <Font style={[body, styles.paragraph]}>
          <Inline tokens={token.tokens} />
        </Font>
      );
    }
    // A code block has a text to show; a table has none and appears as its trimmed source.
    default:
      return <Font style={[body, styles.paragraph]}>{'text' in token ? token.text : token.raw.trim()}</Font>;
  }
}

/** A picture in a line of its own, as wide as the text. */
function Picture({ address, label }: { address: string; label: string }) {
  const { theme } = useTheme();
  // Holds a place of 16:9 until the picture has loaded; its true proportions then change the
  // height, and what stands below moves.
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  return (
    <Image
      source={{ uri: address }}
      accessibilityLabel={label}
      onLoad={({ source }) => setAspectRatio(source.width / source.height)}
      style={[styles.picture, { aspectRatio, backgroundColor: theme.colors.soft }]}
    />
  );
}

/**
 * Stretch is told whether a line break came just before, because spaces there are an indent of the
 * source and are cut.
 */
const Inline = ({ tokens }: { tokens: Token[] }) =>
  tokens.map((token, index) => (
    <Stretch key={index} token={token as MarkedToken} startsLine={tokens[index - 1]?.type === 'br'} />
  ));

/**
 * A Text inside a Text flows with the line and inherits its look, so a link within bold words is
 * bold as well.
 */
function Stretch({ token, startsLine }: { token: MarkedToken; startsLine: boolean }) {
  const { theme } = useTheme();
  if (token.type === 'br') return '\n';
  // A type that is not listed, such as inline code, looks like the words around it.
  const looks: Partial<Record<MarkedToken['type'], TextStyle>> = {
    strong: theme.fontWeight.semibold,
    em: theme.fontWeight.italic,
    del: { textDecorationLine: 'line-through' },
    link: { ...theme.fontColor.color1, textDecorationLine: 'underline' },
  };
  // An image is kept out so that its label is written as plain words.
  const inner = 'tokens' in token && token.tokens && token.type !== 'image' ? token.tokens : null;
  return (
    <Text
      allowFontScaling={false}
      style={looks[token.type]}
      {...(token.type === 'link' && {
        accessibilityRole: 'link',
        onPress: () => void openUrl(token.href),
      })}
    >
      {inner ? <Inline tokens={inner} /> : startsLine ? words(token).trimStart() : words(token)}
    </Text>
  );
}

/** Code shows its "&amp;" as written; everywhere else it is an ampersand. */
const words = (token: MarkedToken) => {
  // For an escaped star this is the star without its backslash; a token that has no text shows its
  // source.
  const text = 'text' in token ? token.text : token.raw;
  return token.type === 'text' ? readEntities(text) : text;
};

/**
 * The least width of the marker lines up the items, and the flex of the content makes long lines
 * wrap beside it.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 12, marginVertical: 6 },
  body: { lineHeight: 24 },
  paragraph: { marginVertical: 6 },
  heading: { lineHeight: 26, marginTop: 14 },
  item: { flexDirection: 'row', marginVertical: 8 },
  marker: { minWidth: 22 },
  content: { flex: 1 },
  rule: { height: 1, marginVertical: 14 },
  quote: { borderLeftWidth: 3, paddingLeft: 12, marginVertical: 6 },
});
