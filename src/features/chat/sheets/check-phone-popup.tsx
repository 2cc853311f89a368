/*
 * Shows the price of a look into the character's phone and offers to go ahead or to open the
 * history. The price is loaded anew at every opening and held here just for display; the actions
 * come from `phone-check` and get the chat session handed in. Until the price arrives, the text
 * names the standard cost and the price tag is left out.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CHECK_PHONE_COST } from '@/core/codes';
import { useLeaveIfOpen } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Dialog, DialogText } from '@/ui/popups/dialog';
import { PriceTag } from '@/ui/price-tag';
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
import { TextLink } from './text-link';

/** Before a look into the character's phone: whether it is free, or what it costs. */
export function CheckPhonePopup() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Fetched here because hooks may run only while a component is drawn; `checkPhone` runs from a
  // press and gets the function as an argument.
  const leaveIfOpen = useLeaveIfOpen();
  const session = useChat();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showCheckPhonePopup);
  const [price, setPrice] = useState<PhonePrice>();
  useEffect(() => {
    // The component stays mounted while hidden, so the effect follows `visible`; without this
    // check a price would be requested for a popup that nobody sees.
    if (!visible) return;
    void loadPhonePrice().then(setPrice);
    // Runs at closing, so the next opening starts from the standard cost instead of a price that
    // may have changed, such as a free look used up since.
    return () => setPrice(undefined);
  }, [visible]);

  return (
    <Dialog visible={visible} onClose={closePhonePopup} onCloseMark={closePhonePopup} boxStyle={styles.box}>
      <View style={styles.title}>
        <CharacterFace size={40} />
        <Font accessibilityRole="header" style={[theme.font.font18, theme.fontWeight.semibold]}>
          {localize('chat.prePhonePopup.title')}
        </Font>
      </View>
      <DialogText>
        {localize('chat.prePhonePopup.content', { MYCODE: price?.cost ?? CHECK_PHONE_COST })}
      </DialogText>
      <View style={styles.actions}>
        <Button
          title={localize('chat.prePhonePopup.button1')}
          onPress={() => checkPhone(session, leaveIfOpen)}
        />
        {price && (
          <PriceTag
            testID="phone-price"
            cost={price.cost}
            free={price.isFree ? localize('chat.prePhonePopup.label') : undefined}
            isDiscounted={price.isDiscounted}
          />
        )}
        <TextLink title={localize('chat.prePhonePopup.button2')} onPress={() => openPhoneHistory(session)} />
      </View>
    </Dialog>
  );
}

/**
 * The minimum width keeps the column of actions steady when the price tag joins it after loading.
 */
const styles = StyleSheet.create({
  box: { paddingBottom: 8 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  actions: { minWidth: 210, alignSelf: 'center', marginTop: 14 },
});
