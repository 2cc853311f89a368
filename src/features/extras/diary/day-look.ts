/*
 * Chooses the icon, tint and text colour for one calendar day from its marker type and its place
 * relative to today. It keeps no state: the same input gives the same look.
 */
import type { DiaryDayMarker } from '@/core/api/diary';
import type { ThemeTokens } from '@/theme/tokens';
import { IconDaySpecial2, IconLockedDay, IconNormalDay } from '@/ui/diary-icons';

import type { DateRange } from './days';

interface DayLook {
  /** Lies behind the number, in the colour `tint`. */
  Icon?: typeof IconNormalDay;
  /**
   * Left out for the special day, whose icon is then given no colour.
   */
  tint?: string;
  ink: { color: string };
  isBold?: boolean;
}

/** How a day of the calendar is drawn. */
export function dayLook(
  range: DateRange,
  type: DiaryDayMarker['type'] | undefined,
  theme: ThemeTokens,
): DayLook {
  const { color1, color5, color8, color34, color35, color36 } = theme.fontColor;
  const isToday = range === 'today';
  // A future day is treated as if it had no marker: even with type 'normal' it ends in the default
  // branch, a plain number without an icon.
  switch (range === 'future' ? undefined : type) {
    case 'not_unlockable':
      return { ink: isToday ? color1 : color34 };
    case 'locked':
      return isToday
        ? { Icon: IconLockedDay, tint: color35.color, ink: color8 }
        : { Icon: IconLockedDay, tint: color36.color, ink: color5 };
    case 'normal':
      return isToday
        ? { Icon: IconNormalDay, tint: '#F0849D', ink: color8, isBold: true }
        : { Icon: IconNormalDay, tint: theme.colors.brandSoft, ink: color1, isBold: true };
    case 'special':
      return { Icon: IconDaySpecial2, ink: color8, isBold: true };
    default:
      return { ink: color34 };
  }
}
