/*
 * Renders an `IconButton` around a fixed 20 by 20 icon with a localized spoken label; press
 * handling and style pass through from the caller.
 */
import type { ComponentProps } from 'react';

import { useLocalize } from '@/i18n/use-localize';
import { Icon66 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { IconButton } from './button';

interface MoreButtonProps extends Pick<ComponentProps<typeof IconButton>, 'onPress' | 'style'> {
  /** The row's name, for a screen reader. */
  about?: string;
  color?: string;
}

/** The three dots that open a menu. */
export function MoreButton({ about, color, ...rest }: MoreButtonProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // An empty `about` counts as missing, so the label falls back to the general wording.
  const label = about ? localize('common.spoken.moreAbout', { name: about }) : localize('common.spoken.more');
  return (
    <IconButton label={label} {...rest}>
      <Icon66 width={20} height={20} color={color ?? theme.colors.muted} />
    </IconButton>
  );
}
