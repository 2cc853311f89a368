import type { Items } from '@/core/api/fields';
import type { ApiResponse } from '@/core/endpoint';

import type { Page } from './use-paged-list';

/** What `usePagedList` wants of a reply that carries `items`; nothing of a failed one. */
export const pageOfReply = <Row>(
  { code, data }: ApiResponse<Partial<Items<Row>> | null>,
  ended = false,
): Page<Row> | undefined => (code === 0 ? { items: data?.items ?? [], ended } : undefined);
