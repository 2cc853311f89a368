/*
 * Four dialogs around memories: an explanation of the rules, a purchase, a deletion and the
 * leaving of a changed text. None holds state; the caller sets `visible` and must change it in
 * answer to the callbacks. The explanation picks its wording by the user's group and its numbers
 * from the slots, while the other three put a question through the shared `Question`.
 */
import { StyleSheet, View } from 'react-native';

import type { MemorySlots } from '@/core/api/memory';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Dialog } from '@/ui/popups/dialog';
import { PriceTag } from '@/ui/price-tag';
import { Font } from '@/ui/text/font';

/** Shown while the service has named no numbers. */
const USUAL_COST = 20;
/**
 * Used when the number of slots is absent or comes as a list.
 */
const USUAL_SLOTS = 15;

/**
 * `onClose` merely reports the wish to close; the dialog goes when the caller turns `visible` off.
 */
interface PopupProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * Confirming does not close either: the list's `onBuy` and `onDelete` call `closePopup` themselves
 * before they start.
 */
interface QuestionProps extends PopupProps {
  onConfirm: () => void;
}

/** How memories and their slots work. */
export function MemoryIntroPopup({ visible, onClose, slots }: PopupProps & { slots?: MemorySlots }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Any other group, or no user at all, gets the plain wording of A.
  const byLevel = useAppSelector(({ user }) => user.user?.memory_group === 'B');
  // The fallback applies to undefined alone, so a cost of 0 would be shown as 0.
  const { memoryCost = USUAL_COST, slotNumShow } = slots ?? {};
  // `slotNumShow` may be one number or a list by level. A 30 stays 30, while a list gives 15 here,
  // which does no harm because B reads the list itself.
  const memSlot = typeof slotNumShow === 'number' ? slotNumShow : USUAL_SLOTS;
  // Both sets of texts must have `title`, `button` and `label1`, which are looked up through this
  // prefix; the rest is named in full in its own branch.
  const texts = byLevel ? 'memory.popupConfigB' : 'memory.popupConfigA';
  const rule = [theme.font.font14, theme.fontColor.color6, styles.rule];
  // In B the localized levels and the numbers are paired by index, so both must keep the same
  // order. Without a list the rows still appear, with the numbers left blank.
  return (
    <Dialog
      visible={visible}
      onClose={onClose}
      title={localize(`${texts}.title`)}
      buttons={[{ title: localize(`${texts}.button`), onPress: onClose }]}
    >
      <Font style={rule}>{localize(`${texts}.label1`)}</Font>
      {byLevel ? (
        <>
          <Font style={rule}>{localize('memory.popupConfigB.label2')}</Font>
          <View style={[styles.levels, theme.background.background6]}>
            {localize('memory.popupConfigB.options').map(({ label }, index) => (
              <View key={label} testID="memory-level" style={styles.level}>
                <Font style={theme.font.font14}>{label}</Font>
                <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}>
                  {Array.isArray(slotNumShow) ? slotNumShow[index] : ''}
                </Font>
              </View>
            ))}
          </View>
          <Font style={rule}>{localize('memory.popupConfigB.label3', { MYCODE: memoryCost })}</Font>
        </>
      ) : (
        <Font style={rule}>{localize('memory.popupConfigA.label2', { memSlot, memoryCost })}</Font>
      )}
    </Dialog>
  );
}

export function BuyMemorySlotPopup(props: QuestionProps & { roleName: string; memoryCost?: number }) {
  // The button below is disabled once `visible` is off, so a late tap on a closing dialog cannot
  // buy a second time. Until a cost is known, the usual one is shown.
  const { visible, onClose, onConfirm, roleName, memoryCost = USUAL_COST } = props;
  const localize = useLocalize();
  return (
    <Dialog visible={visible} onClose={onClose} onCloseMark={onClose}>
      <Question text={localize('memory.buyMemoryToast.label', { MYCODE: roleName })} />
      <View style={styles.paid}>
        <Button title={localize('memory.buyMemoryToast.button')} disabled={!visible} onPress={onConfirm} />
        <PriceTag cost={memoryCost} />
      </View>
    </Dialog>
  );
}

export function MemoryDeleteToast({
  visible,
  onClose,
  onConfirm,
  roleName,
}: QuestionProps & { roleName: string }) {
  // The quiet button, the close mark and `onClose` all leave the memory alone; a single button
  // confirms.
  const localize = useLocalize();
  return (
    <Dialog
      visible={visible}
      onClose={onClose}
      onCloseMark={onClose}
      buttons={[
        { title: localize('memory.deleteToast.button2'), kind: 'quiet', onPress: onClose },
        { title: localize('memory.deleteToast.button1'), onPress: onConfirm },
      ]}
    >
      <Question text={localize('memory.deleteToast.label', { MYCODE: roleName })} />
    </Dialog>
  );
}

/** Before a changed text is dropped. */
export function MemoryRemainToast(props: { visible: boolean; onLeave: () => void; onStay: () => void }) {
  // Here closing means leaving: the mark and `onClose` both drop the changed text, and the second
  // button is the one way to stay. Swapping these would alter what a dismissal does to the user's
  // words.
  const { visible, onLeave, onStay } = props;
  const localize = useLocalize();
  return (
    <Dialog
      visible={visible}
      onClose={onLeave}
      onCloseMark={onLeave}
      buttons={[
        { title: localize('memory.remainToast.button1'), kind: 'quiet', onPress: onLeave },
        { title: localize('memory.remainToast.button2'), onPress: onStay },
      ]}
    >
      <Question text={localize('memory.remainToast.label1')} />
    </Dialog>
  );
}

/** The text of a dialog without a title; it begins below the close mark. */
function Question({ text }: { text: string }) {
  // Its top margin of 18 is what keeps the text clear of the close mark.
  const { theme } = useTheme();
  return <Font style={[theme.font.font16, styles.question]}>{text}</Font>;
}

const styles = StyleSheet.create({
  rule: { lineHeight: 21 },
  levels: { paddingHorizontal: 16, paddingVertical: 12, gap: 8, borderRadius: 12 },
  level: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  question: { marginTop: 18, textAlign: 'center', lineHeight: 24 },
  paid: { marginTop: 18 },
});
