import { balance } from '../rules/ledger';
import { table, type State } from '../state';

/** The app's record of a user; also of a creator who never signed in. */
export interface User {
  id: string;
  user_email: string;
  user_name: string;
  /** 1 female, 2 male, 3 others. */
  user_gender: number | string;
  age: number;
  /** Stored path of the picture. */
  user_avatar: string;
  user_intro: string;
  user_prompt: string;
  user_status: 'authenticated' | 'banned' | 'deleted';
  register_at: string;
  meal_status: 'none' | 'standard' | 'pro' | 'ultra';
  invite_code: string;
  be_invite_code: string;
  app_version: string;
  /** The device's language, and the one chosen in the app. */
  language: string;
  app_language: string;
  device: string;
  timezone: string;
  /** Preferred genders of characters. */
  interest_gender: number[];
  /** Where the device's notices go, and the session that said so. */
  push_token: string;
  push_session?: string;
  /** Followers that a sample creator has besides those in `follows`. */
  outside_followers: number;
  /** Test groups: "B" and "C" turn variants on. */
  user_group: string;
  newyear_group: string;
  pay_group: string;
  msg_group: string;
  dream_group: string;
  memory_group: string;
  phone_group: string;
  chat_ad_group: string;
  enter_chat_group: string;
}

/** Users state genders as numbers; characters and personas have them as words. */
export const GENDER_WORDS: Record<number | string, 'Female' | 'Male' | 'Others'> = {
  1: 'Female',
  2: 'Male',
  3: 'Others',
};

export const users = table<User>('users');

export const emailUser = (state: State, email: string) =>
  [...users(state).values()].find((user) => user.user_email === email);

export function newUser(fields: Pick<User, 'id' | 'user_name' | 'register_at'> & Partial<User>): User {
  return {
    user_email: '',
    user_gender: '',
    age: 0,
    user_avatar: '',
    user_intro: '',
    user_prompt: '',
    user_status: 'authenticated',
    meal_status: 'none',
    invite_code: fields.id.replace(/-/g, '').slice(0, 8).toUpperCase(),
    be_invite_code: '',
    app_version: '',
    language: '',
    app_language: '',
    device: '',
    timezone: '',
    interest_gender: [],
    push_token: '',
    outside_followers: 0,
    user_group: '',
    newyear_group: '',
    pay_group: '',
    msg_group: '',
    dream_group: '',
    memory_group: '',
    phone_group: '',
    chat_ad_group: '',
    enter_chat_group: '',
    ...fields,
  };
}

/** What users may know of themselves. */
export function userReply(
  user: User,
  { state, picture }: { state: State; picture: (path: string) => string },
) {
  const { push_token: _, push_session: __, interest_gender: ___, ...own } = user;
  return { ...own, user_avatar_full: picture(user.user_avatar), messages: balance(state, user.id) };
}

/** Who follows whom, under "follower>followed". */
export const follows = table<{ userId: string; targetId: string; at: number }>('follows');

export const followers = (state: State, { id, outside_followers }: User) =>
  outside_followers + [...follows(state).values()].filter((row) => row.targetId === id).length;

/** Who wants to see nothing of whom, under "user>blocked". */
export const blocks = table<{ userId: string; targetId: string; at: number }>('blocks');
