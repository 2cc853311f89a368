/*
 * Checks the text helpers of this folder by comparing plain input with expected output, mostly in
 * tables where a row is a whole case. The helpers run unmocked and share no state, so rows can be
 * added or moved freely. Chat cases pass through `shaped`, which shortens the speech element and
 * drops its style, so the colours have a test of their own further down.
 */
import { getChangeTypeCent, getChangeTypeNum } from './change-type';
import { compareVersion } from './compare-version';
import { transformDiaryHtml, transformDiaryHtml2, transformHtml } from './display-html';
import { formatSeconds } from './format-seconds';
import { replacePlaceholdersByMap } from './placeholders';
import { withoutIndent } from './without-indent';

// Parts compare as numbers: 26 is above 3, and 10 above 9, where a comparison of text would say
// the opposite. A part that is absent or empty counts as 0, so '1..1' equals '1.0.1'.
test.each([
  ['1.2.26', '1.2.3', 1],
  ['1.2', '1.2.0', 0],
  ['1.9', '1.10', -1],
  ['1..1', '1.0.1', 0],
  ['2.x.1', '2.5.0', 1],
] as const)('version %s against %s is %i', (first, second, result) => {
  expect(compareVersion(first, second)).toBe(result);
});

/** The speech element, written short: `[...]`. */
const shaped = (text: string, dark?: boolean) =>
  transformHtml(text, dark).replace(/<strong style="([^"]*)">([\s\S]*?)<\/strong>/g, '[$2]');

// The last two rows depend on the order of the steps. Taking `<b>` out of `<<b>img` leaves a fresh
// `<img`, so a leftover `<` has to be escaped after the tags are removed, not before.
test.each([
  ['double curly quotes', 'She said “Hi” there', 'She said [“Hi”] there'],
  ['single curly quotes come out double', '‘Hi’', '[“Hi”]'],
  ['an apostrophe does not end single quotes', '‘I’m here, don’t cry’ ok', '[“I’m here, don’t cry”] ok'],
  ['an apostrophe alone', 'I’m here', 'I’m here'],
  ['corner brackets', '「はい」と', '[「はい」]と'],
  ['straight quotes', 'a "b" c "d"', 'a ["b"] c ["d"]'],
  ['an escaped quote stays inside, without its backslash', String.raw`"say \"no\" now"`, '["say "no" now"]'],
  ['a backslash before a line break stays', '"a\\\nb"', '["a\\\nb"]'],
  ['speech over line breaks', '“one\ntwo”', '[“one\ntwo”]'],
  ['a second opening mark starts the speech anew', '“a “b”', '“a [“b”]'],
  ['speech without an end', 'a "b', 'a "b'],
  ['other marks inside speech', '“it is ‘so’ now”', '[“it is ‘so’ now”]'],
  ['an action', '*waves* hi', '<span>waves</span> hi'],
  ['speech within an action', '*says "hi" softly*', '<span>says ["hi"] softly</span>'],
  ['asterisks on two lines', 'a * b\nc * d', 'a * b\nc * d'],
  ['adjacent asterisks', 'a**b', 'a<span></span>b'],
  ['tags go', '<b>x</b><br/><!-- no -->y', 'xy'],
  ['signs that are no tags stay', 'I <3 you, x > y', 'I &lt;3 you, x > y'],
  [
    'an unfinished tag is only text',
    '<img src=x onerror=alert(1) "hi"',
    '&lt;img src=x onerror=alert(1) ["hi"]',
  ],
  [
    'a tag put together by the removal',
    '<<b>img src=x onerror=y *a*',
    '&lt;img src=x onerror=y <span>a</span>',
  ],
])('chat text: %s', (_, text, html) => {
  expect(shaped(text)).toBe(html);
});

test('speech is marked in the colour of the theme', () => {
  // Compared in full, because `shaped` would hide a changed style.
  expect(transformHtml('"a"')).toBe(
    '<strong style="color:#0464BD;font-weight:600;letter-spacing:-0.25px;">"a"</strong>',
  );
  expect(transformHtml('"a"', true)).toContain('color:#fff;');
});

test('diary texts keep their tags; only unfinished ones are defused', () => {
  // Bold runs over a line break here, while the asterisks of chat text do not pair across lines.
  // `<img` has no closing bracket, so its `<` is escaped, whereas the complete `<i>` stays.
  const text = '<i>Today</i> I **saw\nyou** <img src=x **!**';
  expect(transformDiaryHtml(text, false)).toBe(
    '<i>Today</i> I <strong style="color:#F0849D">saw\nyou</strong> ' +
      '&lt;img src=x <strong style="color:#F0849D">!</strong>',
  );
  expect(transformDiaryHtml('**a**', true)).toContain('#FFA6C1');
  expect(transformDiaryHtml2('**a**')).toContain('#A2BAFF');
});

// Null leaves the placeholder, but an empty string fills it. `constructor` is merely inherited by
// `{}`, so it is no value. `$&` arrives literally because the replacement is a function, and `.`
// does not match a line break, so the last name is not found despite its key.
test.each([
  ['Hi {{user}}, I am {{char}}', { user: 'Mia', char: 'Rex' }, 'Hi Mia, I am Rex'],
  ['{{char}} {{user}}', { user: null }, '{{char}} {{user}}'],
  ['a{{user}}b', { user: '' }, 'ab'],
  ['{{constructor}} {{toString}}', {}, '{{constructor}} {{toString}}'],
  ['{{user}}', { user: "$& $' $1" }, "$& $' $1"],
  ['{{us\ner}}', { 'us\ner': 'x' }, '{{us\ner}}'],
])('placeholders of %j with %j', (text, values, result) => {
  expect(replacePlaceholdersByMap(text, values)).toBe(result);
});

// 3600 / 60 gives 60 minutes, with no hours split off; 4.7 is rounded down first.
test.each([
  [undefined, '00:00'],
  [75, '01:15'],
  [3600, '60:00'],
  [4.7, '00:04'],
])('%p seconds read %s', (seconds, text) => {
  expect(formatSeconds(seconds)).toBe(text);
});

// '12' shows the difference between the two: without a sign it is a rise as a percentage, but no
// change as a count.
test.each([
  ['', 'equal', 'equal'],
  [undefined, 'equal', 'equal'],
  ['0.0%', 'equal', 'equal'],
  ['12', 'add', 'equal'],
  ['+3', 'add', 'add'],
  ['-1.5%', 'reduce', 'reduce'],
] as const)('the change %p is %s as a percentage, %s as a count', (change, cent, num) => {
  expect(getChangeTypeCent(change)).toBe(cent);
  expect(getChangeTypeNum(change)).toBe(num);
});

test('every paragraph of a rule text starts at the margin', () => {
  // `^ +` takes spaces only, so the empty line between the paragraphs survives; `trim` removes the
  // outer line breaks.
  expect(withoutIndent('\n    1. First\n\n    2. Second\n    ')).toBe('1. First\n\n2. Second');
});
