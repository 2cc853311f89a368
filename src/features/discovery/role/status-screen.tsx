import { StyleSheet, View } from 'react-native';

import { ROLE_STATUS } from '@/core/codes';
import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/font';
import { Illustration } from '@/ui/illustration';
import { Navigation } from '@/ui/navigation-bar';

const REASONS = {
  [ROLE_STATUS.banned]: { text: 'role.bannedRole', picture: 'banned' },
  [ROLE_STATUS.deleted]: { text: 'role.deleteRole', picture: 'deleted' },
  [ROLE_STATUS.private]: { text: 'role.privateRole', picture: 'banned' },
} as const;
const BLOCKED = { text: 'role.blocked', picture: 'banned' } as const;

/** Why a character cannot be seen. */
export function StatusScreen({ status = '' }: { status?: string }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { text, picture } = REASONS[status as keyof typeof REASONS] ?? BLOCKED;
  return (
    <View style={styles.fill}>
      <Navigation bottomLine={false} navigationStyle={theme.background.background37} />
      <View style={styles.centre}>
        <Illustration name={picture} />
        <Font style={[theme.font.font14, theme.fontColor.color6, styles.text]}>{localize(text)}</Font>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centre: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    paddingBottom: 120,
  },
  text: { textAlign: 'center', lineHeight: 20 },
});
