import type { Answer } from './answer';
import { account } from './areas/account';
import { messageActions } from './areas/messages';
import { notifications } from './areas/notices';
import { personaList } from './areas/personas';
import { profile } from './areas/profile';
import { startUp } from './areas/start-up';
import { creators } from './areas/creators';
import { chat } from './areas/chat';
import { chatExtras } from './areas/chat-extras';
import { conversationList } from './areas/conversations';
import { chatRows } from './areas/chat-rows';
import { connections } from './areas/connections';
import { keepsakes } from './areas/keepsakes';
import { discovery } from './areas/discovery';
import { prompts } from './areas/prompts';
import { rewards } from './areas/rewards';
import { store } from './areas/store';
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
  store,
  rewards,
  chat,
  messageActions,
  chatExtras,
  personaList,
  conversationList,
  chatRows,
  keepsakes,
  connections,
];
