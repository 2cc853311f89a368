/*
 * Gives the home screen's lists a common frame of padding and empty state, leaving rows and data
 * to the caller.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalize } from '@/i18n/use-localize';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList, type PagedListProps } from '@/ui/lists/paged-list';
import { Illustration } from '@/ui/pictures/illustration';

import { TAB_BAR_ROOM } from './home-tabs';

/** A list of the forum's home, with room for the floating tabs below its last row. */
export function HomeList<Item>(props: Pick<PagedListProps<Item>, 'list' | 'renderItem'>) {
  const localize = useLocalize();
  // The inset is added because TAB_BAR_ROOM counts from it: an inset of 34 gives 34 + 76 = 110
  // below the last row.
  const { bottom } = useSafeAreaInsets();
  return (
    <PagedList
      {...props}
      contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom + TAB_BAR_ROOM }}
      ListEmptyComponentStyle={{ marginTop: 68 }}
      empty={<EmptyState picture={<Illustration name="comments" />} text={localize('forum.noForumData')} />}
    />
  );
}
