import type { Service } from './context';
import type { Answer, Call, UserCall } from './http/answer';
import type { Job } from './jobs';
import type { Conversation } from './records/conversations';

/** A call of the test door: takes the JSON body, gives the JSON reply. */
export type DoorCall = (body: Record<string, unknown>, service: Service, call: Call) => unknown;

/** One subject of the backend: its handlers, and what tests can do with it. */
export interface Area {
  answers: Answer[];
  /** Kinds of delayed work that its handlers `schedule`. */
  jobs?: Job<never>[];
  /**
   * Adds its rows for one person of the account picker; `chats` are that person's conversations, latest first.
   * Runs before every journey, so it has to be fast: a few rows, no files.
   */
  sample?: (call: UserCall, chats: Conversation[]) => void;
  /** Kinds of the test door's `seed`. */
  seeds?: Record<string, DoorCall>;
  /** Further calls of the test door. */
  door?: Record<string, DoorCall>;
}
