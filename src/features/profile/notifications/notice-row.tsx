/*
 * Draws one notification as a card whose layout depends on its type. System notices stack title,
 * time and text, with a separate link below if there is something to open; notices about people
 * are pressable as a whole and show the sender's picture. Both get their press handler from
 * targetOf and their text from Content, which handles the highlighting.
 */
import { StyleSheet, View } from 'react-native';

import type { NotificationRecord } from '@/core/api/notification';
import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { SpiltLine } from '@/ui/split-line';
import { Font } from '@/ui/text/font';

import { MoreLink } from './more-link';
import { targetOf } from './notice-target';

interface NoticeProps {
  notice: NotificationRecord;
}

export function NoticeRow({ notice }: NoticeProps) {
  if (notice.type === 'System') return <SystemNotice notice={notice} />;
  // A type other than these three renders nothing, so a new type needs a branch here to become
  // visible.
  return ['Favorites', 'Followers'].includes(notice.type) ? <PersonNotice notice={notice} /> : null;
}

function SystemNotice({ notice }: NoticeProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Undefined when the notice leads nowhere, and then the divider and the link are both left out.
  const open = targetOf(notice);
  return (
    <View testID="notice" style={[styles.card, theme.background.background1]}>
      <View>
        <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{notice.title}</Font>
        <Font style={[styles.line, theme.fontColor.color6]}>{notice.time_string}</Font>
      </View>
      <View style={styles.row}>
        <Content text={notice.content} />
        {notice.task_detail?.task_type === 'recommend_character' && <Character notice={notice} />}
      </View>
      {open && (
        <>
          <SpiltLine />
          <MoreLink title={localize('notification.viewDetails')} onPress={open} />
        </>
      )}
    </View>
  );
}

/**
 * The press handler may be undefined here too, in which case the card looks the same but has no
 * action. A Followers notice gets an empty box of the picture's size, so its text column is as
 * wide as that of a Favorites notice.
 */
function PersonNotice({ notice }: NoticeProps) {
  const { theme } = useTheme();
  return (
    <Press
      testID="notice"
      onPress={targetOf(notice)}
      style={[styles.card, styles.row, theme.background.background1]}
    >
      <Avatar source={{ uri: fillAvatar(notice.from_user_avatar_full) }} style={styles.person} />
      <Content text={notice.content} time={notice.time_string} />
      {notice.type === 'Favorites' ? <Character notice={notice} /> : <View style={styles.character} />}
    </Press>
  );
}

const Character = ({ notice }: NoticeProps) => (
  <Avatar source={{ uri: fillAvatar(notice.to_role_avatar_full) }} style={styles.character} />
);

/** Words between two asterisks are highlighted; asterisks that enclose nothing stay as they are. */
function Content({ text, time }: { text?: string; time?: string }) {
  const { theme } = useTheme();
  // The capturing group makes split keep the enclosed words, which puts them at the odd indexes:
  // "*Ann* likes *Bo*" gives '', 'Ann', ' likes ', 'Bo', ''. A single asterisk without a partner
  // matches nothing and stays in the text.
  const runs = (text ?? '').split(/\*([^*]+)\*/);
  return (
    <Font style={[styles.line, styles.content]}>
      {runs.map((run, index) => (
        <Font key={index} style={index % 2 === 1 && theme.fontWeight.semibold}>
          {run}
        </Font>
      ))}
      {!!time && <Font style={theme.fontColor.color6}> {time}</Font>}
    </Font>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 15, marginTop: 10, padding: 14, borderRadius: 16, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { lineHeight: 19 },
  content: { flex: 1 },
  person: { width: 40, height: 40, borderRadius: 20 },
  character: { width: 50, height: 50, borderRadius: 10 },
});
