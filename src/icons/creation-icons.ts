/*
 * Declares two black line icons on a grid of 20, for deleting and for an introduction, through the
 * shared icon function.
 */
import * as drawn from '@/icons/drawn-pictures';
import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';

export const DeleteLogo = icon({ grid: 20, color: 'black', picture: lucide.trash, line: 1.6, opacity: 0.55 });
export const IntroIcon = icon({ grid: 20, color: 'black', picture: drawn.openBook, line: 1.6 });
