import { useState } from 'react';

import { currentLocale } from '@/i18n/translator';

/** The language in which a page reads the service's texts. It stays while the page is open. */
export const usePageLanguage = () => useState(currentLocale)[0];
