/*
 * A dialog for changing one title. It keeps the text as a draft of its own, hands it to `onSave`
 * on confirmation and leaves both saving and closing to its parent.
 */
import { useState } from 'react';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Field } from '@/ui/form/field';
import { Dialog } from '@/ui/popups/dialog';
import { useFocusSoon } from '@/ui/use-focus-soon';

/**
 * Enforced by the field while typing; `confirm` does not measure the text again.
 */
const LONGEST_TITLE = 50;
const FOCUS_MS = 100;

interface EditTitlePopupProps {
  value?: string;
  /** Tells whether the title was saved. */
  onSave: (title: string) => Promise<boolean>;
  onClose: () => void;
}

export function EditTitlePopup({ value = '', onSave, onClose }: EditTitlePopupProps) {
  const { isDarkTheme } = useTheme();
  const localize = useLocalize();
  const field = useFocusSoon(FOCUS_MS);
  // `value` is read on mounting alone: a later change of the prop does not overwrite what the user
  // has typed.
  const [title, setTitle] = useState(value);
  const heading = localize('roleChatHistory.editTitle');

  // Closes after a true answer. After false the dialog stays with the typed text, so the user can
  // try again without writing it anew.
  const confirm = async () => {
    if (await onSave(title)) onClose();
  };

  return (
    <Dialog
      visible
      title={heading}
      onClose={onClose}
      onCloseMark={onClose}
      buttons={[
        { title: localize('dialog.picker.button1'), kind: 'quiet', onPress: onClose },
        { title: localize('dialog.picker.button2'), onPress: confirm },
      ]}
    >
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
