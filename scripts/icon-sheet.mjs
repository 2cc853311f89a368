/**
 * A contact sheet of every icon, to look at after drawing: at natural size and three times as large, on light and on
 * dark. Pictures that leave their canvas are framed in red and listed.
 *
 * node scripts/icon-sheet.mjs [folder for the pictures] [only names that match this pattern]
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from '@playwright/test';
import { build } from 'esbuild';

import { findChromium } from './chromium.mjs';

/**
 * The arguments go by position, so a pattern needs a folder before it. The default pattern matches
 * any name that isn't empty.
 */
const [folder = 'dist/icons', pattern = '.'] = process.argv.slice(2);

/**
 * This text runs in the browser, not in Node; a backtick or a dollar sign with a brace inside
 * would end or change it here. The page skips icons of the second set that are the same objects as
 * in the first. It renders with flushSync, because the figures are measured at once and a later
 * render would leave none to find. The larger copy is measured, path by path, with half the stroke
 * added and 0.4 pixels of slack. Scenes and stickers aren't figures, so they are shown but not
 * checked.
 */
const page = `
  import { createElement as h, Fragment } from 'react';
  import { createRoot } from 'react-dom/client';
  import { flushSync } from 'react-dom';
  import * as IconSet from '@/icons/icon-set';
  import * as IconSet2 from '@/icons/icon-set-2';
  import * as ui from '@/icons/ui-icons';
  import * as chat from '@/icons/chat-icons';
  import * as creation from '@/icons/creation-icons';
  import * as discovery from '@/icons/discovery-icons';
  import * as store from '@/icons/store-icons';
  import { scenes } from '@/icons/scenes';
  import { stickers } from '@/icons/stickers';
  import { Illustration } from '@/ui/pictures/illustration';
  import { Sticker } from '@/ui/pictures/sticker';

  const copies = new Set(Object.values(IconSet));
  const own = Object.fromEntries(Object.entries(IconSet2).filter(([, icon]) => !copies.has(icon)));

  function Tile({ name, Icon }) {
    const colours = { color: 'var(--ink)', color2: 'var(--second)', bgColor: 'var(--second)' };
    return h('figure', { 'data-name': name },
      h('div', { className: 'icons' },
        h('i', null, h(Icon, { width: 20, height: 20, ...colours })),
        h('i', null, h(Icon, { width: 60, height: 60, ...colours }))),
      h('figcaption', null, name.replace('Icon', '')));
  }

  window.show = (pattern) => {
    const root = document.getElementById('root');
    flushSync(() => createRoot(root).render(h(Fragment, null,
      Object.entries({ IconSet, own, ui, chat, creation, discovery, store }).map(([title, set]) => h(Fragment, { key: title },
        h('h1', null, title === 'own' ? 'IconSet2' : title),
        h('main', null, Object.entries(set)
          .filter(([name]) => new RegExp(pattern).test(name))
          .map(([name, Icon]) => h(Tile, { key: name, name, Icon }))))),
      [[scenes, Illustration], [stickers, Sticker]].map(([set, Picture], index) =>
        h('main', { className: 'scenes', key: index }, Object.keys(set)
          .filter((name) => new RegExp(pattern).test(name))
          .map((name) => h('div', { key: name }, h(Picture, { name }), name)))))));
    return [...root.querySelectorAll('figure')].filter(leavesCanvas).map((figure) => figure.dataset.name);
  };

  function leavesCanvas(figure) {
    const svg = [...figure.querySelectorAll('svg')].at(-1);
    const canvas = svg.getBoundingClientRect();
    const outside = [...svg.querySelectorAll('path')].some((path) => {
      const box = path.getBBox({ stroke: true });
      const { a: scale, e: x, f: y } = path.getScreenCTM();
      const line = path.getAttribute('stroke') ? (path.getAttribute('stroke-width') * scale) / 2 : 0;
      const slack = 0.4;
      return (
        x + box.x * scale - line < canvas.left - slack || y + box.y * scale - line < canvas.top - slack ||
        x + (box.x + box.width) * scale + line > canvas.right + slack ||
        y + (box.y + box.height) * scale + line > canvas.bottom + slack
      );
    });
    figure.classList.toggle('outside', outside);
    return outside;
  }
`;

