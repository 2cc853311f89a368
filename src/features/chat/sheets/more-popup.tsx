/*
 * Builds the settings sheet of a chat out of grouped rows. The rows come from two helpers: one
 * runs its action and leaves the sheet open, the other runs it and then clears the sheet's flag.
 * The session and the store supply the targets and the current values, while most of the actions
 * live in the settings actions module. The voice row stands apart, with a switch where the others
 * have a press.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { loadConversationsWith } from '@/actions/conversations';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { updateShowAffinityPopup, updateShowChatModePopup, updateShowMorePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Switch } from '@/ui/form/switch';
import { Sheet } from '@/ui/popups/sheet';
import { SettingGroup, type SettingRow } from '@/ui/setting-group';
import { useBusy } from '@/ui/use-busy';

import { useChat, useCurrentModel } from '../session/use-chat';
import { toPersona } from '../to-persona';
import { toRole } from '../to-role';
import {
  changeVoiceMode,
  onPinChat,
  openResetPopup,
  openTextSizePopup,
  startNewChat,
  toFeedback,
} from './settings-actions';
import { SheetHeader } from './sheet-header';

const close = () => store.dispatch(updateShowMorePopup(false));

/** The sheet stays open under what this row does. */
const staying = (title: string, onPress: () => unknown): SettingRow => ({ title, leads: true, onPress });

/** A row that leads away from the sheet. */
const leading = (title: string, go: () => unknown, shown?: Partial<SettingRow>): SettingRow => ({
  ...shown,
  ...staying(title, () => {
    // The action runs first and is not awaited, so a slow one does not hold the sheet open. If it
    // throws at once, `close` is not reached and the sheet stays.
    go();
    close();
  }),
});

/** The settings of the open conversation. */
export function MorePopup() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showMorePopup);
  return (
    <Sheet visible={visible} onClose={close} height="80%" style={theme.background.background12}>
      <SheetHeader title={localize('chat.entryTitle')} onClose={close} />
      <Entry />
    </Sheet>
  );
}

/**
 * The scrolling rows of the sheet. The pin and red dot flags are read here and not in `MorePopup`,
 * so a change of them renders only this part again.
 */
function Entry() {
  const localize = useLocalize();
  const session = useChat();
  const isPinned = useAppSelector(({ chat }) => chat.pinChat);
  // The stored flag is true once the text size entry has been used, because `openTextSizePopup`
  // sets it. The mark for something new is therefore its opposite.
  const isNew = useAppSelector(({ redDot }) => !redDot.textSizeRedDot);
  // Only the runner is taken, since no row has a busy look to show.
  const [, run] = useBusy();
  // Runs on mount and again when the session object changes. `void` drops the promise, because an
  // effect may return nothing but a cleanup function.
  useEffect(() => void loadConversationsWith(session.roleId), [session]);

  const toReport = () => openPage('/report', { roleId: session.roleId });
  return (
    <ScrollView contentContainerStyle={styles.cards}>
      <SettingGroup rows={[leading(localize('chat.viewCharacter.label'), toRole)]} />
      <Modes />
      <SettingGroup rows={[leading(localize('chat.textSize.entry'), openTextSizePopup, { isNew })]} />
      <SettingGroup
        rows={[
          staying(localize('chat.startNewChat.label'), () => run(() => startNewChat(session))),
          staying(localize('chat.resetChat.label'), openResetPopup),
          staying(localize(isPinned ? 'chat.unpinChat' : 'chat.pinChat'), () => onPinChat(session)),
        ]}
      />
      <SettingGroup rows={[leading(localize('profile.feedback.label1'), toFeedback)]} />
      <SettingGroup rows={[leading(localize('chat.report.label'), toReport)]} />
    </ScrollView>
  );
}

/** Who talks, and how the character answers. */
function Modes() {
  const localize = useLocalize();
  const session = useChat();
  // Without a named model the chat mode row is left out, as its value is put together from the
  // model's icon and name.
  const model = useCurrentModel();
  const persona = useAppSelector(({ chat }) => chat.currentPersona?.persona_name);
  const hasAffinity = useAppSelector(({ chat }) => chat.enableAffinity);
  // Made a real boolean, so that the row list gets `false` and no other falsy value when there is
  // no voice entry.
  const hasVoice = useAppSelector(({ chat }) => !!chat.showVoiceEntry);
  // The switch follows the store and not the tap. `changeVoiceMode` writes this flag only after
  // the service has accepted the change, so a refused change leaves the switch where it was.
  const speaks = useAppSelector(({ chat }) => chat.enableVoice);
  const voiceMode = localize('chat.voiceMode');
  return (
    <SettingGroup
      rows={[
        leading(localize('chat.persona.label'), () => toPersona(session, 'chat'), { value: persona }),
        !!model?.name &&
          leading(localize('chat.chatMode.label'), () => store.dispatch(updateShowChatModePopup(true)), {
            value: `${model.icon} ${model.name}`,
          }),
        leading(localize('chat.affinityMode.label'), () => store.dispatch(updateShowAffinityPopup(true)), {
          value: localize(hasAffinity ? 'chat.on.label' : 'chat.off.label'),
        }),
        hasVoice && {
          title: voiceMode,
          control: (
            <Switch label={voiceMode} isOn={speaks} onChange={(isOn) => changeVoiceMode(session, isOn)} />
          ),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ cards: { paddingHorizontal: 15, paddingBottom: 24, gap: 10 } });
