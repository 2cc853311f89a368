/*
 * Checks the search history through the real store and a mocked device storage: its order, its
 * limit of ten, clearing, and unusable stored values.
 */
import { storage } from '@/platform/storage';
import { resetStore, store } from '@/state/store';

import { forgetSearches, rememberSearch, restoreSearchHistory } from './search-terms';

jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

const history = () => store.getState().searchHistory.history;

function afterRestart() {
  // Empties the store but not the device, so whatever comes back was read from storage.
  store.dispatch(resetStore());
  restoreSearchHistory();
  return history();
}

beforeEach(forgetSearches);

test.each([
  ['a known term moves to the front', ['a', 'b', 'a'], ['a', 'b']],
  ['case and blanks count', ['a', 'A', 'a '], ['a ', 'A', 'a']],
  ['the eleventh drops the oldest', [...'abcdefghijk'], [...'kjihgfedcb']],
])('%s', (_what, terms, kept) => {
  terms.forEach(rememberSearch);
  expect(history()).toEqual(kept);
  expect(afterRestart()).toEqual(kept);
});

test('a cleared history stays empty', () => {
  rememberSearch('a');
  forgetSearches();
  expect(afterRestart()).toEqual([]);
});

// The last value is valid JSON, but a single number among the texts rejects the whole list.
test.each(['{broken', '"text"', '["a", 1]'])('the stored history %s is left out', (stored) => {
  storage.set('SEARCH_HISTORY', stored);
  expect(afterRestart()).toEqual([]);
});
