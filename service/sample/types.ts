import type { RoleDefinition } from '../../src/core/api/role';
import type { Manner } from '../writer/temper';

/** A character as the service seeds it. Names of fields are those of the stored record and of the replies. */
export type SampleRole = Pick<
  RoleDefinition,
  'role_name' | 'introduction' | 'creator_note' | 'public_info' | 'personality' | 'back_story'
> & {
  /** Lower-case UUID: links to a character carry nothing else. */
  id: string;
  creator_id: string;
  gender: 'Male' | 'Female' | 'Others';
  /** One to five. */
  tag: string[];
  /** Greeting, with `*actions*`, "quoted speech" and the placeholders {{user}} and {{char}}. */
  first_message: string;
  role_status: 'public' | 'private' | 'banned' | 'deleted';
  /** Names of files in `sample/pictures`, the main picture first. `sample/draw/render.ts` draws them. */
  pictures: string[];
  /** Empty: the character has no voice. */
  voice_id: string;
  chat_num: number;
  like_num: number;
  message_num: number;
  show_recommend: boolean;
  /** ISO time. */
  created_at: string;
  manner: Manner;
};

export type SampleCreator = {
  id: string;
  user_name: string;
  user_intro: string;
  user_status: 'authenticated' | 'banned' | 'deleted';
  /** Name of a file in `sample/pictures`. */
  picture: string;
  follow_num: number;
  rank_change_type: 'up' | 'down' | 'new' | 'unchanged';
  rank_change: number;
  created_at: string;
};

export type SampleBanner = {
  id: string;
  title: string;
  type: 'event_in_link' | 'event_out_link' | 'event_text' | 'event_share' | 'event_detail';
  link: string;
  picture: string;
};
