/*
 * Lets the user pick the model for the replies from the list that the chat page has loaded. A tap
 * on a card just marks it inside the popup; the submit button sends the choice to the service, and
 * after success the page's state takes it over and the popup closes. The models and the current
 * choice come from the chat session, while the popup's flag and the heart balance come from the
 * store.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { setChooseModelApi } from '@/core/api/chat';
import type { ChatModel } from '@/core/api/chat-records';
import { MODEL_CHOOSE_CLICK, MODEL_CHOOSE_DONE, MODEL_CHOOSE_SHOW } from '@/core/event-names';
import { HeartAmount } from '@/ui/heart-amount';
import { useLocalize } from '@/i18n/use-localize';
import { updateShowChatModePopup } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Dialog } from '@/ui/popups/dialog';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { useChat, useChatPage } from '../session/use-chat';

/** Which model writes the replies, and what each costs. Comes by itself in a device's first chat. */
export function ChatModePopup() {
  const due = useAppSelector(({ chat }) => chat.showPopups.showChatModePopup);
  return (
    <FocusedPopup due={due}>
      <ModelChooser />
    </FocusedPopup>
  );
}

/**
 * Kept apart from the popup so that the tapped choice and the show event belong to the mounted
 * content, not to the component that waits for the flag.
 */
function ModelChooser() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const session = useChat();
  const models = useChatPage((page) => page.modelList);
  const currentModel = useChatPage((page) => page.currentModel);
  // Without a user the balance is shown as 0.
  const balance = useAppSelector(({ user }) => user.user?.messages ?? 0);
  // Stays undefined until the first tap, which is what tells an untouched popup from one where the
  // current model was tapped.
  const [tapped, setTapped] = useState<string>();
  const [busy, run] = useBusy();
  // The user's tap wins over the page's model. With "a" in use and "b" tapped this is "b"; with no
  // tap it follows the page, even if the page's model arrives after the popup was drawn.
  const modelId = tapped ?? currentModel;
  // The `void` makes the effect return undefined; React takes a returned value for a cleanup
  // function, and a promise is not one.
  useEffect(() => void triggerEvent(MODEL_CHOOSE_SHOW), []);

  const close = () => store.dispatch(updateShowChatModePopup(false));
  const choose = async () => {
    const { code } = await setChooseModelApi({ userId: currentUserId(), modelId });
    // On failure the popup stays open with the tapped card still marked, so another press repeats
    // the same choice.
    if (code !== 0) return;
    // Comes after the service has agreed, so the page does not name a model that was refused.
    // Components that read `currentModel` through `useChatPage` redraw from this.
    session.setPage({ currentModel: modelId });
    close();
  };

  return (
    <Dialog visible hasOwnScroll onClose={close} title={localize('chat.chatMode.label')}>
      <ScrollView persistentScrollbar style={styles.list} contentContainerStyle={styles.cards}>
        {models.map((model) => (
          <ModelCard
            key={model.id}
            model={model}
            isChosen={model.id === modelId}
            onPress={() => {
              // Counted at every tap, also on the card already chosen; nothing is sent to the
              // service as a choice yet.
              void triggerEvent(MODEL_CHOOSE_CLICK, { modelname: model.id });
              setTapped(model.id);
            }}
          />
        ))}
      </ScrollView>
      <View style={[styles.line, styles.balance]}>
        <Font style={theme.fontColor.color6}>{localize('chat.myMessages.label')}</Font>
        <HeartAmount amount={balance} color={theme.colors.brand} />
      </View>
      <Button
        title={localize('role.submitButton.label')}
        icon={busy && <ActivityIndicator color={theme.colors.onBrand} />}
        // Over at once, so that the button lets every press through: each is counted, only one call runs.
        onPress={async () => {
          // Records the model marked at the press, before the outcome is known, so failed attempts
          // are in the count as well.
          void triggerEvent(MODEL_CHOOSE_DONE, { modelname: modelId });
          run(choose);
        }}
      />
    </Dialog>
  );
}

/**
 * Holds no state of its own: the parent compares ids and passes `isChosen`, which keeps at most
 * one card marked as long as the ids differ. The role and `aria-checked` tell screen readers what
 * the colours tell the eye.
 */
function ModelCard({
  model,
  isChosen,
  onPress,
}: {
  model: ChatModel;
  isChosen: boolean;
  onPress: () => void;
}) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { brand, line, text, muted } = theme.colors;
  // One colour serves both the text and the border of the beta tag, so the two change together
  // with the choice.
  const tag = isChosen ? brand : muted;
  return (
    <Press
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, { borderColor: isChosen ? brand : line }]}
    >
      <View style={styles.line}>
        <Font style={theme.font.font14}>{model.icon}</Font>
        <Font
          numberOfLines={1}
          style={[
            theme.font.font14,
            theme.fontWeight.semibold,
            styles.name,
            { color: isChosen ? brand : text },
          ]}
        >
          {model.name}
        </Font>
        {!!model.show_beta && (
          <Font style={[theme.font.font10, styles.tag, { color: tag, borderColor: tag }]}>
            {localize('dialog.affinity.beta')}
          </Font>
        )}
        <View style={styles.gap} />
        <HeartAmount amount={model.cost} />
      </View>
      <Font style={[theme.fontColor.color6, styles.description]}>{model.description}</Font>
    </Press>
  );
}

/**
 * The list grows with its cards up to 220 and scrolls beyond that, which keeps the balance and the
 * button in view. In a card, `gap` takes up the free width and pushes the price to the far edge,
 * while `name` shrinks to one cut line before it can push the price out.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 220, flexGrow: 0 },
  cards: { gap: 6 },
  card: { paddingHorizontal: 12, paddingVertical: 7, borderWidth: 1.5, borderRadius: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
  tag: { paddingHorizontal: 5, borderWidth: 1, borderRadius: 8 },
  gap: { flex: 1 },
  description: { lineHeight: 16 },
  balance: { alignSelf: 'flex-end' },
});
