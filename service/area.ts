import type { Service } from './context';
import type { Answer, Call } from './http/answer';

/** A call of the test door: takes the JSON body, gives the JSON reply. */
export type DoorCall = (body: Record<string, unknown>, service: Service, call: Call) => unknown;

/** One subject of the backend: its handlers, and what tests can do with it. */
export interface Area {
  answers: Answer[];
  /** Kinds of the test door's `seed`. */
  seeds?: Record<string, DoorCall>;
  /** Further calls of the test door. */
  door?: Record<string, DoorCall>;
}
