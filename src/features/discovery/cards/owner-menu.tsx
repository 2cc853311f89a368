/*
 * Shows the button and menu for a character of the user's own: edit is always offered, delete and
 * share depend on the character's state. The point of the tap doubles as the open state: pressing
 * the button sets it, and closing clears it. Deleting and sharing are handed to the callbacks,
 * while editing opens its page directly.
 */
import { useState } from 'react';

import { triggerEvent } from '@/core/analytics';
import type { RoleCard } from '@/core/api/role-records';
import { ROLE_STATUS } from '@/core/codes';
import { CHAR_DELETE_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon386, Icon387, Icon388 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { MoreButton } from '@/ui/more-button';
import { AnchoredMenu, pointOf, type Point } from '@/ui/popups/anchored';

/** A recommended character stays, and it can always be passed on. */
const ownerActions = ({ creator_recommend, role_status }: RoleCard) => ({
  canDelete: !creator_recommend,
  canShare: creator_recommend === 'yes' || role_status === ROLE_STATUS.public,
});

interface OwnerMenuProps {
  item: RoleCard;
  onDelete?: (role: RoleCard) => unknown;
  onShare?: (role: RoleCard) => unknown;
}

/** What users can do with a character of their own. */
export function OwnerMenu({ item, onDelete, onShare }: OwnerMenuProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [at, setAt] = useState<Point>();
  // A private character with `creator_recommend` set to "yes" can be shared but not deleted; a
  // public one without a recommendation gets all three entries.
  const { canDelete, canShare } = ownerActions(item);
  const look = { width: 16, height: 16, color: theme.colors.text };

  const remove = {
    label: localize('profile.deleteBtn'),
    icon: <Icon386 {...look} color={theme.colors.bad} />,
    danger: true,
    // The event tells of the tap on the entry, not of a finished deletion. The callback's result
    // is passed back to whatever calls `onPress`.
    onPress: () => {
      void triggerEvent(CHAR_DELETE_CLICK);
      return onDelete?.(item);
    },
  };
  const edit = {
    label: localize('profile.editBtn'),
    icon: <Icon387 {...look} />,
    onPress: () => openPage('/ugc', { id: item.id }),
  };
  const share = {
    label: localize('profile.shareBtn'),
    icon: <Icon388 {...look} />,
    onPress: () => onShare?.(item),
  };

  return (
    <>
      <MoreButton
        onPress={(event) => setAt(pointOf(event))}
        // The finger's target reaches over the card's padding, not over its height.
        style={{ marginVertical: -12, marginRight: -8 }}
      />
      <AnchoredMenu
        at={at}
        onClose={() => setAt(undefined)}
        items={[...(canDelete ? [remove] : []), edit, ...(canShare ? [share] : [])]}
      />
    </>
  );
}
