/*
 * Compares the built app with an empty one, in the size of its code and in the time to its first
 * usable screen. The sizes are read from the folders under `dist`, so both builds must exist
 * before the tests run. For the start, the empty build gets a server of its own, while the real
 * one is reached at the address that the test is given.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';

import Fastify from 'fastify';

import { serveWebBuild } from '../service/servers/web-build';
import { test } from '../tests/support/kivotalk';
import { median, report } from './figure';
import { watchSights } from './probes';

/**
 * Source maps are left out of the sum. Files of 3,000,000 and 500,000 bytes give 3.5.
 */
function bytecodeSize(build: string) {
  const folder = `dist/${build}/_expo/static/js/android`;
  const code = readdirSync(folder).filter((name) => !name.endsWith('.map'));
  return code.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0) / 1e6;
}

/** The scripts that the page itself names. The others come after the first screen. */
function firstScriptSize(build: string) {
  const scripts = [...readFileSync(`dist/${build}/index.html`, 'utf8').matchAll(/<script src="([^"]+)"/g)];
  return scripts.reduce((sum, [, path]) => sum + statSync(`dist/${build}${path}`).size, 0) / 1e6;
}

test('sizes', async () => {
  // Reads each build beside its twin: 'web' is held against 'empty-web'.
  const sizes = (sizeOf: (build: string) => number, build: string) =>
    ({ unit: 'MB', value: sizeOf(build), against: sizeOf(`empty-${build}`) }) as const;
  await report({ name: 'Android bytecode', ...sizes(bytecodeSize, 'android'), target: 10 });
  await report({
    name: 'browser script before the first screen',
    ...sizes(firstScriptSize, 'web'),
    target: 3.7,
  });
});

test('start', async ({ browser, page, signedIn, address }) => {
  // Connections that a browser keeps open are cut on closing, so that close() does not wait for
  // them.
  const emptyApp = Fastify({ forceCloseConnections: true });
  serveWebBuild(emptyApp, resolve('dist/empty-web'));
  const emptyAddress = await emptyApp.listen();

  await signedIn();
  await page.goto(address);
  // The sign-in is done once and handed to each cold page, which keeps it out of the measured
  // time.
  const storageState = await page.context().storageState();
  await page.close();
  // Each time in a browser that has compiled nothing of it yet, as at a cold start.
  const start = (from: string) =>
    median(async () => {
      const cold = await browser.newPage({ storageState });
      await watchSights(cold, { selector: '[data-testid=ready], [data-testid=tab-index]' });
      await cold.goto(from);
      // performance.now() counts from the start of the navigation, so the moment of the sighting
      // is already the duration.
      const took = await cold.evaluate(() => sighting);
      await cold.close();
      return took;
    });
  const against = await start(emptyAddress);
  const value = await start(address);
  await emptyApp.close();
  await report({ name: 'first usable screen, signed in', unit: 'ms', value, against, target: against * 3.5 });
});
