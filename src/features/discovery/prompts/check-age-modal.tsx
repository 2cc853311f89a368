/*
 * Shows a notice on the home screen in one of two wordings, chosen by the user's age.
 * CheckAgeModal decides whether it is due, from the focus and the stored mark at mount and from
 * the presence of a user. AgeNotice draws the dialog, and its button and its links all end in the
 * same close, which hides the notice and stores the mark.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { openPage } from '@/core/navigation';
import { HAS_SHOW_CHECK_AGE_MODAL } from '@/core/storage-keys';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Radio } from '@/ui/form/radio';
import { Dialog } from '@/ui/popups/dialog';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { useScreenFocused } from '@/ui/screen-focus';
import { Font } from '@/ui/text/font';

import { PromptLink } from './prompt-link';

const ADULT = 18;

/** Tells once on each device what there is to see at the user's age. */
export function CheckAgeModal() {
  const user = useAppSelector((state) => state.user.user);
  // Used only for the first value of isDue: a later change of focus does not make the notice due.
  const isInFront = useScreenFocused();
  // Where the app opened on another screen, the notice waits for a later start.
  const [isDue, setDue] = useState(() => isInFront && !storage.get(HAS_SHOW_CHECK_AGE_MODAL));
  // The state hides the notice now, and the stored mark keeps it from coming back at a later
  // mount.
  const close = () => {
    setDue(false);
    storage.set(HAS_SHOW_CHECK_AGE_MODAL, 'Y');
  };
  // The popup waits for the user, since the age decides the wording. An age of 18 or '18' gives
  // the adult one; a missing age becomes NaN, fails the comparison and gives the other.
  return (
    <FocusedPopup due={isDue && !!user}>
      <AgeNotice isAdult={Number(user?.age) >= ADULT} onClose={close} />
    </FocusedPopup>
  );
}

function AgeNotice({ isAdult, onClose }: { isAdult: boolean; onClose: () => void }) {
  const { theme } = useTheme();
  const texts = useLocalize()('dialog.checkAgeModal');
  // Starts ticked because the button is disabled without it. The notice for younger users has no
  // radio, so a start at false would leave its button dead.
  const [isTicked, setTicked] = useState(true);
  const body = [theme.font.font14, styles.text];
  // Closes before it opens the page, so the notice counts as seen and does not wait there when the
  // user comes back.
  const leaveTo = (path: '/settings' | '/service') => {
    onClose();
    openPage(path);
  };
  // No onCloseMark is given to the dialog, so the ways out drawn here are the button and the
  // links.
  return (
    <Dialog visible title={isAdult ? texts.title11 : texts.title22}>
      {isAdult ? (
        <>
          <Font style={body}>{texts.label11}</Font>
          <Radio
            checked={isTicked}
            onChecked={setTicked}
            label={texts.label44}
            activeColor={theme.colors.brandFill}
          />
        </>
      ) : (
        <>
          <Font style={body}>{texts.label22}</Font>
          <Font style={body}>{texts.label33}</Font>
          <PromptLink text={texts.label77} onPress={() => leaveTo('/settings')} />
        </>
      )}
      <Button title={texts.button} disabled={!isTicked} onPress={onClose} style={styles.button} />
      <Font style={[theme.fontColor.color6, styles.terms]}>
        {`${texts.label55}\n`}
        <Font
          accessibilityRole="link"
          onPress={() => leaveTo('/service')}
          style={[theme.fontColor.color1, styles.link]}
        >
          {texts.label66.trimEnd()}
        </Font>
        {` \u00a0${texts.label88} `}
      </Font>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', lineHeight: 21 },
  button: { marginTop: 8 },
  terms: { textAlign: 'center', lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
