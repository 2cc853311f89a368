/*
 * Keeps the search history in the store and on the device, and loads the popular terms. Changes go
 * to the store first and then to storage, from where `restoreSearchHistory` brings them back after
 * a restart. Values from outside pass `isTexts` before they reach the store.
 */
import { getKeywordConfigApi } from '@/core/api/role';
import { GENDER_KEY, SEARCH_HISTORY } from '@/core/storage-keys';
import { storedJson } from '@/core/stored-json';
import { storage } from '@/platform/storage';
import { updateHotSearchPoular } from '@/state/hot-search';
import { updateTags } from '@/state/new-search';
import { clearSearchHistory, loadSearchHistory, updateSearchHistory } from '@/state/search-history';
import { store } from '@/state/store';

const isTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((term) => typeof term === 'string');

/** Takes the history from the device, which outlives a sign-out, unless there is one already. */
export function restoreSearchHistory() {
  if (store.getState().searchHistory.history.length) return;
  const stored = storedJson(storage, SEARCH_HISTORY);
  if (isTexts(stored)) store.dispatch(loadSearchHistory(stored));
}

export function rememberSearch(term: string) {
  store.dispatch(updateSearchHistory(term));
  // Saves the list as the store has arranged it, so this must follow the dispatch; saved earlier,
  // it would lack the new term.
  storage.set(SEARCH_HISTORY, JSON.stringify(store.getState().searchHistory.history));
}

export function forgetSearches() {
  store.dispatch(clearSearchHistory());
  storage.remove(SEARCH_HISTORY);
}

export function chooseSearchGender(gender: string) {
  store.dispatch(updateTags([gender]));
  storage.set(GENDER_KEY, gender);
}

/** A failed load leaves the terms as they were, and still to be loaded. */
export async function loadPopularTerms() {
  const { code, data } = await getKeywordConfigApi();
  // A successful reply without a proper list of texts empties the terms.
  if (code === 0) store.dispatch(updateHotSearchPoular(isTexts(data?.data) ? data.data : []));
}
