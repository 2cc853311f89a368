import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';

/** The right to add pictures, never to read them; the system is asked only while it is missing. */
export async function mayAddToGallery(): Promise<boolean> {
  if ((await getPermissionsAsync(true)).granted) return true;
  return (await requestPermissionsAsync(true)).granted;
}

/** Puts a local picture into the photo library; throws when that fails. */
export const addToGallery = async (uri: string): Promise<void> => void (await Asset.create(uri));
