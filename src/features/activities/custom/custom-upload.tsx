/*
 * Lets the user choose a picture for a block, uploads it and hands the resulting address to the
 * parent. The component keeps no address itself: the picture appears only once the parent passes
 * it back as the preview.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NO_CROP, pickImageAsync } from '@/core/pick-image';
import { useLocalize } from '@/i18n/use-localize';
import { Icon220 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { LoadingOverlay } from '@/ui/loading';
import { useUpload } from '@/ui/pictures/use-picture-upload';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { Card, DashedTile, Heading } from './block-parts';

interface CustomUploadProps {
  label?: string;
  uploadTips?: string;
  /** The address of the picture last uploaded here. */
  preview?: string;
  /**
   * Called only when the upload gave a result, so a cancelled choice or a failed upload leaves the
   * parent's address as it was.
   */
  onUpload: (url: string) => void;
}

export function CustomUpload({ label, uploadTips, preview, onUpload }: CustomUploadProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const upload = useUpload('role_avatar');
  // Kept apart from the busy state of useBusy, because run wraps the picking as well as the
  // upload.
  const [isUploading, setUploading] = useState(false);
  const [, run] = useBusy();

  const chooseImage = async () => {
    const image = await pickImageAsync({ options: NO_CROP });
    if (!image) return;
    // Set only after an image was picked, so the overlay covers the upload and not the time spent
    // choosing.
    setUploading(true);
    const stored = await upload(image);
    // Comes before the result is looked at, so the overlay also goes away when the upload returned
    // nothing.
    setUploading(false);
    if (stored) onUpload(stored.url);
  };

  return (
    <Card>
      <View style={styles.head}>
        <Heading text={label} />
        {!!uploadTips && <Font style={theme.fontColor.color6}>{uploadTips}</Font>}
      </View>
      <DashedTile
        accessibilityLabel={label || localize('common.spoken.picture')}
        onPress={() => run(chooseImage)}
        style={styles.tile}
      >
        {preview ? (
          <Image testID="preview" source={{ uri: preview }} contentFit="contain" style={styles.preview} />
        ) : (
          <Icon220 color={theme.colors.brand} />
        )}
      </DashedTile>
      <LoadingOverlay visible={isUploading} />
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { gap: 4 },
  tile: { height: 100 },
  preview: { width: 100, height: 100 },
});
