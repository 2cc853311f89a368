import type { ChatMessage } from '../chat-lists';

/** A model that writes replies. */
export interface ChatModel {
  id: string;
  name: string;
  icon: string;
  /** Hearts for one reply. */
  cost: number | string;
  description: string;
  show_beta?: boolean;
}

/** What a user may choose for all replies. */
export interface ReplySettings {
  /** The longest reply, in the model's tokens. */
  llmMaxToken: number;
  /** How much of the conversation the model reads again. */
  historyLength: number;
}

/** Whom the user plays in a conversation; nobody without a `persona_id`. */
export interface ChatPersona {
  persona_id?: string;
  persona_name?: string;
  persona_avatar_full?: string;
}

/** One conversation of the user with a character. */
export interface RoleConversation {
  conv_id: string;
  title: string;
  time: string;
  messages_num: number;
  last_message: string;
}

/** One row of the chats tab: the latest conversation with a character. */
export interface ConversationItem {
  conv_id: string;
  role_id: string;
  role_name: string;
  role_avatar_full: string;
  role_status: string;
  is_pinned: boolean;
  is_read: boolean;
  time: string;
  last_time: string;
  last_message: string;
}

/** A conversation as it opens, begins or begins again. */
export interface ConversationReply {
  /** Oldest first. */
  chat_history?: ChatMessage[] | null;
  conv_id: string;
  total_score?: number;
  /** Null until the user has chosen. */
  enable_affinity?: boolean | null;
  connected_days?: number;
  persona_info?: ChatPersona | null;
}

export interface ContextReply extends ConversationReply {
  pin_chat?: boolean;
  enable_voice?: boolean;
  /** The character's voice, if it has one. */
  voice_id?: string | null;
  /** The `before_msg_id` that this page answers. */
  request_msg_id?: string | null;
}

/** A page of the diary that a good day has left behind. */
export interface SpecialDiary {
  diary_type: string;
  year: number;
  month: number;
  day: number;
}

export interface AskReply {
  /** The user's message and the reply, as they are stored. */
  chat_history?: ChatMessage[] | null;
  total_score?: number;
  /** What the reply cost. */
  cost?: number | string;
  /** "yes": leaving the chat asks for a rating. */
  pop_window?: string;
  kivo_num?: number;
  special_diary?: SpecialDiary | null;
}

/** The whole reply with all its variants, the new one last. */
export type RegenerateReply = ChatMessage & { kivo_num?: number };

export type ContinueReply = Pick<AskReply, 'chat_history' | 'kivo_num'>;

export interface ModelsReply {
  data?: ChatModel[];
  currentModel?: string;
  /** The heart balance. */
  messages?: number;
}

/** Messages that the user saved under a title. */
export interface MessageCollection {
  id: string;
  title: string;
  /** Ready to show. */
  created_at: string;
  /** How many messages it holds. */
  length: number;
  show_text: string;
}

/** What a character thought and did not say. */
export interface InnerThoughtItem {
  msg_id: string;
  time: string;
  inner_thought: string;
}

/** The clip of a reply, and the balance after it was paid. */
export type VoiceReply = Pick<ChatMessage, 'voice_url' | 'voice_duration'> & { kivo_num?: number };
