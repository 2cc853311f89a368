/** The Android bundle and the native project, as far as they can be built without the Android tools. */
import { installPackages } from './packages.mjs';
import { BUILD_ENV, exportApp, run } from './run.mjs';

installPackages();

async function step(name, running) {
  const { code, output } = await running;
  console.log(code ? `✗ ${name}\n${output}` : `✓ ${name}`);
  if (code) process.exit(code);
}

await step('Android bundle', exportApp('android', 'dist/android'));
await step(
  'Android project',
  run('expo', ['prebuild', '-p', 'android', '--no-install', '--clean'], {
    quiet: true,
    env: BUILD_ENV,
  }),
);
