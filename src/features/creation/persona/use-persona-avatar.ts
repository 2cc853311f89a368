import { useRef, useState } from 'react';

import type { PersonaForm } from '@/core/api/persona-records';
import { pickImageAsync, SQUARE_CROP } from '@/core/pick-image';
import { sayFailed } from '@/core/toast';
import { uploadApi } from '@/core/upload';
import type { PickedImage } from '@/platform/image-picker';
import { useBusy } from '@/ui/use-busy';

type Picture = Pick<PersonaForm, 'persona_avatar' | 'persona_avatar_full'>;

/** The picture of the persona that is being written. It belongs to the persona only with the next save. */
export function usePersonaAvatar({ persona_avatar, persona_avatar_full }: Picture) {
  const [picture, setPicture] = useState<Picture>({ persona_avatar, persona_avatar_full });
  const [uploading, setUploading] = useState('');
  const running = useRef<Promise<Picture | undefined>>(undefined);
  const [, run] = useBusy();

  const upload = async (image: PickedImage) => {
    setUploading(image.uri);
    const reply = await uploadApi('persona_avatar', image).catch(() => undefined);
    const stored = reply && { persona_avatar: reply.data.fullPath, persona_avatar_full: reply.data.url };
    if (stored) setPicture(stored);
    else sayFailed();
    setUploading('');
    running.current = undefined;
    return stored;
  };

  const chooseImage = async () => {
    const image = await pickImageAsync({ options: SQUARE_CROP });
    if (!image) return;
    running.current = upload(image);
    await running.current;
  };

  return {
    address: picture.persona_avatar_full,
    uploading,
    choose: () => run(chooseImage),
    /** What a save sends. Waits for an upload under way, and gives nothing when that one fails. */
    settled: async () => running.current ?? picture,
  };
}
