/** What others see of a user. */
export interface CreatorProfile {
  id: string;
  user_name?: string;
  user_avatar_full?: string;
  user_intro?: string;
  user_status?: string;
  /** "follow" when the asking user follows this one. */
  follow_status?: string;
  follow_num?: number;
  characters?: number;
}

/** A row of the followed creators, and of those worth following. */
export interface CreatorRow {
  id?: string;
  creator_id: string;
  creator_name?: string;
  creator_avatar_full?: string;
  follower_num_string?: string;
  character_num_string?: string;
  is_followed?: boolean;
}

export interface CreatorRankEntry {
  id: string;
  user_name?: string;
  user_avatar_full?: string;
  rank_str?: string;
  rank_change_type?: string;
  rank_change?: number | string;
  chat_num_str?: string;
  role_num_str?: string;
  follower_num_str?: string;
}
