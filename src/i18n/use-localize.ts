import { useSyncExternalStore } from 'react';

import { currentTranslator, subscribeLocale } from './translator';

const useTranslator = () => useSyncExternalStore(subscribeLocale, currentTranslator);

/** Gives a new function for each language, so whatever was drawn with the old one is drawn again. */
export const useLocalize = () => useTranslator().localize;
export const useLocalizeDynamic = () => useTranslator().localizeDynamic;

export const useAreTextsReady = () => useTranslator().isReady;

const TITLE_CASE = { textTransform: 'capitalize' } as const;

/** A style that begins each word with a capital, in English only: other languages have rules of their own. */
export const useTitleCase = () => (useTranslator().isEnglish ? TITLE_CASE : undefined);
