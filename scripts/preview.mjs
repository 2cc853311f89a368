/** `npm run preview`: the exported browser build and the local service on one port. */
import { installPackages } from './packages.mjs';
import { exportOrStop, run } from './run.mjs';

installPackages();
await exportOrStop('web', 'dist/web', { EXPO_PUBLIC_TEST_ACCOUNTS: '1' });
await run('tsx', ['service/main.ts'], { env: { STATIC_DIR: 'dist/web', FAKE_STORE: '1' } });
