/*
 * Draws the rows of the profile tab that lead to other pages. The user's `meal_status` in the
 * store decides the first one: a plan with a look of its own gets the card, anything else the row
 * with the heart balance. Both end in `toConsume`, so they open the same page with the same tags.
 * The plain rows share one layout, `Entry`.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { CREATORCENTER_CLICK, MYHEART_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { MESSAGE_SOURCE, PAY_ENTRY } from '@/core/pay-tags';
import { useLocalize } from '@/i18n/use-localize';
import type { IconProps } from '@/icons/icon';
import { Icon419, Icon421, Icon429 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { HeartAmount } from '@/ui/heart-amount';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';

import { isPlan, PlanCard } from './plan-card';

const toConsume = () => openPage('/messages', { from: PAY_ENTRY.type4, source: MESSAGE_SOURCE.profile });

function openCreatorCenter() {
  // The event is not awaited, so a slow or failing report does not hold up the page change.
  void triggerEvent(CREATORCENTER_CLICK, { source: 'my' });
  openPage('/creator-center');
}

/** The ways to the hearts page, by the plan's card or the balance, and to the creator center. */
export function Entries() {
  const localize = useLocalize();
  // Undefined until the user is in the store; `isPlan` refuses that as it refuses an unknown
  // status, so the balance row shows meanwhile.
  const plan = useAppSelector(({ user }) => user.user?.meal_status);
  return (
    <>
      {isPlan(plan) ? <PlanCard plan={plan} onPress={toConsume} /> : <HeartsBalanceRow />}
      <Entry Icon={Icon429} title={localize('profile.creatorCenter')} onPress={openCreatorCenter} />
    </>
  );
}

function HeartsBalanceRow() {
  const localize = useLocalize();
  const hearts = useAppSelector(({ user }) => user.user?.messages ?? 0);
  // One dot stands for two flags: it goes out only when both the task and the store flag are off.
  const hasDot = useAppSelector(({ redDot }) => redDot.taskRedDot || redDot.storeRedDot);
  // The click is reported only from this row; the plan card calls `toConsume` directly.
  const open = () => {
    void triggerEvent(MYHEART_CLICK);
    toConsume();
  };
  return (
    <Entry Icon={Icon419} title={localize('profile.myMessages.label')} onPress={open}>
      <HeartAmount amount={hearts} size={16} />
      {hasDot && <RedDot dotStyle={styles.dot} />}
    </Entry>
  );
}

interface EntryProps {
  Icon: ComponentType<IconProps>;
  title: string;
  onPress: () => void;
  /**
   * Placed between the title and the closing icon; the title takes the free width and so pushes
   * them to the right edge.
   */
  children?: ReactNode;
}

function Entry({ Icon, title, onPress, children }: EntryProps) {
  const { theme } = useTheme();
  return (
    <Press onPress={onPress} style={[styles.entry, theme.background.background1]}>
      <Icon width={24} height={24} color={theme.colors.brand} />
      <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.title]}>{title}</Font>
      {children}
      <Icon421 width={20} height={20} color={theme.colors.muted} />
    </Press>
  );
}

const styles = StyleSheet.create({
  entry: {
    minHeight: 48,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  title: { flex: 1, paddingLeft: 4 },
  dot: { top: 6, right: 8 },
});
