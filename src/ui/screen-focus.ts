import { NavigationContext } from 'expo-router/react-navigation';
import { use, useSyncExternalStore } from 'react';

/** Whether the screen around this component is the one in front. Outside any screen: always. */
export function useScreenFocused(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (changed: () => void) => {
    const stop = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
    return () => stop.forEach((end) => end?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