/**
 * The class of the body picks the three colours that the icons and the ground share. The dotted
 * line marks the canvas; it is an outline and not a border, so it takes no room and doesn't shift
 * what is measured.
 */
const style = `
  body { margin: 0; padding: 8px; background: var(--ground); color: var(--ink); font: 11px sans-serif }
  body.light { --ground: #fdf7f5; --ink: #5b5356; --second: #f0849d }
  body.dark { --ground: #17131a; --ink: #e9e4e6; --second: #b65a72 }
  h1 { font-size: 13px; margin: 8px 4px }
  main { display: flex; flex-wrap: wrap }
  figure { margin: 3px; padding: 5px; min-width: 88px; background: color-mix(in srgb, var(--ink) 9%, transparent) }
  figure.outside { outline: 2px solid red }
  .icons { display: flex; align-items: center; gap: 6px; height: 64px }
  i { display: flex; outline: 1px dotted color-mix(in srgb, var(--ink) 25%, transparent) }
  figcaption { opacity: 0.7 }
  .scenes div { display: grid; justify-items: center; margin: 10px }
`;

/** The real one keeps the user's choice on the device. */
const theme = `
  import { dark, light } from '@/theme/palette';
  export const useTheme = () => ({ theme: { colors: document.body.className === 'dark' ? dark : light } });
`;
/**
 * Puts the small module above in place of the theme provider wherever the bundle imports it.
 */
const fixedTheme = {
  name: 'theme',
  // The namespace keeps the replacement apart from real files, so the loader's broad filter
  // touches nothing else. A module without a file has no folder of its own: resolveDir tells
  // esbuild where to start looking for the palette.
  setup({ onResolve, onLoad }) {
    onResolve({ filter: /theme-provider$/ }, () => ({ path: 'theme', namespace: 'fixed' }));
    onLoad({ filter: /./, namespace: 'fixed' }, () => ({ contents: theme, resolveDir: process.cwd() }));
  },
};

/**
 * The result stays in memory and serves both themes. Files for the web come first in the list of
 * extensions, so they win over the native ones of the same name. The names global and __DEV__
 * don't exist in a browser and are replaced while bundling. Paths start at the working directory,
 * so the script belongs in the project's root.
 */
const bundle = await build({
  stdin: { contents: page, resolveDir: process.cwd(), loader: 'js' },
  bundle: true,
  plugins: [fixedTheme],
  write: false,
  alias: { 'react-native': 'react-native-web' },
  resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.mjs'],
  mainFields: ['main'],
  jsx: 'automatic',
  define: { 'process.env.NODE_ENV': '"production"', global: 'window', __DEV__: 'false' },
  logLevel: 'error',
});

/**
 * The path may be undefined, when Playwright has installed its own browser; it then launches that
 * one. Looking for a browser after the build means that a broken bundle fails before anything is
 * installed.
 */
const browser = await chromium.launch({ executablePath: findChromium() });
try {
  mkdirSync(folder, { recursive: true });
  // One pixel for each CSS pixel, so an icon of 20 is judged on 20 real pixels. The height hardly
  // matters, as the screenshot takes the full page.
  const tab = await browser.newPage({ viewport: { width: 1000, height: 600 }, deviceScaleFactor: 1 });
  // Errors in the page don't reach the terminal by themselves.
  tab.on('pageerror', (error) => console.error(error));
  for (const theme of ['light', 'dark']) {
    // The new content replaces the old sheet, so each theme starts with an empty root. The class
    // has to be there before anything renders, because the fixed theme reads it while rendering.
    // The name theme here hides the module text above.
    await tab.setContent(`<style>${style}</style><body class="${theme}"><div id="root"></div>`);
    await tab.addScriptTag({ content: bundle.outputFiles[0].text });
    // The function runs in the page and can't see Node's variables, so the pattern goes in as an
    // argument. This call also sets the red frames, hence the picture comes after it.
    const outside = await tab.evaluate((names) => window.show(names), pattern);
    const file = join(folder, `${theme}.png`);
    await tab.screenshot({ path: file, fullPage: true });
    console.log(file, outside.length ? `outside their canvas: ${outside.join(', ')}` : '');
  }
} finally {
  // Also runs when a sheet fails, or the browser would be left running.
  await browser.close();
}
