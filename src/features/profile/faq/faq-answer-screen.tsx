/*
 * Shows one FAQ entry, fetched by its id, as a Markdown page with the question as its heading.
 * Until data is there, a plain page with the same title holds either the loading sign or the retry
 * view.
 */
import { StyleSheet, View } from 'react-native';

import { getFaqDetailApi } from '@/core/api/support';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { LoadFailed } from '@/ui/lists/load-failed';
import { useLoad } from '@/ui/lists/use-load';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Font } from '@/ui/text/font';
import { MarkdownPage } from '@/ui/text/markdown-page';

export function FaqAnswerScreen({ id = '' }: { id?: string }) {
  const { theme } = useTheme();
  const title = useLocalize()('profile.feedback.label1');
  const { data, phase, reload } = useLoad({
    of: id,
    // A null from the API becomes undefined, so the test for data below has a single form of
    // "nothing" to deal with.
    load: async () => (await getFaqDetailApi({ id })).data ?? undefined,
  });

  // Data is tested before the phase, so an entry at hand is shown whatever the phase says, and the
  // phase only chooses between retry and loading.
  if (!data)
    return (
      <>
        <Navigation title={title} shadow bottomLine={false} />
        <View style={styles.fill}>
          {phase === 'failed' ? <LoadFailed onRetry={reload} /> : <Loading visible />}
        </View>
      </>
    );
  return (
    <MarkdownPage
      title={title}
      shadow
      text={data.answer ?? ''}
      header={
        <Font
          accessibilityRole="header"
          style={[
            theme.font.font16,
            theme.fontWeight.semibold,
            styles.question,
            { borderColor: theme.colors.line },
          ]}
        >
          {data.question}
        </Font>
      }
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  question: { paddingVertical: 14, marginBottom: 12, borderBottomWidth: 1 },
});
