/*
 * Tells users that their hearts have run out and offers a way to more. A flag in the Redux store
 * opens and closes it, so any screen can do either. Users in group "B" can buy one offered pack on
 * the spot; the others get links to the hearts page. The offer is loaded when the popup mounts,
 * and again on opening if it is still absent, then kept in the component's state across openings.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { buyProduct, storePrices } from '@/actions/purchase';
import { triggerEvent } from '@/core/analytics';
import type { NoHeartsOffer } from '@/core/api/hearts-records';
import { getNoHeartsApi } from '@/core/api/pay';
import { openPage } from '@/core/navigation';
import { MESSAGE_SOURCE, PAY_ENTRY } from '@/core/pay-tags';
import { useLocalize } from '@/i18n/use-localize';
import { updateShowMsgLimitPopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Illustration } from '@/ui/pictures/illustration';
import { Dialog } from '@/ui/popups/dialog';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { COMMON_STYLE } from '@/ui/popups/overlay';
import { useClosedOnLeaving } from '@/ui/popups/use-closed-on-leaving';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { HeartAmount } from '@/ui/heart-amount';

const ONE_FRAME_MS = 16.7;

const close = () => void store.dispatch(updateShowMsgLimitPopup(false));

/**
 * Navigation comes first and the popup closes about one frame later. Without a `type` the key is
 * left out altogether, and the hearts page falls back to its store tab; that is what
 * `click_upgrade` relies on.
 */
function toHeartsPage(btn: string, type?: 'store' | 'reward') {
  void triggerEvent('empty_click', { btn });
  openPage('/messages', { ...(type && { type }), from: PAY_ENTRY.type2, source: MESSAGE_SOURCE.empty });
  setTimeout(close, ONE_FRAME_MS);
}

/**
 * Gives undefined when the service refuses or has no offer, and the caller then keeps its state
 * empty.
 */
async function loadOffer(): Promise<NoHeartsOffer | undefined> {
  const { code, data } = await getNoHeartsApi({});
  if (code !== 0 || !data) return undefined;
  // `storePrices` resolves to a lookup function. A price found there replaces the button's text;
  // otherwise the text from the service stands.
  const priceOf = await storePrices([data]);
  return { ...data, btn_text: priceOf(data) ?? data.btn_text };
}

async function handlePurchase(offer: NoHeartsOffer) {
  await buyProduct(offer.googleProductId, PAY_ENTRY.type2, {
    popup: 'showMsgLimitPopup',
    refreshIfCancelled: true,
  });
  // Runs once `buyProduct` has resolved, without a look at its outcome. If it rejects, the popup
  // stays open.
  close();
}

/** "Out of hearts". Every screen that spends hearts mounts it; `sayOutOfHearts` opens it. */
export function MsgLimitPopup() {
  const isOpen = useAppSelector(({ chat }) => chat.showPopups.showMsgLimitPopup);
  // Without a user this is false, so the links are shown.
  const buysHere = useAppSelector(({ user }) => user.user?.msg_group === 'B');
  const [offer, setOffer] = useState<NoHeartsOffer>();
  // Held here: the popup may be closed and opened again while a purchase runs.
  const [busy, run] = useBusy();

  // Called at mount and at each opening, and does nothing once an offer is held. A failed load
  // leaves the state empty, so the next opening tries again.
  const needOffer = useEffectEvent(() => {
    if (!offer) void loadOffer().then((loaded) => loaded && setOffer(loaded));
  });
  // Loads ahead, while the popup is usually still closed, so that the price can be there when it
  // opens.
  useEffect(() => needOffer(), []);
  useClosedOnLeaving(close);
  // Depends on `isOpen` alone, so `empty_show` is sent once per opening, however often the offer
  // or the user changes meanwhile.
  useEffect(() => {
    if (!isOpen) return;
    // Read from the store at this moment rather than through a selector: the group is needed only
    // for the event, not for drawing.
    void triggerEvent('empty_show', { usergroup: store.getState().user.user?.user_group });
    needOffer();
  }, [isOpen]);

  return (
    <FocusedPopup due={isOpen}>
      <Dialog visible onClose={close} boxStyle={styles.box}>
        <View>
          <View style={styles.picture}>
            <Illustration name="noHearts" size={124} />
          </View>
          {buysHere ? (
            <QuickBuy offer={offer} busy={busy} onBuy={(wanted) => run(() => handlePurchase(wanted))} />
          ) : (
            <Links />
          )}
        </View>
      </Dialog>
    </FocusedPopup>
  );
}

