import { afterInteractions } from '@/platform/after-interactions';
import { showAlert } from '@/platform/alert';
import { pickFromLibrary, type PickedImage, type PickOptions } from '@/platform/image-picker';

/** For avatars, characters and posts. */
export const SQUARE_CROP: PickOptions = { aspect: [4, 4] };
/** For pictures that are shown as they are. */
export const NO_CROP: PickOptions = { allowsEditing: false };

/** One picture from the photo library, or null when the user leaves without one or the library fails. */
export async function pickImageAsync({
  options,
}: { options?: PickOptions } = {}): Promise<PickedImage | null> {
  try {
    const image = await pickFromLibrary({ allowsEditing: true, quality: 0.2, ...options });
    // The picker is still sliding away; work done now would make it stutter.
    if (image) await new Promise<void>(afterInteractions);
    return image;
  } catch (error) {
    if (!(error instanceof Error)) throw error;
    showAlert({ title: error.message });
    return null;
  }
}

interface PickImage {
  success: (image: PickedImage) => unknown;
  /** Runs when no picture came, whatever the reason: a caller's "busy" must not stay on for ever. */
  complete?: () => void;
  options?: PickOptions;
}

export async function pickImage({ success, complete, options }: PickImage) {
  const image = await pickImageAsync({ options });
  if (image) await success(image);
  else complete?.();
}
