import { StyleSheet, View } from 'react-native';

import type { ChatMessage } from '@/core/chat-lists';
import { fillAvatar } from '@/core/default-avatar';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/avatar';

import { ChatHtml } from './chat-html';

export function MessageCharItem({ item }: { item: ChatMessage }) {
  const { theme } = useTheme();
  const avatar = useAppSelector(({ role }) => role.roleInfo?.role_avatar_full);
  const shown = item.content_list?.[item.page ?? 0];
  return (
    <View style={styles.row}>
      <Avatar source={{ uri: fillAvatar(avatar) }} style={styles.avatar} />
      <View style={[styles.bubble, { backgroundColor: theme.colors.card }]}>
        <ChatHtml source={{ html: shown?.displayContent }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 5, padding: 8, paddingLeft: 10 },
  avatar: { width: 34, height: 34, borderRadius: 17 },
  bubble: { maxWidth: '80%', padding: 12, borderRadius: 10, borderBottomLeftRadius: 0 },
});
