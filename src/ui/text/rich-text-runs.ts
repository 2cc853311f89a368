import { Parser } from 'htmlparser2';
import type { TextStyle } from 'react-native';

/** A stretch of text with one look. */
export interface Run {
  text: string;
  style: TextStyle;
  href?: string;
}

const ELEMENTS = ['div', 'span', 'strong', 'b', 'i', 'br', 'p', 'a'] as const;
export type RichTextStyles = Partial<Record<(typeof ELEMENTS)[number], TextStyle>>;

/** Any "<" that does not start or end one of the elements above is text; so is an "&" that starts no entity. */
const ATTRIBUTE = String.raw`\s+[\w-]+(?:\s*=\s*(?:"[^"]*"|'[^']*'|[^\s"'<>=]+))?`;
const STRAY_BRACKET = new RegExp(`<(?!/?(?:${ELEMENTS.join('|')})(?:${ATTRIBUTE})*\\s*/?>)`, 'gi');
const STRAY_AMPERSAND = /&(?!(?:[a-z][a-z\d]*|#\d+|#x[\da-f]+);)/gi;

/**
 * Reads outside text into runs. Only the elements above and a few text styles have an effect; nothing is ever
 * handed on as HTML. Line breaks of the text count, as people mean them in a chat, except next to a block.
 */
export function readRuns(
  html: string,
  styles: RichTextStyles,
  faces: Record<'regular' | 'semibold' | 'italic', TextStyle>,
  ownColors: boolean,
): Run[] {
  const runs: Run[] = [];
  const open: { style: TextStyle; href?: string }[] = [{ style: {} }];
  /** Line breaks owed before the next text; while some are owed, white space is only layout of the source. */
  let breaks = 0;

  const endBlock = (name: string) => {
    const size = name === 'p' ? 2 : name === 'div' ? 1 : 0;
    const last = runs.at(-1);
    if (!size || !last) return;
    if (!breaks) last.text = last.text.trimEnd();
    breaks = Math.max(breaks, size);
  };

  const parser = new Parser({
    onopentag(name, { style: css, href }) {
      endBlock(name);
      const parent = open.at(-1) ?? { style: {} };
      const style = {
        ...parent.style,
        ...styles[name as keyof RichTextStyles],
        ...(css && ownStyle(css, faces, ownColors)),
      };
      open.push({ style, href: name === 'a' && /^(https?:|mailto:)/i.test(href ?? '') ? href : parent.href });
      if (name === 'br' && runs.length) breaks += 1;
    },
    ontext(text) {
      const shown = breaks || !runs.length ? text.replace(/^[ \t\r\n]+/, '') : text;
      if (!shown) return;
      runs.push({ ...(open.at(-1) ?? { style: {} }), text: '\n'.repeat(breaks) + shown });
      breaks = 0;
    },
    onclosetag(name) {
      endBlock(name);
      open.pop();
    },
  });
  parser.end(html.replace(STRAY_BRACKET, '&lt;').replace(STRAY_AMPERSAND, '&amp;'));

  const last = runs.at(-1);
  if (last) last.text = last.text.trimEnd();
  return runs;
}

/** The same for a text without elements: "&amp;" becomes "&", every "<" stays. */
export function readEntities(text: string): string {
  let plain = '';
  const parser = new Parser({ ontext: (part) => (plain += part) });
  parser.end(text.replaceAll('<', '&lt;').replace(STRAY_AMPERSAND, '&amp;'));
  return plain;
}

/** What a text may say about its own look. */
function ownStyle(css: string, faces: Parameters<typeof readRuns>[2], ownColors: boolean): TextStyle {
  const style: TextStyle = {};
  for (const rule of css.toLowerCase().split(';')) {
    const [name, value = ''] = rule.split(':').map((part) => part.trim());
    if (name === 'color' && ownColors && /^(#[\da-f]{3,8}|rgba?\([\d.,%\s]+\)|[a-z]+)$/.test(value))
      style.color = value;
    if (name === 'font-weight')
      Object.assign(style, value === 'bold' || Number(value) >= 600 ? faces.semibold : faces.regular);
    if (name === 'font-style' && value === 'italic') Object.assign(style, faces.italic);
    if (name === 'letter-spacing') style.letterSpacing = Number.parseFloat(value) || 0;
    if (name?.startsWith('text-decoration') && /^(none|underline|line-through)$/.test(value))
      style.textDecorationLine = value as TextStyle['textDecorationLine'];
  }
  return style;
}
