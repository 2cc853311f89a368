import { StyleSheet, View } from 'react-native';

import { ROLE_STATUS } from '@/core/codes';
import { useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/state/hooks';
import { LoadFailed } from '@/ui/load-failed';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';

import { RoleView } from './role-view';
import { StatusScreen } from './status-screen';
import { useRole } from './use-role';

/** One character in full, or the reason why it cannot be seen. */
export function RoleScreen() {
  const { roleId = '', source } = useRouteParams<'roleId' | 'source'>();
  const page = useRole(roleId, source);
  const viewerId = useAppSelector((state) => state.user.user?.id);
  const { role, phase, reload } = page;
  const isOwn = !!viewerId && viewerId === role.creator_id;

  if (phase === 'offline')
    return (
      <View style={styles.fill}>
        <Navigation bottomLine={false} />
        <LoadFailed onRetry={reload} />
      </View>
    );
  const isOpen = role.role_status === ROLE_STATUS.public || isOwn;
  return (
    <View style={styles.fill}>
      {isOpen ? <RoleView page={page} /> : phase === 'ready' && <StatusScreen status={role.role_status} />}
      <Loading visible={phase === 'loading'} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
