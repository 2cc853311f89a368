import { renderAsync } from '@resvg/resvg-js';

import { createPosterApi } from '../../src/core/api/user';
import { answer, type Answer } from '../http/answer';
import { list, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import type { Files } from './files';
import { preview } from './pictures';

/** All figures are pixels of the finished picture. */
const WIDTH = 750;
const EDGE = 36;
const FACE = 72;
const PAD = 24;
const FONT = 27;
const LINE = 40;
const MOST_TEXT = WIDTH - 2 * EDGE - 2 * (FACE + 18) - 2 * PAD;

/** What one poster holds at most: time and memory grow with it. */
const MOST_LINES = 300;

const THEMES = {
  light: {
    ground: ['#fff4f1', '#ffe3ea'],
    reply: '#ffffff',
    own: '#e0466e',
    text: '#2b2230',
    action: '#85707f',
    sign: '#9a6177',
  },
  dark: {
    ground: ['#1b1622', '#2a1a2c'],
    reply: '#332b3d',
    own: '#c23a60',
    text: '#f5eef6',
    action: '#b3a3b8',
    sign: '#c79fb0',
  },
};
type Theme = (typeof THEMES)['light'];

const font = (file: string) => require.resolve(`@expo-google-fonts/open-sans/${file}.ttf`);
const FONTS = [
  '400Regular/OpenSans_400Regular',
  '400Regular_Italic/OpenSans_400Regular_Italic',
  '600SemiBold/OpenSans_600SemiBold',
].map(font);

/** Named for lines that need one: otherwise every font of the system is read through at each of them. */
const CJK_FONT = 'font-family="Noto Sans CJK SC, PingFang SC, Microsoft YaHei"';

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/** Outside text inside the drawing: marks escaped. What no font has goes, or all of them would be searched for it. */
const escaped = (value: string) =>
  value.replace(/[\p{Cc}\p{Cs}\p{Co}\p{Cn}]/gu, ' ').replace(/[&<>"']/g, (sign) => ENTITIES[sign]!);

/** Near enough to break lines by: the drawing library cannot measure. */
const widthOf = (value: string) => {
  let width = 0;
  for (const sign of value) {
    if (/[\u1100-\u{10ffff}]/u.test(sign)) width += 1;
    else if (/[iIljft.,:;'!|() ]/.test(sign)) width += 0.31;
    else width += /[mwMWA-Z@%]/.test(sign) ? 0.76 : 0.57;
  }
  return width * FONT;
};

interface Word {
  text: string;
  isAction: boolean;
}

/** Spans between asterisks are actions; they are drawn slanted. */
function linesOf(content: string): Word[][] {
  const lines: Word[][] = [];
  for (const [paragraphNumber, paragraph] of content.split(/\n+/).entries()) {
    let line: Word[] = [];
    let used = 0;
    const finish = () => {
      lines.push(line);
      line = [];
      used = 0;
    };
    if (paragraphNumber && !paragraph.trim()) continue;
    for (const [index, span] of paragraph.split('*').entries()) {
      // Scripts without blanks may break after any character.
      for (const word of span.match(/[\u2e80-\uffef]|[^\s\u2e80-\uffef]{1,24}\s*|\s+/gu) ?? []) {
        const width = widthOf(word);
        if (used && used + widthOf(word.trimEnd()) > MOST_TEXT) finish();
        const isAction = index % 2 === 1;
        // Neighbours of one style make one span, since a font is looked for at each.
        const last = line.at(-1);
        if (last?.isAction === isAction) last.text += word;
        else line.push({ text: word, isAction });
        used += width;
      }
    }
    if (line.length) finish();
  }
  return lines;
}

interface Said {
  isOwn: boolean;
  content: string;
  face?: string;
  picture?: { data: string; width: number; height: number };
}

/** Cuts the longest texts until all fit on one poster. */
function shortened(texts: Word[][][]): Word[][][] {
  let most = MOST_LINES;
  while (texts.reduce((sum, lines) => sum + Math.min(lines.length, most), 0) > MOST_LINES) most--;
  const more = [{ text: '…', isAction: false }];
  return texts.map((lines) => (lines.length > most ? [...lines.slice(0, most - 1), more] : lines));
}

function bubble(said: Said, lines: Word[][], top: number, theme: Theme, number: number) {
  const longest = Math.max(
    0,
    ...lines.map((line) =>
      widthOf(
        line
          .map((word) => word.text)
          .join('')
          .trimEnd(),
      ),
    ),
  );
  const width = said.picture?.width ?? longest + 2 * PAD;
  const height = said.picture?.height ?? lines.length * LINE + 2 * PAD - 8;
  const faceLeft = said.isOwn ? WIDTH - EDGE - FACE : EDGE;
  const left = said.isOwn ? faceLeft - 18 - width : faceLeft + FACE + 18;
  const color = said.isOwn ? '#ffffff' : theme.text;
  const actionColor = said.isOwn ? '#ffe1ea' : theme.action;
  const rows = lines.map((line, row) => {
    const spans = line.map((word) =>
      word.isAction
        ? `<tspan font-style="italic" fill="${actionColor}">${escaped(word.text)}</tspan>`
        : `<tspan>${escaped(word.text)}</tspan>`,
    );
    const font = line.some((word) => /[\u2e80-\uffef]/.test(word.text)) ? CJK_FONT : '';
    return `<text x="${left + PAD}" y="${top + PAD + 24 + row * LINE}" fill="${color}" ${font} xml:space="preserve">${spans.join('')}</text>`;
  });
  const clip = `clip${number}`;
  const box = `<rect x="${left}" y="${top}" width="${width}" height="${height}" rx="28"`;
  const inside = said.picture
    ? `<clipPath id="${clip}p">${box}/></clipPath><image href="${said.picture.data}" x="${left}" y="${top}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice" clip-path="url(#${clip}p)"/>`
    : `${box} fill="${said.isOwn ? theme.own : theme.reply}"/>${rows.join('')}`;
  const middle = `cx="${faceLeft + FACE / 2}" cy="${top + FACE / 2}" r="${FACE / 2}"`;
  const face = said.face
    ? `<clipPath id="${clip}"><circle ${middle}/></clipPath><image href="${said.face}" x="${faceLeft}" y="${top}" width="${FACE}" height="${FACE}" preserveAspectRatio="xMidYMin slice" clip-path="url(#${clip})"/>`
    : `<clipPath id="${clip}"><circle ${middle}/></clipPath><g clip-path="url(#${clip})" fill="${theme.sign}"><circle ${middle} opacity="0.35"/><circle cx="${faceLeft + 36}" cy="${top + 28}" r="13"/><ellipse cx="${faceLeft + 36}" cy="${top + 68}" rx="25" ry="22"/></g>`;
  return { drawing: face + inside, bottom: top + Math.max(height, FACE) };
}

/** One drawing at a time: they share a few threads with the reading of files, which would wait for all of them. */
let last: Promise<unknown> = Promise.resolve();

function draw(messages: Said[], theme: Theme): Promise<Buffer> {
  const texts = shortened(messages.map((said) => linesOf(said.content)));
  let top = 56;
  const drawings = messages.map((said, number) => {
    const { drawing, bottom } = bubble(said, texts[number]!, top, theme, number);
    top = bottom + 28;
    return drawing;
  });
  const height = top + 84;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}" font-family="Open Sans" font-size="${FONT}">
    <linearGradient id="ground" x2="0" y2="1"><stop stop-color="${theme.ground[0]}"/><stop offset="1" stop-color="${theme.ground[1]}"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#ground)"/>${drawings.join('')}
    <text x="${WIDTH / 2}" y="${height - 42}" text-anchor="middle" font-weight="600" fill="${theme.sign}">Kivotalk</text></svg>`;
  // Looking through the system's fonts takes a while; only other scripts need them.
  const needsMore = messages.some((said) => /[^\u0000-\u04ff\u2000-\u20cf]/.test(said.content));
  const fonts = { fontFiles: FONTS, loadSystemFonts: needsMore, defaultFontFamily: 'Open Sans' };
  // On another thread, so that other calls are answered meanwhile.
  const drawing = last.then(async () => (await renderAsync(svg, { font: fonts })).asPng());
  last = drawing.catch(() => {});
  return drawing;
}

/** The poster server: chosen chat messages as one picture to share. */
export const poster = (files: Files): Answer[] => [
  answer(createPosterApi, async ({ lists, isDarkTheme }, { picture, user }) => {
    const previews = new Map<string, string | undefined>();
    // Only pictures that this service keeps: it never fetches an address that somebody sent.
    const own = async (sent: unknown) => {
      const address = text(sent);
      if (!previews.has(address)) {
        const bytes = await files.read(address);
        previews.set(address, bytes && (await preview(bytes)));
      }
      return previews.get(address);
    };
    const messages: Said[] = [];
    for (const item of list(lists).slice(0, 20) as Record<string, unknown>[]) {
      const isOwn = item?.role === 'user';
      if (!isOwn && item?.role !== 'char') continue;
      const variant = list(item.content_list)[whole(item.page)] as { content?: unknown } | undefined;
      const data = item.type === 'image' ? await own(item.image_url) : undefined;
      const ratio = (whole(item.image_height) || 1) / (whole(item.image_width) || 1);
      messages.push({
        isOwn,
        content: text(variant?.content ?? item.content, 3000),
        face: await own(isOwn ? item.user_avatar_full : item.role_avatar_full),
        picture: data ? { data, width: 360, height: Math.min(Math.max(360 * ratio, 120), 640) } : undefined,
      });
    }
    if (!messages.length) refuse(400, 'There is nothing to draw.');
    const png = await draw(messages, isDarkTheme ? THEMES.dark : THEMES.light);
    return { url: picture(await files.keep(user.id, 'posters', png, 'png')) };
  }),
];
