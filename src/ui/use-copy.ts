import { setStringAsync } from 'expo-clipboard';
import { useRef } from 'react';

import { sayError, showToast } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';

interface CopyOptions {
  /** What is copied when `toClipboard` is given nothing. */
  text?: string;
  onSuccess?: () => void;
  onFail?: () => void;
}

/** Copies a text and tells the user whether it worked. */
export function useCopy({ text = '', onSuccess, onFail }: CopyOptions) {
  const localize = useLocalize();
  const current = useRef(text);

  return {
    updateText: (next: string) => {
      current.current = next;
    },
    toClipboard: async (given?: string) => {
      // The browser refuses with `false`, a device by throwing.
      const copied = await setStringAsync(given ?? current.current).catch(() => false);
      if (copied) {
        showToast({ type: 'success', text1: localize('common.copySuccessToast') });
        onSuccess?.();
      } else {
        sayError(localize('common.copyFailedToast'));
        onFail?.();
      }
    },
  };
}
