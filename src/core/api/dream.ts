import { post } from '../endpoint';

export interface DreamRecord {
  id: string;
  /** In the history and the detail, missing until the dream's text is written. */
  dream_type?: string;
  /** Passages between double asterisks are highlights. */
  content?: string;
  /** Ready to show. */
  time?: string;
  created_at?: string;
}

/** How often each kind is drawn. */
export const DREAM_CARD_APPEAR_PERCENT = {
  purelove: 30,
  memory: 20,
  future: 20,
  otherworld: 20,
  passionate: 10,
};
export type DreamKind = keyof typeof DREAM_CARD_APPEAR_PERCENT;

/** In each conversation. */
export const DREAM_FREE_PLAY_NUM = 3;
/** Before any discount. */
export const DREAM_PLAY_COST = 30;

export const checkDreamFreeApi = post<{ convId: string }, { freeLeft: number }>(
  '/api/go/dream/check_dream_free',
);
/** The dream that was caught but never written; without an `id` when there is none. */
export const getAbnormalDreamApi = post<{ convId: string }, Partial<DreamRecord>>(
  '/api/go/dream/get_abnormal_dream',
);
export const catchDreamApi = post<{ convId: string }, Partial<DreamRecord> & { remains?: number }>(
  '/api/go/dream/catch_dream',
);
export const generateDreamApi = post<{ dreamId: string }>('/api/go/dream/generate_dream');
export const getDreamDetailApi = post<{ dreamId: string }, DreamRecord>('/api/go/dream/get_dream_detail');
export const getDreamListApi = post<
  { convId: string; page: number; pageSize: number },
  { items?: DreamRecord[] }
>('/api/go/dream/get_dream_list');
