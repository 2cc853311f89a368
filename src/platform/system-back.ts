import { BackHandler } from 'react-native';

/** The system's back button. The newest handler is asked first; true means that it has dealt with the press. */
export function onSystemBack(handler: () => boolean): () => void {
  const listener = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => listener.remove();
}
