/*
 * Puts a reply together from the shared row, the bubble with its voice, the face and the controls.
 * Whatever depends on being the newest reply is read from the store inside the small parts, the
 * face and the controls, so this component need not follow it. A loaded voice goes back into the
 * record through `patchMessage`, and the changed record then comes in again as `item`.
 */
import { StyleSheet, View } from 'react-native';

import { patchMessage } from '@/actions/messages';
import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import type { VoiceReply } from '@/core/api/chat-records';
import type { ChatMessage } from '@/core/chat-lists';
import { VOICE_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { updateShowMorePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { FACE } from '@/ui/pictures/face';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { aboutCharacter } from '../session/after-reply';
import { useChat } from '../session/use-chat';
import { knowsVoicePrice } from '../voice/first-voice';
import { BESIDE_FACE } from './bubble';
import { CharBubble } from './char-bubble';
import { GlowAvatar } from './glow-avatar';
import { MessageRow } from './message-row';
import { OFFERS_TRANSLATION } from './reply-actions';
import { ReplyControls, TranslateButton } from './reply-controls';
import { isApproved, shownVariant } from './shown-variant';

/** A reply in the open chat, with everything that can be done to it. */
export function MessageCharItem({ item }: { item: ChatMessage }) {
  const { theme } = useTheme();
  const { roleId } = useChat();
  const convId = useAppSelector(({ chat }) => chat.convId);
  const { msg_id, affinity_msg, voice_id } = item;
  // A reply with a `voice_id` gets no controls. For the others they go to one of two places: into
  // the bubble, or below the affinity line if there is one, so that this line stays directly under
  // the bubble.
  const controls = !voice_id && <ReplyControls item={item} />;

  // Reads the variant at the press. Any `go_to` other than `open_setting`, a missing one included,
  // leads to the policy.
  const openSetting = () => openPage(shownVariant(item).go_to === 'open_setting' ? '/settings' : '/policy');
  // Finds the message by its id, so it does not matter if `item` has been replaced by a newer
  // record while the voice was loading.
  const handleAudioLoaded = ({ voice_url, voice_duration }: VoiceReply) =>
    patchMessage(msg_id, () => ({ voice_url, voice_duration }));

  return (
    <MessageRow item={item}>
      <CharBubble
        item={item}
        face={<Speaker item={item} />}
        onNotice={openSetting}
        aside={OFFERS_TRANSLATION && isApproved(item) && <TranslateButton item={item} />}
        controls={!affinity_msg && controls}
        voice={{
          apiParams: { userId: currentUserId(), roleId, convId, messageId: msg_id },
          beforePress: knowsVoicePrice,
          // `aboutCharacter` is called at the press, so the event describes the state of that
          // moment and not of the last drawing.
          buttonClick: () => void triggerEvent(VOICE_CLICK, { messageid: msg_id, ...aboutCharacter() }),
          audioLoaded: handleAudioLoaded,
        }}
      />
      {!!affinity_msg && (
        <View style={styles.below}>
          <View style={[styles.affinity, theme.background.background17]}>
            <Font numberOfLines={1} style={[theme.fontWeight.semibold, theme.fontColor.color1]}>
              {affinity_msg}
            </Font>
          </View>
          {controls}
        </View>
      )}
    </MessageRow>
  );
}

/**
 * A component of its own, so that a new newest reply redraws the face and not the bubble beside
 * it.
 */
function Speaker({ item }: { item: ChatMessage }) {
  const localize = useLocalize();
  // Turns false as soon as a newer reply becomes the last one, which fades the glow before its own
  // time is up.
  const showGlow = useAppSelector(({ chat }) => !!item.affinity_msg && chat.lastCharMessage === item.msg_id);
  return (
    <Press
      accessibilityLabel={localize('common.spoken.character')}
      onPress={() => store.dispatch(updateShowMorePopup(true))}
    >
      <GlowAvatar size={FACE} showGlow={showGlow} />
    </Press>
  );
}

const styles = StyleSheet.create({
  below: { alignItems: 'flex-start', paddingLeft: BESIDE_FACE },
  affinity: {
    maxWidth: '100%',
    height: 28,
    justifyContent: 'center',
    marginTop: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
});
