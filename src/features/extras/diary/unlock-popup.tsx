/*
 * Asks whether to unlock a diary day and names the price, while the caller's props pass straight
 * through to the dialog and decide visibility, confirming and closing.
 */
import { DIARY_UNLOCK_COST } from '@/core/api/diary';
import { dealDiscount20 } from '@/core/discount';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { ConfirmDialog } from '@/ui/popups/confirm-dialog';

interface UnlockPopupProps {
  visible: boolean;
  onConfirm: () => Promise<unknown>;
  onClose: () => void;
}

export function UnlockPopup(props: UnlockPopupProps) {
  const localize = useLocalize();
  // Feeds both the cost and the discount mark, which is set for group B alone; with no user it is
  // undefined.
  const group = useAppSelector(({ user }) => user.user?.newyear_group);
  return (
    <ConfirmDialog
      {...props}
      title={localize('diaryDetail.unlockDiary.title')}
      button={localize('diaryDetail.unlockDiary.button')}
      price={{ cost: dealDiscount20(DIARY_UNLOCK_COST, group), isDiscounted: group === 'B' }}
    >
      {localize('diaryDetail.unlockDiary.content')}
    </ConfirmDialog>
  );
}
