/*
 * Holds the two popups of the interview screen: a sheet for picking another character and a dialog
 * with the rules. Both are controlled by the parent, which sets their visibility and closes them
 * through the callbacks. The sheet keeps a mark of its own and reports a candidate only on
 * confirmation.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { getAffinityLabelByScore } from '@/core/affinity';
import type { InterviewCandidate } from '@/core/api/activity-records';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Dialog } from '@/ui/popups/dialog';
import { PickerSheet } from '@/ui/popups/picker-sheet';
import { Font } from '@/ui/text/font';

import { fetchInterviewCandidates } from './interview-actions';

interface SheetProps {
  visible: boolean;
  activeValue: InterviewCandidate;
  onConfirm: (candidate: InterviewCandidate) => void;
  /**
   * Also called after a confirmation, so it must only close the sheet and not undo the choice.
   */
  onCancel: () => void;
}

export function InterviewCandidateSheet({ visible, activeValue, onConfirm, onCancel }: SheetProps) {
  const localize = useLocalize();
  // A row that was marked but not confirmed is still marked at the next opening.
  const [highlight, setHighlight] = useState<InterviewCandidate>();
  return (
    <PickerSheet
      visible={visible}
      title={localize('activityFestival.selectCharacter')}
      confirmTitle={localize('activityFestival.confirmBtn')}
      max={1}
      chosen={[highlight ?? activeValue]}
      load={fetchInterviewCandidates}
      idOf={({ role_id }) => role_id}
      rowOf={({ role_name, role_avatar_full, total_score }) => ({
        name: role_name,
        avatar: role_avatar_full,
        note: getAffinityLabelByScore(total_score, localize),
      })}
      onMark={([marked]) => setHighlight(marked)}
      onConfirm={([marked = activeValue]) => {
        // An empty selection confirms the active candidate through the default above. Clearing the
        // mark lets the next opening start from the parent's value, which would otherwise stay
        // hidden behind the old mark.
        setHighlight(undefined);
        onConfirm(marked);
        onCancel();
      }}
      onCancel={onCancel}
    />
  );
}

export function FestivalPopup({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { theme } = useTheme();
  // This key holds a group of texts, so the result is taken apart as an object.
  const { title, content, button } = useLocalize()('activityFestival.rules');
  return (
    <Dialog visible={visible} onClose={onClose} title={title} buttons={[{ title: button, onPress: onClose }]}>
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.rules]}>{content}</Font>
    </Dialog>
  );
}

const styles = StyleSheet.create({ rules: { lineHeight: 22 } });
