import { storage } from '@/platform/storage';

import { KIVOTALK_USER_INFO_KEY } from './storage-keys';
import { storedJson } from './stored-json';

/** The signed-in person as the service knows them. Only `id` is certain; the rest stands as it was sent. */
export interface UserInfo {
  id: string;
  user_email?: string;
  user_name?: string;
  user_avatar?: string;
  user_avatar_full?: string;
  user_gender?: string | number;
  user_intro?: string;
  user_prompt?: string;
  age?: number;
  language?: string;
  /** The heart balance. */
  messages?: number;
  meal_status?: 'none' | 'standard' | 'pro' | 'ultra';
  /** The plan card: how far its track is filled, and its two lines. */
  percentage?: number | string;
  text?: string;
  time?: string;
  register_at?: string;
  user_status?: string;
  characters?: number;
  chats?: number;
  following_num?: number;
  follow_num?: number;
  invite_code?: string;
  be_invite_code?: string;
  app_version?: string;
  /** Which variant of an offer or a feature this person sees. */
  user_group?: string;
  newyear_group?: string;
  pay_group?: string;
  msg_group?: string;
  dream_group?: string;
  memory_group?: string;
  phone_group?: string;
  chat_ad_group?: string;
  enter_chat_group?: string;
}

/** The copy on the device, for code that runs before the store is filled or must not know the store. */
export function getCacheKivoUser(): UserInfo | null {
  const user = storedJson<UserInfo>(storage, KIVOTALK_USER_INFO_KEY);
  return user?.id ? user : null;
}

export const cacheKivoUser = (user: UserInfo) => storage.set(KIVOTALK_USER_INFO_KEY, JSON.stringify(user));
