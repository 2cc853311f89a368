import type { Area } from './area';
import { account } from './areas/account';
import { chat } from './areas/chat';
import { chatExtras } from './areas/chat-extras';
import { chatRows } from './areas/chat-rows';
import { collectionList } from './areas/collections';
import { connections } from './areas/connections';
import { conversationList } from './areas/conversations';
import { creators } from './areas/creators';
import { discovery } from './areas/discovery';
import { innerThoughts } from './areas/inner-thoughts';
import { messageActions } from './areas/messages';
import { notifications } from './areas/notices';
import { personaList } from './areas/personas';
import { profile } from './areas/profile';
import { prompts } from './areas/prompts';
import { rewards } from './areas/rewards';
import { startUp } from './areas/start-up';
import { store } from './areas/store';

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
  collectionList,
  innerThoughts,
  connections,
];
