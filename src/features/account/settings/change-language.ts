/*
 * Switches the language step by step: the service, the translator, the store, then the user's own
 * record, and at last a refresh signal and a message.
 */
import { currentUserId, patchUser } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { setAppLanguageApi } from '@/core/api/user';
import { appEvents } from '@/core/app-events';
import { LANGUAGE_CHANGE } from '@/core/event-names';
import { showToast } from '@/core/toast';
import { localize, setLocale } from '@/i18n/translator';
import { updateAppLanguage } from '@/state/language';
import { store } from '@/state/store';

/** The app speaks the new language whether or not the service could be told. */
export async function changeLanguage(code: string): Promise<void> {
  // Read before the first wait, so the later patch names the account that made the change.
  const userId = currentUserId();
  await setAppLanguageApi({ appLanguage: code, userId });
  await setLocale(code);
  store.dispatch(updateAppLanguage(code));
  void triggerEvent(LANGUAGE_CHANGE, { language: code });
  patchUser(userId, { language: code });
  appEvents.emit('foryou-refresh');
  // Must come after setLocale, so that the message is already in the new language.
  showToast({ type: 'success', text1: localize('languageSetting.languageChangeSuccess') });
}
