/*
 * Draws one message for screens that show messages outside a running chat. The message's role
 * picks the user's or the character's form, and both reuse the bubbles of the chat. Redrawing
 * hangs on the identity of `item` alone, so a changed message has to arrive as a new object; one
 * altered in place would keep its old look. A loaded voice clip goes back to the owner of the
 * list, who stores it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VoiceReply } from '@/core/api/chat-records';
import type { ChatMessage } from '@/core/chat-lists';
import { useRouteParams } from '@/core/navigation';
import { ROW } from '@/features/chat/bubbles/bubble';
import { CharBubble } from '@/features/chat/bubbles/char-bubble';
import { MessagePicture, UserBubble } from '@/features/chat/bubbles/user-bubble';
import { useLocalize } from '@/i18n/use-localize';
import { Icon63 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { Face } from '@/ui/pictures/face';
import { Font } from '@/ui/text/font';

interface MessageProps {
  item: ChatMessage;
  /** Has to work on its list as that stands when the clip comes: a bubble keeps the one that it was drawn with. */
  handleAudioLoaded: (clip: VoiceReply, message: ChatMessage) => void;
}

/** A message outside its chat: only its thought and its voice answer a tap. */
export const ReadOnlyMessageCard = memo(
  function ReadOnlyMessageCard(props: MessageProps) {
    // A message whose role is neither 'user' nor 'char' takes up no room.
    if (props.item.role === 'user') return <ReadOnlyUserMessage item={props.item} />;
    return props.item.role === 'char' ? <ReadOnlyCharMessage {...props} /> : null;
  },
  (before, now) => before.item === now.item,
);

/**
 * The face comes from the signed-in user in the store, not from the message. `__error` adds two
 * things: the mark at the bubble and the line below it.
 */
function ReadOnlyUserMessage({ item }: { item: ChatMessage }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const address = useAppSelector(({ user }) => user.user?.user_avatar_full);
  return (
    <View testID="message" style={ROW.user}>
      <MessagePicture item={item} />
      <UserBubble
        item={item}
        face={<Face address={address} />}
        mark={item.__error && <Icon63 width={24} height={24} color={theme.colors.brand} />}
      />
      {item.__error && (
        <Font style={[theme.fontColor.color6, styles.undelivered]}>
          {localize('chat.notDelivered.label')}
        </Font>
      )}
    </View>
  );
}

/**
 * The conversation id comes from the route, because the store may have another conversation open.
 * Name and face do not: `roleInfo` must already hold the character who wrote the message, or the
 * wrong face and role id are used.
 */
function ReadOnlyCharMessage({ item, handleAudioLoaded }: MessageProps) {
  const { convId = '' } = useRouteParams<'/favorites-messages-detail' | '/inner-thought-detail'>();
  const userId = useAppSelector(selectUserId);
  const roleId = useAppSelector(({ role }) => role.roleInfo?.id ?? '');
  const address = useAppSelector(({ role }) => role.roleInfo?.role_avatar_full);
  return (
    <View testID="message" style={ROW.char}>
      <CharBubble
        item={item}
        face={<Face address={address} />}
        voice={{
          apiParams: { messageId: item.msg_id, convId, roleId, userId },
          // Adds the message to the clip, since the bubble reports the clip alone and the owner
          // needs to know where it belongs.
          audioLoaded: (clip) => handleAudioLoaded(clip, item),
        }}
      />
    </View>
  );
}

/**
 * Puts the notice at the right edge, the far end of a row that runs from left to right.
 */
const styles = StyleSheet.create({ undelivered: { alignSelf: 'flex-end', marginTop: 4 } });
