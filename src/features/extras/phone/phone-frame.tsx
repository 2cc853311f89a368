/*
 * Gives the phone's app screens their common shell: a back row with the title, and a list whose
 * header scrolls along, all inside PhoneBody. There are two ways out. The back row leaves one
 * screen, while the close button leaves the whole phone by working out how many of its screens are
 * stacked.
 */
import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { router } from 'expo-router';
import { useNavigation } from 'expo-router/react-navigation';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { goBack, returnToTabs, useRouteParams } from '@/core/navigation';
import type { Localize } from '@/i18n/translator';
import { Icon37 } from '@/icons/icon-set';
import { KEEPS_LAYOUT } from '@/platform/covered-list';
import { lightTheme } from '@/theme/tokens';
import { LightTheme } from '@/ui/light-theme';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { PhoneBody } from './phone-body';

/**
 * These names are also the `value` of the entries in `chat.phoneActions` and the ends of the
 * routes, as in `/phone-maps`, so a rename must reach all three.
 */
export type PhoneAppName = 'maps' | 'notes' | 'wallet' | 'message' | 'browser';

/**
 * Takes the title from the same localized list that labels the icons on the home screen. An app
 * without an entry gets a single space, so the result is always a string.
 */
export const appTitle = (app: PhoneAppName, localize: Localize) =>
  localize('chat.phoneActions').find(({ value }) => value === app)?.label ?? ' ';

interface PhoneFrameProps<Row> {
  title: string;
  /** Scrolls with the rows. */
  header?: ReactElement;
  /**
   * Undefined is allowed and is shown as an empty list.
   */
  rows: readonly Row[] | undefined;
  renderRow: ListRenderItem<Row>;
}

/** One screen of an app: the way back, and a list. */
export function PhoneFrame<Row>({ title, header, rows, renderRow }: PhoneFrameProps<Row>) {
  const navigation = useNavigation();
  // Read on each app screen, though the type names the detail route. The other screens are opened
  // without it, and that is how they are told apart.
  const { isDetail } = useRouteParams<'/phone-message-detail'>();
  const [, run] = useBusy();

  // Back to whatever opened the phone. After a reload in the browser that is no longer there.
  const closePhone = () => {
    // Home and an app make two screens; home, the message app and a conversation make three.
    const phoneScreens = isDetail ? 3 : 2;
    // The index of the current screen equals the number of screens below it. With tabs, home and
    // wallet it is 2, so two are dismissed and the tabs remain. With the wallet alone it is 0, too
    // few to dismiss, and the tabs are opened instead.
    const screensBelow = navigation.getState()?.index ?? 0;
    if (screensBelow >= phoneScreens) router.dismiss(phoneScreens);
    else returnToTabs();
  };

  return (
    <LightTheme fillsScreen>
      <PhoneBody onClose={() => run(closePhone)}>
        <Press testID="phone-back" onPress={() => run(goBack)} style={styles.back}>
          <Icon37 width={17} height={17} color={lightTheme.colors.text} />
          <Font
            numberOfLines={1}
            style={[lightTheme.font.font16, lightTheme.fontWeight.semibold, styles.title]}
          >
            {title}
          </Font>
        </Press>
        <FlashList
          {...KEEPS_LAYOUT}
          data={rows ?? []}
          renderItem={renderRow}
          ListHeaderComponent={header}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </PhoneBody>
    </LightTheme>
  );
}

const styles = StyleSheet.create({
  back: {
    minHeight: 48,
    maxWidth: '100%',
    marginTop: 32,
    paddingHorizontal: 14,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  title: { flexShrink: 1 },
  list: { paddingBottom: 24 },
});
