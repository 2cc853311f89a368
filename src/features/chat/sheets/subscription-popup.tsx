/*
 * Shows a subscription plan in a sheet and handles each way out of it. The offer is loaded into
 * the store on mount and read back from there, so the sheet can stand without its body until one
 * arrives. The buy button starts a purchase, while closing the sheet, its close mark and the link
 * under the button all lead through an advertisement. Each way clears the popup's flag at its end,
 * except for a cancelled purchase, which leaves the offer open.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { buyProduct } from '@/actions/purchase';
import type { SubscriptionGoods } from '@/core/api/hearts-records';
import { PAY_ENTRY } from '@/core/pay-tags';
import { sayError } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { updateShowSubModal } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { SpinnerOverlay } from '@/ui/loading';
import { Sticker } from '@/ui/pictures/sticker';
import { CloseMark } from '@/ui/popups/close-mark';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { Sheet } from '@/ui/popups/sheet';
import { Font } from '@/ui/text/font';
import { useAd } from '@/ui/use-ad';
import { useBusy } from '@/ui/use-busy';

import { useChat } from '../session/use-chat';
import { TextLink } from './text-link';
import { loadSubscriptionOffer } from './subscription-offer';

/** Offers a plan. Whoever does not take it sees an advertisement on the way out. */
export function SubscriptionPopup() {
  const localize = useLocalize();
  const session = useChat();
  // Says only that the popup is due. It is passed to `FocusedPopup`, which is why the `Sheet`
  // inside is fixed to `visible`.
  const due = useAppSelector(({ chat }) => chat.showPopups.showSubscriptionPopup);
  const offer = useAppSelector(({ goods }) => goods.subscriptionGoods);
  const isShort = useAppSelector(({ user }) => user.user?.user_group === 'C');
  const showAd = useAd('interstitial');
  // The purchase and the advertisement have separate busy states, so the spinner below shows for a
  // purchase and not on the way out through an ad.
  const [buying, runPurchase] = useBusy();
  const [, runAd] = useBusy();
  // Loads on mount and does not wait for the popup to be due, so the offer can be ready when it
  // is. A failed load leaves the store as it was.
  useEffect(() => void loadSubscriptionOffer(), []);

  const displayAd = async () => {
    // The flag is cleared only after `showAd` has resolved, and it is cleared whether or not an ad
    // came. A missing ad therefore does not hold the user here; it brings a message in place of
    // the scroll to the end.
    const wasShown = await showAd();
    store.dispatch(updateShowSubModal(false));
    if (wasShown) session.scrollToEnd();
    else sayError(localize('chat.noAdWatchToast'));
  };
  const close = () => runAd(displayAd);

  const handlePurchase = async (productId: string) => {
    const { cancelled } = await buyProduct(productId, PAY_ENTRY.type9, { popup: 'showSubscriptionPopup' });
    // Any result without `cancelled` closes the popup. After a cancel the offer stays, so the user
    // can try again or take another way out.
    if (!cancelled) store.dispatch(updateShowSubModal(false));
  };

  return (
    <FocusedPopup due={due}>
      <Sheet visible onClose={close} height={isShort ? '65%' : '80%'}>
        <View style={styles.top}>
          <CloseMark onPress={close} />
        </View>
        {offer && (
          <>
            <Offer {...offer} />
            <Button
              title={offer.banner.btn_text}
              onPress={() => runPurchase(() => handlePurchase(offer.banner.googleProductId))}
              style={styles.buy}
            />
            <TextLink title={localize('pay.watchAds')} onPress={close} />
          </>
        )}
      </Sheet>
      <SpinnerOverlay visible={buying} />
    </FocusedPopup>
  );
}

/**
 * Draws the banner and, below it, the benefits. `lists` may be missing, and then the banner stands
 * alone. The title serves as the React key, so titles must differ within one offer.
 */
function Offer({ banner, lists }: SubscriptionGoods) {
  const { theme } = useTheme();
  // Shared by both lines of the banner. The first nests it in another array to add its own style,
  // which works because React Native flattens nested style arrays.
  const large = [theme.font.font24, theme.fontWeight.semibold, theme.fontColor.color8];
  return (
    <ScrollView contentContainerStyle={styles.offer}>
      <LinearGradient
        colors={['#7A2468', '#CB3A62', '#F2946F']}
        start={[0, 0]}
        end={[1, 1]}
        style={styles.banner}
      >
        <View style={styles.texts}>
          <Font style={[large, styles.appName]}>{banner.appName}</Font>
          <Font style={large}>{banner.mealName}</Font>
        </View>
        <View style={styles.halo}>
          <Sticker name="gift" size={84} />
        </View>
      </LinearGradient>
      {lists?.map(({ icon, title, subTitle }) => (
        <View key={title} style={[styles.benefit, theme.background.background6]}>
          <Image source={{ uri: icon }} style={styles.icon} />
          <View style={styles.texts}>
            <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{title}</Font>
            {!!subTitle && <Font style={theme.fontColor.color6}>{subTitle}</Font>}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow` on `offer` lets short content fill the sheet, and the benefits then share the spare
 * height up to 100 each. Content taller than the sheet scrolls instead.
 */
const styles = StyleSheet.create({
  top: { height: 48 },
  offer: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 16, gap: 12 },
  banner: {
    height: 140,
    marginBottom: 8,
    paddingHorizontal: 22,
    borderRadius: 20,
    flexDirection: 'row',
    alignItems: 'center',
  },
  appName: { textTransform: 'capitalize' },
  halo: { padding: 12, borderRadius: 54, backgroundColor: 'rgba(255,255,255,0.85)' },
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    flexGrow: 1,
    maxHeight: 100,
    padding: 18,
    borderRadius: 16,
  },
  icon: { width: 36, height: 36 },
  texts: { flex: 1, gap: 2 },
  buy: { minHeight: 50, borderRadius: 25, marginHorizontal: 20, marginTop: 8 },
});
