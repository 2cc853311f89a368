/** `npm start`: the local service with its sample data, and the app in the browser. */
import { spawn } from 'node:child_process';

import { installPackages } from './packages.mjs';
import { freePort } from './ports.mjs';
import { bin } from './run.mjs';

installPackages();

const servicePort = await freePort(4100);
const appPort = await freePort(8081);
const address = `http://localhost:${servicePort}`;
const env = { ...process.env, EXPO_NO_TELEMETRY: '1' };
// With it the development server would not reload.
delete env.CI;

const service = spawn(process.execPath, [bin('tsx'), 'service/main.ts'], {
  stdio: 'inherit',
  env: { ...env, PORT: String(servicePort), FAKE_STORE: '1' },
});
const app = spawn(process.execPath, [bin('expo'), 'start', '--web', '--offline', '--port', String(appPort)], {
  stdio: 'inherit',
  env: { ...env, EXPO_PUBLIC_SERVICE_URL: address, EXPO_PUBLIC_TEST_ACCOUNTS: '1' },
});

const stop = () => {
  service.kill();
  app.kill();
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
app.on('exit', (code) => {
  service.kill();
  process.exitCode = code ?? 0;
});
service.on('exit', () => app.kill());
