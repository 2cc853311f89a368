/** Refuses import circles. `import/no-cycle` would not do: it passes over imports of types. */
const { readFileSync, statSync } = require('node:fs');
const path = require('node:path');
const { preProcessFile } = require('typescript');

const SOURCE = path.join(path.dirname(require.resolve('../../package.json')), 'src');
/** A path can stand for two files, the one for Android and its browser twin. Both count. */
const ENDINGS = ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];

const changedAt = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs;

/** The project's files that a text imports, each with the place where it is named. */
function importsIn(text, file) {
  return preProcessFile(text, true, true).importedFiles.flatMap(({ fileName, pos }) => {
    if (!/^(\.|@\/)/.test(fileName) || fileName.endsWith('.json')) return [];
    const stem = path.resolve(
      path.dirname(file),
      fileName.replace(/^@/, () => SOURCE),
    );
    return ENDINGS.map((ending) => ({ target: stem + ending, pos })).filter(
      ({ target }) => target !== file && changedAt(target),
    );
  });
}

/** Each file is read once, and again after a change, since an editor keeps the linter running. */
const cache = new Map();

function importsOf(file) {
  const time = changedAt(file);
  if (!time) return [];
  if (cache.get(file)?.time !== time) {
    cache.set(file, { time, imports: importsIn(readFileSync(file, 'utf8'), file) });
  }
  return cache.get(file).imports;
}

/** The chain of imports that leads from one file to another, if there is one. */
function findChain(from, to, seen) {
  if (from === to) return [to];
  if (seen.has(from)) return null;
  seen.add(from);
  for (const { target } of importsOf(from)) {
    const rest = findChain(target, to, seen);
    if (rest) return [from, ...rest];
  }
  return null;
}

module.exports = {
  meta: { type: 'problem' },
  create: ({ filename, sourceCode, cwd, report }) => ({
    Program() {
      const seen = new Set();
      for (const { target, pos } of importsIn(sourceCode.text, filename)) {
        const chain = findChain(target, filename, seen);
        if (!chain) continue;
        const circle = [filename, ...chain].map((file) => path.relative(cwd, file)).join(' > ');
        report({
          loc: sourceCode.getLocFromIndex(pos),
          message: `Import circle: ${circle}. Move what they share into a file that imports none of them.`,
        });
      }
    },
  }),
};
