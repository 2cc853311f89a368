/*
 * Runs a search for the given text and shows the cards under a sort menu and a gender menu. Both
 * menus write to the filters handed in from outside; the changed values come back through the
 * props, reach the search hook and make it load again. The chip event is reported apart from the
 * search, once for each new value.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { MOCK_GENDER_KEY } from '@/state/new-search';
import { EmptyState } from '@/ui/lists/empty-state';
import { Illustration } from '@/ui/pictures/illustration';

import { WaterFall } from '../cards/water-fall';
import { DropdownMenu } from './dropdown-menu';
import type { SearchFilters } from './use-search-filters';
import { useSearchResults } from './use-search-results';

interface SearchResultsProps {
  /** As it stands in the field. */
  text: string;
  filters: SearchFilters;
  /** Tells which kind of chip started the search; it follows the search's own event. */
  chipEvent?: string;
}

/** The cards of one search under their filters. */
export function SearchResults({ text, filters, chipEvent }: SearchResultsProps) {
  const localize = useLocalize();
  const { sort, tags, chooseSort, chooseGender } = filters;
  // The first tag is the gender that the menu shows and that the cards get as their search type;
  // with an empty list the default key takes its place.
  const [gender = MOCK_GENDER_KEY] = tags;
  const list = useSearchResults({ searchContent: text, sort, tags });

  // An effect event reads the text of the moment without being a dependency. Were the text listed
  // below, each letter typed afterwards would report the same chip again.
  const reportChip = useEffectEvent((event: string) => triggerEvent(event, { searchcontent: text }));
  useEffect(() => {
    if (chipEvent) void reportChip(chipEvent);
  }, [chipEvent]);

  return (
    <>
      <View style={styles.filters}>
        <DropdownMenu items={localize('searchResult.sorts')} value={sort} onChoose={chooseSort} />
        <DropdownMenu items={localize('common.gender')} value={gender} onChoose={chooseGender} />
      </View>
      <WaterFall
        // Another order is read from its beginning.
        key={sort}
        list={list}
        source="search"
        searchType={gender}
        showComment
        empty={
          <EmptyState
            text={localize('searchResult.empty.label')}
            picture={<Illustration name="search" />}
            button={{ title: localize('searchResult.empty.btnTxt'), onPress: () => openPage('/ugc') }}
          />
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  filters: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
});
