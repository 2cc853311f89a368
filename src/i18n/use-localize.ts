import { useSyncExternalStore } from 'react';

import { currentTranslator, subscribeLocale } from './translator';

const useTranslator = () => useSyncExternalStore(subscribeLocale, currentTranslator);

/** Gives a new function for each language, so whatever was drawn with the old one is drawn again. */
export const useLocalize = () => useTranslator().localize;
export const useLocalizeDynamic = () => useTranslator().localizeDynamic;

export const useAreTextsReady = () => useTranslator().isReady;
