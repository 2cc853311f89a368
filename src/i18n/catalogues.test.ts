/** What the types cannot see, for every language. */
import { lexer, walkTokens } from 'marked';

import { catalogues } from './catalogues';
import { DIFFERENCES } from './differences.fixture';
import en from './en/catalogue';
import type { Catalogue } from './texts';

/**
 * Matches the last key of a path and needs a dot before it, so 'report.problems.0.value' is a code
 * and 'report.problems.0.label' is a text.
 */
const CODE_FIELD = /\.(id|key|selected|type|emoji|value)$/;

/** Path and text of every leaf but the codes. The templates of the character form are texts, although named `value`. */
const textsOf = (node: unknown, path = ''): [string, string][] =>
  typeof node === 'object' && node
    ? Object.entries(node).flatMap(([key, child]) => textsOf(child, path ? `${path}.${key}` : key))
    : typeof node === 'string' && (!CODE_FIELD.test(path) || path.includes('.templates.'))
      ? [[path, node]]
      : [];

/** Texts that a screen puts right beside something else, with the blank that has to part them. */
const JOINS = {
  'boarding.label3': /\s$/,
  'chat.innerThought.label': /^:?\s/,
  'notification.reward.recommend_character.popup.label': /^\s/,
  'notification.reward.share_post.popup.label': /^\s/,
};

/**
 * Keyed by the same dotted paths as the translations, so texts are paired by position in the
 * catalogue.
 */
const english = new Map(textsOf(en));
/**
 * Repeats and order do not count: 'b %{num2} a %{cost1} %{num2}' gives '%{cost1},%{num2}'. The
 * closing braces are optional in the pattern, so a placeholder that lost one still shows up as a
 * difference.
 */
const placeholders = (text = '') => [...new Set(text.match(/%\{\w*\}?|\{\{\w*\}?\}?/g))].sort().join();
/**
 * Three runs of two or more letters make a sentence. 'Top-%{rankNum}-Charaktere' has two once the
 * placeholder is gone, so short labels may equal the English.
 */
const isSentence = (text: string) => (text.replace(/%\{\w+\}/g, '').match(/\p{L}{2,}/gu) ?? []).length >= 3;

/**
 * Collects the text Markdown would show, without the syntax it has understood.
 */
function drawnText(markdown: string) {
  let drawn = '';
  walkTokens(lexer(markdown), (token) => {
    // A text token with children is passed over because walkTokens visits the children too, and
    // their text would be added twice.
    if ((token.type === 'text' && !token.tokens) || token.type === 'escape') drawn += token.text;
  });
  return drawn;
}

/**
 * Sorted paths of the texts for which the test holds, given the translation first and the English
 * second.
 */
const pathsWhere = (catalogue: Catalogue, holds: (text: string, original: string) => boolean) =>
  textsOf(catalogue)
    .filter(([path, text]) => holds(text, english.get(path)!))
    .map(([path]) => path)
    .sort();

describe.each(['en', ...Object.keys(catalogues)])('%s', (code) => {
  // A language without an entry gets empty lists, so no difference is allowed in it.
  const { english: leftEnglish = [], placeholders: lost = [], unjoined = [] } = DIFFERENCES[code] ?? {};
  let catalogue: Catalogue = en;
  // The tests read the variable only when they run, after this hook has set it. English has no
  // loader and keeps the imported catalogue.
  beforeAll(async () => {
    catalogue = (await catalogues[code]?.())?.default ?? en;
  });

  it('draws its guides without raw stars', () => {
    // Stars that Markdown did not take as bold remain in the drawn text. The pattern takes up to
    // 20 characters on either side, so a failure shows where they are.
    for (const { content } of [catalogue.ugcGuide, catalogue.creatorGuide, catalogue.communityGuide])
      expect(drawnText(content).match(/.{0,20}\*\*.{0,20}/g)).toBeNull();
  });

  /** Markdown takes a line such as "[Height]:" for the address of a link and draws nothing. */
  it('shows every field of the profile templates in the creation guide', () => {
    const drawn = drawnText(catalogue.ugcGuide.content);
    const fields = catalogue.ugc.public_info.templates.flatMap(({ value }) => value.split('\n'));
    // With bareFields '- [Height]:' is looked up as 'Height'; otherwise only the leading dash
    // goes, and '-[Height]:' must appear as '[Height]:'.
    const marks = DIFFERENCES[code]?.bareFields ? /^- ?|[[\]:：]/g : /^-/;
    // Blank lines pass by themselves, since every string includes the empty one.
    const missing = fields
      .map((line) => line.trim().replace(marks, ''))
      .filter((line) => !drawn.includes(line));
    expect(missing).toEqual([]);
  });

  // The remaining tests compare with English, which would find every sentence of its own
  // unchanged.
  if (code === 'en') return;

  it('has the placeholders of the English texts', () => {
    const differing = pathsWhere(
      catalogue,
      (text, original) => placeholders(text) !== placeholders(original),
    );
    // Equality works both ways: a listed path that no longer differs fails as well and has to
    // leave the list. The copy keeps sort from reordering the fixture.
    expect(differing).toEqual([...lost].sort());
  });

  it('leaves no sentence in English but the listed ones', () => {
    const same = pathsWhere(catalogue, (text, original) => text === original && isSentence(text));
    expect(same).toEqual([...leftEnglish].sort());
  });

  it('has a blank where a screen joins a text to a name or a number', () => {
    const texts = new Map(textsOf(catalogue));
    // A path that is absent is tested as the word 'undefined', which has no blank, and so is
    // reported too.
    const missing = Object.entries(JOINS).filter(([path, blank]) => !blank.test(texts.get(path)!));
    expect(missing.map(([path]) => path).sort()).toEqual([...unjoined].sort());
  });
});
