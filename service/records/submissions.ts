import { table } from '../state';

/** A link or a character, sent in for a task or an event. */
export interface Submission {
  id: string;
  userId: string;
  /** The key of its activity page. */
  taskType: string;
  status: 'In review' | 'Approved' | 'Rejected';
  /** In hearts, as configured when it was sent. */
  reward: number;
  post?: { link: string; views: string };
  role?: { id: string; name: string };
  /** Stored paths, by the key of their upload block. */
  pictures: Record<string, string>;
  at: number;
}

/** Oldest first. */
export const submissions = table<Submission>('submissions');
