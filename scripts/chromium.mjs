import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { bin } from './run.mjs';

/** The shell without a window comes first: it opens a page in a third of the time. */
const PACKAGES = ['chromium-headless-shell', 'chromium'];
const NAMES = [...PACKAGES, 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const FOLDERS = (process.env.PATH ?? '').split(delimiter);

const onPath = () => NAMES.flatMap((name) => FOLDERS.map((folder) => join(folder, name))).find(existsSync);

const tried = (command, ...args) => spawnSync(command, args, { stdio: 'ignore' }).status === 0;

/** A browser for the journeys: one that is there, else the system's, else the test runner's own. */
export function findChromium() {
  const given = process.env.CHROMIUM ?? onPath();
  if (given) return given;
  console.log('Installing a Chromium for the browser journeys ...');
  if (process.getuid?.() === 0 && tried('apt-get', 'update'))
    PACKAGES.some((name) => tried('apt-get', 'install', '-y', name));
  const found = onPath();
  if (found) return found;
  if (tried(process.execPath, bin('playwright'), 'install', 'chromium')) return undefined;
  console.error(
    'No Chromium could be had. Install one and put it on the PATH, or name it: CHROMIUM=/path/to/chromium npm test',
  );
  process.exit(1);
}
