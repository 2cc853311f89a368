import type { ListPlace } from './list-place';
import type { ChatPage } from './page-state';

export type ChatIds = { userId: string; roleId: string; convId: string };

/** A request and where it was made. */
export interface Binding extends ChatIds {
  roleName: string;
  /** The user who made the request has not signed out since. */
  isSignedIn: () => boolean;
  /** The page still shows that conversation and has not loaded it anew. */
  isOpen: () => boolean;
}

/** What the steps (load, send, delete, ...) need of `ChatSession`. It imports them, so they cannot import it. */
export interface StepSession {
  readonly roleId: string;
  convId: string;
  isLoadingOlder: boolean;
  isAskingPersona: boolean;
  readonly page: ChatPage;
  readonly list: ListPlace;
  setPage: (fields: Partial<ChatPage>) => void;
  chatIds: () => ChatIds;
  bind: (options?: { anew?: boolean }) => Binding;
  fetchData: (silent?: boolean) => Promise<void>;
  reloadIfOpen: (convId: string) => Promise<void>;
  focusInput: () => void;
}
