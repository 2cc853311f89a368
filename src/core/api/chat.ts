/*
 * Declares the typed calls for chats, personas, saved messages, inner thoughts and the character's
 * phone. Each hands a path, and at times options, to `post`, which returns the function that
 * callers use. The first type argument is the request body and the second the answer; where the
 * second is left out, no answer shape is declared here. The calls share no conversation state: the
 * ids they work on travel in each body.
 */
import { timeZone } from '@/platform/time-zone';

import type { ChatMessage } from '../chat-lists';
import { post } from '../endpoint';
import type {
  AskReply,
  ContextReply,
  ContinueReply,
  ConversationItem,
  ConversationReply,
  InnerThoughtItem,
  MessageCollection,
  ModelsReply,
  RegenerateReply,
  ReplySettings,
  RoleConversation,
  VoiceReply,
} from './chat-records';
import type { ByForm, ByUser, InConversation, Paging, Zoned } from './fields';
import type { PersonaForm, PersonaList } from './persona-records';
import type { PhoneHistoryItem, PhoneRecord } from './phone-records';

/** The last message of the character, and which of its variants the user sees. */
interface LastReply {
  /**
   * May be left out, while the index below is required even then.
   */
  updateMsgId?: string;
  updateIdx: number;
}

/** These two calls want the fields of a sent message, all empty. */
interface EmptyMessage {
  /**
   * Literal types, so the compiler accepts nothing but these empty values.
   */
  finalInput: '';
  updateMsgId: '';
  updateIdx: 0;
}

/**
 * Goes along with a sent message; see askApi, where these fields are optional.
 */
interface Picture {
  type: 'image';
  /** The stored path that the upload answered. */
  imageUrl: string;
  imageWidth: number;
  imageHeight: number;
}

// Messages and replies
/** A long reply takes its time. */
const patience = { timeout: 120_000 };
/**
 * Partial makes the picture fields optional one by one, so a plain text message simply omits them.
 * The type does not tie them together: a sender of a picture has to fill in all four.
 */
export const askApi = post<InConversation & LastReply & { finalInput: string } & Partial<Picture>, AskReply>(
  '/api/go/chat/ask',
  patience,
);
/**
 * Has no finalInput, because the user adds no text. The answer brings messages and the balance,
 * but no score or cost as askApi's does.
 */
export const continueResponseApi = post<InConversation & LastReply, ContinueReply>(
  '/api/go/chat/continue',
  patience,
);
/**
 * The body names the conversation and no message. The answer is a single message rather than a
 * chat_history list, so it cannot be handled like the answer of askApi.
 */
export const regenerateApi = post<InConversation, RegenerateReply>('/api/go/chat/regenerate', patience);
export const rewriteApi = post<
  InConversation & { rewriteMsgId: string; rewriteIdx: number; userInput: string }
>('/api/app/chat/rewriteApi');
/**
 * Pages backwards through before_msg_id. The answer's request_msg_id repeats that id, which lets a
 * caller tell which request a late page belongs to.
 */
export const getContextApi = post<
  InConversation & EmptyMessage & { limit: number; before_msg_id?: string | null },
  ContextReply
>('/api/app/chat/getContextApi');
export const newChatApi = post<ByUser & { roleId: string }, ConversationReply>('/api/app/chat/newChatApi');
/**
 * Answers like newChatApi, so one handler can open either result; take conv_id from the answer.
 */
export const resetConvApi = post<InConversation & EmptyMessage, ConversationReply>(
  '/api/app/chat/resetConvApi',
);
/**
 * Compare the status with 'Y': both answers are non-empty text, so a plain truth test would also
 * accept 'N'.
 */
export const canAddNewChatApi = post<ByUser & { roleId: string }, { status: 'Y' | 'N' }>(
  '/api/app/chat/canAddNewChatApi',
);
export const deleteMsgApi = post<InConversation & { msgId: string }>('/api/app/chat/deleteMsgApi');
export const deleteBatchMsgApi = post<InConversation & { msgIds: string[] }>(
  '/api/app/chat/deleteBatchMsgApi',
);
/**
 * The result is optional, so an answer can come without a translation.
 */
export const translateApi = post<ByUser & { text: string; targetLanguage: string }, { result?: string }>(
  '/api/app/chat/translateApi',
);
/**
 * The id field is messageId here, but msgId in the delete and report calls.
 */
export const generateVoiceApi = post<InConversation & { messageId: string }, VoiceReply>(
  '/api/app/chat/generateVoiceApi',
);
/**
 * The body type has no user field, unlike most calls in this section.
 */
export const reportFeedback = post<{
  roleId: string;
  convId: string;
  msgId: string;
  reportTag: string;
  otherContent?: string;
}>('/api/go/chat/chatreport');

// The conversation list and a conversation's settings
export const getUserChatListApi = post<ByUser & Zoned, ConversationItem[]>(
  '/api/app/chat/getUserChatListApi',
);
/**
 * The zone is optional for callers, because the body option below fills it in.
 */
export const getUserChatListByRoleApi = post<
  ByUser & Partial<Zoned> & { roleId: string },
  RoleConversation[]
>('/api/app/chat/getUserChatListByRoleApi', {
  // The zone stands after the spread and so wins over a given one: { userTimeZone: 'Mars/Olympus',
  // roleId: 'r' } keeps its roleId but leaves with the device's zone.
  body: (given) => ({ ...given, userTimeZone: timeZone() }),
});
export const updateConvReadApi = post<{ isRead: boolean; convId: string; source: 'diary' }>(
  '/api/app/chat/updateConvReadApi',
);
export const setPinChatApi = post<ByUser & { roleId: string; status: 'pin' | 'unpin' }>(
  '/api/app/chat/setPinChatApi',
);
/**
 * Needs the time zone besides the conversation, which deleteChatApi does not.
 */
