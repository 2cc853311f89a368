/*
 * Shows past and popular search terms as chips and makes sure that both lists are loaded. The
 * loading hook only starts the actions; the lists themselves reach the screen through the store,
 * which the component subscribes to. A pressed chip goes to the caller together with the event
 * name of its group, so the caller can tell the two sources apart.
 */
import { useEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { forgetSearches, loadPopularTerms, restoreSearchHistory } from '@/actions/search-terms';
import { triggerEvent } from '@/core/analytics';
import { POPULAR_SEARCH_CLICK, SEARCH_HISTORY_CLICK, SEARCH_HISTORY_DELETE } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { TrashIcon } from '@/icons/discovery-icons';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/** The home tab has done both, unless its call failed or the search was opened by its address. */
export function useTermsLoaded() {
  // Runs once when the screen mounts. The flag is read straight from the store and not subscribed
  // to, because a later change of it needs no new render or load. Popular terms are fetched only
  // when they are not there yet, while the history is restored at each mount.
  useEffect(() => {
    if (!store.getState().hotSearch.isLoaded) void loadPopularTerms();
    restoreSearchHistory();
  }, []);
}

/**
 * Needs no local update after forgetting: the chips follow the history in the store.
 */
function onClearHistory() {
  void triggerEvent(SEARCH_HISTORY_DELETE);
  forgetSearches();
}

/** What the user searched for before, and what others do. `onPick` also gets the event that tells which it was. */
export function SearchTerms({ onPick }: { onPick: (term: string, event: string) => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const history = useAppSelector((state) => state.searchHistory.history);
  const hots = useAppSelector((state) => state.hotSearch.hots);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Terms
        title={localize('hotSearch.searchHistory.label')}
        terms={history}
        onPick={(term) => onPick(term, SEARCH_HISTORY_CLICK)}
        action={
          <IconButton label={localize('profile.deleteBtn')} onPress={onClearHistory} style={styles.bin}>
            <TrashIcon width={20} height={20} color={theme.colors.muted} />
          </IconButton>
        }
      />
      <Terms
        title={localize('hotSearch.popularSearch.label')}
        terms={hots}
        onPick={(term) => onPick(term, POPULAR_SEARCH_CLICK)}
        isWarm
      />
    </ScrollView>
  );
}

interface TermsProps {
  title: string;
  terms: readonly string[];
  onPick: (term: string) => void;
  /**
   * Stands at the right end of the header, and goes away with the whole group when there are no
   * terms.
   */
  action?: ReactNode;
  /**
   * Picks the brand colours for the chips; without it they get the neutral ones.
   */
  isWarm?: boolean;
}

function Terms({ title, terms, onPick, action, isWarm }: TermsProps) {
  const { theme } = useTheme();
  // An empty group draws nothing, not even its title. This also keeps the delete button off the
  // screen while there is no history to delete.
  if (!terms.length) return null;
  const { brandSoft, brand, soft, text } = theme.colors;
  return (
    <View>
      <View style={styles.header}>
        <Font accessibilityRole="header" style={[theme.font.font16, theme.fontWeight.semibold]}>
          {title}
        </Font>
        {action}
      </View>
      <View style={styles.chips}>
        {terms.map((term, index) => (
          <Press
            key={index}
            onPress={() => onPick(term)}
            hitSlop={4}
            style={[styles.chip, { backgroundColor: isWarm ? brandSoft : soft }]}
          >
            <Font numberOfLines={1} style={[theme.font.font14, { color: isWarm ? brand : text }]}>
              {term}
            </Font>
          </Press>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, gap: 28 },
  header: { marginBottom: 14, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bin: { margin: -12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { maxWidth: '100%', height: 36, paddingHorizontal: 14, borderRadius: 18, justifyContent: 'center' },
});
