/*
 * Feeds small pieces of HTML to readRuns and checks the runs that come back, without drawing
 * anything. Some tests join the texts of all runs and compare the string; others look at the style
 * or the address of single runs.
 */
import { readRuns } from './rich-text-runs';

/**
 * The one-letter families show in a result which face has won.
 */
const faces = { regular: { fontFamily: 'R' }, semibold: { fontFamily: 'B' }, italic: { fontFamily: 'I' } };
const styles = { strong: { ...faces.semibold, color: 'blue' }, b: faces.semibold, span: faces.italic };
const read = (html: string, ownColors = true) => readRuns(html, styles, faces, ownColors);
const plain = (html: string) =>
  read(html)
    .map(({ text }) => text)
    .join('');

// In the row with blocks, the end of a p owes two breaks and the start of the next block owes its
// own, but the larger number counts, not the sum: one empty line stands between b and c. The br
// adds a single break, and the source's line break after it is dropped.
test.each([
  ['plain text with line breaks', 'one\n\ntwo', 'one\n\ntwo'],
  ['blocks and the white space between them', '<p>a</p>\n  <p>b</p><div>c<br>\nd</div>\n', 'a\n\nb\n\nc\nd'],
  [
    'entities, and ampersands that start none',
    'Tom &amp; Jerry &#39;AT&T&#39; a=1&copy=2',
    "Tom & Jerry 'AT&T' a=1&copy=2",
  ],
  ['a "<" that starts no tag', 'I <3 you, x > y, a<b', 'I <3 you, x > y, a<b'],
  ['an unknown element', '<script>alert(1)</script><u>x</u>', '<script>alert(1)</script><u>x</u>'],
  ['an unfinished tag', '<img src=x onerror=alert(1) <b>hi</b>', '<img src=x onerror=alert(1) hi'],
  ['an attribute without an end', '<a href="x>more</a> text', '<a href="x>more text'],
  ['wrongly nested elements', '<strong>a <span>b</strong> c</span> d', 'a b c d'],
])('reads %s', (_, html, text) => {
  expect(plain(html)).toBe(text);
});

// The colour comes back in small letters because the style is lowered before it is read, and
// position has no effect. In the last run the face of b replaces that of the span around it.
test('elements and text styles give the look; the caller decides whose colour wins', () => {
  const html =
    'a <strong style="color: #FFA6C1; font-weight:600; position:fixed">b</strong> <span>c <b>d</b></span>';
  expect(read(html).map(({ text, style }) => [text, style])).toEqual([
    ['a ', {}],
    ['b', { fontFamily: 'B', color: '#ffa6c1' }],
    [' ', {}],
    ['c ', { fontFamily: 'I' }],
    ['d', { fontFamily: 'B' }],
  ]);
  expect(read(html, false)[1]?.style.color).toBe('blue');
});

test.each([
  ['https://a.example/x?y=1&z=2', true],
  ['mailto:a@b.example', true],
  ['javascript:alert(1)', false],
  ['/messages', false],
])('a link to %s is live: %s', (href, live) => {
  // The words stand in the inner b, so this also shows that an element inherits the address of the
  // link around it.
  const [run] = read(`<a href="${href}" target="_blank"><b>go</b></a>`);
  expect(run?.text).toBe('go');
  expect(run?.href).toBe(live ? href : undefined);
});

// The opened b elements nest 20,000 deep, while the unfinished i tags are plain text after the x.
test('thousands of open tags neither hang nor crash', () => {
  expect(plain(`${'<b>'.repeat(20_000)}x${'<i '.repeat(20_000)}`)).toContain('x');
});
