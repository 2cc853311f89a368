/*
 * Offers two ways to share a character from a bottom sheet. One builds an ID card payload, closes
 * the sheet and opens a modal with it; the other copies a link, passes it to the system's share
 * dialog and closes the sheet when that is done. Both send their event first, so it counts the
 * choice and not the outcome. Visibility belongs to the caller, and the sheet can only ask for a
 * change through onClose.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { CHARACTERDETAIL_SHARE_IDCARD, CHARACTERDETAIL_SHARE_LINK } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { IdCardIcon, LinkIcon } from '@/icons/discovery-icons';
import type { IconProps } from '@/icons/icon';
import { settings } from '@/platform/settings';
import { shareText } from '@/platform/share';
import { useTheme } from '@/theme/theme-provider';
import { openIdCardModal } from '@/ui/id-card/open-id-card';
import { buildIdCardPayload } from '@/ui/id-card/payload';
import { Pullable, Sheet } from '@/ui/popups/sheet';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';
import { useCopy } from '@/ui/use-copy';

import { characterParams } from '../cards/card-source';
import type { RoleRecord } from './role-record';

interface ShareSheetProps {
  role: RoleRecord;
  visible: boolean;
  onClose: () => void;
}

/** Passes a character on, as a card or as a link. */
export function ShareSheet({ role, visible, onClose }: ShareSheetProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { toClipboard } = useCopy({});
  // The link goes through run because its work lasts until the share dialog is finished; the ID
  // card option does its work at once and is called directly.
  const [, run] = useBusy();

  // Closes the sheet before it opens the modal, so the two are not asked for at the same time. If
  // no payload can be built, the sheet still closes and nothing follows.
  const shareIdCard = () => {
    void triggerEvent(CHARACTERDETAIL_SHARE_IDCARD, characterParams(role));
    const data = buildIdCardPayload(role);
    onClose();
    // The const assertion keeps source as the literal 'characterdetail' instead of widening it to
    // string.
    const meta = { roleId: role.id, roleName: role.role_name, source: 'characterdetail' } as const;
    if (data) openIdCardModal({ data, meta });
  };
  const shareLink = async () => {
    void triggerEvent(CHARACTERDETAIL_SHARE_LINK, characterParams(role));
    // For role r1 the part after the host is /chat/r1?isShare=true.
    const link = `${settings.webHost}/chat/${role.id}?isShare=true`;
    // Not awaited, so the share dialog need not wait for the clipboard, and the copy is asked for
    // even if the dialog is then dismissed.
    void toClipboard(link);
    // The system passes on nothing but the text, so the link stands in it. Whoever cancels has shared nothing.
    const message = localize('role.shareMessage', { name: role.role_name ?? '' });
    // Message and link stand on separate lines. The catch swallows any rejection, so the sheet
    // closes after a failure as it does after a success.
    await shareText(`${message}\n${link}`, localize('role.shareTitle')).catch(() => {});
    onClose();
  };

  return (
    <Sheet visible={visible} onClose={onClose} height="32%" style={styles.sheet}>
      <Pullable onClose={onClose} style={styles.content}>
        <Font accessibilityRole="header" style={[theme.font.font16, theme.fontWeight.semibold]}>
          {localize('role.shareBy')}
        </Font>
        <View style={styles.options}>
          <Option Icon={IdCardIcon} label={localize('role.shareButton.labelIDCard')} onPress={shareIdCard} />
          <Option
            Icon={LinkIcon}
            label={localize('role.shareButton.labelLink')}
            onPress={() => run(shareLink)}
          />
        </View>
      </Pullable>
    </Sheet>
  );
}

interface OptionProps {
  /**
   * A component and not a finished element, so Option sets size and colour itself and both tiles
   * look alike.
   */
  Icon: ComponentType<IconProps>;
  label: string;
  onPress: () => void;
}

function Option({ Icon, label, onPress }: OptionProps) {
  const { theme } = useTheme();
  return (
    <Press onPress={onPress} style={styles.option}>
      <View style={[styles.tile, { backgroundColor: theme.colors.brandSoft }]}>
        <Icon width={48} height={48} color={theme.colors.brand} />
      </View>
      <Font style={theme.font.font14}>{label}</Font>
    </Press>
  );
}

/**
 * The minimum height backs up the 32 percent asked for above: of 700 points that would be 224, too
 * little against 240.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 240 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  options: { flexDirection: 'row', gap: 40 },
  option: { alignItems: 'center', gap: 8 },
  tile: { width: 96, height: 96, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
