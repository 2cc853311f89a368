import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CHECK_PHONE_COST } from '@/core/codes';
import { useLeaveIfOpen } from '@/core/navigation';
import { HeartAmount } from '@/features/store/heart-amount';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';

import { CharacterFace } from '../character-face';
import { useChat } from '../session/use-chat';
import {
  checkPhone,
  closePhonePopup,
  loadPhonePrice,
  openPhoneHistory,
  type PhonePrice,
} from './phone-check';
import { CloseMark, TextLink } from './small-controls';

/** Before a look into the character's phone: whether it is free, or what it costs. */
export function CheckPhonePopup() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const session = useChat();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showCheckPhonePopup);
  const [price, setPrice] = useState<PhonePrice>();
  useEffect(() => {
    if (!visible) return;
    void loadPhonePrice().then(setPrice);
    return () => setPrice(undefined);
  }, [visible]);

  return (
    <Dialog visible={visible} onClose={closePhonePopup} boxStyle={styles.box}>
      <CloseMark onPress={closePhonePopup} />
      <View style={styles.title}>
        <CharacterFace size={40} />
        <Font accessibilityRole="header" style={[theme.font.font18, theme.fontWeight.semibold]}>
          {localize('chat.prePhonePopup.title')}
        </Font>
      </View>
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>
        {localize('chat.prePhonePopup.content', { MYCODE: price?.cost ?? CHECK_PHONE_COST })}
      </Font>
      <View style={styles.actions}>
        <Button
          title={localize('chat.prePhonePopup.button1')}
          onPress={() => checkPhone(session, leaveIfOpen)}
        />
        {price && <PriceBadges {...price} />}
        <TextLink title={localize('chat.prePhonePopup.button2')} onPress={() => openPhoneHistory(session)} />
      </View>
    </Dialog>
  );
}

/** On the upper corners of the button. */
function PriceBadges({ isFree, cost, isDiscounted }: PhonePrice) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View pointerEvents="none" testID="phone-price" style={styles.badges}>
      <View style={[styles.badge, theme.background.background1, theme.borderColor.borderColor2]}>
        <HeartAmount amount={isFree ? localize('chat.prePhonePopup.label') : cost} size={12} />
      </View>
      {isDiscounted && (
        <View style={[styles.badge, styles.discount]}>
          <Font style={[theme.fontWeight.semibold, styles.discountText]}>-20%</Font>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingBottom: 8 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  text: { textAlign: 'center', lineHeight: 22 },
  actions: { minWidth: 210, alignSelf: 'center', marginTop: 14 },
  badges: {
    position: 'absolute',
    top: -12,
    left: -4,
    right: -4,
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
  },
  badge: { height: 24, paddingHorizontal: 8, borderWidth: 1, borderRadius: 12, justifyContent: 'center' },
  discount: { backgroundColor: '#FFD98A', borderColor: '#FFD98A' },
  discountText: { color: '#5A3600' },
});
