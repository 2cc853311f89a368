/*
 * Turns the status of a character that cannot be opened into a text with an illustration. A table
 * holds the known reasons, and a status it does not contain is shown as blocked.
 */
import { ROLE_STATUS } from '@/core/codes';
import { useLocalize } from '@/i18n/use-localize';
import { EmptyState } from '@/ui/lists/empty-state';
import { Illustration } from '@/ui/pictures/illustration';

const REASONS = {
  [ROLE_STATUS.banned]: { text: 'role.bannedRole', picture: 'banned' },
  [ROLE_STATUS.deleted]: { text: 'role.deleteRole', picture: 'deleted' },
  [ROLE_STATUS.private]: { text: 'role.privateRole', picture: 'private' },
} as const;
const BLOCKED = { text: 'role.blocked', picture: 'private' } as const;

/** Why a character cannot be seen. */
export function StatusScreen({ status = '' }: { status?: string }) {
  const localize = useLocalize();
  // The cast only satisfies the compiler; at run time a status without an entry gives undefined,
  // and ?? then takes BLOCKED.
  const { text, picture } = REASONS[status as keyof typeof REASONS] ?? BLOCKED;
  return <EmptyState text={localize(text)} picture={<Illustration name={picture} />} />;
}
