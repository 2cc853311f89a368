import { Linking } from 'react-native';

import { openUrl } from './open-url';

// The script address contains a permitted one, so it is refused only because the pattern is
// anchored at the start.
test.each([
  ['https://example.com/reset', true],
  ['mailto:help@example.com', true],
  ['market://details?id=app.kivotalk', true],
  ['javascript:alert("https://example.com")', false],
  ['intent://scan#Intent;end', false],
  ['file:///data/secret', false],
])('%s is handed to the system: %s', async (url, isOpened) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Spying again gives the same spy back, so the calls of earlier rows have to be cleared.
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  expect(await openUrl(url)).toBe(isOpened);
  expect(open.mock.calls).toEqual(isOpened ? [[url]] : []);
});
