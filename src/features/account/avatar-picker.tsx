/*
 * Shows the user's picture and lets them replace it. A press opens the image picker; the chosen
 * file is shown at once from the device, under a spinner, while it uploads. On success the new
 * addresses go to `patchUser`, and the running upload is handed to the parent through `onUpload`,
 * so that it can wait for it.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { patchUser } from '@/actions/user';
import { fillAvatar } from '@/core/default-avatar';
import { pickImageAsync, SQUARE_CROP } from '@/core/pick-image';
import { uploadApi } from '@/core/upload';
import { useLocalize } from '@/i18n/use-localize';
import { Icon85 } from '@/icons/icon-set';
import type { PickedImage } from '@/platform/image-picker';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/avatar';
import { Press } from '@/ui/press';

/** The own picture. A new one shows everywhere as soon as it is uploaded; the account keeps it with the next save. */
export function AvatarPicker({ onUpload }: { onUpload: (running: Promise<void>) => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const user = useAppSelector((state) => state.user.user);
  // Set only during an upload: it is both the preview and the sign to draw the spinner.
  const [picked, setPicked] = useState('');
  // A ref, because `pick` reads it after an await, when a state value from the earlier drawing
  // could be out of date.
  const isUploading = useRef(false);

  // Failures are caught inside, so the promise given to `onUpload` resolves either way. The user
  // id is fixed at the start, so the result goes to the account that began the upload.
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
    // Cleared after `patchUser`, so the preview does not give way before the new address has been
    // handed over.
    setPicked('');
  };

  const pick = async () => {
    const picture = await pickImageAsync({ options: SQUARE_CROP });
    // Tested after the picker has closed: nothing may have been picked, nobody may be signed in,
    // or another upload may have begun meanwhile.
    if (picture && user && !isUploading.current) onUpload(upload(user.id, picture));
  };

  return (
    <Press accessibilityLabel={localize('editProfile.avatar.label')} onPress={pick} style={styles.frame}>
      <Avatar source={{ uri: picked || fillAvatar(user?.user_avatar_full) }} style={styles.picture} />
      <View
        style={[styles.badge, { backgroundColor: theme.colors.brandFill, borderColor: theme.colors.page }]}
      >
        <Icon85 color={theme.colors.onBrand} />
      </View>
      {!!picked && (
        <View style={styles.busy}>
          <ActivityIndicator color="#fff" />
        </View>
      )}
    </Press>
  );
}

/**
 * `busy` repeats the size and radius of `picture`, so the shade covers exactly the round image.
 */
const styles = StyleSheet.create({
  frame: { width: 100, height: 100, alignSelf: 'center' },
  picture: { width: 100, height: 100, borderRadius: 50 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 36,
    height: 36,
    borderWidth: 3,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  busy: {
    position: 'absolute',
    width: 100,
    height: 100,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
