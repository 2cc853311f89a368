/*
 * Lists the phones generated earlier in a conversation, page by page, under a large portrait of
 * the role. The loader feeds the paged list and also remembers whether rows have come, which
 * decides how a failure is reported. Pressing a row opens the phone's home route with the id of
 * that phone, so that it is read again and not generated anew.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPhoneHistoryApi } from '@/core/api/chat';
import type { PhoneHistoryItem } from '@/core/api/phone-records';
import { goBack, openPage } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { failureText, sayError } from '@/core/toast';
import { CARD } from '@/features/conversations/record-card';
import { useLocalize } from '@/i18n/use-localize';
import { Icon37 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { countedPage } from '@/ui/lists/counted-page';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Avatar } from '@/ui/pictures/avatar';
import { Illustration } from '@/ui/pictures/illustration';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

/**
 * Goes to the service and, inside `paging`, to `countedPage`, so both work with the same page
 * size.
 */
const PAGE_SIZE = 10;

/** The earlier phones of a conversation; each opens again for nothing. */
export function History({ roleName = '', convId = '', roleId = '' }: RouteParams<'/phone-history'>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { top, bottom } = useSafeAreaInsets();
  // A ref, not state: `load` reads it after waiting for a reply and must see the current value,
  // and nothing on the screen depends on it directly.
  const hasRows = useRef(false);
  const [, run] = useBusy();

  // Gives a page after code 0 and undefined after any other code, as the other paged lists'
  // loaders do.
  const load = async (page: number) => {
    const paging = { page, pageSize: PAGE_SIZE };
    const { code, data } = await getPhoneHistoryApi({ ...paging, convId });
    if (code === 0) {
      // Once true it stays true. If page 1 brings ten rows and page 2 none, a later failure still
      // counts as one with rows on the screen. A reply without data or items counts as empty.
      hasRows.current ||= !!data?.items?.length;
      return countedPage(paging, data?.items, data?.total);
    }
    // A list without rows shows the failure itself.
    if (hasRows.current) sayError(failureText(code));
    // Reached after each failure, with or without the toast, so the list learns of it in both
    // cases.
    return undefined;
  };
  const list = usePagedList<PhoneHistoryItem>({ load, idOf: ({ id }) => id });

  // The back button comes after the list so that it floats above the rows while they scroll. It
  // adds the top inset itself, because the portrait is meant to reach up under the status bar and
  // the list has no padding there. The list adds the bottom inset, so the last card can scroll
  // clear of the edge.
  return (
    <>
      <PagedList
        list={list}
        contentContainerStyle={{ paddingBottom: bottom }}
        header={<Portrait />}
        empty={<EmptyState picture={<Illustration name="phone" />} text={localize('chat.phoneEmpty')} />}
        renderItem={({ item }) => (
          <Press
            testID="earlier-phone"
            onPress={() =>
              run(() => openPage('/phone-index', { roleName, convId, roleId, phoneId: item.id }))
            }
            style={[CARD.card, theme.background.background1, theme.borderColor.borderColor8]}
          >
            <Font style={[theme.fontColor.color6, styles.date]}>{item.date}</Font>
            <Font style={[theme.font.font14, theme.fontWeight.semibold]}>
              {localize('chat.checkPhoneMessage', { MYCODE: roleName })}
            </Font>
          </Press>
        )}
      />
      <IconButton
        label={localize('common.spoken.back')}
        onPress={() => run(goBack)}
        style={[styles.back, { top: top + 3 }]}
      >
        <View style={styles.disc}>
          <Icon37 width={13} height={13} color="#fff" />
        </View>
      </IconButton>
    </>
  );
}

function Portrait() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The picture belongs to the role held in the store; the route's `roleId` plays no part in
  // choosing it.
  const uri = useAppSelector(({ role }) => role.roleInfo?.role_avatar_full ?? '');
  // The avatar fills the square behind, and the gradient is pushed to the bottom edge by
  // `flex-end`. Aligning the picture to the top keeps its upper part in view when it has to be
  // cropped.
  return (
    <View style={styles.portrait}>
      <Avatar source={{ uri }} contentPosition="top" style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['transparent', 'rgba(14,8,14,0.8)']} style={styles.shade}>
        <Font accessibilityRole="header" style={[theme.font.font20, theme.fontWeight.semibold, styles.title]}>
          {localize('chat.phoneHistory')}
        </Font>
      </LinearGradient>
    </View>
  );
}

/**
 * The shade's top padding of 90 gives the gradient room to darken before the white title begins.
 * The half-transparent disc does the same service for the white back icon, which may lie over the
 * portrait or over a card.
 */
const styles = StyleSheet.create({
  portrait: { aspectRatio: 1, justifyContent: 'flex-end' },
  shade: { padding: 16, paddingTop: 90 },
  title: { color: '#fff' },
  back: { position: 'absolute', left: 9 },
  disc: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(14,8,14,0.55)',
  },
  date: { alignSelf: 'flex-end' },
});
