/*
 * Renders a gallery page of picture, paging and sticker widgets, each in a labelled piece. Two
 * pieces of state drive it: one shows or hides the picture viewer, the other holds the pager's
 * current index. The sticker and illustration pieces are built from the keys of their registries,
 * so a new entry there appears here without an edit. The full-width pieces depend on the page's
 * padding of 20, which their negative margins cancel.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { showToast } from '@/core/toast';
import { scenes, type SceneName } from '@/icons/scenes';
import { stickers, type StickerName } from '@/icons/stickers';
import { useTheme } from '@/theme/theme-provider';
import { AppMark } from '@/ui/app-mark';
import { Button } from '@/ui/button';
import { Carousel } from '@/ui/carousel';
import { openIdCardModal } from '@/ui/id-card/open-id-card';
import { Pager } from '@/ui/pager';
import { AvatarButton } from '@/ui/pictures/avatar-button';
import { Illustration } from '@/ui/pictures/illustration';
import { PictureViewer } from '@/ui/pictures/picture-viewer';
import { Sticker } from '@/ui/pictures/sticker';
import { StillPress } from '@/ui/still-press';
import { Font } from '@/ui/text/font';

import { Page, Piece } from '../page';
import { portrait } from '../portrait';

/**
 * Sample character for the ID card. It goes in as `data` when the first button is pressed, and its
 * `avatarUrl` is the same portrait that the viewer and the uploading avatar show.
 */
const MIRA = {
  name: 'Mira Halloran',
  gender: 'Female',
  creator: 'quietharbour',
  date: '2026-03-14',
  tags: ['Slow burn', 'Mystery', 'Seaside', 'Letters', 'Found family'],
  desc: 'A quiet lighthouse keeper who collects the names of storms, and has saved the best one for you.',
  avatarUrl: portrait,
};

export default function Pictures() {
  // The carousel is told its page width in numbers. In a window 390 wide, the page's padding
  // leaves 350 and `styles.wide` adds 20 on both sides, which gives 390 again. Changing the
  // padding without the margin would put the two out of step.
  const { width } = useWindowDimensions();
  const [isViewing, setViewing] = useState(false);
  // Zero-based index, owned here: the pager receives it and reports a swipe through `setPage`.
  // With two slides it is 0 or 1.
  const [page, setPage] = useState(0);
  return (
    <Page title="Pictures and pages">
      <Piece name="openIdCardModal, PictureViewer">
        <Button
          kind="quiet"
          title="An ID card"
          onPress={() => openIdCardModal({ data: MIRA, meta: { source: 'create' } })}
        />
        <Button kind="quiet" title="Two pictures" onPress={() => setViewing(true)} />
      </Piece>
      <Piece name="Carousel, StillPress" style={styles.wide}>
        <Carousel
          active
          count={3}
          width={width}
          height={80}
          interval={3000}
          duration={400}
          onSettle={() => {}}
          renderPage={(index) => (
            <StillPress onPress={() => showToast({ type: 'info', text1: 'A tap, not a swipe' })}>
              <Slide text={`Goes round by itself: ${index + 1} of 3`} />
            </StillPress>
          )}
        />
      </Piece>
      <Piece name="Pager" style={styles.wide}>
        <Pager index={page} onIndexChange={setPage}>
          <Slide text="Swipe to the left" />
          <Slide text="And back again" />
        </Pager>
      </Piece>
      <Piece name="AppMark, AvatarButton" style={styles.wrap}>
        <AppMark size={64} />
        <AvatarButton label="Picture" onPress={() => {}} />
        <AvatarButton label="Picture" uploading={portrait} onPress={() => {}} />
      </Piece>
      <Piece name="Sticker" style={styles.wrap}>
        {(Object.keys(stickers) as StickerName[]).map((name) => (
          <View key={name} style={styles.named}>
            <Sticker name={name} />
            <Font>{name}</Font>
          </View>
        ))}
      </Piece>
      <Piece name="Illustration" style={styles.wrap}>
        {(Object.keys(scenes) as SceneName[]).map((name) => (
          <View key={name} style={styles.named}>
            <Illustration name={name} size={104} />
            <Font>{name}</Font>
          </View>
        ))}
      </Piece>
      <PictureViewer visible={isViewing} pictures={[portrait, portrait]} onClose={() => setViewing(false)} />
    </Page>
  );
}

/**
 * One tile, shared by the carousel and the pager. Its side margins of 20 put back the inset that
 * `styles.wide` removes, so the tile lines up with the other pieces while a swipe still runs from
 * edge to edge.
 */
function Slide({ text }: { text: string }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.slide, { backgroundColor: theme.colors.brandSoft }]}>
      <Font style={theme.font.font14}>{text}</Font>
    </View>
  );
}

/**
 * The height of 80 stands in `wide`, in `slide` and in the carousel's `height` prop; change the
 * three together, or tiles will be cut or leave a gap.
 */
const styles = StyleSheet.create({
  wide: { height: 80, marginHorizontal: -20 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  named: { minWidth: 76, alignItems: 'center' },
  slide: {
    height: 80,
    marginHorizontal: 20,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
