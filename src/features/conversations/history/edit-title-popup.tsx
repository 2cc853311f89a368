import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon224 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Field } from '@/ui/form/field';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';
import { useFocusSoon } from '@/ui/use-focus-soon';

const LONGEST_TITLE = 50;
const FOCUS_MS = 100;

interface EditTitlePopupProps {
  value?: string;
  /** Tells whether the title was saved. */
  onSave: (title: string) => Promise<boolean>;
  onClose: () => void;
}

export function EditTitlePopup({ value = '', onSave, onClose }: EditTitlePopupProps) {
  const { theme, isDarkTheme } = useTheme();
  const localize = useLocalize();
  const field = useFocusSoon(FOCUS_MS);
  const [title, setTitle] = useState(value);
  const heading = localize('roleChatHistory.editTitle');

  const confirm = async () => {
    if (await onSave(title)) onClose();
  };

  return (
    <Dialog
      visible
      onClose={onClose}
      buttons={[
        { title: localize('dialog.picker.button1'), kind: 'quiet', onPress: onClose },
        { title: localize('dialog.picker.button2'), onPress: confirm },
      ]}
    >
      <View style={styles.heading}>
        <Font accessibilityRole="header" style={[theme.font.font18, theme.fontWeight.semibold]}>
          {heading}
        </Font>
        <IconButton label="Close" onPress={onClose} style={styles.close}>
          <Icon224 width={10} height={10} color={theme.colors.muted} />
        </IconButton>
      </View>
      <Field
        ref={field}
        accessibilityLabel={heading}
        value={title}
        onChangeText={setTitle}
        maxLength={LONGEST_TITLE}
        keyboardAppearance={isDarkTheme ? 'dark' : 'light'}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  close: { marginVertical: -10, marginRight: -12 },
});
