import { NotBuilt } from '@/features/shell/not-built';

export default function AppWebView() {
  return <NotBuilt title="Web View" />;
}
