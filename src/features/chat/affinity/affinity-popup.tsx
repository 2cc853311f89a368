/*
 * Offers to turn the affinity display on for the open conversation and saves the answer. A store
 * flag makes the popup due, while the switch lives in local state until the button is pressed. The
 * button runs saveChoice, which asks the server first and changes the store after a good answer.
 * Closing the sheet in another way just lowers the flag and saves nothing.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { updateEnableAffinityApi } from '@/core/api/chat';
import { AFFINITY_SWITCH } from '@/core/event-names';
import { useLocalize } from '@/i18n/use-localize';
import { updateEnableAffinity, updateShowAffinityPopup, updateTotalScore } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Switch } from '@/ui/form/switch';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { Sheet } from '@/ui/popups/sheet';
import { Font } from '@/ui/text/font';

import { Bubble, EmojiBadge } from '../bubbles/bubble';
import { CharacterFace } from '../character-face';
import type { ChatSession } from '../session/chat-session';
import { useChat } from '../session/use-chat';
import { AffinityBar } from './affinity-bar';

/**
 * Lowers the flag that AffinityPopup reads as isDue; saveChoice and the sheet both close through
 * it.
 */
const close = () => void store.dispatch(updateShowAffinityPopup(false));

/**
 * Sends the choice and takes it over once the server has accepted it. With a code other than 0 the
 * popup stays open and the store keeps its old values, so the button can be pressed again.
 */
async function saveChoice(session: ChatSession, isOn: boolean) {
  // Taken before the request and asked after it, so an answer that comes once the session is no
  // longer open does not write its score into the store.
  const { isOpen } = session.bind();
  const { code, data } = await updateEnableAffinityApi({ ...session.chatIds(), enable_affinity: isOn });
  if (code !== 0 || !isOpen()) return;
  close();
  store.dispatch(updateEnableAffinity(isOn));
  // The score comes with the answer; without one it starts at 0.
  store.dispatch(updateTotalScore(data?.total_score ?? 0));
}

/** Asks whether the character of this conversation shall show what it feels. */
export function AffinityPopup() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const chat = useChat();
  const isDue = useAppSelector((state) => state.chat.showPopups.showAffinityPopup);
  // An offer, not a display: it starts on whatever the conversation has.
  const [isOn, setOn] = useState(true);
  // Reported on mount, and again if the chat object changes.
  useEffect(() => void triggerEvent(AFFINITY_SWITCH, { convid: chat.chatIds().convId }), [chat]);

  const title = localize('dialog.affinity.affinity');
  const text = [theme.font.font14, styles.text];
  return (
    <FocusedPopup due={isDue}>
      <Sheet visible onClose={close} height="auto" style={styles.sheet}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <View style={styles.head}>
            <Font style={[theme.font.font18, theme.fontWeight.semibold, theme.fontColor.color1]}>
              {title}
            </Font>
            <Switch label={title} isOn={isOn} onChange={setOn} />
          </View>
          <Font style={text}>{localize('dialog.affinity.label')}</Font>
          <ScoreExample />
          <Font style={text}>{localize('dialog.affinity.label3')}</Font>
          <View style={[styles.example, theme.background.background6]}>
            <View>
              <Bubble side="user">
                <Font style={theme.font.font14}>{localize('dialog.affinity.label4')}</Font>
              </Bubble>
              <EmojiBadge side="user" emoji="😏" />
            </View>
          </View>
          <Button
            title={localize('dialog.affinity.chatButton')}
            onPress={() => saveChoice(chat, isOn)}
            style={styles.done}
          />
        </ScrollView>
      </Sheet>
    </FocusedPopup>
  );
}

/**
 * A sample for the explanation: its figures are written in and do not follow the real score. A
 * progress of 0.6 fills 60% of the bar, in the brand colour because isCold is not given.
 */
function ScoreExample() {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={[styles.example, theme.background.background6]}>
      <View>
        <CharacterFace size={40} />
        <Font style={[theme.font.font18, styles.love]}>💕</Font>
      </View>
      <View style={styles.score}>
        <Font style={[theme.font.font14, theme.fontColor.color1, styles.right]}>
          {`${localize('dialog.affinity.label2')}: 11/20`}
        </Font>
        <AffinityBar progress={0.6} />
      </View>
    </View>
  );
}

/**
 * The content grows to fill a sheet taller than itself and spreads its parts over the height; when
 * it is taller than the sheet's 92% limit, it scrolls.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: '65%', maxHeight: '92%' },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 20,
    paddingVertical: 30,
    paddingHorizontal: 40,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { lineHeight: 20 },
  example: {
    alignSelf: 'center',
    width: 240,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 30,
    padding: 16,
    borderRadius: 10,
  },
  love: { position: 'absolute', top: -8, left: 30, width: 31 },
  score: { flex: 1, gap: 10 },
  right: { textAlign: 'right' },
  done: { marginTop: 10 },
});
