/*
 * Shows who is signed in, read from the store on each change of the user record. The picture leads
 * to the editing page and the first counter to the followed characters' page, each reporting its
 * click before it navigates. The other two counters are plain views and react to no press. With no
 * user yet, the layout already stands, with an empty name and zeros.
 */
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { fillAvatar } from '@/core/default-avatar';
import { EDIT_PROFILE, MYFOLLOWING_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

/**
 * The report is started but not awaited, so the editing page opens at once.
 */
function editProfile() {
  void triggerEvent(EDIT_PROFILE);
  openPage('/edit-profile');
}

function openFollowed() {
  void triggerEvent(MYFOLLOWING_CLICK, { source: 'my' });
  openPage('/follow');
}

/** Picture, name, counters and introduction of the signed-in user. */
export function Identity() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // May be missing, hence the `?.` on each field below; the introduction is left out altogether
  // when it is missing or empty, so it takes up no gap in the parent.
  const user = useAppSelector((state) => state.user.user);
  return (
    <>
      <View style={styles.person}>
        <Press accessibilityLabel={localize('profile.editProfile.label')} onPress={editProfile}>
          <Avatar source={{ uri: fillAvatar(user?.user_avatar_full) }} style={styles.avatar} />
        </Press>
        <View style={styles.facts}>
          <Font numberOfLines={1} style={[theme.font.font18, theme.fontWeight.semibold]}>
            {user?.user_name}
          </Font>
          <View style={styles.counters}>
            <Press onPress={openFollowed} hitSlop={6} style={styles.column}>
              <Count count={user?.following_num} name={localize('profile.follow')} />
            </Press>
            <View style={styles.column}>
              <Count count={user?.follow_num} name={localize('profile.followers.label')} />
            </View>
            <View style={styles.column}>
              <Count count={user?.chats} name={localize('profile.chats.label')} />
            </View>
          </View>
        </View>
      </View>
      {!!user?.user_intro && (
        <Font numberOfLines={3} style={theme.fontColor.color6}>
          {user.user_intro}
        </Font>
      )}
    </>
  );
}

/**
 * Returns a fragment, so number and name become direct children of the column around them and
 * stack there. A missing count is drawn as 0.
 */
function Count({ count, name }: { count?: number; name: string }) {
  const { theme } = useTheme();
  return (
    <>
      <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{count ?? 0}</Font>
      <Font style={theme.fontColor.color6}>{name}</Font>
    </>
  );
}

/**
 * A radius of 30 on a 60 by 60 picture makes a circle. `flex: 1` on `facts` limits the name to the
 * width beside the picture, so a long one is cut to its single line, and on `column` it gives the
 * three counters equal widths.
 */
const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  facts: { flex: 1, gap: 4 },
  counters: { flexDirection: 'row', gap: 6 },
  column: { flex: 1 },
});