export const deleteUserChatListApi = post<InConversation & Zoned>('/api/app/chat/deleteUserChatListApi');
export const deleteChatApi = post<InConversation>('/api/app/chat/deleteChatApi');
export const duplicateChatApi = post<InConversation>('/api/app/chat/duplicateChatApi');
/**
 * The path lacks the Api ending of the constant, so a search for one name can miss the other.
 */
export const updateConvTitleApi = post<{ convId: string; title: string }>('/api/app/chat/updateConvTitle');
/**
 * Either setting may be missing from the answer, so callers need defaults.
 */
export const getUserChatSettings = post<ByUser, Partial<ReplySettings>>('/api/app/chat/getUserChatSettings');
/**
 * Wants both settings: to change one, send the current value of the other with it.
 */
export const setUserChatSettings = post<ByUser & ReplySettings>('/api/app/chat/setUserChatSettings');
export const getChooseModelListApi = post<ByUser, ModelsReply>('/api/app/chat/getChooseModelListApi');
/**
 * Takes a number as well, although ChatModel declares its id as a string.
 */
export const setChooseModelApi = post<ByUser & { modelId: string | number }>(
  '/api/app/chat/setChooseModelApi',
);
export const setEnableVoiceApi = post<ByUser & { enable_voice: boolean }>('/api/app/chat/setEnableVoiceApi');
/**
 * Switching can answer with a score; it is optional, so do not overwrite a shown score with
 * undefined.
 */
export const updateEnableAffinityApi = post<
  InConversation & { enable_affinity: boolean },
  { total_score?: number }
>('/api/app/chat/updateEnableAffinityApi');

// Personas: who the user is in a conversation
interface PersonaChoice extends ByUser {
  /**
   * Selecting and deleting share this shape; the conversation is optional in both.
   */
  personaId: string;
  convId?: string;
}

/**
 * The conversation fields may be left out, so the list can also be asked for outside a chat.
 */
export const getPersonaListApi = post<ByUser & Partial<InConversation>, PersonaList>(
  '/api/app/chat/getPersonaListApi',
);
export const createPersonaApi = post<ByUser & ByForm & PersonaForm>('/api/app/chat/createPersonaApi');
/**
 * Replaces the form's fields for one personaId; unlike createPersonaApi it takes no ByForm fields.
 */
export const updatePersonaApi = post<ByUser & PersonaForm & { personaId: string }>(
  '/api/app/chat/updatePersonaApi',
);
export const selectPersonaApi = post<PersonaChoice>('/api/app/chat/selectPersonaApi');
export const deletePersonaApi = post<PersonaChoice>('/api/app/chat/deletePersonaApi');

// Saved message collections
export const collectChatMessagesApi = post<
  InConversation &
    ByForm & { msgIdList: string[]; title: string; first_msg_content: string; speaker_name: string }
>('/api/app/chat/collectChatMessagesApi');
/**
 * Lists titles, counts and a preview text only; getCollectChatMessagesDetail loads the messages
 * themselves.
 */
export const getCollectChatMessagesListApi = post<
  InConversation & Paging,
  { collect_messages_list?: MessageCollection[] }
>('/api/app/chat/getCollectChatMessagesListApi');
export const getCollectChatMessagesDetail = post<
  ByUser & { collectId: string },
  { collect_messages?: ChatMessage[] }
>('/api/app/chat/getCollectChatMessagesDetail');
export const deleteCollectChatMessages = post<ByUser & { collectId: string }>(
  '/api/app/chat/deleteCollectChatMessages',
);

// Inner thoughts
export const getInnerThoughtList = post<
  InConversation & Paging,
  { inner_thought_list?: InnerThoughtItem[]; total?: number }
>('/api/app/chat/getInnerThoughtList');
/** The messages around one thought, or the next ones before or after those shown. */
export const getInnerThoughtDetail = post<
  { convId: string } & (
    | { current_msg_id: string }
    | { before_msg_id: string; limit: number }
    | { after_msg_id: string; limit: number }
  ),
  { messages?: ChatMessage[] }
>('/api/app/chat/getInnerThoughtDetail');
/**
 * Addresses the text by message id and index, the same pairing that rewriteApi uses for a reply.
 */
export const updateInnerThoughtApi = post<
  InConversation & { editMsgId: string; editIdx: number; userInput: string }
>('/api/app/chat/updateInnerThoughtApi');

// The character's phone
export const checkPhoneFreeApi = post<ByUser, { isNotFree?: boolean }>('/api/go/phone/checkPhoneFreeApi');
/** Agrees to the price of one look; the hearts are taken when the phone is generated. */
export const checkPhoneKivoApi = post<ByUser>('/api/go/phone/checkPhoneKivoApi');
/**
 * Shares the long timeout of the reply calls. The phoneId is optional, so the same call works with
 * or without a known phone record.
 */
export const generateAndGetPhoneContentApi = post<InConversation & { phoneId?: string }, PhoneRecord>(
  '/api/go/phone/generateAndGetPhoneContentApi',
  patience,
);
/**
 * Both fields of the answer are optional: treat missing items as an empty page.
 */
export const getPhoneHistoryApi = post<
  Paging & { convId: string },
  { items?: PhoneHistoryItem[]; total?: number }
>('/api/go/phone/getPhoneHistoryApi');
