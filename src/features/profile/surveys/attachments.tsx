/*
 * Draws the chosen pictures under a dashed box that adds another one. The list belongs to the
 * caller: adding and removing are both reported as a function from the current list to the next,
 * and both go through the same useBusy runner.
 */
import { StyleSheet, View } from 'react-native';

import { NO_CROP, pickImageAsync } from '@/core/pick-image';
import { useLocalize } from '@/i18n/use-localize';
import { Icon220, Icon224 } from '@/icons/icon-set';
import type { PickedImage } from '@/platform/image-picker';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

interface AttachmentsProps {
  images: readonly PickedImage[];
  /**
   * Takes an updater and not a finished list. Picking is asynchronous, so the list seen at the
   * press may be out of date by the time an image arrives.
   */
  onChange: (change: (images: readonly PickedImage[]) => readonly PickedImage[]) => void;
}

/** The pictures of a feedback. They stay on the device until it is submitted. */
export function Attachments({ images, onChange }: AttachmentsProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [, run] = useBusy();
  const pick = async () => {
    const image = await pickImageAsync({ options: NO_CROP });
    // Without an image the list stays as it is.
    if (image) onChange((now) => [...now, image]);
  };
  // Removal compares the image objects themselves, so entries that merely share a file name do not
  // go together.
  return (
    <>
      <Press
        accessibilityLabel={localize('survey.attachment.label')}
        onPress={() => run(pick)}
        style={[styles.add, { borderColor: theme.colors.faint }]}
      >
        <Icon220 width={30} height={30} color={theme.colors.muted} />
      </Press>
      {images.map((image, index) => (
        <View key={index} style={styles.row}>
          <Avatar source={{ uri: image.uri }} style={styles.picture} />
          <Font numberOfLines={1} style={[theme.font.font14, styles.name]}>
            {image.fileName}
          </Font>
          <IconButton
            label={localize('common.spoken.removePicture')}
            onPress={() => run(() => onChange((now) => now.filter((other) => other !== image)))}
          >
            <Icon224 width={12} height={12} color={theme.colors.muted} />
          </IconButton>
        </View>
      ))}
    </>
  );
}

/**
 * The negative margin draws the rows closer than the card's gap of 14: between two pictures 14 - 4
 * - 4 leaves 6.
 */
const styles = StyleSheet.create({
  add: {
    height: 55,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { marginVertical: -4, flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 36, height: 36, borderRadius: 8 },
  name: { flex: 1 },
});
