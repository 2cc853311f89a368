/*
 * Collects the subjects of the backend into the one list from which the service takes its
 * handlers, jobs, sample rows and test calls. Each entry is an `Area` from a module of its own, so
 * a new subject needs both its import and its place in the list; with the import alone its
 * endpoints have no handler. The order matters where the sample rows of one area refer to those of
 * another.
 */
import type { Area } from './area';
import { account } from './areas/account';
import { bannerEvents } from './areas/banner-events';
import { chat } from './areas/chat';
import { chatExtras } from './areas/chat-extras';
import { chatRows } from './areas/chat-rows';
import { collectionList } from './areas/collections';
import { connections } from './areas/connections';
import { conversationList } from './areas/conversations';
import { creation } from './areas/creation';
import { creatorReports } from './areas/creator-reports';
import { creators } from './areas/creators';
import { diary } from './areas/diary';
import { discovery } from './areas/discovery';
import { dreamCards } from './areas/dreams';
import { forumPostList } from './areas/forum-posts';
import { forumList } from './areas/forums';
import { innerThoughts } from './areas/inner-thoughts';
import { streetInterviews } from './areas/interviews';
import { memoryList } from './areas/memories';
import { messageActions } from './areas/messages';
import { notifications } from './areas/notices';
import { personaList } from './areas/personas';
import { postCircle } from './areas/post-circle';
import { postComments } from './areas/post-comments';
import { postTopics } from './areas/post-topics';
import { postFeed } from './areas/posts';
import { phoneList } from './areas/phones';
import { profile } from './areas/profile';
import { prompts } from './areas/prompts';
import { rewards } from './areas/rewards';
import { startUp } from './areas/start-up';
import { store } from './areas/store';
import { submissionList } from './areas/submissions';
import { support } from './areas/support';

/**
 * An ordinary array that a test can extend with an area of its own before it starts the service.
 * An endpoint may be answered by one area only, so a handler that moves to another area has to
 * leave the old one.
 */
export const areas: Area[] = [
  account,
  profile,
  startUp,
  creators,
  creation,
  creatorReports,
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
  memoryList,
  phoneList,
  connections,
  diary,
  dreamCards,
  postFeed,
  postComments,
  postCircle,
  postTopics,
  bannerEvents,
  submissionList,
  streetInterviews,
  support,
  // After the areas whose sample rows its notices name.
  notifications,
  forumList,
  forumPostList,
];
