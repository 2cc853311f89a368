/*
 * Lets the user write a post, named or anonymous, and pays for publishing it. The fields live in
 * one `form` object, and the send button runs `onSubmit`, which either asks in a popup or goes
 * straight to `onCreateForumPost`. That function checks the text and hands the request to `pay`.
 * Once the post is taken, the posts screen is told to reload, the forum configuration is read
 * again, and the form gives way to the new post.
 */
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { createForumPostApi } from '@/core/api/forum';
import { appEvents } from '@/core/app-events';
import { FORUMPOST_ADD_CREATE } from '@/core/event-names';
import { goBack, replacePage, useLeaveIfOpen } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Icon321, Icon376, Icon377 } from '@/icons/icon-set';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { getForumConfigAction } from '@/state/forum';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { CountedField } from '@/ui/form/counted-field';
import { Navigation } from '@/ui/navigation-bar';
import { Pill } from '@/ui/pill';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { FORUM_NOTE_CONTENT_MAX_LENGTH, FORUM_NOTE_TITLE_MAX_LENGTH } from '../constants';
import { CreateForumPostPopup } from '../popups';
import { useForumPrices } from '../prices';
import { sayTooLong } from '../too-long';
import { usePayment } from '../use-payment';

/**
 * The posts screen listens for this and reloads from the top. It is sent after a success and also
 * serves as the payment's `reload`, because after a lost reply the post may exist already.
 */
const announcePost = () => appEvents.emit('forum-notes-refresh');

export function ForumPostCreate({ forumId = '' }: RouteParams<'/forum-note-publish'>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  const { isPostFree } = useForumPrices();
  const [form, setForm] = useState({ title: '', content: '', isAnonymous: false });
  // Passed as an initialiser, so it runs once for each mounted form. Sending the same form again
  // after a failure therefore repeats the same id; calling it in the render would give every
  // attempt a new one.
  const [formId] = useState(randomUUID);
  const [asks, setAsks] = useState(false);
  const [isPaying, pay] = usePayment();
  // One filled field is enough. Nothing is trimmed, so spaces count as text.
  const hasText = !!(form.title || form.content);
  // Merges into the latest state, not the rendered one, so two changes made before the next render
  // do not undo each other.
  const updateValue = (fields: Partial<typeof form>) => setForm((now) => ({ ...now, ...fields }));

  const onCreateForumPost = () => {
    // Both the send button and the popup's confirm end up here. Closing first means that no early
    // return below leaves the popup open.
    setAsks(false);
    if (!hasText) return;
    // The title field accepts 50 characters beyond the limit, so a title that is too long can be
    // entered and has to be refused here, before anything is paid. With a limit of 30, for
    // example, the field would stop at 80. `length` counts UTF-16 units, so many emoji count as
    // two.
    if (form.title.length > FORUM_NOTE_TITLE_MAX_LENGTH) return sayTooLong(FORUM_NOTE_TITLE_MAX_LENGTH);
    const call = () => createForumPostApi({ ...form, formId, forumId, userId: currentUserId() });
    // The callback runs only when the payment gave data. On failure the form keeps its text, ready
    // to be sent again.
    pay({ call, reload: announcePost, failure: localize('forum.createNoteErrorToast1') }, ({ ids }) => {
      announcePost();
      // The prices and `isPostFree` come from this configuration, and a new post may have changed
      // them.
      void store.dispatch(getForumConfigAction());
      void triggerEvent(FORUMPOST_ADD_CREATE);
      // A reply may come without ids. There is then no post to open, and the screen goes back
      // instead.
      const forumPostId = ids?.[0];
      leaveIfOpen(() => (forumPostId ? replacePage('/forum-note-detail', { forumPostId }) : goBack()));
    });
  };
  const onSubmit = () => {
    Keyboard.dismiss();
    // Only a free post asks first. During a payment the popup stays shut, and the tap goes on to
    // `pay`, which lets one payment run at a time.
    if (isPostFree && !isPaying) setAsks(true);
    else onCreateForumPost();
  };

  const { brand, brandFill, brandSoft, onBrand } = theme.colors;
  // Goes with the button's ground: `onBrand` on `brandFill` once there is text, `brand` on
  // `brandSoft` before.
  const ink = hasText ? onBrand : brand;
  const Box = form.isAnonymous ? Icon377 : Icon376;
  const anonymous = localize('forum.noteAnonymouslySubmitButton');
  return (
    <View style={[styles.fill, theme.background.background1]}>
      <Navigation
        shadow
        bottomLine={false}
        title={localize('forum.publishForumNoteTitle')}
        right={
          <Pill
            accessibilityLabel={localize('common.spoken.send')}
            aria-busy={isPaying}
            ground={hasText ? brandFill : brandSoft}
            onPress={onSubmit}
            style={styles.send}
          >
            {isPaying ? (
              <ActivityIndicator size="small" color={ink} />
            ) : (
              <Icon321 width={19} height={18} color={ink} />
            )}
          </Pill>
        }
      />
      <KeyboardAwareScrollView
        bottomOffset={140}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.form, { paddingBottom: bottom + 16 }]}
      >
        <CountedField
          multiline
          placeholder={localize('forum.noteTitlePlaceholder')}
          longest={FORUM_NOTE_TITLE_MAX_LENGTH}
          maxLength={FORUM_NOTE_TITLE_MAX_LENGTH + 50}
          value={form.title}
          onChangeText={(title) => updateValue({ title })}
          style={[theme.font.font16, theme.fontWeight.semibold, styles.title]}
        />
        <CountedField
          multiline
          placeholder={localize('forum.noteContentPlaceholder')}
          longest={FORUM_NOTE_CONTENT_MAX_LENGTH}
          value={form.content}
          onChangeText={(content) => updateValue({ content })}
          style={styles.content}
        />
        <View style={styles.anonymous}>
          <Press
            accessibilityRole="checkbox"
            accessibilityLabel={anonymous}
            aria-checked={form.isAnonymous}
            hitSlop={14}
            onPress={() => updateValue({ isAnonymous: !form.isAnonymous })}
            style={styles.box}
          >
            <Box width={16} height={16} color={brand} />
          </Press>
          <Font style={[theme.font.font14, styles.fill]}>
            {anonymous}
            <Font style={theme.fontColor.color6}>{localize('forum.noteAnonymouslySubmitButtonTips')}</Font>
          </Font>
        </View>
      </KeyboardAwareScrollView>
      <CreateForumPostPopup visible={asks} onCancel={() => setAsks(false)} onConfirm={onCreateForumPost} />
      <MsgLimitPopup />
    </View>
  );
}

/**
 * `fill` serves twice: it stretches the screen, and in the anonymous row it gives the text the
 * width left beside the box, so that it wraps there.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  send: { minWidth: 52, marginRight: 14 },
  form: { padding: 16 },
  title: { minHeight: 72 },
  content: { minHeight: 200, marginTop: 12 },
  anonymous: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginTop: 16 },
  box: { paddingTop: 2 },
});
