import { lexer, walkTokens } from 'marked';

import ugc from './ugc';
import ugcGuide from './ugc-guide';

function drawnText(markdown: string) {
  let drawn = '';
  walkTokens(lexer(markdown), (token) => {
    if ((token.type === 'text' && !token.tokens) || token.type === 'escape') drawn += token.text;
  });
  return drawn;
}

/** Markdown takes a line such as "[Height]:" for the address of a link and draws nothing. */
it('shows every field of the profile templates in the creation guide', () => {
  const drawn = drawnText(ugcGuide.content);
  const lines = ugc.public_info.templates.flatMap(({ value }) => value.split('\n'));
  expect(lines.filter((line) => !drawn.includes(line))).toEqual([]);
});
