import Volume from 'lucide/dist/esm/icons/volume-2.mjs';

import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';
import { fromLucide } from '@/icons/picture';

const volume = fromLucide(Volume, [2, 4, 22, 20]);

/** A character with a voice. */
export const IconVoice1 = icon({ grid: 12, size: 34, color: '#5e5e5e', picture: volume, line: 1 });
export const TrashIcon = icon({ grid: 18, size: 34, color: '#5e5e5e', picture: lucide.trash, line: 1.5 });
export const IconCollectBefore = icon({
  grid: 24,
  size: 24,
  color: '#5e5e5e',
  picture: lucide.bookmark,
  line: 2,
  margin: 2,
});
export const IconCollectAfter = icon({
  grid: 24,
  size: 24,
  color: '#5e5e5e',
  picture: lucide.bookmark,
  margin: 3,
});
export const IconClock = icon({
  grid: 20,
  size: 20,
  color: '#5e5e5e',
  picture: lucide.clock3,
  line: 1.6,
  margin: 1,
});
/** Unfinished characters. */
export const DraftLogo = icon({ grid: 16, size: 16, color: 'black', picture: lucide.inbox, line: 1.3 });
