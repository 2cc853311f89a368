/*
 * Runs the screen that creates a forum or, when the route names one, edits it. A draft is loaded
 * first, the fields change it in place, and submitting checks it and turns it into the form that
 * the service takes. Both kinds of saving go through the same payment hook, which also tells when
 * to show the loading cover. After a success the prices are loaded again, other screens are told
 * by an event, and the forum's posts replace this page.
 */
import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import { createForumApi, updateForumApi } from '@/core/api/forum';
import type { ForumForm } from '@/core/api/forum-records';
import { appEvents } from '@/core/app-events';
import { replacePage, useLeaveIfOpen } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { FORUM_AFTER_CREATE_FORUM_KEY } from '@/core/storage-keys';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { getForumConfigAction } from '@/state/forum';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { Button } from '@/ui/button';
import { LoadFailed } from '@/ui/lists/load-failed';
import { useLoad } from '@/ui/lists/use-load';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { PriceTag } from '@/ui/price-tag';

import { FORUM_TOPIC_MAX_LENGTH } from '../constants';
import { AfterCreateForumPopup } from '../popups';
import { useForumPrices } from '../prices';
import { sayTooLong } from '../too-long';
import { usePayment } from '../use-payment';
import { draftOf, newDraft } from './draft';
import { EditorFields } from './editor-fields';

/** The route's `source` becomes the name of an event, so only these are accepted. */
const SOURCES = ['officialforum_create', 'diyforum_create'];

/**
 * The prices belong to the forum configuration in the store, so loading that anew renews them.
 */
const reloadPrices = () => void store.dispatch(getForumConfigAction());

/**
 * Shared by the success handler and by the `reload` that creation hands to the payment hook.
 */
const announceCreation = () => appEvents.emit('forum-created');

/** Creates a forum, or with `forumId` edits one. */
export function ForumCreate({ forumId, source = '', templateId }: RouteParams<'/forum-create'>) {
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  const prices = useForumPrices();
  // The discount mark is for group B, and is dropped when creating is free, as there is no price
  // left to reduce.
  const isDiscounted = useAppSelector(({ user }) => user.user?.newyear_group === 'B') && !prices.isForumFree;
  const {
    data: draft,
    phase,
    reload,
    change,
  } = useLoad({ load: () => (forumId ? draftOf(forumId) : newDraft(templateId)) });
  // Passed as an initializer, so one id is made when the screen mounts and every attempt to create
  // from it sends the same one. Calling randomUUID in the body would give each render another id.
  const [formId] = useState(randomUUID);
  const [isSaving, pay] = usePayment();
  // The notice shows until it has been confirmed once on this device; storage is read at mount,
  // not on each render.
  const [explains, setExplains] = useState(() => !storage.get(FORUM_AFTER_CREATE_FORUM_KEY));

  const failure = localize('forum.ceateErrorToast1');
  // Replaces the editor instead of opening on top of it, so going back from the posts doesn't
  // return to a form that is already saved.
  const toPosts = (id: string) => leaveIfOpen(() => replacePage('/forum-notes', { forumId: id }));

  const create = (form: ForumForm) =>
    pay(
      { call: () => createForumApi({ ...form, formId, templateId }), reload: announceCreation, failure },
      ({ id }) => {
        reloadPrices();
        announceCreation();
        // The default source is empty and so sends no event. `diyforum_create`, which the options
        // screen passes, is in the list and is sent under that name.
        if (SOURCES.includes(source)) void triggerEvent(source);
        toPosts(id);
      },
    );

  // An edit is free, but the service answers it like a creation: the same guard and the same failures.
  const update = (form: ForumForm & { forumId: string }) =>
    pay({ call: async () => ({ ...(await updateForumApi(form)), data: {} }), failure }, () => {
      reloadPrices();
      // Carries the saved form with its `forumId`, so that a listener can tell which forum changed
      // and to what.
      appEvents.emit('forum-lists-refresh', form);
      // The id comes from the form, because `update` puts an empty object in place of the answer's
      // data.
      toPosts(form.forumId);
    });

  const onSubmit = () => {
    // Saving a form that never loaded would wipe the forum.
    if (!draft) return reload();
    const { topic, description, persona, roles } = draft;
    // An empty topic ends here without a message; the footer is drawn pale in the same case. The
    // length check comes after it: 100 units pass and 101 are refused.
    if (!topic) return;
    if (topic.length > FORUM_TOPIC_MAX_LENGTH) return sayTooLong(FORUM_TOPIC_MAX_LENGTH);
    Keyboard.dismiss();
    // Persona and characters are sent as ids alone; their names and pictures in the draft are for
    // display.
    const form = {
      topic,
      description,
      personaId: persona.id,
      roleIds: roles.map(({ id }) => id),
      userId: currentUserId(),
    };
    return forumId ? update({ ...form, forumId }) : create(form);
  };

  const closeNotice = () => {
    storage.set(FORUM_AFTER_CREATE_FORUM_KEY, 'Y');
    setExplains(false);
  };

  // An edit hands no cost to the price tag. For a new forum the cost is passed even when it is
  // free, with the word for free beside it.
  const price = forumId
    ? {}
    : { cost: prices.forum, free: prices.isForumFree ? localize('forum.free') : undefined };
  return (
    <>
      <Navigation
        title={localize(forumId ? 'forum.updateForumTitle' : 'forum.createForumTitle')}
        bottomLine={false}
      />
      <View style={styles.fill}>
        {draft && (
          <EditorFields draft={draft} onChange={(fields) => change((now) => ({ ...now, ...fields }))} />
        )}
        {phase === 'failed' && <LoadFailed onRetry={reload} />}
      </View>
      <View style={[styles.footer, { marginBottom: bottom + 12 }, draft && !draft.topic && styles.pale]}>
        <Button
          title={localize(forumId ? 'forum.commitUpdateForumBtn' : 'forum.commitCreateForumBtn')}
          onPress={onSubmit}
        />
        <PriceTag {...price} isDiscounted={isDiscounted} />
      </View>
      <Loading visible={phase === 'loading' || isSaving} />
      <AfterCreateForumPopup visible={explains} onConfirm={closeNotice} />
      <MsgLimitPopup />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { marginTop: 18, marginHorizontal: 18 },
  pale: { opacity: 0.6 },
});
