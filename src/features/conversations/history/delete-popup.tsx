/*
 * Asks for confirmation before a conversation is deleted. Whether it shows is a flag in the store,
 * so any code that can dispatch may open or close it, and it does not know which row is meant: the
 * callback does.
 */
import { ActivityIndicator } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { handleHaptics } from '@/platform/haptics';
import { updateShowDeletePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { CountdownDialog } from '@/ui/popups/countdown-dialog';
import { useClosedOnLeaving } from '@/ui/popups/use-closed-on-leaving';

interface DeletePopupProps {
  callback: () => unknown;
  /** A conversation is being copied: it may be the one to delete. */
  isLoading?: boolean;
}

/**
 * Needs nothing from a render, so it stands outside the component and stays the same function for
 * the cancel button and for useClosedOnLeaving.
 */
const hide = () => void store.dispatch(updateShowDeletePopup(false));

export function DeletePopup({ callback, isLoading = false }: DeletePopupProps) {
  const { theme } = useTheme();
  const texts = useLocalize()('dialog.chatHistoryDelete');
  const visible = useAppSelector(({ chat }) => chat.showPopups.showDeletePopup);
  useClosedOnLeaving(hide);

  // Does not lower the flag itself. Closing is left to the callback: deleteConversation, which the
  // history screen passes, does so before it sends its request.
  const confirm = () => {
    handleHaptics();
    void callback();
  };

  return (
    <CountdownDialog
      visible={visible}
      title={texts.title}
      cancel={{ title: texts.button1, onPress: hide }}
      confirm={{
        title: texts.button2,
        disabled: isLoading,
        icon: isLoading && <ActivityIndicator size={15} color={theme.colors.text} />,
        onPress: confirm,
      }}
    >
      {texts.label1}
    </CountdownDialog>
  );
}
