import { isLocaleCode, LOCALE_CODE, type LocaleCode } from './translator';

interface LocaleChoice {
  locale: LocaleCode;
  /** Whether the device has to keep this choice from now on. */
  store: boolean;
}

/** Android still reports Indonesian by the code that was given up in 1989. */
const currentCode = (languageCode: string) => (languageCode === 'in' ? 'id' : languageCode);

/**
 * The language at start: the one kept on the device, else the first of the device's own that the app speaks.
 * English is not kept, so a device that changes to another language later is followed at its next start.
 */
export function chooseLocale(
  stored: string | null,
  deviceLocales: readonly { languageCode: string }[],
): LocaleChoice {
  if (stored)
    return isLocaleCode(stored) ? { locale: stored, store: false } : { locale: LOCALE_CODE, store: true };

  const codes = deviceLocales.map(({ languageCode }) => currentCode(languageCode));
  const pick = codes.find((code) => isLocaleCode(code.toLowerCase()));
  return pick && isLocaleCode(pick) && pick !== LOCALE_CODE
    ? { locale: pick, store: true }
    : { locale: LOCALE_CODE, store: false };
}
