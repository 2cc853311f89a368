/*
 * Builds a task or event page from the configuration kept in the store, fetching it when the page
 * is not there. `CustomActivity` finds the entry and chooses between blocks and a waiting page;
 * `Blocks` turns each configured block into its component. The blocks share one page object with
 * the route, the language and the uploaded pictures, from which the post and character blocks make
 * their submissions.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ActivityBlock } from '@/core/api/activity-records';
import type { RouteParams } from '@/core/routes';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { getActivityPageConfigAction } from '@/state/config';
import { useAppSelector } from '@/state/hooks';
import { store, type RootState } from '@/state/store';
import { useLoad } from '@/ui/lists/use-load';
import { Navigation } from '@/ui/navigation-bar';
import { useDelayedPress } from '@/ui/use-delayed-press';

import { PendingPage } from '../pending-page';
import { CustomChar } from './custom-char';
import { CustomPost } from './custom-post';
import { CustomPopup, CustomText } from './custom-text';
import { CustomUpload } from './custom-upload';
import type { OpenActivity } from './submitting';
import { usePageLanguage } from './use-page-language';

/**
 * The scroll waits while the keyboard comes up and the padding grows; an earlier one would stop
 * short of the new end.
 */
const KEYBOARD_RISE_MS = 200;

/** Own keys only: the id comes from links, and "constructor" is found in every object. */
const pageOf = ({ config: { activityPageConfig: pages } }: RootState, id: string) =>
  pages && Object.hasOwn(pages, id) ? pages[id] : undefined;

/** A page that the stored configuration lacks may have been published since. */
const loadIfMissing = async (id: string) =>
  pageOf(store.getState(), id) ?? (await store.dispatch(getActivityPageConfigAction()).unwrap()) ?? undefined;

/** A task or event page, put together from the service's configuration. */
export function CustomActivity(route: RouteParams<'/custom-activity'>) {
  const { id = '', from, title } = route;
  const language = usePageLanguage();
  // The entry is read from the store, not from the result of `useLoad`, which supplies only the
  // phase. So the page appears as soon as the store has it, and a stored page needs no request.
  const entry = useAppSelector((state) => pageOf(state, id));
  const { phase, reload } = useLoad({ of: id, load: () => loadIfMissing(id) });
  // An event passes its own title along in the route; otherwise the title comes from the entry in
  // the page's language. If loading succeeds without finding this id, only the bar remains, with
  // no retry.
  return (
    <>
      <Navigation title={from === 'activity' ? title : entry?.title?.[language]} bottomLine={false} />
      {entry && <Blocks blocks={entry.pageContent ?? []} {...route} language={language} />}
      {!entry && phase !== 'loaded' && <PendingPage hasFailed={phase === 'failed'} onRetry={reload} />}
      <CustomPopup />
    </>
  );
}

function Blocks({ blocks, ...shared }: Omit<OpenActivity, 'imageMap'> & { blocks: ActivityBlock[] }) {
  const { bottom } = useSafeAreaInsets();
  // Addresses of uploaded pictures by block key. They live here and not in the upload block,
  // because other blocks send them.
  const [imageMap, setImageMap] = useState<OpenActivity['imageMap']>({});
  const column = useRef<ScrollView>(null);
  const scrollToEnd = useDelayedPress(() => column.current?.scrollToEnd(), KEYBOARD_RISE_MS);
  const page = { ...shared, imageMap };
  const { language } = page;

  // The index can serve as key because blocks are neither moved nor removed by the user; they
  // follow the order of the configuration.
  const draw = (block: ActivityBlock, index: number) => {
    switch (block.type) {
      case 'textBlock':
        return (
          <CustomText
            key={index}
            title={block.title?.[language]}
            tip={block.tip?.[language]}
            content={block.content?.[language]}
          />
        );
      case 'uploadBlock':
        // The update starts from the latest map, so two uploads that finish close together both
        // stay. A second picture for the same key replaces the first.
        return (
          <CustomUpload
            key={index}
            label={block.label?.[language]}
            uploadTips={block.uploadTips?.[language]}
            preview={imageMap[block.key]}
            onUpload={(url) => setImageMap((now) => ({ ...now, [block.key]: url }))}
          />
        );
      case 'postBlock':
        return <CustomPost key={index} block={block} page={page} scrollToEnd={scrollToEnd} />;
      case 'charBlock':
        return <CustomChar key={index} block={block} page={page} />;
      default:
        // A kind of block that only a later version of the app knows.
        return null;
    }
  };

  // With 'handled', a press on a button works while the keyboard is open instead of merely closing
  // it.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <ScrollView
        ref={column}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.column, { paddingBottom: bottom + 16 }]}
      >
        {blocks.map(draw)}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, column: { padding: 16, gap: 12 } });
