/*
 * Lists the user's submissions for one task, page by page. The paged list asks for a page by
 * number, and the reply is combined with the paging values it was requested with. Rows draw the
 * service's texts as HTML in the page's language, which is read once and so does not change while
 * the screen is open.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SubmissionHistoryRow } from '@/core/api/activity-records';
import { getSubmissionApi } from '@/core/api/submissions';
import type { RouteParams } from '@/core/routes';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { countedPage } from '@/ui/lists/counted-page';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { Html } from '@/ui/text/html';

import { usePageLanguage } from './use-page-language';

const PAGE_SIZE = 10;

/** What the user has sent in for one task. */
export function Submission({ taskType = '' }: RouteParams<'/submission'>) {
  const localize = useLocalize();
  const language = usePageLanguage();
  const userId = useAppSelector(selectUserId);
  const { bottom } = useSafeAreaInsets();
  const list = usePagedList<SubmissionHistoryRow>({
    of: taskType,
    idOf: ({ id }) => id,
    // A refused request gives undefined and not an empty page, so a failure can be told from a
    // task without submissions.
    load: async (page) => {
      // One object feeds both the request and countedPage, so a page is counted with the same
      // number and size it was asked for.
      const paging = { page, pageSize: PAGE_SIZE };
      const { code, data } = await getSubmissionApi({ userId, taskType, ...paging });
      return code === 0 ? countedPage(paging, data?.data, data?.total) : undefined;
    },
  });
  return (
    <>
      <Navigation title={localize('submission.pageTitle')} bottomLine={false} />
      <PagedList
        list={list}
        empty={<EmptyState />}
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item }) => <Row row={item} language={language} />}
      />
    </>
  );
}

/**
 * Each part is left out when its value is missing: a row without texts in the page's language
 * still shows its time and status. The first text is set in semibold, the ones after it are plain.
 */
function Row({ row, language }: { row: SubmissionHistoryRow; language: string }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { show_detail, created_at, status } = row;
  return (
    <View testID="submission" style={[styles.card, theme.background.background1]}>
      {show_detail?.[language]?.map((html, index) => (
        <Html key={index} source={{ html }} styleString={index === 0 ? 'semibold' : undefined} />
      ))}
      {!!created_at && <Html source={{ html: `${localize('submission.submitted')}: ${created_at}` }} />}
      {!!status && <Html source={{ html: `${localize('submission.status')}: ${status}` }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginTop: 12,
    padding: 16,
    gap: 5,
    borderRadius: 16,
    boxShadow: '0 2px 8px rgba(20,12,18,0.05)',
  },
});
