/** `npm run gallery`: every widget in its states, in the browser. It needs no service. */
import { installPackages } from './packages.mjs';
import { freePort } from './ports.mjs';
import { otherRoutes, run } from './run.mjs';

installPackages();

const port = String(await freePort(8181));
const { code } = await run('expo', ['start', '--web', '--offline', '--port', port], {
  // With `CI` the development server would not reload.
  env: { ...otherRoutes('gallery/app'), CI: undefined, EXPO_NO_TELEMETRY: '1' },
});
process.exitCode = code;
