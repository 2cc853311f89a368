/** A row of the user's forums. Counts and times come as they are shown. */
export interface Forum {
  forum_id: string;
  topic: string;
  view: number | string;
  time_str: string;
}

export interface ForumTemplate {
  id: string;
  topic: string;
  description: string;
}

export interface ForumRole {
  id: string;
  name: string;
  avatar_full: string;
  introduction: string;
}

export interface ForumPersona {
  id: string;
  name: string;
  avatar_full: string;
  prompt: string;
}

/** What the editor shows of a forum. */
export interface ForumSettings {
  topic: string;
  description: string;
  persona: ForumPersona | null;
  roles?: ForumRole[];
}

/** What the editor sends. */
export interface ForumForm {
  topic: string;
  description: string;
  personaId: string;
  roleIds: string[];
  userId: string;
}

export interface ForumPostItem {
  forum_post_id: string;
  type: 'text' | 'poll';
  content: string;
  view: number | string;
  time_str: string;
}

export interface ForumPostPage {
  title: string;
  /** The same on every page, and never among `items`. */
  hotItems?: ForumPostItem[];
  items?: ForumPostItem[];
  /** Hot and new posts together. */
  total?: number;
}

/** An anonymous author has an alias for a name, and a colour in place of a picture. */
export interface ForumAuthor {
  name: string;
  avatar_full: string;
  avatar_color: string;
  is_anonymous: boolean;
  is_self: boolean;
}

export interface PollOption {
  id: string;
  text: string;
  vote_count: number;
}

export interface ForumPostDetail extends ForumAuthor {
  type: 'text' | 'poll';
  title: string;
  /** The body of a text post, the question of a poll. */
  content: string;
  time_str: string;
  is_collected: boolean;
  options?: PollOption[];
  /** The option that the user voted for; empty before the vote. */
  chosen: string;
  user_name_for_comment: string;
  user_avatar_full_for_comment: string;
}

export interface ForumComment extends ForumAuthor {
  commentId: string;
  content: string;
  /** Without the user's own like. */
  like_num_str: string;
  is_liked: boolean;
  /** Whom it answers; empty for nobody. */
  parent_name: string;
}
