import { NotBuilt } from '@/features/shell/not-built';

export default function AppService() {
  return <NotBuilt title="Terms of Service" />;
}
