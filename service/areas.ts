import type { Answer } from './answer';
import { account } from './areas/account';
import { notifications } from './areas/notices';
import { profile } from './areas/profile';
import { startUp } from './areas/start-up';
import { creators } from './areas/creators';
import { chat } from './areas/chat';
import { conversationList } from './areas/conversations';
import { discovery } from './areas/discovery';
import { prompts } from './areas/prompts';
import type { DoorCall } from './test-door';

/** One subject of the backend: its handlers, and what tests can do with it. */
export interface Area {
  answers: Answer[];
  /** Kinds of the test door's `seed`. */
  seeds?: Record<string, DoorCall>;
  /** Further calls of the test door. */
  door?: Record<string, DoorCall>;
}

export const areas: Area[] = [
  account,
  notifications,
  profile,
  startUp,
  creators,
  discovery,
  prompts,
  chat,
  conversationList,
];
