/** A character as every list of characters carries it. */
export interface RoleCard {
  id: string;
  role_name: string;
  /** Stored path; the `_full` one is the address to show. */
  role_avatar?: string;
  role_avatar_full?: string;
  introduction?: string;
  creator_id?: string;
  creator_name?: string;
  tag?: string[];
  /** Not empty when the character has a voice. */
  voice_id?: string;
  show_recommend?: boolean;
  /** Counts come ready to show. */
  total_messages_string?: string;
  chat_num?: number | string;
  role_status?: string;
  /** Waits for its review. */
  is_pending?: boolean;
  /** Stands for all drafts of the user. */
  is_draft?: boolean;
  creator_recommend?: string;
}

/** A character in full. A private, banned or deleted one comes to others than its maker as a `RoleCard`. */
export interface RoleDetail extends RoleCard {
  role_avatar_full_list?: string[];
  like_num?: number | string;
  collect_status?: string;
  created_time?: string;
  role_desc?: string;
  creator_note?: string;
  /** Greeting, with the placeholders `{{user}}` and `{{char}}`. */
  first_message?: string;
  back_story?: string;
  voice_url?: string;
  public_info?: string;
  similar_roles?: RoleCard[];
  gender?: string;
  background_url?: string;
}

export interface Banner {
  id: string;
  title?: string;
  img_url?: string;
  /** A route, or the address of a page outside of the app. */
  link?: string;
  type?: string;
}

/** A character that the user keeps. */
export interface FavoriteRole {
  role_id: string;
  role_avatar_full?: string;
  role_name?: string;
}

/** A character that sees and answers the user's posts, or could. */
export interface ConnectionRole {
  id: string;
  role_name: string;
  role_avatar_full: string;
  introduction: string;
  total_score: number;
  isSuggested?: boolean;
}
