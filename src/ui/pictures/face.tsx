import { fillAvatar } from '@/core/default-avatar';

import { Avatar } from './avatar';

export const FACE = 34;

/** A round avatar; without an address it shows the default one. */
export const Face = ({ address, size = FACE }: { address: string | undefined; size?: number }) => (
  <Avatar
    source={{ uri: fillAvatar(address) }}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
