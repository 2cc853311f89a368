/*
 * Lets a user pick, upload, star and remove the pictures of a character. A pick puts a tile in the
 * form store at once under a fresh id, and the upload's result is later written to that same id.
 * The grid draws from the store's list, and its edits go back through changeImages with the
 * helpers of ./images, which also move the star when its holder is removed or fails. The picking
 * hook sits apart from the grid, which receives it as a plain callback, so an upload can finish
 * while the grid is not drawn.
 */
import { randomUUID } from 'expo-crypto';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { fillAvatar } from '@/core/default-avatar';
import { UPLOADCHARIMAGE_CLICK } from '@/core/event-names';
import { pickImageAsync, SQUARE_CROP } from '@/core/pick-image';
import { MOST } from '@/core/role-definition';
import { useLocalize } from '@/i18n/use-localize';
import { Icon383, Icon435, Icon436, Icon437, Icon438 } from '@/icons/icon-set';
import { useWindowSize } from '@/platform/window';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Avatar } from '@/ui/pictures/avatar';
import { useUpload } from '@/ui/pictures/use-picture-upload';
import { Press } from '@/ui/press';
import { useBusy } from '@/ui/use-busy';

import { useForm, useFormStore } from './form-store';
import {
  addImage,
  endUpload,
  isUploading,
  mainImage,
  removeImage,
  starImage,
  type RoleAvatarItem,
} from './images';

/**
 * Used twice, as the gap in the grid's style and in the sum for a tile's side, so that both agree.
 */
const GAP = 14;
/** Of the page and of the section, on both sides. */
const MARGINS = 48;

/** One pick and upload at a time. Its caller has to outlive the grid, which goes when its section is folded. */
export function useChooseImage() {
  const form = useFormStore();
  const upload = useUpload('role_avatar');
  const [, run] = useBusy();
  const pickAndUpload = async () => {
    // A pick that brings no image ends here, before any tile exists, so there is nothing to take
    // back.
    const image = await pickImageAsync({ options: SQUARE_CROP });
    if (!image) return;
    // The id ties the tile to its upload. Positions would not do, as other tiles can be removed in
    // the meantime.
    const id = randomUUID();
    form.changeImages((images) => addImage(images, id, image.uri));
    const stored = await upload(image);
    // Works on the list as it is now, not as it was before the wait, so stars and removals made
    // during the upload are kept. An undefined result marks the tile as failed, and an id that is
    // no longer listed changes nothing.
    form.changeImages((images) => endUpload(images, id, stored));
  };
  // The event is sent on the tap itself, so a pick that is then cancelled has been reported too.
  return () => {
    void triggerEvent(UPLOADCHARIMAGE_CLICK);
    run(pickAndUpload);
  };
}

/** The main picture in a circle, and below it all pictures. */
export function ImageGrid({ chooseImage }: { chooseImage: () => void }) {
  const { colors } = useTheme().theme;
  const localize = useLocalize();
  const { changeImages } = useFormStore();
  const images = useForm((state) => state.images);
  const [, run] = useBusy();
  // Three tiles and two gaps fill a row: at a width of 390, (390 - 48 - 28) / 3 gives 104 after
  // rounding down, and rounding up could push the third tile to the next row. The floor of 84 wins
  // on narrow windows: at 320 the sum gives 81, so tiles are 84 wide and only two fit.
  const side = Math.max(84, Math.floor((useWindowSize().width - MARGINS - 2 * GAP) / 3));
  // Undefined when the list is empty or every picture in it has failed, hence the optional reads
  // below.
  const main = mainImage(images);
  // One unfinished upload is enough to switch off the add tile. Failed pictures do not block it,
  // but they do count towards MOST.images until removed.
  const isBusy = images.some(isUploading);
  // The big circle is a button only while the list is empty. After that the grid's own add tile
  // takes over.
  const isEmpty = !images.length;
  return (
    <>
      <Press
        accessibilityLabel={localize(isEmpty ? 'common.spoken.addPicture' : 'ugc.basicSettings.avatar.label')}
        disabled={!isEmpty}
        onPress={chooseImage}
        style={styles.main}
      >
        <View style={styles.circle}>
          <Avatar source={{ uri: fillAvatar(main?.uri) }} style={StyleSheet.absoluteFill} />
          {main && isUploading(main) && <Veil />}
        </View>
        <View style={[styles.badge, { backgroundColor: colors.brandFill, borderColor: colors.card }]}>
          {isEmpty ? (
            <Icon438 width={18} height={18} color={colors.onBrand} />
          ) : (
            <Icon436 width={30} height={30} color={colors.brandFill} />
          )}
        </View>
      </Press>
      {!isEmpty && (
        <View style={styles.grid}>
          {images.map((image) => (
            <Tile
              key={image.id}
              image={image}
              side={side}
              onRemove={() => run(() => changeImages((now) => removeImage(now, image.id)))}
            />
          ))}
          {images.length < MOST.images && (
            <Press
              accessibilityLabel={localize('common.spoken.addPicture')}
              disabled={isBusy}
              onPress={chooseImage}
              style={[
                styles.add,
                { width: side, height: side, borderColor: colors.faint, opacity: isBusy ? 0.5 : 1 },
              ]}
            >
              <Icon438 width={26} height={26} color={colors.muted} />
            </Press>
          )}
        </View>
      )}
    </>
  );
}

