/** `npm run bench`: start time, sizes and speed, beside an empty app of the same versions. No test: machines are noisy. */
import { findChromium } from './chromium.mjs';
import { installPackages } from './packages.mjs';
import { exportOrStop, otherRoutes, run } from './run.mjs';

installPackages();
const chromium = findChromium();

for (const platform of ['web', 'android']) {
  await exportOrStop(platform, `dist/${platform}`);
  await exportOrStop(platform, `dist/empty-${platform}`, otherRoutes('bench/empty-app'));
}
const { code } = await run('playwright', ['test', '-c', 'bench/bench.config.ts'], {
  env: { CHROMIUM: chromium },
});
process.exitCode = code;
