import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const age = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

/** Installs the packages when there are none, or when the list has changed since. Needs nothing but Node. */
export function installPackages() {
  if (age('node_modules/.package-lock.json') >= age('package-lock.json')) return;
  console.log('Installing packages, which takes a minute ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status) process.exit(status);
}
