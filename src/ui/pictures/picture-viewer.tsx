/*
 * Shows a list of pictures in a full-window overlay, with a carousel, a counter and a close
 * button. `Pictures` holds the settled index and one zoom flag. A `ZoomablePicture` reports its
 * zoom through `setZoomed`; the flag then makes the carousel inactive and is handed back to the
 * current page, which can be dragged while it is set.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalize } from '@/i18n/use-localize';
import { Icon224 } from '@/icons/icon-set';
import { useWindowSize } from '@/platform/window';

import { IconButton } from '../button';
import { Carousel } from '../carousel';
import { Overlay } from '../popups/overlay';
import { Font } from '../text/font';
import { ZoomablePicture } from './zoomable-picture';

interface PictureViewerProps {
  visible: boolean;
  /** Addresses that are ready to show. */
  pictures: readonly string[];
  /** The picture that it opens with. */
  start?: number;
  onChange?: (index: number) => void;
  onClose: () => void;
}

const FOOTER = 64;

/** Pictures over the whole screen, one at a time. */
export const PictureViewer = ({ visible, onClose, ...rest }: PictureViewerProps) => (
  <Overlay visible={visible} mask={false} onBack={onClose}>
    <Pictures onClose={onClose} {...rest} />
  </Overlay>
);

function Pictures({ pictures, start = 0, onChange, onClose }: Omit<PictureViewerProps, 'visible'>) {
  const localize = useLocalize();
  const { width, height } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();
  // `start` is only the initial value; changing it while this component stays mounted does not
  // move the counter.
  const [index, setIndex] = useState(start);
  // One flag serves all pages, so it is combined with `page === index` below; otherwise
  // neighbouring pages would count as zoomed as well.
  const [isZoomed, setZoomed] = useState(false);
  // Leaves room for the footer and the bottom inset: 800 high with an inset of 34 gives 800 - 64 -
  // 34 = 702.
  const pictureHeight = height - FOOTER - bottom;
  return (
    <View style={styles.screen}>
      <Carousel
        count={pictures.length}
        start={start}
        width={width}
        height={pictureHeight}
        duration={300}
        active={!isZoomed}
        onSettle={(next) => {
          // The counter follows settled pages, not a swipe in progress. It counts from one, and an
          // empty list opened at 0 reads "1 / 1".
          setIndex(next);
          onChange?.(next);
        }}
        renderPage={(page) => (
          <ZoomablePicture
            uri={pictures[page]!}
            width={width}
            height={pictureHeight}
            isZoomed={isZoomed && page === index}
            onZoom={setZoomed}
          />
        )}
      />
      <View style={styles.footer}>
        <Font style={styles.count}>{`${index + 1} / ${Math.max(1, pictures.length)}`}</Font>
      </View>
      <IconButton
        label={localize('common.spoken.close')}
        onPress={onClose}
        style={[styles.close, { top: top + 8 }]}
      >
        <Icon224 width={16} height={16} color="#fff" />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  footer: {
    height: FOOTER,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  count: { fontSize: 17, color: '#fff' },
  close: { position: 'absolute', right: 12, borderRadius: 22, backgroundColor: 'rgba(40,40,40,0.7)' },
});
