/*
 * Draws the head of a post: avatar and name of the author, then the time or a recommendation mark,
 * with a badge at the end. `PostHead` puts the avatar in an `OwnerLink` only when asked to, and
 * the link picks the page to open by the owner's role. The link needs no more than an owner, so it
 * can also stand apart from a head.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { switchCharacter } from '@/actions/open-chat';
import type { Owner, Post } from '@/core/api/post-records';
import { openCreator, openRole } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon407 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Face } from '@/ui/pictures/face';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/**
 * `||` rather than `??`, so that an empty name falls back to 'User' just as a missing one does.
 */
export const shownName = (name: string | undefined) => name || 'User';

/**
 * Any role but 'char' leads to the creator page. For a character the switch is called before the
 * navigation, so it is under way when the page opens.
 */
function openOwner({ role, owner_id: id }: Owner) {
  if (role !== 'char') return openCreator(id);
  switchCharacter({ id });
  openRole(id);
}

/** An author's avatar that opens the author's page. */
export function OwnerLink({ owner, size }: { owner: Owner; size: number }) {
  const localize = useLocalize();
  // The picture has no text of its own for a screen reader, so the label names the owner, with the
  // fallback name if need be.
  const label = localize('common.spoken.moreAbout', { name: shownName(owner.owner_name) });
  return (
    <Press accessibilityLabel={label} hitSlop={10} onPress={() => openOwner(owner)}>
      <Face address={owner.owner_avatar_full} size={size} />
    </Press>
  );
}

/** Reminds the user that no other person reads along. */
export function PrivateBadge() {
  // The text is taken from the localized privacy tabs by the value 'private', not by position, so
  // the tabs may change order. Without such a tab the icon stands alone.
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={[styles.badge, { backgroundColor: theme.colors.soft }]}>
      <Icon407 width={12} color={theme.colors.muted} />
      <Font style={theme.fontColor.color6}>
        {localize('ugc.basicSettings.privacySetting.tabs').find(({ value }) => value === 'private')?.label}
      </Font>
    </View>
  );
}

interface PostHeadProps {
  post: Post;
  /**
   * When left out, the avatar is a plain picture that answers no press.
   */
  isLinked?: boolean;
  /** Stands at the end, in place of the badge. */
  children?: ReactNode;
}

/** Who wrote a post, and when. */
export function PostHead({ post, isLinked, children = <PrivateBadge /> }: PostHeadProps) {
  // The default badge steps in only for `children` that are undefined; null leaves the end of the
  // head empty. On a recommended post the mark takes the place of the time, so the two are not
  // shown together.
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <View style={styles.head}>
      {isLinked ? <OwnerLink owner={post} size={40} /> : <Face address={post.owner_avatar_full} size={40} />}
      <View style={styles.who}>
        <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold]}>
          {shownName(post.owner_name)}
        </Font>
        <Font style={post.is_recommended ? theme.fontColor.color1 : theme.fontColor.color6}>
          {post.is_recommended ? localize('community.is_recommended') : post.time_string}
        </Font>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  who: { flex: 1, gap: 2 },
  badge: {
    minHeight: 22,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 11,
  },
});
