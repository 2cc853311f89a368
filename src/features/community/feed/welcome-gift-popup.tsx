/*
 * Shows a dialog with the free post allowance of each day, for as long as the store's `post` slice
 * says that the gift is due. The outer popup reads the quota and mounts the dialog only when there
 * is one, so the dialog can take the quota's fields as plain props. Button, close mark and back
 * all end in the same handler, which turns off the flag that the selector reads; no visibility is
 * kept in local state.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { NEW_VERSION_POSTS_REMAIN_DAYS, type AiPostInfo } from '@/core/api/post-records';
import { useLocalize } from '@/i18n/use-localize';
import { Icon411 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Sticker } from '@/ui/pictures/sticker';
import { Dialog, DialogText } from '@/ui/popups/dialog';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { Font } from '@/ui/text/font';

import { setFeed } from './rows';

const close = () => setFeed({ isGiftDue: false });

/** Shows the free unlocks of the first days. */
export function WelcomeGiftPopup() {
  // While the flag is off this yields null whatever the quota holds, so a change of the quota then
  // causes no render.
  const quota = useAppSelector(({ post }) => (post.isGiftDue ? post.aiPostInfo : null));
  return <FocusedPopup due={!!quota}>{quota && <Gift {...quota} />}</FocusedPopup>;
}

/**
 * `freeDay` counts from zero, like the index of the tiles. With `freeDay` 1 and limits [5, 3, 2],
 * D1 and D2 are claimed and D3 is open; the tip shows, as 1 + 1 < 3. With `freeDay` 2 no later day
 * is left and the tip goes.
 */
function Gift({ freeDay, ...quota }: AiPostInfo) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const freeLimits = quota.freeLimits ?? [];
  // The empty dependency list ties the event to the mount, not to renders. `void` makes the effect
  // return undefined, since React takes a returned value for a cleanup.
  useEffect(() => void triggerEvent('postgift_drop'), []);
  return (
    <Dialog
      visible
      onBack={close}
      onCloseMark={close}
      title={localize('createPost.welcomeGiftPopup.title')}
      buttons={[{ title: localize('createPost.welcomeGiftPopup.button'), onPress: close }]}
    >
      <View style={styles.row}>
        <Sticker name="gift" size={84} />
      </View>
      <DialogText>
        {localize('createPost.welcomeGiftPopup.content', { days: NEW_VERSION_POSTS_REMAIN_DAYS })}
      </DialogText>
      <View style={styles.row}>
        {freeLimits.map((limit, day) => (
          <DayTile key={day} day={day + 1} limit={limit} isClaimed={day <= freeDay} />
        ))}
      </View>
      {freeDay + 1 < freeLimits.length && (
        <Font style={[theme.fontColor.color1, styles.tip]}>
          {localize('createPost.welcomeGiftPopup.tips')}
        </Font>
      )}
    </Dialog>
  );
}

/**
 * `day` counts from one here and serves the label alone; whether the day is claimed was settled by
 * the caller with the index from zero.
 */
function DayTile({ day, limit, isClaimed }: { day: number; limit: number; isClaimed: boolean }) {
  const { theme } = useTheme();
  const { brand, brandFill, brandSoft, muted, faint, soft } = theme.colors;
  const ink = { color: isClaimed ? brand : muted };
  return (
    <View
      testID={isClaimed ? 'claimed-day' : 'open-day'}
      style={[styles.tile, { backgroundColor: isClaimed ? brandSoft : soft }]}
    >
      <Font style={[theme.font.font16, theme.fontWeight.semibold, ink]}>{`+${limit}`}</Font>
      <Icon411 color={isClaimed ? brandFill : faint} />
      <Font style={ink}>{`D${day}`}</Font>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  tile: { width: 60, minHeight: 72, paddingVertical: 6, gap: 3, alignItems: 'center', borderRadius: 12 },
  tip: { textAlign: 'center' },
});
