import { updateShowPreviewImage } from '@/state/chat';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { PictureViewer } from '@/ui/pictures/picture-viewer';

/** A picture that the user sent, over the whole screen. */
export function Preview() {
  const dispatch = useAppDispatch();
  const visible = useAppSelector(({ chat }) => chat.showPopups.showPreviewImage);
  const pictures = useAppSelector(({ chat }) => chat.imagesUrls);
  return (
    <PictureViewer
      visible={visible}
      pictures={pictures.map(({ uri }) => uri)}
      onClose={() => dispatch(updateShowPreviewImage(false))}
    />
  );
}
