/*
 * Searches the FAQ and lists the groups found as cards that fold open to their questions. A search
 * with empty text runs on mount, and the same path serves submitting, clearing and reloading:
 * search passes the text to findGroups, and the result becomes the list's data. Folding changes
 * that data in place of a separate state, so new results arrive with their groups open.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { searchFapApi, type FaqGroup } from '@/core/api/support';
import { NO_REPLY } from '@/core/endpoint';
import { FAQ_SEARCHING } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { withTimeout } from '@/core/timing';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { SearchField } from '@/ui/form/search-field';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { useLoadOnDemand } from '@/ui/lists/use-load';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';
import { Press } from '@/ui/press';
import { SpiltLine } from '@/ui/split-line';
import { Font } from '@/ui/text/font';

import { Chevron } from '../chevron';

type Group = FaqGroup & { expanded: boolean };

/**
 * Keeps a refused search apart from one that found nothing: code 0 without items gives an empty
 * array, any other code gives undefined.
 */
async function findGroups(content: string): Promise<Group[] | undefined> {
  const { code, data } = await withTimeout(searchFapApi({ content }), NO_REPLY);
  return code === 0 ? (data?.items ?? []).map((group) => ({ ...group, expanded: true })) : undefined;
}

/**
 * With groups on screen a failure maps to idle, so they stay in view without an error; a new
 * search shows as a refresh.
 */
const WITH_GROUPS = { idle: 'idle', loading: 'refreshing', failed: 'idle', loaded: 'idle' } as const;
/**
 * With no groups, idle counts as the first load, which keeps the empty notice away before the
 * mount effect has run. With zero groups failed gives firstFailed, while with three the table
 * above gives idle.
 */
const WITHOUT_GROUPS = { idle: 'first', loading: 'first', failed: 'firstFailed', loaded: 'idle' } as const;

export function FaqLists() {
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const [text, setText] = useState('');
  const { data: groups = [], phase, run, change } = useLoadOnDemand<Group[]>();
  // A ref and not state, because a second call within the same render must see the change at once.
  const isLoading = useRef(false);

  /** Ignored while another search runs, and then the field stays as it is. */
  const search = async (content: string) => {
    if (isLoading.current) return;
    isLoading.current = true;
    // Set here as well as by typing, so that clearing, which searches for '', also empties the
    // field.
    setText(content);
    await run(() => findGroups(content));
    isLoading.current = false;
  };
  // The effect event lets the effect run on mount alone and still call the current search without
  // naming it as a dependency.
  const begin = useEffectEvent(() => void search(''));
  useEffect(() => begin(), []);

  const onSubmitEditing = () => {
    void triggerEvent(FAQ_SEARCHING, { searchContent: text });
    void search(text);
  };
  // Only the group at this index is replaced by a copy. The index is valid because the list gets
  // the groups unfiltered and in the same order.
  const toggleExpanded = (index: number) =>
    change((now) => now.map((group, at) => (at === index ? { ...group, expanded: !group.expanded } : group)));

  return (
    <>
      <Navigation title={localize('profile.feedback.label1')} shadow bottomLine={false} />
      <View style={styles.search}>
        <SearchField
          autoFocus={false}
          placeholder={localize('faq.search')}
          text={text}
          onChangeText={setText}
          onSubmitEditing={onSubmitEditing}
          onClear={() => void search('')}
        />
      </View>
      <PagedList
        list={{
          items: groups,
          // The title serves as the group's id, which relies on titles being distinct within one
          // result.
          idOf: ({ title }) => title,
          phase: (groups.length ? WITH_GROUPS : WITHOUT_GROUPS)[phase],
          // Uses the field's present text, even if it was typed but not submitted.
          reload: () => search(text),
          loadMore: async () => {},
        }}
        renderItem={({ item, index }) => <GroupCard group={item} onToggle={() => toggleExpanded(index)} />}
        contentContainerStyle={{ paddingBottom: bottom }}
        empty={<EmptyState picture={<Illustration name="search" />} text={localize('faq.empty.label')} />}
      />
    </>
  );
}

/**
 * Keeps no state of its own: expanded comes from the group, and onToggle changes it in the list.
 * An open group without q shows just the dividing line.
 */
function GroupCard({ group: { title, q, expanded }, onToggle }: { group: Group; onToggle: () => void }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.card, theme.background.background1]}>
      <Press aria-expanded={expanded} onPress={onToggle} style={styles.header}>
        <Font numberOfLines={2} style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}>
          {title}
        </Font>
        <Chevron isOpen={expanded} />
      </Press>
      {expanded && (
        <View style={styles.questions}>
          <SpiltLine customStyle={styles.line} />
          {q?.map(({ id, question }) => (
            <Press key={id} onPress={() => openPage('/faq-detail', { id })} style={styles.question}>
              <Font style={theme.font.font14}>{question}</Font>
            </Press>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: 15, paddingVertical: 12 },
  card: { marginHorizontal: 15, marginBottom: 12, paddingHorizontal: 16, borderRadius: 16 },
  header: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  questions: { paddingBottom: 6 },
  line: { marginBottom: 6 },
  question: { minHeight: 44, paddingVertical: 8, justifyContent: 'center' },
});
