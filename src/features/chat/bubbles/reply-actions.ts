import { patchMessage } from '@/actions/messages';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { translateApi } from '@/core/api/chat';
import type { ChatMessage } from '@/core/chat-lists';
import { TRANSLATE_CLICK } from '@/core/event-names';
import { transformHtml } from '@/core/text/display-html';
import { preferredLocales } from '@/platform/device';

import { aboutCharacter } from '../session/after-reply';
import { isBannedNow, sayBanned } from '../session/refusals';
import { shownPage, shownVariant, withVariant } from './shown-variant';

/** So many variants a reply can have. */
export const REGEN_FULL_SIZE = 10;

/** Replies are written in these. */
const LOCAL_LANGUAGE_OPTIONS = ['en', 'en-US', 'en-GB'];

const targetLanguage = preferredLocales()[0]?.languageCode;
export const OFFERS_TRANSLATION = !LOCAL_LANGUAGE_OPTIONS.includes(targetLanguage ?? '');

/** Shows the variant before or after. The one after the last has to be written first. */
export function browse(reply: ChatMessage, step: 1 | -1, onRegen: () => unknown) {
  if (isBannedNow()) return sayBanned();
  const page = shownPage(reply) + step;
  if (page < 0 || page >= REGEN_FULL_SIZE) return;
  if (page === reply.content_list?.length) onRegen();
  else patchMessage(reply.msg_id, () => ({ page, showMotion: false }));
}

/** Into the language of the device, or back again. */
export async function translate(reply: ChatMessage) {
  if (isBannedNow()) return sayBanned();
  void triggerEvent(TRANSLATE_CLICK, aboutCharacter());
  const page = shownPage(reply);
  const { content } = shownVariant(reply);
  const show = (text: string, language: string) =>
    patchMessage(reply.msg_id, (now) =>
      // A reply that was edited meanwhile no longer says what was translated.
      now.content_list?.[page]?.content === content
        ? { language, content_list: withVariant(now, page, { displayContent: transformHtml(text) }) }
        : {},
    );
  if (reply.language) return show(content, '');

  const language = targetLanguage ?? 'en';
  const { data } = await translateApi({ userId: currentUserId(), text: content, targetLanguage: language });
  if (data?.result) show(data.result, language);
}
