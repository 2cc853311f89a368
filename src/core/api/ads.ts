import { get, post } from '../endpoint';

export const getAdConfigV2 = get<{ data?: object; config?: object }>('/api/app/common/new-ad-config');
/** Tells the makers that an advertisement failed. */
export const sendAdErrorApi = post<{ msg: string }>('/api/app/common/sendAdError');
