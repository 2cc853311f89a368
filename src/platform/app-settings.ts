import { Linking } from 'react-native';

/** The page of this app in the system's settings. A browser has none. */
export const openAppSettings = () => void Linking.openSettings?.().catch(() => {});
