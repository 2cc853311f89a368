import { useLocalize } from '@/i18n/use-localize';

import { KINDS } from './dream-look';

/** Title and pictures of a kind; nothing for one that this version of the app does not know. */
export function useDreamKind(id: string | undefined) {
  const row = useLocalize()('dream.dream_types').find((kind) => kind.id === id);
  return row && { ...row, ...KINDS[row.id] };
}
