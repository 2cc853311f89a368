import { stickers, type StickerName } from '@/icons/stickers';

import { Drawing } from './drawing';

/** A small thing in colour: a gift, an app of the phone, a pack of hearts. */
export function Sticker({ name, size = 64 }: { name: StickerName; size?: number }) {
  return <Drawing layers={stickers[name]} grid={64} size={size} />;
}
