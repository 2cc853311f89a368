import { table } from '../state';

/** A line of somebody's notification list. */
export interface Notice {
  id: string;
  userId: string;
  type: 'System' | 'Favorites' | 'Followers';
  title: string;
  /** Words between single asterisks are highlighted. */
  content: string;
  at: number;
  is_read: boolean;
}

export const notices = table<Notice>('notices');

/** Somebody answered a post of the user. */
export interface PostNotice {
  id: string;
  userId: string;
  postId: string;
  text: string;
  at: number;
}

export const postNotices = table<PostNotice>('postNotices');
