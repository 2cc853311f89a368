/*
 * Shows the photo waiting in the page state of the chat, with a button to remove it. The picture
 * is drawn as soon as there is a photo; a veil with a spinner lies over it until `storedPath` is
 * filled. Without a photo nothing is rendered.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { calculateImageSize } from '@/core/chat-lists';
import { useLocalize } from '@/i18n/use-localize';
import { Icon224 } from '@/icons/icon-set';
import { Press } from '@/ui/press';

import { deleteImage } from './session/photo';
import { useChat, useChatPage } from './session/use-chat';

/** The picture that goes out with the next message. */
export function PhotoPreview() {
  const localize = useLocalize();
  const chat = useChat();
  const photo = useChatPage((page) => page.photo);
  if (!photo) return null;
  // The box needs its calculated size: picture and veil are positioned absolutely and give it
  // none.
  return (
    <View style={[styles.box, calculateImageSize(photo.image)]} testID="photo">
      <Image source={{ uri: photo.image.uri }} contentFit="contain" style={styles.picture} />
      {!photo.storedPath && (
        <View style={[styles.picture, styles.veil]}>
          <ActivityIndicator size="small" color="#fff" />
        </View>
      )}
      <Press
        accessibilityLabel={localize('common.spoken.removePicture')}
        hitSlop={12}
        onPress={() => deleteImage(chat)}
        style={styles.remove}
      >
        <Icon224 width={8} height={8} color="#fff" />
      </Press>
    </View>
  );
}

/**
 * The remove button overhangs the corner by 6. Its 20 points and a hit slop of 12 on each side
 * make 44 to press.
 */
const styles = StyleSheet.create({
  box: { marginLeft: 10, marginTop: 14 },
  picture: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: 8 },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#6e6e6e',
  },
});
