/*
 * Guards the English catalogue against drifting from the source tree. One test searches the code
 * outside the i18n folder for a use of each namespace, the other compares the catalogue's keys
 * with the files in this folder. Both take the namespaces from the keys of `en` and list files
 * through `sourcesIn`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import en from './catalogue';

/**
 * Two levels above this folder, which is `src`.
 */
const SOURCE = join(__dirname, '..', '..');

/**
 * Returns paths relative to `folder`. The lookbehind rejects names ending in `.test.ts` or
 * `.test.tsx`, so `form.ts` is kept and `catalogue.test.ts` is dropped.
 */
const sourcesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!\.test)\.tsx?$/.test(file),
  );

// Every namespace is translated fifteen times, and the compiler cannot tell that nothing reads one.
it('has no namespace that nothing reads', () => {
  // The i18n folder is left out because a mention among the texts themselves is no proof that a
  // namespace is read.
  const code = sourcesIn(SOURCE)
    .filter((file) => !file.startsWith('i18n'))
    .map((file) => readFileSync(join(SOURCE, file), 'utf8'))
    .join('\n');
  // A use is a quote or backtick, the name, a dot and then a word character or `$`. So
  // `'chatHistory.empty.label'` counts for `chatHistory`, and the `$` also lets a key through that
  // goes on with `${...}` in a template literal. A key whose namespace is itself put together at
  // run time would not be found.
  const unread = Object.keys(en).filter((name) => !new RegExp(`['"\`]${name}\\.[\\w$]`).test(code));
  expect(unread).toEqual([]);
});

// Turns a key into its file name by putting a hyphen before each capital and lowering the case:
// `chatHistory` becomes `chat-History`, then `chat-history.ts`. `catalogue.ts` is added because it
// is not a namespace. A file without a key fails the test, and so does a key without a file;
// sorting makes the order irrelevant.
it('joins every file of the folder', () => {
  const files = Object.keys(en).map((name) => `${name.replace(/[A-Z]/g, '-$&').toLowerCase()}.ts`);
  expect(sourcesIn(__dirname).sort()).toEqual([...files, 'catalogue.ts'].sort());
});
