/*
 * Checks how the start language follows from a kept code and the device's own list, and whether
 * the choice has to be kept. Each table row gives both inputs and the expected pair.
 */
import { chooseLocale } from './locale-choice';

/**
 * Builds the one field of a device locale that `chooseLocale` reads; without arguments it gives an
 * empty list.
 */
const device = (...codes: string[]) => codes.map((languageCode) => ({ languageCode }));

// `DE` is found because the search compares in lower case, but `DE` as written then fails the
// check, so the result is English and `fr` isn't tried. For `xx`, `store` is true so that English
// replaces the unusable kept word.
it.each([
  ['the first language of the device that the app speaks', null, device('sv', 'de', 'en'), 'de', true],
  ['English without keeping it', null, device('en', 'de'), 'en', false],
  ['English when the app speaks none of them', null, device('sv'), 'en', false],
  ['English when the device names none', null, device(), 'en', false],
  ['English for a code in capitals, which no device should report', null, device('DE', 'fr'), 'en', false],
  ['Indonesian by its old code', null, device('in'), 'id', true],
  ['the kept language, whatever the device says', 'de', device('fr'), 'de', false],
  ['English in place of a kept word that is no language', 'xx', device('fr'), 'en', true],
])('takes %s', (_, stored, locales, locale, store) => {
  expect(chooseLocale(stored, locales)).toEqual({ locale, store });
});
