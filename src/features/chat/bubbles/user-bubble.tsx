import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AFFINITY_REACTION_TYPE } from '@/core/affinity';
import { calculateImageSize, type ChatMessage } from '@/core/chat-lists';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { FACE } from '@/ui/pictures/face';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { BESIDE_FACE, Bubble, EmojiBadge, NoticeLink } from './bubble';
import { ChatHtml } from './chat-html';
import { isFiltered, shownVariant } from './shown-variant';

interface UserBubbleProps {
  item: ChatMessage;
  /** The speaker, on the right. */
  face: ReactNode;
  /** Left of the bubble: the mark of a failed message. */
  mark?: ReactNode;
  /** A press on the link under a text that the moderation holds back. */
  onNotice?: () => void;
}

/** What the user said, and how the character took it. It needs no open chat. */
export function UserBubble({ item, face, mark, onNotice }: UserBubbleProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { displayContent, button_text } = shownVariant(item);
  const filtered = isFiltered(item);
  return (
    <View style={styles.row}>
      {mark}
      <View style={styles.column}>
        <View style={styles.said}>
          <Bubble side="user">
            <ChatHtml source={{ html: filtered ? localize('chat.userPolicyText.label') : displayContent }} />
            {filtered && <NoticeLink onPress={onNotice}>{button_text}</NoticeLink>}
            {!filtered && !!item.status && (
              <Font
                style={[styles.edited, theme.fontColor.color6]}
              >{`(${localize('chat.edited.label')})`}</Font>
            )}
          </Bubble>
          {face}
        </View>
        {!filtered && !item.__error && !!item.affinity_emoji && <Reaction kind={item.affinity_emoji} />}
      </View>
    </View>
  );
}

function Reaction({ kind }: { kind: string }) {
  const isOn = useAppSelector(({ chat }) => chat.enableAffinity);
  const emoji = Object.hasOwn(AFFINITY_REACTION_TYPE, kind) ? AFFINITY_REACTION_TYPE[kind] : '';
  return isOn ? <EmojiBadge side="user" emoji={emoji} /> : null;
}

/** Stands above the bubble of a message with a picture. Without `onPress` it is only looked at. */
export function MessagePicture({ item, onPress }: { item: ChatMessage; onPress?: () => void }) {
  const localize = useLocalize();
  const uri = item.local_image_url || item.image_url;
  if (item.type !== 'image' || !uri) return null;
  const size = calculateImageSize({ width: item.image_width, height: item.image_height });
  return (
    <Press
      accessibilityLabel={localize('common.spoken.picture')}
      accessibilityRole={onPress ? 'button' : 'image'}
      disabled={!onPress}
      onPress={onPress}
      style={styles.frame}
    >
      <Avatar source={{ uri }} contentFit="contain" style={[styles.picture, size]} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  column: { flexShrink: 1 },
  said: { flexDirection: 'row', alignItems: 'flex-end', gap: BESIDE_FACE - FACE },
  edited: { alignSelf: 'flex-end' },
  frame: { alignSelf: 'flex-end', marginRight: BESIDE_FACE, marginBottom: 6 },
  // A thin strip of a picture lies on a ground that a finger can hit.
  picture: { minWidth: 32, minHeight: 32, borderRadius: 8 },
});
