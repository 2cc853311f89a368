/*
 * Puts the character page together from the data of useRole and the actions of useRoleActions, and
 * holds the state that its parts share. The scroll view writes its offset into a shared value that
 * the bar reads. One gallery index links the counter, the header's carousel and the full-screen
 * viewer. A tap on a similar character scrolls to the top and hands the card to turnTo, while this
 * component stays the frame around whatever role the page object carries.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { USER_STATUS } from '@/core/codes';
import { fillAvatar } from '@/core/default-avatar';
import { openPage } from '@/core/navigation';
import { useAppSelector } from '@/state/hooks';
import type { CarouselHandle } from '@/ui/carousel';
import { PictureViewer } from '@/ui/pictures/picture-viewer';

import { Greeting } from './greeting';
import { RoleBar } from './role-bar';
import { RoleFooter } from './role-footer';
import { RoleHeader } from './role-header';
import { isCollected, picturesOf } from './role-record';
import { CreatorSection, Introduction, PublicInfo } from './role-sections';
import { ShareSheet } from './share-sheet';
import { SimilarStrip } from './similar-strip';
import type { RolePage } from './use-role';
import { useRoleActions } from './use-role-actions';

/** Everything about a character that the viewer may see. */
export function RoleView({ page }: { page: RolePage }) {
  const { role, creator, turnTo } = page;
  const actions = useRoleActions(page);
  const viewer = useAppSelector((state) => state.user.user);
  // Needed to scroll up after a tap in the similar strip, which lies at the bottom; the next
  // character would otherwise be met from below.
  const column = useRef<Animated.ScrollView>(null);
  const scroll = useSharedValue(0);
  // Runs as a worklet on the UI thread and sets only the shared value, so scrolling does not
  // render this component.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scroll.set(contentOffset.y));
  const [isSharing, setSharing] = useState(false);
  const gallery = useGallery(role.id);

  // The list has at least one entry, since picturesOf puts in an empty address when there is no
  // main picture; the counter then reads 1/1. Header, counter and viewer use this same list, so an
  // index means the same picture in each.
  const pictures = picturesOf(role);
  // Takes the share button away from banned owners. With no viewer the status test fails, even if
  // both ids are undefined.
  const isBannedOwner = viewer?.id === role.creator_id && viewer?.user_status === USER_STATUS.banned;

  return (
    <View style={styles.fill}>
      <RoleBar
        scroll={scroll}
        counter={`${gallery.index + 1}/${pictures.length}`}
        onShare={isBannedOwner ? undefined : () => setSharing(true)}
      />
      <Animated.ScrollView
        ref={column}
        onScroll={follow}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.column}
      >
        <RoleHeader
          role={role}
          creator={creator}
          pictures={pictures}
          carousel={gallery.carousel}
          isCovered={gallery.isOpen}
          onPicture={gallery.show}
          onOpenPicture={gallery.open}
          onCreator={actions.toCreator}
        />
        <View style={styles.sections}>
          <Introduction role={role} onTag={(tag) => openPage('/search', { tag })} />
          <CreatorSection
            role={role}
            creator={creator}
            onCreator={actions.toCreator}
            onFollow={actions.follow}
          />
          <Greeting role={role} />
          <PublicInfo role={role} />
          <SimilarStrip
            role={role}
            onOpen={(card) => {
              column.current?.scrollTo({ y: 0, animated: true });
              turnTo(card);
            }}
          />
        </View>
      </Animated.ScrollView>
      <RoleFooter isCollected={isCollected(role)} onCollect={actions.collect} onChat={actions.startChat} />
      <ShareSheet role={role} visible={isSharing} onClose={() => setSharing(false)} />
      <PictureViewer
        visible={gallery.isOpen}
        pictures={pictures.map((address) => fillAvatar(address))}
        start={gallery.index}
        onChange={gallery.show}
        onClose={gallery.close}
      />
    </View>
  );
}

/** Which picture shows, in the header and over the whole screen alike. */
function useGallery(roleId: string) {
  const carousel = useRef<CarouselHandle>(null);
  // The index is stored with the id it belongs to, which lets the next line notice a change of
  // character without an effect.
  const [shown, setShown] = useState({ roleId, index: 0 });
  const [isOpen, setOpen] = useState(false);
  // Setting state during render makes React discard this pass and render again before the
  // children, so the new character is not drawn with the old index, such as 5/2. The condition
  // ends the repetition, since the ids match in the second pass.
  if (shown.roleId !== roleId) setShown({ roleId, index: 0 });
  const { index } = shown;
  return {
    carousel,
    index,
    isOpen,
    // Called by the carousel when it settles and by the viewer when its picture changes.
    show: (next: number) => setShown({ roleId, index: next }),
    open: () => setOpen(true),
    // The viewer moves the index without moving the carousel behind it, so the carousel catches up
    // here: opened at 0 and swiped to 3, closing calls show(3).
    close: () => {
      setOpen(false);
      carousel.current?.show(index);
    },
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { paddingBottom: 24 },
  // The first card lies over the lower edge of the pictures.
  sections: { marginTop: -20 },
});
