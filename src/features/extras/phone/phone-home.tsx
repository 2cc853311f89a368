/*
 * Loads one phone and shows its home screen: date, time and a grid of app icons over a wallpaper.
 * Once the record has come and the screen is in front, it is put into the store, where the app
 * screens read it. A failure is announced and leads back to the previous screen. Until there is a
 * record, the loading layer is visible and the grid is empty, so no app can be opened onto an
 * older record.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { goBack, openPage } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { UNSEEN_PHONE } from '@/core/storage-keys';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import type { StickerName } from '@/icons/stickers';
import { storage } from '@/platform/storage';
import { updateStorePhoneDetail } from '@/state/chat';
import { store } from '@/state/store';
import { lightTheme } from '@/theme/tokens';
import { LightTheme } from '@/ui/light-theme';
import { useLoad } from '@/ui/lists/use-load';
import { Loading } from '@/ui/loading';
import { Sticker } from '@/ui/pictures/sticker';
import { Press } from '@/ui/press';
import { useScreenFocused } from '@/ui/screen-focus';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { loadPhone } from './load-phone';
import { PhoneBody } from './phone-body';
import type { PhoneAppName } from './phone-frame';

/**
 * Being a `Record` over the app names, it makes the type checker demand an entry for each new app.
 * The grid looks icons up by the `value` of each localized action.
 */
const ICONS: Record<PhoneAppName, { sticker: StickerName; ground: [string, string] }> = {
  maps: { sticker: 'map', ground: ['#FFFFFF', '#D5F0DE'] },
  notes: { sticker: 'note', ground: ['#FFF6DC', '#FFDF9A'] },
  wallet: { sticker: 'wallet', ground: ['#FFFFFF', '#E2D9FA'] },
  message: { sticker: 'message', ground: ['#F0849D', '#D64A70'] },
  browser: { sticker: 'globe', ground: ['#FFFFFF', '#D6E5FD'] },
};

/** Gets the phone's record, and shows its clock and its apps. */
export function PhoneHome(params: RouteParams<'/phone-index'>) {
  const { roleName, convId = '', roleId = '' } = params;
  const localize = useLocalize();
  const isFocused = useScreenFocused();
  const [, run] = useBusy();
  // With a `phoneId` in the parameters an earlier phone is read; without one a phone is generated.
  // An empty record still counts as loaded: the clock stays blank, but the apps appear.
  const { data: record, phase } = useLoad({ load: () => loadPhone(params) });

  // Only while in front: a late reply must neither replace another phone's record nor close another screen.
  useEffect(() => {
    // The effect runs again each time the screen regains focus, so this phone's record is put back
    // if another one was stored meanwhile.
    if (!isFocused || !record) return;
    store.dispatch(updateStorePhoneDetail(record));
    // The counterpart of the mark that `loadPhone` sets before generating. A phone whose reply
    // comes while another screen is in front keeps its mark until this one is in front again.
    storage.remove(UNSEEN_PHONE + convId);
  }, [isFocused, record, convId]);
  // A failure that comes while another screen is in front waits here: the message and the step
  // back follow when this screen regains focus.
  useEffect(() => {
    if (!isFocused || phase !== 'failed') return;
    sayError(localize('chat.phoneCreateErrorToast'));
    goBack();
  }, [isFocused, phase, localize]);

  const openApp = (app: PhoneAppName) => {
    // One name makes both the event and the route: 'wallet' gives `phone_wallet_click` and
    // `/phone-wallet`.
    void triggerEvent(`phone_${app}_click`);
    // The record is not passed along, because the app takes it from the store. `roleName` is
    // needed for the title bar of the next screen.
    openPage(`/phone-${app}`, { roleName, convId, roleId });
  };

  const { font, fontWeight } = lightTheme;
  const apps = localize('chat.phoneActions');
  // One long label shrinks them all, so that the grid keeps a single type size. Nine letters still
  // get the larger type, ten do not.
  const labelSize = apps.some(({ label }) => label.length > LONG_LABEL) ? font.font12 : font.font14;
  return (
    <LightTheme fillsScreen>
      <PhoneBody onClose={() => run(goBack)}>
        <LinearGradient colors={['#D9CFF7', '#FBD0DC', '#FFDCC4']} style={StyleSheet.absoluteFill} />
        <Image source={require('@assets/phone/hills.png')} style={styles.hills} />
        <View style={styles.clock}>
          <Font style={[font.font20, fontWeight.semibold, styles.centred]}>{record?.date}</Font>
          <Font testID="phone-clock" style={[fontWeight.semibold, styles.time]}>
            {record?.time}
          </Font>
        </View>
        <View style={styles.grid}>
          {record &&
            apps.map(({ label, value }) => (
              <Press key={value} onPress={() => run(() => openApp(value))} style={styles.app}>
                <LinearGradient colors={ICONS[value].ground} style={styles.icon}>
                  <Sticker name={ICONS[value].sticker} size={46} />
                </LinearGradient>
                <Font style={[labelSize, fontWeight.semibold, styles.centred]}>{label}</Font>
              </Press>
            ))}
        </View>
      </PhoneBody>
      <Loading visible={!record} />
    </LightTheme>
  );
}

/**
 * The cell is 66 + 20 = 86 wide and the grid three cells, 258. The flex wrap therefore starts a
 * new row after three icons: five apps stand as three and two.
 */
const ITEM_SIZE = 66;
/** A cell includes the gap between two icons, which a long label may use. */
const CELL_WIDTH = ITEM_SIZE + 20;
/** More letters than this fit a cell only in smaller type; the word would break in the middle. */
const LONG_LABEL = 9;

/**
 * The clock takes the free height with `flex: 1`, which pushes the grid to the bottom. The
 * wallpaper is positioned absolutely and takes no part in that layout.
 */
const styles = StyleSheet.create({
  hills: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '58%' },
  clock: { flex: 1, alignItems: 'center', paddingTop: 100, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
  time: { fontSize: 60 },
  grid: {
    width: 3 * CELL_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 16,
    marginBottom: 50,
  },
  app: { width: CELL_WIDTH, alignItems: 'center', gap: 6 },
  icon: {
    width: ITEM_SIZE,
    height: ITEM_SIZE,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 3px 8px rgba(120,50,80,0.2)',
  },
});
