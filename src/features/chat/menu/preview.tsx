/*
 * Connects the picture viewer to the chat state: both the visibility and the pictures come from
 * the store, and closing is a dispatch, so no local state is kept.
 */
import { updateShowPreviewImage } from '@/state/chat';
import { useAppSelector } from '@/state/hooks';
import { store } from '@/state/store';
import { PictureViewer } from '@/ui/pictures/picture-viewer';

/** A picture that the user sent, over the whole screen. */
export function Preview() {
  const visible = useAppSelector(({ chat }) => chat.showPopups.showPreviewImage);
  const pictures = useAppSelector(({ chat }) => chat.imagesUrls);
  return (
    <PictureViewer
      visible={visible}
      pictures={pictures.map(({ uri }) => uri)}
      onClose={() => store.dispatch(updateShowPreviewImage(false))}
    />
  );
}
