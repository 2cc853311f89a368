import { StyleSheet, View } from 'react-native';

import { signOut } from '@/actions/sign-out';
import { fillAvatar } from '@/core/default-avatar';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/avatar';
import { Button } from '@/ui/button';
import { Font } from '@/ui/font';

/** Who is signed in, and the way out. */
export function ProfileScreen() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const user = useAppSelector((state) => state.user.user);
  return (
    <View style={styles.page}>
      <Avatar source={{ uri: fillAvatar(user?.user_avatar_full) }} style={styles.avatar} />
      <Font style={[theme.font.font20, theme.fontWeight.semibold]}>{user?.user_name}</Font>
      <Button kind="quiet" title={localize('profile.logOut.label')} onPress={() => signOut()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  avatar: { width: 96, height: 96, borderRadius: 48 },
});
