import { get } from '../endpoint';

export const getAdConfigV2 = get<{ data?: object }>('/api/app/common/new-ad-config');
