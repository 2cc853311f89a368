import { useAppSelector } from '@/state/hooks';
import { Loading } from '@/ui/loading';

/** Lies over a sign-in screen while `covered` runs. */
export function SignInCover() {
  const isSigningIn = useAppSelector((state) => state.auth.loading);
  return <Loading visible={isSigningIn} />;
}
