import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatMessage } from '@/core/chat-lists';
import { transformHtml } from '@/core/text/display-html';
import { useTheme } from '@/theme/theme-provider';
import { FACE } from '@/ui/pictures/face';

import { AudioComponent, type AudioProps } from '../voice/audio-component';
import { BESIDE_FACE, Bubble, EmojiBadge, NoticeLink } from './bubble';
import { ChatHtml } from './chat-html';
import { isFiltered, shownVariant } from './shown-variant';
import { THOUGHT_OVERLAP, ThoughtBubble } from './thought-bubble';

interface CharBubbleProps {
  item: ChatMessage;
  /** The speaker, on the left. */
  face: ReactNode;
  /** How the button of a reply with a voice gets its clip. */
  voice: Pick<AudioProps, 'apiParams' | 'audioLoaded' | 'beforePress' | 'buttonClick' | 'disable'>;
  /** A press on the link under a text that the moderation holds back. */
  onNotice?: () => void;
  /** Without the thought and the mood; the text keeps its place. */
  isBare?: boolean;
  /** Outside the box, beside its first line. */
  aside?: ReactNode;
  /** Something narrow, straight under the box of a reply without a voice. */
  controls?: ReactNode;
}

/** What the character said, with its thought, mood and voice. It needs no open chat. */
export function CharBubble({ item, face, voice, onNotice, isBare, aside, controls }: CharBubbleProps) {
  const { theme } = useTheme();
  const { content, displayContent, button_text, inner_thought } = shownVariant(item);
  const filtered = isFiltered(item);
  const thinks = !filtered && !!inner_thought;
  const hangs = thinks || (!filtered && !!item.emoji);
  return (
    <View style={styles.column}>
      {/* As wide as the box or what stands under it, so that what hangs from the box is at its right edge. */}
      <View style={styles.fitted}>
        <View style={styles.said}>
          {face}
          <Bubble side="char" style={[hangs && styles.wide, thinks && styles.roomy]}>
            <ChatHtml source={{ html: filtered ? content : displayContent }} />
            {filtered && <NoticeLink onPress={onNotice}>{button_text}</NoticeLink>}
            {aside}
          </Bubble>
        </View>
        <View style={styles.under}>
          <View>{item.voice_id ? <VoiceButton item={item} {...voice} /> : controls}</View>
          {hangs &&
            !isBare &&
            (thinks ? <ThoughtBubble item={item} /> : <EmojiBadge side="char" emoji={item.emoji} />)}
        </View>
      </View>
      {!!item.voice_id && (
        <Bubble side="char" style={styles.transcript}>
          <ChatHtml source={{ html: transformHtml(item.voice_text_tran ?? '') }} color={theme.colors.brand} />
        </Bubble>
      )}
    </View>
  );
}

const VoiceButton = ({ item, ...voice }: { item: ChatMessage } & CharBubbleProps['voice']) => (
  <AudioComponent
    audioKey={item.msg_id}
    audioSource={item.voice_url}
    duration={item.voice_duration}
    showRedDot={!item.voice_url}
    audioStyle={styles.voice}
    {...voice}
  />
);

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  fitted: { maxWidth: '100%' },
  said: { flexDirection: 'row', alignItems: 'flex-end', gap: BESIDE_FACE - FACE },
  wide: { flexGrow: 1 },
  roomy: { paddingBottom: THOUGHT_OVERLAP + 1 },
  under: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 16,
    paddingLeft: BESIDE_FACE,
  },
  voice: { height: 40, marginTop: 8, marginRight: 20, borderBottomLeftRadius: 0 },
  transcript: { marginTop: 8, marginLeft: BESIDE_FACE },
});
