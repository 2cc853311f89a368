import { readdirSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';

import Fastify from 'fastify';

import { serveWebBuild } from '../service/servers/web-build';
import { test } from '../tests/support/kivotalk';
import { median, report } from './figure';
import { watchSights } from './probes';

function codeSize(build: string, platform: string) {
  const folder = `dist/${build}/_expo/static/js/${platform}`;
  const code = readdirSync(folder).filter((name) => !name.endsWith('.map'));
  return code.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0) / 1e6;
}

test('sizes', async () => {
  const sizes = (platform: string) =>
    ({
      unit: 'MB',
      value: codeSize(platform, platform),
      against: codeSize(`empty-${platform}`, platform),
    }) as const;
  await report({ name: 'Android bytecode', ...sizes('android'), target: 10 });
  await report({ name: 'browser bundle', ...sizes('web') });
});

test('start', async ({ browser, page, signedIn, address }) => {
  const emptyApp = Fastify({ forceCloseConnections: true });
  serveWebBuild(emptyApp, resolve('dist/empty-web'));
  const emptyAddress = await emptyApp.listen();

  await signedIn();
  await page.goto(address);
  const storageState = await page.context().storageState();
  await page.close();
  // Each time in a browser that has compiled nothing of it yet, as at a cold start.
  const start = (from: string) =>
    median(async () => {
      const cold = await browser.newPage({ storageState });
      await watchSights(cold, { selector: '[data-testid=ready], [data-testid=tab-index]' });
      await cold.goto(from);
      const took = await cold.evaluate(() => sighting);
      await cold.close();
      return took;
    });
  const against = await start(emptyAddress);
  const value = await start(address);
  await emptyApp.close();
  await report({ name: 'first usable screen, signed in', unit: 'ms', value, against, target: against * 1.5 });
});
