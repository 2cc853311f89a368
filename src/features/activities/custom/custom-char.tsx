/*
 * Lets the user submit one of their characters to a task or an event. The character comes either
 * from the picker or from the creation form, whose result arrives as an app event; both end in the
 * same `role` state. Submitting needs a role and a notice closed once before, then goes through
 * `send`, and the reply decides the toast and whether the role is cleared.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { currentUserId } from '@/actions/user';
import { triggerEvent } from '@/core/analytics';
import type { CharBlock } from '@/core/api/activity-records';
import { submitBannerRoleApi } from '@/core/api/role';
import type { RoleCard } from '@/core/api/role-records';
import { submitApi } from '@/core/api/submissions';
import { appEvents } from '@/core/app-events';
import { BANNER_CREATE } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { CUSTOM_ACTIVITY_SUBMIT_KEY } from '@/core/storage-keys';
import { showToast } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { Icon59 } from '@/icons/icon-set';
import { CloseIcon } from '@/icons/ui-icons';
import { storage } from '@/platform/storage';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';
import { Face } from '@/ui/pictures/face';
import { useScreenFocused } from '@/ui/screen-focus';
import { Font } from '@/ui/text/font';

import { Card, DashedTile, HistoryLink } from './block-parts';
import { MyRolePickerSheet, SubmitToast } from './character-popups';
import { buildSubmission, submissionResult, type OpenActivity } from './submitting';

/**
 * The fields this block reads, whether the role was picked or newly made.
 */
type Character = Pick<RoleCard, 'id' | 'role_name' | 'role_avatar_full'>;

/**
 * An event has its own endpoint, which gets the role's id at the top level as well as in the
 * entry. Its analytics event follows once a reply is there, whatever the code; a rejected request
 * skips it.
 */
async function send(page: OpenActivity, reward: unknown, roleId: string) {
  const body = buildSubmission(currentUserId(), page, reward, { role_id: roleId });
  if (page.from !== 'activity') return submitApi(body);
  const reply = await submitBannerRoleApi({ ...body, roleId });
  void triggerEvent(BANNER_CREATE, { bannername: page.title });
  return reply;
}

/** Opens the character form. Every mounted block hears of what it saves; only the one that opened it takes that. */
function useCreateNew(onCreated: (role: Character) => void) {
  // A ref, because the listener has to see the current value at the moment of the event, and
  // changing it needs no new drawing.
  const isWaiting = useRef(false);
  const isFocused = useScreenFocused();
  useEffect(() => {
    // Back on this screen the wait is over, whether or not something was saved. Otherwise a
    // character saved later from elsewhere would land in this block.
    if (isFocused) isWaiting.current = false;
  }, [isFocused]);
  // `onCreated` should keep its identity, as a state setter does; a new function on each drawing
  // would subscribe anew each time.
  useEffect(() => appEvents.on('update-role', (role) => isWaiting.current && onCreated(role)), [onCreated]);
  return () => {
    // Set before the form opens, while this screen still has the focus. The effect above runs only
    // when the focus changes, so the mark survives until the user returns.
    isWaiting.current = true;
    openPage('/ugc', { isBack: 'true' });
  };
}

export function CustomChar({ block, page }: { block: CharBlock; page: OpenActivity }) {
  const { language } = page;
  const [role, setRole] = useState<Character>();
  // One state for both popups, so they cannot be open together.
  const [popup, setPopup] = useState<'picker' | 'notice'>();
  const toCreateNew = useCreateNew(setRole);
  const close = () => setPopup(undefined);

  const submitChar = async () => {
    if (!role) return;
    // The first attempt shows the notice and sends nothing. Closing it stores the key but does not
    // submit, so the user presses the button again.
    if (storage.get(CUSTOM_ACTIVITY_SUBMIT_KEY) === null) return setPopup('notice');
    const reply = await send(page, block.reward?.[0], role.id);
    // Some replies give no toast here, such as code 10020 after a character.
    const toast = submissionResult(reply, 'character', block.toast?.success?.[language]);
    if (toast) showToast(toast);
    // Cleared only if it is still the role that was sent: the user may have chosen another while
    // the reply was on its way. After a refusal the role stays for another try.
    if (reply.code === 0) setRole((now) => (now === role ? undefined : now));
  };

  return (
    <Card testID="character-block">
      {role ? (
        <Chosen role={role} onClear={() => setRole(undefined)} />
      ) : (
        <View style={styles.tiles}>
          <Tile text={block.label1?.[language]} onPress={() => setPopup('picker')} />
          <Tile text={block.label2?.[language]} onPress={toCreateNew} />
        </View>
      )}
      <Button title={block.btn?.[language] ?? ''} disabled={!role} onPress={submitChar} />
      {!page.from && <HistoryLink html={block.label3?.[language]} taskType={page.id} />}
      <MyRolePickerSheet
        visible={popup === 'picker'}
        title={block.label1?.[language]}
        placeholderText={block.label4?.[language]}
        onConfirm={(marked) => {
          // Confirming without a marked row sets undefined, which leaves the two tiles in place.
          setRole(marked);
          close();
        }}
        onCancel={close}
      />
      <SubmitToast
        visible={popup === 'notice'}
        onClose={() => {
          // Any stored value would do, since `submitChar` only compares with null. It must be
          // stored before the next press, or the notice would come again.
          storage.set(CUSTOM_ACTIVITY_SUBMIT_KEY, 'Y');
          close();
        }}
      />
    </Card>
  );
}

function Tile({ text, onPress }: { text?: string; onPress: () => void }) {
  const { theme } = useTheme();
  return (
    <DashedTile onPress={onPress} style={styles.tile}>
      <Icon59 width={20} height={20} color={theme.colors.brand} />
      <Font style={styles.tileText}>{text}</Font>
    </DashedTile>
  );
}

function Chosen({ role, onClear }: { role: Character; onClear: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={[styles.chosen, theme.background.background16]}>
      <Face address={role.role_avatar_full} size={50} />
      <Font numberOfLines={2} style={[theme.font.font14, theme.fontWeight.semibold, styles.name]}>
        {role.role_name}
      </Font>
      <IconButton label={localize('common.spoken.clear')} onPress={onClear}>
        <CloseIcon width={10} height={10} color={theme.colors.muted} />
      </IconButton>
    </View>
  );
}

/**
 * Tiles and chosen role share the height of 70, so the card does not jump when one replaces the
 * other, unless a long text makes a tile grow.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 12 },
  tile: { flex: 1, minHeight: 70, padding: 8 },
  tileText: { textAlign: 'center' },
  chosen: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 70,
    paddingLeft: 10,
    borderRadius: 12,
  },
  name: { flex: 1 },
});
