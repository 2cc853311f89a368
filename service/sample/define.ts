import { stableId } from './stable-id';
import type { SampleRole } from './types';

type Written = Omit<SampleRole, 'id' | 'role_status' | 'pictures' | 'voice_id' | 'show_recommend'> &
  Partial<Pick<SampleRole, 'role_status' | 'voice_id' | 'show_recommend'>>;

/**
 * `name` is that of its portrait in `draw/portraits.ts`, which `draw/render.ts` turns into files. A character with
 * several pictures has "name-2", "name-3" ... too.
 */
export const define = (name: string, role: Written, pictures = 1): SampleRole => ({
  id: stableId(`character ${name}`),
  role_status: 'public',
  voice_id: '',
  show_recommend: false,
  pictures: Array.from({ length: pictures }, (_, index) => `${name}${index ? `-${index + 1}` : ''}.jpg`),
  ...role,
});