/**
 * A tile has three states. While uploading it shows a spinner and no buttons, so it cannot be
 * removed under a running upload; failed, it shows the failure mark and can only be removed;
 * stored, it can be starred or removed. A first picture may hold the star before it is stored,
 * since the list gives it one on adding.
 */
function Tile({ image, side, onRemove }: { image: RoleAvatarItem; side: number; onRemove: () => void }) {
  const { colors } = useTheme().theme;
  const localize = useLocalize();
  const { changeImages } = useFormStore();
  return (
    <View testID="picture" style={[styles.tile, { width: side, height: side }]}>
      <Avatar source={{ uri: image.uri }} style={StyleSheet.absoluteFill} />
      {!image.stored && <Veil hasFailed={image.hasFailed} />}
      {image.stored && (
        <Press
          accessibilityLabel={localize('common.spoken.mainPicture')}
          accessibilityRole="radio"
          aria-checked={image.isDefault}
          onPress={() => changeImages((images) => starImage(images, image.id))}
          style={[styles.corner, { left: 0 }]}
        >
          {image.isDefault ? (
            <Icon436 width={22} height={22} color={colors.brandFill} />
          ) : (
            <Icon437 width={22} height={22} color="#fff" />
          )}
        </Press>
      )}
      {!isUploading(image) && (
        <IconButton
          label={localize('common.spoken.removePicture')}
          onPress={onRemove}
          style={[styles.corner, { right: 0 }]}
        >
          <Icon435 width={22} height={22} color="#fff" bgColor="rgba(13,12,12,0.5)" />
        </IconButton>
      )}
    </View>
  );
}

/**
 * A missing hasFailed counts as still uploading, which is why the circle can leave it out.
 */
function Veil({ hasFailed }: { hasFailed?: boolean }) {
  const localize = useLocalize();
  if (!hasFailed) return <ActivityIndicator color="#fff" style={styles.veil} />;
  return (
    <View accessible role="img" accessibilityLabel={localize('common.failedToast')} style={styles.veil}>
      <Icon383 width={28} height={28} color="#fff" />
    </View>
  );
}

/**
 * Without "as const" the values would widen to string, and the styles that spread them would no
 * longer type-check.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The badge hangs 4 points outside the circle, so it is drawn beside it and not in it, where
 * overflow "hidden" would cut it off.
 */
const styles = StyleSheet.create({
  main: { alignSelf: 'center' },
  circle: { width: 100, height: 100, borderRadius: 50, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 36,
    height: 36,
    borderWidth: 3,
    borderRadius: 18,
    ...centred,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: 18 },
  tile: { borderRadius: 12, overflow: 'hidden' },
  add: { borderWidth: 1, borderStyle: 'dashed', borderRadius: 12, ...centred },
  corner: { position: 'absolute', top: 0, minWidth: 38, minHeight: 38, ...centred },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.45)', ...centred },
});
