/*
 * Checks the settings validator on the local defaults, on single malformed values, and on a
 * backend address that differs from the local service.
 */
import { settingProblems, settings } from './settings';

test('a fresh clone needs no settings', () => expect(settingProblems(settings)).toEqual([]));

test.each([
  [{ logHost: 'log.example.com' }, 'logHost: "log.example.com" is no address'],
  [{ authHost: 'https://auth.example.com/' }, 'authHost: "https://auth.example.com/" is no address'],
  [{ clientSecret: 'short' }, 'clientSecret: has to have 11'],
  [{ adClaimKey: 'short' }, 'adClaimKey: has to have 16'],
])('%j is named as malformed', (given, line) => {
  // The list must hold exactly one line. `apiHost` stays local here, so the search for leftover
  // local values does not run and adds none.
  expect(settingProblems({ ...settings, ...given })).toEqual([expect.stringContaining(line)]);
});

test('a build for a real backend is told which values are still the local ones', () => {
  const real = { apiHost: 'https://api.example.com', logHost: 'https://log.example.com' };
  // Cuts each line down to its setting: "authHost: is missing" becomes "authHost".
  const missing = settingProblems({ ...settings, ...real }).map((line) => line.split(':')[0]);
  expect(missing).toEqual(expect.arrayContaining(['authHost', 'authKey', 'clientSecret', 'webhooks.upload']));
  expect(missing).toEqual(
    expect.arrayContaining(['discoordUrl', 'companyName', 'companyDomains', 'companyEmail']),
  );
  expect(missing.join()).not.toMatch(/apiHost|logHost|sentryDsn/);
});
