/*
 * Joins the user's bubble with what the open chat adds to it: the picture above, the persona's
 * face and a button to send again. The face comes from the store and not from the message, so a
 * change of persona changes it on every message of the user, older ones included.
 */
import { StyleSheet } from 'react-native';

import type { ChatMessage } from '@/core/chat-lists';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon63 } from '@/icons/icon-set';
import { updateImageUrl, updateShowPreviewImage } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Face } from '@/ui/pictures/face';
import { Press } from '@/ui/press';

import { useChat } from '../session/use-chat';
import { toPersona } from '../to-persona';
import { MessageRow } from './message-row';
import { MessagePicture, UserBubble } from './user-bubble';

/**
 * The address is stored before the preview is switched on, so the preview does not open with the
 * picture of the time before.
 */
function showPicture(uri = '') {
  store.dispatch(updateImageUrl([{ uri }]));
  store.dispatch(updateShowPreviewImage(true));
}

/** Whom the user plays in the open conversation. */
export function PersonaFace({ size }: { size?: number }) {
  // Undefined while no persona is set, and `Face` is then drawn without an address.
  const address = useAppSelector(({ chat }) => chat.currentPersona?.persona_avatar_full);
  return <Face address={address} size={size} />;
}

/** A message of the user in the open chat. */
export function MessageUserItem({ item }: { item: ChatMessage }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Used on presses alone: the face hands it to `toPersona`, and the button that shows while
  // `__error` is set passes the same record to `sendMessageSync`.
  const chat = useChat();
  return (
    <MessageRow
      item={item}
      picture={<MessagePicture item={item} onPress={() => showPicture(item.image_url)} />}
    >
      <UserBubble
        item={item}
        onNotice={() => openPage('/policy')}
        face={
          <Press
            accessibilityLabel={localize('common.spoken.yourPersona')}
            onPress={() => toPersona(chat, 'avatar')}
          >
            <PersonaFace />
          </Press>
        }
        mark={
          item.__error && (
            <Press
              accessibilityLabel={localize('common.spoken.sendAgain')}
              hitSlop={10}
              onPress={() => chat.sendMessageSync(item)}
              style={[styles.retry, theme.background.background17]}
            >
              <Icon63 width={24} height={24} color={theme.colors.brand} />
            </Press>
          )
        }
      />
    </MessageRow>
  );
}

/**
 * Half the width of the 24 wide icon, which makes the ground a circle.
 */
const styles = StyleSheet.create({ retry: { marginRight: 5, borderRadius: 12 } });
