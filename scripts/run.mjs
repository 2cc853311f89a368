import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export const BUILD_ENV = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs one of the project's own tools and gives its exit code; `quiet` keeps the output for the caller. */
export function run(tool, args, { env, quiet } = {}) {
  return new Promise((resolve) => {
    const child = spawn(process.execPath, [bin(tool), ...args], {
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
      env: { ...process.env, ...env },
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

const BINS = {
  expo: 'node_modules/expo/bin/cli',
  tsx: 'node_modules/tsx/dist/cli.mjs',
  tsc: 'node_modules/typescript/bin/tsc',
  eslint: 'node_modules/eslint/bin/eslint.js',
  prettier: 'node_modules/prettier/bin/prettier.cjs',
  jest: 'node_modules/jest/bin/jest.js',
  playwright: 'node_modules/@playwright/test/cli.js',
};
export const bin = (tool) => BINS[tool];

/**
 * Settings are baked in while exporting, so nothing of an earlier run may be reused. With source maps beside it the
 * Android bytecode carries no debugging data, as in a release.
 */
export const exportApp = (platform, folder, env = {}) =>
  run('expo', ['export', '-p', platform, '--clear', '--source-maps', '--output-dir', folder], {
    quiet: true,
    env: { ...BUILD_ENV, ...env },
  });

export async function exportOrStop(platform, folder, env) {
  console.log(`Exporting ${folder}, which takes up to a minute ...`);
  const { code, output } = await exportApp(platform, folder, env);
  if (!code) return;
  console.error(output);
  process.exit(code);
}

/** Settings for a build whose routes lie in another folder. A cache shared with the app's would mix the two up. */
export function otherRoutes(folder) {
  const cache = join(tmpdir(), `kivotalk-${folder.replaceAll('/', '-')}`);
  mkdirSync(cache, { recursive: true });
  return { ROUTES: folder, TMPDIR: cache, TEMP: cache };
}