interface QuickBuyProps {
  /**
   * Absent while loading and after a failed load; the buy button is then left out.
   */
  offer?: NoHeartsOffer;
  busy: boolean;
  /**
   * Gets the offer that was on the button, so the purchase is for the pack the user saw.
   */
  onBuy: (offer: NoHeartsOffer) => void;
}

function QuickBuy({ offer, busy, onBuy }: QuickBuyProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const ink = theme.colors.onBrand;
  // One action in two looks: a quiet link below the buy button, or the main button when there is
  // no offer. The popup thus has a way forward even if the load fails.
  const more = {
    title: localize('dialog.chatModal.button1'),
    onPress: () => toHeartsPage('click_hearts', 'store'),
  };
  return (
    <>
      <View style={styles.words}>
        <Font accessibilityRole="header" style={[theme.font.font16, styles.text]}>
          {localize('dialog.chatModal.title')}
        </Font>
        <Font style={[theme.font.font16, styles.text]}>{localize('dialog.chatModal.label1')}</Font>
      </View>
      {offer && (
        <Press
          accessibilityLabel={`${offer.btn_text} / ${offer.num}`}
          accessibilityState={{ busy }}
          onPress={() => onBuy(offer)}
          hitSlop={4}
          style={[COMMON_STYLE.button, styles.buy, theme.background.background4]}
        >
          {busy ? (
            <ActivityIndicator size="small" color={ink} />
          ) : (
            <>
              <Font style={[theme.font.font16, theme.fontWeight.semibold, { color: ink }]}>
                {offer.btn_text} /
              </Font>
              <HeartAmount amount={offer.num} size={16} color={ink} />
            </>
          )}
        </Press>
      )}
      {offer ? <Link {...more} color={theme.colors.muted} /> : <Button {...more} />}
    </>
  );
}

function Links() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Either text may be empty in a language. Filtering before the join keeps an empty one from
  // leaving a blank line.
  const lines = [localize('dialog.chatModal1.label1'), localize('dialog.chatModal1.label2')];
  return (
    <>
      <View style={styles.words}>
        <Font accessibilityRole="header" style={[theme.font.font18, theme.fontWeight.semibold, styles.text]}>
          {localize('dialog.chatModal1.title')}
        </Font>
        <Font style={[theme.font.font14, styles.text]}>{lines.filter(Boolean).join('\n')}</Font>
      </View>
      <Button title={localize('dialog.chatModal1.button1')} onPress={() => toHeartsPage('click_upgrade')} />
      <Link
        title={`${localize('dialog.chatModal1.button2')} >> `}
        onPress={() => toHeartsPage('click_task', 'reward')}
        color={theme.colors.brand}
      />
    </>
  );
}

/**
 * At least 44 points high, so that the small text is easy to hit.
 */
function Link({ title, onPress, color }: { title: string; onPress: () => void; color: string }) {
  const { theme } = useTheme();
  return (
    <Press onPress={onPress} style={styles.link}>
      <Font style={[theme.font.font14, styles.text, { color }]}>{title}</Font>
    </Press>
  );
}

const styles = StyleSheet.create({
  box: { paddingTop: 18, paddingBottom: 14 },
  picture: { alignItems: 'center' },
  words: { gap: 4, marginBottom: 20 },
  text: { textAlign: 'center', lineHeight: 24, letterSpacing: -0.4 },
  buy: { alignSelf: 'center', minWidth: 176, paddingHorizontal: 10 },
  link: { minHeight: 44, justifyContent: 'center' },
});
