/*
 * Two popups for submitting a character: a sheet to pick one of the user's own, and a notice to
 * read beforehand. Both are controlled from outside: the caller holds `visible` and has to change
 * it when a callback comes.
 */
import { StyleSheet } from 'react-native';

import { currentUserId } from '@/actions/user';
import { searchMyRolesApi } from '@/core/api/role';
import type { RoleCard } from '@/core/api/role-records';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { countedPage } from '@/ui/lists/counted-page';
import { Dialog } from '@/ui/popups/dialog';
import { PickerSheet } from '@/ui/popups/picker-sheet';
import { Font } from '@/ui/text/font';

const PAGE_SIZE = 10;

/**
 * One `paging` object serves both the request and `countedPage`, so the two cannot disagree on the
 * page size. A refused request gives undefined, which differs from an accepted page without rows.
 */
async function loadMyRoles(page: number, searchContent: string) {
  const paging = { page, pageSize: PAGE_SIZE };
  const { code, data } = await searchMyRolesApi({ userId: currentUserId(), ...paging, searchContent });
  return code === 0 ? countedPage(paging, data?.items, data?.total) : undefined;
}

interface PickerProps {
  visible: boolean;
  title?: string;
  placeholderText?: string;
  /** Gets nothing when no row is marked. */
  onConfirm: (role: RoleCard | undefined) => void;
  onCancel: () => void;
}

/**
 * The general sheet works with lists, this one with a single role: `max` is 1, and the first of
 * the confirmed rows is passed on, which is undefined for an empty list. `visible` and `onCancel`
 * go through in `rest`.
 */
export const MyRolePickerSheet = ({ title = '', placeholderText, onConfirm, ...rest }: PickerProps) => (
  <PickerSheet<RoleCard>
    {...rest}
    title={title}
    searchPlaceholder={placeholderText}
    max={1}
    chosen={[]}
    load={loadMyRoles}
    idOf={({ id }) => id}
    rowOf={(role) => ({ name: role.role_name, avatar: role.role_avatar_full, text: role.introduction })}
    onConfirm={([role]) => onConfirm(role)}
  />
);

/** Tells what a recommendation means for a character. Every way of closing it counts as having read it. */
export function SubmitToast({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { theme } = useTheme();
  const texts = useLocalize()('customActivity.recommendToast');
  // Both buttons, the closing mark and the back action share `onClose`, so the caller cannot tell
  // them apart. The lines serve as their own keys and must differ from each other.
  return (
    <Dialog
      visible={visible}
      title={texts.title}
      onBack={onClose}
      onCloseMark={onClose}
      buttons={[
        { title: texts.button2, kind: 'quiet', onPress: onClose },
        { title: texts.button1, onPress: onClose },
      ]}
    >
      {[texts.label1, texts.label2, texts.label3].map((line) => (
        <Font key={line} style={[theme.font.font14, theme.fontColor.color6, styles.line]}>
          {line}
        </Font>
      ))}
    </Dialog>
  );
}

const styles = StyleSheet.create({ line: { lineHeight: 21 } });
