/**
 * Turns what people and characters wrote into the small HTML that `Html` draws. Whatever could be taken for a
 * tag is defused before elements are added, or an unfinished one would swallow the element after it.
 */

/** A "<" starts a tag only before a letter, "/" or "!", so "I <3 you, x > y" stays whole. */
const TAG = /<[a-z/!][^>]*>/gi;

/** Inside a word, as in ‘I’m here’, the closing mark is an apostrophe. */
const APOSTROPHE = '(?<=[a-zÀ-ɏ])’(?=[a-zÀ-ɏ])';

/** Quoted speech of four kinds; a backslash takes the special meaning from the character after it. */
const SPEECH = new RegExp(
  [
    String.raw`“((?:\\[\s\S]|[^“”\\])*)”`,
    String.raw`‘((?:\\[\s\S]|${APOSTROPHE}|[^‘’\\])*)(?!${APOSTROPHE})’`,
    String.raw`「((?:\\[\s\S]|[^「」\\])*)」`,
    String.raw`"((?:\\[\s\S]|[^"\\])*)"`,
  ].join('|'),
  'gi',
);

export const removeHTMLTags = (text: string) => text.replace(TAG, '');

/** For chat texts: quoted speech becomes `strong`, *actions* become `span`. */
export function transformHtml(text: string, isDarkTheme = false): string {
  const style = `color:${isDarkTheme ? '#fff' : '#0464BD'};font-weight:600;letter-spacing:-0.25px;`;
  const speech = (open: string, content: string, close: string) =>
    `<strong style="${style}">${open}${content.replace(/\\(.)/g, '$1')}${close}</strong>`;

  return removeHTMLTags(text)
    .replaceAll('<', '&lt;')
    .replace(SPEECH, (_, double?: string, single?: string, corner?: string, straight?: string) => {
      if (corner !== undefined) return speech('「', corner, '」');
      if (straight !== undefined) return speech('"', straight, '"');
      return speech('“', double ?? single ?? '', '”');
    })
    .replace(/\*(.*?)\*/g, '<span>$1</span>');
}

/** Keeps the tags of a text, except for those that never end. */
const emphasize = (text: string, color: string) =>
  text
    .replace(/<(?![a-z/!][^<>]*>)/gi, '&lt;')
    .replace(/\*\*([\s\S]*?)\*\*/g, `<strong style="color:${color}">$1</strong>`);

export const transformDiaryHtml = (text: string, isDarkTheme: boolean) =>
  emphasize(text, isDarkTheme ? '#FFA6C1' : '#F0849D');

export const transformDiaryHtml2 = (text: string) => emphasize(text, '#A2BAFF');
