/*
 * Draws one task as a card and decides what a tap on its button does. The daily login has a shape
 * of its own, with CheckIn in place of the button. For the other tasks a tap is reported first;
 * then the invitation is shared, the gift code popup opens, or runTask takes over. Both code
 * popups use the same asksForCode flag, which works because a card has one task id and so holds at
 * most one of them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TaskItem } from '@/core/api/hearts-records';
import { BUTTON_STATUS } from '@/core/codes';
import { InvitationCodePopup } from '@/features/account/settings/invitation-code-popup';
import { useLocalize } from '@/i18n/use-localize';
import type { StickerName } from '@/icons/stickers';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { Sticker } from '@/ui/pictures/sticker';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';

import { REWARD_TASK_IDS as TASK } from '../constants';
import { HeartAmount } from '@/ui/heart-amount';
import { StatusButton } from '../status-button';
import { CheckIn } from './check-in';
import { GiftcodePopup } from './giftcode-popup';
import { highlightText } from './highlight-text';
import { onShare, reportTap, runTask, type TaskHost } from './task-actions';

/**
 * Pictures by task id. An id that is not listed, such as one the service adds later, gets
 * 'hearts1' in Description.
 */
const ART: Partial<Record<string, StickerName>> = {
  [TASK.DAILY_LOGIN]: 'calendar',
  [TASK.DAILY_CHAT]: 'message',
  [TASK.WATCH_ADS]: 'video',
  [TASK.CREATE_POST]: 'feather',
  [TASK.CREATE_ROLE]: 'idCard',
  [TASK.USER_SURVEY]: 'note',
  [TASK.INVITE_NEW]: 'link',
  [TASK.GIFTCODE]: 'gift',
  [TASK.DISCORD]: 'microphone',
  [TASK.X]: 'globe',
};

interface TaskCardProps {
  task: TaskItem;
  /**
   * Handed on to runTask, which reloads the list through it after a claim and starts the
   * advertisement with it.
   */
  host: TaskHost;
  /** After a code was entered. */
  onRefresh: () => void;
}

export function TaskCard({ task, host, onRefresh }: TaskCardProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [asksForCode, setAsksForCode] = useState(false);

  // This return must stay below the hooks, since React needs the same hooks in each render. A
  // change in CheckIn goes through runTask, which claims only if the task's status is 'check'; at
  // 'go' or 'done' nothing happens for this id.
  if (task.id === TASK.DAILY_LOGIN)
    return (
      <View style={[styles.card, theme.background.background6, { borderColor: theme.colors.line }]}>
        <Description task={task} />
        <CheckIn onChange={() => void runTask(task, host)} />
      </View>
    );

  const press = () => {
    reportTap(task);
    // The invitation task has two ways in: the button shares the user's own code, while the link
    // above it opens the popup for entering someone else's. The code is read from the store at the
    // tap, so the card does not have to follow changes of the user.
    if (task.id === TASK.INVITE_NEW) void onShare(store.getState().user.user?.invite_code ?? '');
    else if (task.id === TASK.GIFTCODE) setAsksForCode(true);
    else void runTask(task, host);
  };
  // Closes whichever popup is open. Only 'confirm' refreshes the tab, as a cancelled popup has
  // changed nothing.
  const onAction = (action: 'cancel' | 'confirm') => {
    setAsksForCode(false);
    if (action === 'confirm') onRefresh();
  };
  // Taken by position: the first link is for Discord, the second for X. The defaults keep both
  // props strings when the list is missing or too short.
  const [link_discord = '', link_x = ''] = task.links ?? [];

  return (
    <View style={[styles.card, theme.background.background19, { borderColor: theme.colors.line }]}>
      <Description task={task} />
      {task.id === TASK.INVITE_NEW && (
        <Press onPress={() => setAsksForCode(true)} hitSlop={10} style={styles.link}>
          <Font style={[theme.fontWeight.semibold, theme.fontColor.color13]}>
            {localize('task.enterInvitationCode')}
          </Font>
        </Press>
      )}
      <View style={styles.foot}>
        <HeartAmount amount={task.num} size={16} />
        <StatusButton
          status={task.button_status}
          title={task.btn_text}
          subject={task.title}
          mark="arrow"
          onPress={press}
        />
      </View>
      {task.button_status === BUTTON_STATUS.check && <RedDot dotStyle={styles.dot} />}
      {task.id === TASK.INVITE_NEW && <InvitationCodePopup visible={asksForCode} onAction={onAction} />}
      {task.id === TASK.GIFTCODE && (
        <GiftcodePopup
          visible={asksForCode}
          onAction={onAction}
          link_discord={link_discord}
          link_x={link_x}
        />
      )}
    </View>
  );
}

/**
 * Shared by both shapes of the card. The detail stands beside the title and is left out together
 * with it. In the subtitle, 'Get *50* hearts' becomes the runs 'Get ', '50' and ' hearts', of
 * which only '50' is semibold and the others are muted.
 */
function Description({ task }: { task: TaskItem }) {
  const { theme } = useTheme();
  const muted = theme.fontColor.color6;
  return (
    <View style={styles.description}>
      <Sticker name={ART[task.id] ?? 'hearts1'} size={ART_SIZE} />
      <View style={styles.words}>
        {!!task.title && (
          <View style={styles.head}>
            <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.title]}>{task.title}</Font>
            <Font style={muted}>{task.detail}</Font>
          </View>
        )}
        {!!task.subtitle && (
          <Font style={styles.subtitle}>
            {highlightText(task.subtitle).map(({ text, isHighlighted }, index) => (
              <Font key={index} style={isHighlighted ? theme.fontWeight.semibold : muted}>
                {text}
              </Font>
            ))}
          </Font>
        )}
      </View>
    </View>
  );
}

const ART_SIZE = 40;
/**
 * The picture and the gap after it: 40 + 12 = 52. The link and the foot start at this offset, in
 * line with the words, and the description takes its gap back out of it as 52 - 40 = 12, so the 12
 * is written only here.
 */
const INDENT = ART_SIZE + 12;

const styles = StyleSheet.create({
  card: { padding: 14, paddingBottom: 12, borderRadius: 16, borderWidth: 1 },
  description: { flexDirection: 'row', gap: INDENT - ART_SIZE },
  words: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  subtitle: { lineHeight: 18 },
  link: { alignSelf: 'flex-start', marginLeft: INDENT, marginTop: 8 },
  foot: {
    marginLeft: INDENT,
    marginTop: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  dot: { top: 0, right: 0 },
});
