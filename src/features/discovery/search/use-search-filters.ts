import { useState } from 'react';

import { chooseSearchGender } from '@/actions/search-terms';
import { triggerEvent } from '@/core/analytics';
import { GENDER_SWITCH_SEARCH, SORT_SWITCH_SEARCH } from '@/core/event-names';
import { useAppSelector } from '@/state/hooks';

/** The sort lasts as long as the screen, the gender as long as the app runs. */
export function useSearchFilters() {
  const [sort, setSort] = useState('popular');
  const tags = useAppSelector((state) => state.newSearch.tags);
  return {
    sort,
    /** A new list with every choice, also of the same gender: that is a way to search again. */
    tags,
    chooseSort: (value: string) => {
      void triggerEvent(SORT_SWITCH_SEARCH, { sort: value });
      setSort(value);
    },
    chooseGender: (gender: string) => {
      void triggerEvent(GENDER_SWITCH_SEARCH, { gender });
      chooseSearchGender(gender);
    },
  };
}

export type SearchFilters = ReturnType<typeof useSearchFilters>;
