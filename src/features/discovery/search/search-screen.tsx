import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';

import { rememberSearch } from '@/actions/search-terms';
import { useRouteParams } from '@/core/navigation';
import { useTheme } from '@/theme/theme-provider';
import { SearchField } from '@/ui/form/search-field';
import { Navigation } from '@/ui/navigation-bar';

import { SearchResults } from './search-results';
import { SearchTerms, useTermsLoaded } from './search-terms';
import { useSearchFilters } from './use-search-filters';

/** Offers terms until something is searched, then the characters found. */
export function SearchScreen() {
  const { theme } = useTheme();
  const { tag } = useRouteParams<'/search'>();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(tag ? `#${tag}` : '');
  // Each search has a number, so that the same word searched again also starts with an empty grid.
  const [search, setSearch] = useState<{ number: number; chipEvent?: string }>();
  const filters = useSearchFilters();
  useTermsLoaded();

  const start = (term: string, chipEvent?: string) => {
    if (!term.trim()) return;
    input.current?.blur();
    setText(term);
    rememberSearch(term);
    setSearch((last) => ({ number: (last?.number ?? 0) + 1, chipEvent }));
  };
  const type = (typed: string) => {
    setText(typed);
    if (!typed.trim()) setSearch(undefined);
  };

  return (
    <>
      <Navigation
        bottomLine={false}
        navigationStyle={theme.background.background37}
        center={
          <SearchField input={input} text={text} onChangeText={type} onSubmitEditing={() => start(text)} />
        }
        right={<View style={styles.margin} />}
      />
      {/* Not a pressable: on Android it would keep the touches that start between two cards from the list. */}
      <View onTouchStart={() => Keyboard.dismiss()} style={styles.body}>
        {search ? (
          <SearchResults key={search.number} text={text} filters={filters} chipEvent={search.chipEvent} />
        ) : (
          <SearchTerms onPick={start} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  margin: { width: 16 },
  body: { flex: 1 },
});
