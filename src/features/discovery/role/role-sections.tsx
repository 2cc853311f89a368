/*
 * Turns the text fields of a character into cards below its pictures. The components keep no
 * state: role and creator come in as props, and tags, note and public info are left out while they
 * are empty. Presses leave through optional callbacks, so the same cards can serve a preview in
 * which tags and avatar do not react. The creator card also reads the viewer's id from the store,
 * to decide about the follow button.
 */
import { StyleSheet, View } from 'react-native';

import type { CreatorProfile } from '@/core/api/creator-records';
import { USER_STATUS } from '@/core/codes';
import { fillAvatar } from '@/core/default-avatar';
import { useLocalize, useTitleCase } from '@/i18n/use-localize';
import { QuoteIcon } from '@/icons/discovery-icons';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { isFollowed } from '../follow';
import { FollowButton } from '../follow-button';
import type { RoleRecord } from './role-record';
import { Section, SectionTitle } from './section';

/**
 * One line height for the introduction, the note and the public info, the three texts that may run
 * over several lines.
 */
const LINE = { lineHeight: 22 };

/**
 * Tags are keyed by their place, so a repeated tag causes no duplicate key. One leading # is cut
 * before onTag is called, so "#fantasy" and "fantasy" both search for "fantasy".
 */
export function Introduction({ role, onTag }: { role: RoleRecord; onTag?: (tag: string) => void }) {
  const { theme } = useTheme();
  // The double negation before the tags matters: a length of 0 would otherwise be rendered as a
  // bare number, and React Native refuses text outside a text component.
  return (
    <Section>
      <View style={styles.introduction}>
        <QuoteIcon width={20} height={20} color={theme.colors.brand} />
        <Font style={[theme.font.font14, LINE, styles.words]}>{role.introduction}</Font>
      </View>
      {!!role.tag?.length && (
        <View style={styles.tags}>
          {role.tag.map((tag, place) => (
            <Press
              key={place}
              hitSlop={4}
              disabled={!onTag}
              onPress={() => onTag?.(tag.replace(/^#/, ''))}
              style={[styles.tag, { backgroundColor: theme.colors.brandSoft }]}
            >
              <Font style={theme.fontColor.color1}>{`#${tag}`}</Font>
            </Press>
          ))}
        </View>
      )}
    </Section>
  );
}

interface CreatorSectionProps {
  role: RoleRecord;
  creator?: CreatorProfile;
  /** Both are left out in a preview. */
  onCreator?: () => unknown;
  /**
   * Reachable only for a signed-in viewer who is not the creator; for others the button is not
   * drawn.
   */
  onFollow?: () => void;
}

export function CreatorSection({ role, creator, onCreator, onFollow }: CreatorSectionProps) {
  const { theme } = useTheme();
  const titleCase = useTitleCase();
  const localize = useLocalize();
  const viewerId = useAppSelector(selectUserId);
  // A deleted creator takes the whole card away, the note included. The return stands below the
  // hooks because creator can change from undefined to a deleted profile between renders, and the
  // number of hooks must not change with it.
  if (creator?.user_status === USER_STATUS.deleted) return null;
  // The name comes from the role and the count from the profile, so the row can be drawn before
  // the profile arrives, with a count of 0. The word after the count is the label of the first
  // user tab.
  return (
    <Section>
      {!!role.creator_note && (
        <>
          <SectionTitle>{localize('role.creator_note')}</SectionTitle>
          <View style={[styles.note, theme.background.background6]}>
            <Font style={[theme.font.font14, LINE]}>{role.creator_note}</Font>
          </View>
        </>
      )}
      <View style={styles.creator}>
        <Press accessibilityLabel={role.creator_name} disabled={!onCreator} onPress={onCreator}>
          <Avatar source={{ uri: fillAvatar(creator?.user_avatar_full) }} style={styles.avatar} />
        </Press>
        <View style={styles.who}>
          <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold]}>
            {role.creator_name}
          </Font>
          <Font style={[theme.fontColor.color6, styles.count, titleCase]}>
            {`${creator?.characters ?? 0} ${localize('user.tabs')[0].label}`}
          </Font>
        </View>
        {!!viewerId && viewerId !== role.creator_id && (
          <FollowButton isFollowed={isFollowed(creator)} onPress={() => onFollow?.()} />
        )}
      </View>
    </Section>
  );
}

export function PublicInfo({ role }: { role: RoleRecord }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Stops here so that no titled card stands empty.
  if (!role.public_info) return null;
  return (
    <Section title={localize('ugc.subTitle.publicInfo')}>
      <Font style={[theme.font.font14, LINE]}>{role.public_info}</Font>
    </Section>
  );
}

/**
 * The flex of words makes a long introduction wrap beside the quote mark, and the flex of who
 * pushes the follow button to the end of the row.
 */
const styles = StyleSheet.create({
  count: { textAlign: 'left' },
  introduction: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { maxWidth: '100%', paddingHorizontal: 10, paddingVertical: 5, borderRadius: 12 },
  note: { padding: 12, borderRadius: 10 },
  creator: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  who: { flex: 1, gap: 4 },
});
