import { StyleSheet, View } from 'react-native';

import type { ChatMessage } from '@/core/chat-lists';
import { Icon63 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';

import { useChat } from '../session/use-chat';
import { ChatHtml } from './chat-html';

export function MessageUserItem({ item }: { item: ChatMessage }) {
  const { theme } = useTheme();
  const chat = useChat();
  const shown = item.content_list?.[item.page ?? 0];
  return (
    <View style={styles.row}>
      {item.__error && (
        <Press accessibilityLabel="Send again" onPress={() => chat.sendMessageSync(item)}>
          <Icon63 width={24} height={24} color={theme.colors.brand} />
        </Press>
      )}
      <View style={[styles.bubble, { backgroundColor: theme.colors.brandSoft }]}>
        <ChatHtml source={{ html: shown?.displayContent }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 5,
    padding: 8,
    paddingRight: 12,
  },
  bubble: { maxWidth: '80%', padding: 12, borderRadius: 10, borderBottomRightRadius: 0 },
});
