import { cloneDeep } from './clone-deep';
import { transformHtml } from './text/display-html';

/** What the moderation said about a variant. */
export const CHECK_STATUS = { fail: 'fail', success: 'success' } as const;

/** One variant of a message: a reply can have up to ten. */
export interface ContentVariant {
  content: string;
  /** The HTML that `Html` draws. */
  displayContent?: string;
  check_status?: string;
  /** Label and target of the link under a moderated text. */
  button_text?: string;
  go_to?: string;
  inner_thought?: string;
  msg_id?: string;
}

/** One message of a conversation. What the service sends stands first, what the app adds below. */
export interface ChatMessage {
  /** The device's clock (13 digits) until the service has given the message an id. */
  msg_id: string;
  role: 'user' | 'char' | 'check';
  content?: string;
  /** Index of the variant that was last shown. */
  content_id?: number;
  content_list?: ContentVariant[];
  type?: 'text' | 'image';
  image_url?: string;
  image_width?: number;
  image_height?: number;
  local_image_url?: string;
  /** Set once the message has been edited. */
  status?: unknown;
  affinity_emoji?: string;
  emoji?: string;
  affinity_msg?: string;
  inner_thought?: string;
  voice_id?: string;
  voice_url?: string;
  voice_duration?: number;
  voice_text_tran?: string;
  /** Language of the translation shown in place of the text. */
  language?: string;
  conv_id?: string;

  /** Index of the variant shown. */
  page?: number;
  checked?: boolean;
  __error?: boolean;
  /** Where the upload server keeps the picture of a message that was not delivered yet. */
  __storedPath?: string;
  __isLoading?: boolean;
  /** A reply that has just arrived enters with an animation. */
  showMotion?: boolean;
}

/** Prepares messages of the service for display. The list given is not changed. */
export function formChatLists(
  messages: ChatMessage[] | null | undefined,
  isDarkTheme = false,
  animateReplies = false,
): ChatMessage[] | null {
  if (!messages) return null;
  const copy = cloneDeep(messages);
  for (const message of copy) {
    const lastVariant = Math.max(0, (message.content_list?.length ?? 0) - 1);
    message.page = message.content_id && Math.min(message.content_id, lastVariant);
    if (animateReplies && message.role === 'char') message.showMotion = true;
    for (const variant of message.content_list ?? [])
      variant.displayContent = transformHtml(variant.content, isDarkTheme);
  }
  return copy;
}

/** Scales a picture so that its longer side is 130. An unknown side counts as 100. */
export function calculateImageSize(size: { width?: unknown; height?: unknown }) {
  const ratio = (Number(size.width) || 100) / (Number(size.height) || 100);
  return ratio > 1 ? { width: 130, height: 130 / ratio } : { width: 130 * ratio, height: 130 };
}

/** Puts an older page in front, without what is known already. Nothing new: the same list. */
export function withOlder(list: ChatMessage[], page: ChatMessage[]) {
  const known = new Set(list.map(({ msg_id }) => msg_id));
  const older = page.filter(({ msg_id }) => !known.has(msg_id));
  return older.length ? [...older, ...list] : list;
}

/**
 * Puts messages back that were taken out of `before`, each behind the one that it followed. The first ones stand
 * before what followed them: an older page may have come meanwhile.
 */
export function putBack(list: ChatMessage[], before: ChatMessage[], taken: ReadonlySet<string>) {
  const result = [...list];
  const placeOf = (message?: ChatMessage) => result.findIndex(({ msg_id }) => msg_id === message?.msg_id);
  let place = Math.max(0, placeOf(before.find(({ msg_id }) => !taken.has(msg_id))));
  for (const message of before) {
    if (taken.has(message.msg_id)) result.splice(place++, 0, message);
    else place = placeOf(message) + 1 || place;
  }
  return result;
}
