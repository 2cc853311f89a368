import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

/** Opens the system's share sheet for a local picture; false when the device has none. */
export async function sharePicture(uri: string): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await shareAsync(uri, { mimeType: 'image/jpeg', dialogTitle: 'share' });
  return true;
}

/** Opens the system's share sheet for a text. Whether the user then sends it stays between them and the system. */
export const shareText = async (message: string, title?: string): Promise<void> =>
  void (await Share.share({ message, title }, { dialogTitle: title }));
