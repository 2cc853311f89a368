import { scenes, type SceneName } from '@/icons/scenes';

import { Drawing } from './drawing';

/** A small scene for an empty, failed or closed page. */
export function Illustration({ name, size = 140 }: { name: SceneName; size?: number }) {
  return <Drawing layers={scenes[name]} grid={140} size={size} />;
}
