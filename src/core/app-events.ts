/** A character has written a new page of the diary of one conversation. */
export interface DiaryUpdateEvent {
  conv_id: string;
  role_id: string;
  role_name: string;
  role_avatar_full?: string;
  toast_string?: string;
  /** The day of the page. */
  year: number;
  month: number;
  day: number;
}

/** An inner thought that the user has rewritten. */
export interface ThoughtEdit {
  editMsgId: string;
  /** Index of the variant. */
  editIdx: number;
  userInput: string;
}

/** Small messages between screens that do not know each other: "the drafts changed, load again". */
export interface AppEvents {
  clear_chat_diary: unknown;
  'connection-refresh': unknown;
  'forum-content-loaded': undefined;
  'forum-created': undefined;
  'forum-lists-refresh': { forumId: string; topic: string };
  'forum-notes-refresh': undefined;
  'foryou-refresh': unknown;
  'inner-thoughts-refresh': ThoughtEdit | undefined;
  'memory-refresh': unknown;
  'new-chat': unknown;
  /** The connection is back, and what the socket would have told meanwhile is unknown. */
  'news-missed': undefined;
  'persona-refresh': unknown;
  'post-add-comment': { postId: string; content: string; time_string: string };
  'post-comment-delete': { postId: string; postCommentId: string };
  'post-delete': { postId: string };
  'post-refresh': unknown;
  'post-scroll': { id: string };
  'post-update-input': { text: string };
  'refresh-chat': unknown;
  /** A draft or a character of the user's own was saved, or a draft deleted. */
  'refresh-drafts': undefined;
  'refresh-persona': unknown;
  refresh_chat_diary: DiaryUpdateEvent;
  refresh_chat_history: Pick<DiaryUpdateEvent, 'conv_id'> & { is_read: boolean };
  'reset-chat': unknown;
  'update-reward-status': { submissionId: string; rewardStatus: 'claimed' };
  'update-role': { id: string; role_name: string; role_avatar_full: string };
}

type Listener = (payload: never) => void;

const listeners = new Map<keyof AppEvents, Set<Listener>>();

export const appEvents = {
  on<Name extends keyof AppEvents>(name: Name, listener: (payload: AppEvents[Name]) => void): () => void {
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(listener as Listener));
    return () => void all.delete(listener as Listener);
  },
  emit<Name extends keyof AppEvents>(
    name: Name,
    ...payload: undefined extends AppEvents[Name] ? [payload?: AppEvents[Name]] : [payload: AppEvents[Name]]
  ) {
    // A copy: a listener may take itself out while it runs.
    for (const listener of [...(listeners.get(name) ?? [])]) listener(payload[0] as never);
  },
};
