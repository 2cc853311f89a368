import { useRef, useState } from 'react';

import { patchUser } from '@/actions/user';
import { pickImageAsync, SQUARE_CROP } from '@/core/pick-image';
import { uploadApi } from '@/core/upload';
import { useLocalize } from '@/i18n/use-localize';
import type { PickedImage } from '@/platform/image-picker';
import { useAppSelector } from '@/state/hooks';
import { AvatarButton } from '@/ui/pictures/avatar-button';

/** The own picture. A new one shows everywhere as soon as it is uploaded; the account keeps it with the next save. */
export function AvatarPicker({ onUpload }: { onUpload: (running: Promise<void>) => void }) {
  const localize = useLocalize();
  const user = useAppSelector((state) => state.user.user);
  const [picked, setPicked] = useState('');
  const isUploading = useRef(false);

  const upload = async (userId: string, picture: PickedImage) => {
    isUploading.current = true;
    setPicked(picture.uri);
    try {
      const { data } = await uploadApi('user_avatar', picture);
      patchUser(userId, { user_avatar: data.fullPath, user_avatar_full: data.url });
    } catch {
      // The upload has told the operators; the earlier picture shows again.
    }
    isUploading.current = false;
    setPicked('');
  };

  const pick = async () => {
    const picture = await pickImageAsync({ options: SQUARE_CROP });
    if (picture && user && !isUploading.current) onUpload(upload(user.id, picture));
  };

  return (
    <AvatarButton
      label={localize('editProfile.avatar.label')}
      address={user?.user_avatar_full}
      uploading={picked}
      onPress={pick}
    />
  );
}
