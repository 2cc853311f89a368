/*
 * Draws the screens behind the phone's app icons, each a PhoneFrame with its own title, header and
 * row component. They all read the one phone record in the chat state, which the phone's home
 * screen puts there before an app is opened. Each part of that record may be missing, in which
 * case the screen shows its header above an empty list. The message app leads one step further, to
 * a conversation that is found again in the same record by its position.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { PHONE_MESSAGEDETAIL_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useLocalize } from '@/i18n/use-localize';
import { SearchIcon } from '@/icons/ui-icons';
import { useAppSelector } from '@/state/hooks';
import { lightTheme } from '@/theme/tokens';
import { Sticker } from '@/ui/pictures/sticker';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { appTitle, PhoneFrame } from './phone-frame';
import { ContactRow, NoteRow, PhoneMessageCard, SearchRow, TransactionRow, TripRow } from './phone-rows';

/**
 * Read once when the module loads, so these screens keep the light colours whatever theme the app
 * is in.
 */
const { colors, font, fontWeight, fontColor } = lightTheme;

/** The apps load nothing: they show the record that the phone's home screen has stored. */
const usePhoneDetail = () => useAppSelector(({ chat }) => chat.phoneDetail);

/**
 * `source` is a number because `require` of a bundled picture gives an asset id, not an address.
 */
const Banner = ({ source }: { source: number }) => (
  <Image source={source} contentFit="contain" style={styles.banner} />
);

export function PhoneBrowserApp() {
  const localize = useLocalize();
  // The fallback to an empty array matters here, because the row renderer reads `searches.length`
  // to find the last row. With three searches, index 2 is the last; with one, index 0 is both
  // first and last, and the row is rounded at both ends.
  const searches = usePhoneDetail()?.browser?.record ?? [];
  return (
    <PhoneFrame
      title={appTitle('browser', localize)}
      header={
        <>
          <Banner source={require('@assets/phone/browser.png')} />
          <View style={styles.searchBar}>
            <SearchIcon width={18} height={18} color={colors.muted} />
            <Font style={[font.font14, fontColor.color6]}>{localize('chat.searchHistory')}</Font>
          </View>
        </>
      }
      rows={searches}
      renderRow={({ item, index }) => (
        <SearchRow content={item.content} isFirst={index === 0} isLast={index === searches.length - 1} />
      )}
    />
  );
}

export function PhoneMapsApp() {
  const localize = useLocalize();
  // May stay undefined: PhoneFrame turns missing rows into an empty list.
  const trips = usePhoneDetail()?.maps?.record;
  return (
    <PhoneFrame
      title={appTitle('maps', localize)}
      header={<Banner source={require('@assets/phone/maps.png')} />}
      rows={trips}
      renderRow={({ item }) => <TripRow {...item} />}
    />
  );
}

export function PhoneNotesApp() {
  const localize = useLocalize();
  const notes = usePhoneDetail()?.notes?.record;
  return (
    <PhoneFrame
      title={appTitle('notes', localize)}
      header={<Banner source={require('@assets/phone/notes.png')} />}
      rows={notes}
      renderRow={({ item }) => <NoteRow {...item} />}
    />
  );
}

export function PhoneWalletApp() {
  const localize = useLocalize();
  // Balance and transactions come from the same object. Without it the balance is blank, and the
  // minimum height of 46 in its style keeps the header from collapsing.
  const wallet = usePhoneDetail()?.wallet;
  return (
    <PhoneFrame
      title={appTitle('wallet', localize)}
      header={
        <LinearGradient colors={['#FBD0DC', '#D9CFF7']} start={[0, 0]} end={[1, 1]} style={styles.wallet}>
          <View style={styles.walletTop}>
            <Font style={[font.font14, styles.fill]}>{localize('chat.availableBalance')}</Font>
            <Sticker name="wallet" size={68} />
          </View>
          <Font testID="phone-balance" style={[fontWeight.semibold, styles.balance]}>
            {wallet?.balance}
          </Font>
        </LinearGradient>
      }
      rows={wallet?.record}
      renderRow={({ item }) => <TransactionRow {...item} />}
    />
  );
}

/**
 * The role and conversation are not used to find the contacts. They are only handed on to the
 * detail route.
 */
export function PhoneMessagesApp({ roleName, convId = '', roleId = '' }: RouteParams<'/phone-message'>) {
  const localize = useLocalize();
  const contacts = usePhoneDetail()?.message?.record;
  const [, run] = useBusy();
  // Sends the contact's position, not the contact, so the rows must stay in the order of the
  // stored record: sorting or filtering them here would open the wrong conversation. `isDetail`
  // tells PhoneFrame that one more screen lies on the stack when the phone is closed.
  const toViewDetail = (index: number) => {
    void triggerEvent(PHONE_MESSAGEDETAIL_CLICK);
    openPage('/phone-message-detail', { roleName, convId, roleId, index, isDetail: 'true' });
  };
  return (
    <PhoneFrame
      title={appTitle('message', localize)}
      header={<View style={styles.space} />}
      rows={contacts}
      renderRow={({ item, index }) => <ContactRow {...item} onPress={() => run(() => toViewDetail(index))} />}
    />
  );
}

export function PhoneConversation({ index }: RouteParams<'/phone-message-detail'>) {
  // `Number` accepts an index that arrives as text from the route: '2' picks the third contact. A
  // missing index becomes NaN, which matches no element, so the title is empty and the list has no
  // rows.
  const contact = usePhoneDetail()?.message?.record?.[Number(index)];
  return (
    <PhoneFrame
      title={contact?.contact ?? ''}
      header={<View style={styles.space} />}
      rows={contact?.conversations}
      renderRow={({ item }) => <PhoneMessageCard {...item} />}
    />
  );
}

/**
 * The balance keeps its 46 of height even without text, and `fill` pushes the wallet sticker to
 * the right edge.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  space: { height: 15 },
  banner: { width: 196, height: 131, alignSelf: 'center', marginTop: 30, marginBottom: 44 },
  searchBar: {
    minHeight: 36,
    marginHorizontal: 14,
    marginBottom: 12,
    paddingHorizontal: 14,
    borderRadius: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: colors.card,
  },
  wallet: { margin: 14, marginTop: 8, padding: 18, paddingTop: 10, borderRadius: 20 },
  walletTop: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  balance: { minHeight: 46, fontSize: 32, textAlign: 'center' },
});
