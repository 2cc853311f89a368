import { NotBuilt } from '@/features/shell/not-built';

export default function AppPolicy() {
  return <NotBuilt title="Privacy Policy" />;
}
