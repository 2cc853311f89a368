/*
 * Draws the dialogs of the post feed: three questions about a locked post, and a popup with the
 * posting rules. The questions keep no state of their own. An action in locked-post-actions puts a
 * kind and a post id into the store's confirm field, which makes the dialog of that kind visible;
 * confirming runs the action for that id and then clears the field. The rules popup stands apart
 * and is opened and closed by its parent.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import {
  NEW_VERSION_POSTS_MAX_CHARACTERS,
  USER_CREATE_FREE_POST_NUM,
  USER_CREATE_POST_COST_HEART_NUM,
  USER_CREATE_POST_UNLOCK_COST_HEART_NUM,
} from '@/core/api/post-records';
import { POST_CHANGE_NOT_SHOW_KEY, POST_UNLOCK_NOT_SHOW_KEY } from '@/core/storage-keys';
import { withoutIndent } from '@/core/text/without-indent';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { ConfirmDialog } from '@/ui/popups/confirm-dialog';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';

import { onDeletePost, onRefreshPost, onUnlockPost } from './locked-post-actions';
import { useUnlockPrice } from './quota';
import { feed, setFeed } from './rows';

const close = () => setFeed({ confirm: null });

/** The questions before a locked post is unlocked, changed or deleted. */
export function PostConfirms() {
  const localize = useLocalize();
  const price = useUnlockPrice();
  const confirm = useAppSelector(({ post }) => post.confirm);

  // Builds the props the three dialogs share: 'change' gives the texts
  // createPost.changePopup.title, .content and .button2. As confirm holds one kind at a time, at
  // most one dialog is visible.
  const asking = (kind: 'unlock' | 'change' | 'delete', act: (postId: string) => unknown) => ({
    visible: confirm?.kind === kind,
    title: localize(`createPost.${kind}Popup.title`),
    children: localize(`createPost.${kind}Popup.content`),
    button: localize(`createPost.${kind}Popup.button2`),
    onClose: close,
    // Change and delete return their promise, so their dialog stays until the call has ended. The
    // check afterwards compares objects, not ids, so a second question about the same post stays
    // open too.
    async onConfirm() {
      if (confirm) await act(confirm.postId);
      // Another question may have been opened while this one was at work.
      if (feed().confirm === confirm) close();
    },
  });
  // The keys are the ones the actions read before they ask. Delete has no tick, so it is asked
  // about each time.
  const tick = (storageKey: string) => ({ label: localize('createPost.notShowAgain'), storageKey });
  // Returns nothing to wait for, so the question closes at once while the card shows that the
  // unlock runs. 'confirmed' keeps onUnlockPost from asking again.
  const unlock = (postId: string) => {
    void triggerEvent('post_unclock_done');
    void onUnlockPost(postId, 'confirmed');
  };

  return (
    <>
      <ConfirmDialog
        {...asking('unlock', unlock)}
        price={price}
        dontShowAgain={tick(POST_UNLOCK_NOT_SHOW_KEY)}
      />
      <ConfirmDialog
        {...asking('change', (postId) => onRefreshPost(postId, true))}
        dontShowAgain={tick(POST_CHANGE_NOT_SHOW_KEY)}
      />
      <ConfirmDialog {...asking('delete', onDeletePost)} />
    </>
  );
}

export function PostRulePopup({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const heading = [theme.font.font14, theme.fontWeight.semibold];
  const text = [theme.font.font14, theme.fontColor.color6, styles.text];
  // The numbers come from the constants, so the text follows when those change.
  const rules = localize('community.rulePostPopup.content2', {
    num1: NEW_VERSION_POSTS_MAX_CHARACTERS,
    num2: USER_CREATE_FREE_POST_NUM,
    cost1: USER_CREATE_POST_COST_HEART_NUM,
    cost2: USER_CREATE_POST_UNLOCK_COST_HEART_NUM,
  });
  return (
    <Dialog
      visible={visible}
      hasOwnScroll
      onClose={onClose}
      title={localize('community.rulePostPopup.title')}
      buttons={[{ title: localize('community.rulePostPopup.button'), onPress: onClose }]}
    >
      <ScrollView persistentScrollbar style={styles.body}>
        <Font style={heading}>{localize('community.rulePostPopup.label1')}</Font>
        <Font style={text}>{withoutIndent(localize('community.rulePostPopup.content1'))}</Font>
        <Font style={heading}>{localize('community.rulePostPopup.label2')}</Font>
        <Font style={text}>{withoutIndent(rules)}</Font>
      </ScrollView>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  body: { maxHeight: 350 },
  text: { marginTop: 6, marginBottom: 16, lineHeight: 20 },
});
