import { spawn } from 'node:child_process';

const BUILD_ENV = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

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

/** Settings are baked in while exporting, so nothing of an earlier run may be reused. */
export const exportApp = (platform, folder, env = {}) =>
  run('expo', ['export', '-p', platform, '--clear', '--output-dir', folder], {
    quiet: true,
    env: { ...BUILD_ENV, ...env },
  });
