/*
 * Shows the reward of a task handed over as a route parameter and lets the user claim it. The
 * parameter is parsed into local state, from which the facts, the button and the popup are drawn.
 * A claim goes to the server first; only on success are the app event sent, the local copy marked
 * as claimed, the popup opened and the user's data refreshed.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentUserId, refreshAppUser } from '@/actions/user';
import { updateRewardStatus } from '@/core/api/notification';
import { appEvents } from '@/core/app-events';
import { NO_REPLY } from '@/core/endpoint';
import { openWebPage } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { withTimeout } from '@/core/timing';
import { useLocalize } from '@/i18n/use-localize';
import { openUrl } from '@/platform/open-url';
import { settings } from '@/platform/settings';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';
import { Dialog } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';

import { MoreLink } from './more-link';
import { readTask, rewardTypeOf } from './reward-task';

const WEB_OR_MAIL = /^(https?:\/\/|mailto:)/i;

/** What an approved task has earned, and the button that claims it. */
export function NotificationDetails({
  title = '',
  taskDetail,
  roleName,
}: RouteParams<'/notification-details'>) {
  const { theme } = useTheme();
  const texts = useLocalize()('notification.reward');
  const { bottom } = useSafeAreaInsets();
  // Parsed once, on mount. The copy is kept as state because a claim changes its status, and a
  // later change of the parameter does not replace it.
  const [task, setTask] = useState(() => readTask(taskDetail));
  const [showPopup, setShowPopup] = useState(false);
  const type = rewardTypeOf(task);
  // Undefined for a task without a known reward type; the opening line, the closing line and the
  // popup are then omitted.
  const own = type && texts[type];
  // The empty object lets the destructuring work when the task or its details are missing, and
  // both facts are then skipped.
  const { views, link } = task?.detail_json ?? {};
  // Any other status, and a missing task as well, disables the button and labels it as claimed.
  const canClaim = task?.reward_status === 'unclaimed';

  const claimReward = async () => {
    if (!task) return;
    // Shared by the request and the event, so both name the same submission and status. The const
    // assertion keeps 'claimed' a literal type instead of a plain string.
    const claim = { submissionId: task.id, rewardStatus: 'claimed' } as const;
    const call = updateRewardStatus({ ...claim, userId: currentUserId(), reward: task.reward });
    // Leaves everything as it was on any code but 0, so the button stays active and the claim can
    // be tried again.
    if ((await withTimeout(call, NO_REPLY)).code !== 0) return;
    appEvents.emit('update-reward-status', claim);
    // Turns canClaim false on the next render, which disables the button behind the popup.
    setTask({ ...task, reward_status: 'claimed' });
    setShowPopup(true);
    // Not awaited, so the popup does not depend on the refresh.
    void refreshAppUser();
  };

  const line = [theme.font.font14, styles.line];
  // React Native flattens nested style arrays and lets later entries win, so the opening line can
  // put font16 after this to override font14.
  const bold = [line, theme.fontWeight.semibold];
  return (
    <>
      <Navigation title={`🏆${title}`} bottomLine={false} />
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 16 }]}>
        <View style={[styles.card, theme.background.background1]}>
          {own && <Font style={[bold, theme.font.font16]}>{own.before}</Font>}
          {!!roleName && <Fact name={texts.name}>{roleName}</Fact>}
          {!!views && <Fact name={texts.views}>{views}</Fact>}
          {!!link && (
            <Fact name={texts.link}>
              <Font
                accessibilityRole="link"
                onPress={() => void openUrl(link, WEB_OR_MAIL)}
                style={[line, theme.fontColor.color1, styles.link]}
              >
                {link}
              </Font>
            </Fact>
          )}
          {!!task?.reward && <Fact name={texts.reward}>{task.reward}</Fact>}
          <Button
            title={canClaim ? texts.btn.claimReward : texts.btn.claimed}
            kind={canClaim ? 'primary' : 'quiet'}
            disabled={!canClaim}
            onPress={claimReward}
            style={styles.button}
          />
          {!!own?.after && <Font style={[line, theme.fontColor.color6]}>{own.after}</Font>}
        </View>
        <View style={[styles.card, theme.background.background1]}>
          <Font style={bold}>{texts.discord.label1}</Font>
          <MoreLink title={texts.discord.label2} onPress={() => openWebPage(settings.discoordUrl)} />
        </View>
      </ScrollView>
      {own && (
        <Dialog
          visible={showPopup}
          title={`🏆${own.popup.title}`}
          onClose={() => setShowPopup(false)}
          buttons={[{ title: texts.btn.gotIt, onPress: () => setShowPopup(false) }]}
        >
          {`${task?.reward}${own.popup.label}`}
        </Dialog>
      )}
    </>
  );
}

/**
 * The value is nested in the label's text, so the two wrap together as one paragraph, and a link
 * can be passed as the value.
 */
function Fact({ name, children }: { name: string; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <Font style={[theme.font.font14, theme.fontColor.color6, styles.line]}>
      {name}: <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{children}</Font>
    </Font>
  );
}

const styles = StyleSheet.create({
  page: { padding: 15, gap: 12 },
  card: { padding: 18, borderRadius: 16, gap: 10 },
  line: { lineHeight: 22 },
  link: { textDecorationLine: 'underline' },
  button: { marginVertical: 8 },
});
