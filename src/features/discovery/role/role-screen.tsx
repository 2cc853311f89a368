/*
 * Decides what the route of one character shows. The id from the route goes to useRole, and the
 * phase and role that come back choose between the full page, a retry notice and the reason why
 * the character is closed. The loading indicator is separate from that choice, so it can lie over
 * an open page too.
 */
import { StyleSheet, View } from 'react-native';

import { ROLE_STATUS } from '@/core/codes';
import { useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { LoadFailed } from '@/ui/lists/load-failed';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';

import { RoleView } from './role-view';
import { StatusScreen } from './status-screen';
import { useRole } from './use-role';

/** One character in full, or the reason why it cannot be seen. */
export function RoleScreen() {
  const { theme } = useTheme();
  const { roleId = '', source } = useRouteParams<'/role/[roleId]'>();
  const page = useRole(roleId, source);
  const viewerId = useAppSelector(selectUserId);
  const { role, phase, reload } = page;
  // An empty viewer id is ruled out first, so it cannot match a creator_id that is not loaded yet.
  const isOwn = !!viewerId && viewerId === role.creator_id;
  // Owners see their character in any status. The phase need not be loaded: a role that already
  // carries the public status opens at once.
  const isOpen = phase !== 'failed' && (role.role_status === ROLE_STATUS.public || isOwn);

  return (
    <View style={styles.fill}>
      {isOpen ? (
        <RoleView page={page} />
      ) : (
        <>
          <Navigation bottomLine={false} navigationStyle={theme.background.background37} />
          <View style={styles.notice}>
            {phase === 'failed' && <LoadFailed onRetry={reload} />}
            {phase === 'loaded' && <StatusScreen status={role.role_status} />}
          </View>
        </>
      )}
      <Loading visible={phase === 'idle' || phase === 'loading'} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, notice: { flex: 1, paddingBottom: 96 } });
