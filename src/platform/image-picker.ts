import { launchImageLibraryAsync } from 'expo-image-picker';

export interface PickedImage {
  /** Local address of the picture, cropped if that was asked for. */
  uri: string;
  width: number;
  height: number;
  fileName?: string | null;
  mimeType?: string;
}

export interface PickOptions {
  /** The user crops the picture first. */
  allowsEditing?: boolean;
  aspect?: [width: number, height: number];
  /** From 0 to 1. */
  quality?: number;
}

/** Opens the photo library for one picture; null when the user leaves without one. */
export async function pickFromLibrary(options: PickOptions): Promise<PickedImage | null> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], exif: false, ...options });
  return assets?.[0] ?? null;
}
