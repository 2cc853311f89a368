/** `npm run preview`: the exported browser build and the local service on one port. */
import { installPackages } from './packages.mjs';
import { exportApp, run } from './run.mjs';

installPackages();
console.log('Exporting the browser build, which takes half a minute ...');
const { code, output } = await exportApp('web', 'dist/web', { EXPO_PUBLIC_TEST_ACCOUNTS: '1' });
if (code) {
  console.error(output);
  process.exit(code);
}
await run('tsx', ['service/main.ts'], { env: { STATIC_DIR: 'dist/web' } });
