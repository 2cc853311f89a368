import { AppState } from 'react-native';

/** Calls back whenever the app comes to the front (true) or leaves it (false); not for the state at the start. */
export function onAppState(listener: (isActive: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
  return () => subscription.remove();
}
