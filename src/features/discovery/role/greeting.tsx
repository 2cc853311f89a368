/*
 * Shows how a character opens the conversation: an optional back story, then the first message in
 * a speech bubble beside the picture and voice. `Greeting` lays out the section, and
 * `GreetingText` fills in the names, measures the text and folds it if it is too tall. The text is
 * drawn unseen at first, and the measured height then decides whether it becomes a button that
 * folds and unfolds.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fillAvatar } from '@/core/default-avatar';
import { transformHtml } from '@/core/text/display-html';
import { replacePlaceholdersByMap } from '@/core/text/placeholders';
import { AudioComponent } from '@/features/chat/voice/audio-component';
import { useLocalize } from '@/i18n/use-localize';
import { Icon431, Icon432 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Avatar } from '@/ui/pictures/avatar';
import { Press } from '@/ui/press';
import { FoldedText } from '@/ui/text/folded-text';
import { Html } from '@/ui/text/html';

import type { RoleRecord } from './role-record';
import { Section } from './section';

/** A longer greeting starts folded. */
const TALLEST = 300;

/** How the first talk begins. */
export function Greeting({ role }: { role: RoleRecord }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The back story lies on the page and gets the page's colour as its ground, while the bubble has
  // a background of its own.
  const { background1, background6 } = theme.background;
  // The whole section depends on the first message: without one, a back story is not shown either.
  // The hooks stand above this return so that they run on every render.
  if (!role.first_message) return null;
  return (
    <Section title={localize('ugc.subTitle.firstMessage')}>
      {!!role.back_story && (
        <FoldedText
          text={role.back_story}
          lineHeight={22}
          spare={60}
          style={[theme.font.font14, theme.fontColor.color6]}
          ground={background1.backgroundColor}
        />
      )}
      <View style={styles.row}>
        <View style={styles.speaker}>
          <Avatar source={{ uri: fillAvatar(role.role_avatar_full) }} style={styles.avatar} />
          {!!role.voice_id && !!role.voice_url && (
            <AudioComponent
              type={2}
              audioKey={`${role.id}voice`}
              audioSource={role.voice_url}
              showTime={false}
              showRedDot={false}
              iconConfig={{ width: 15, height: 15, color: theme.colors.brand }}
              audioStyle={[styles.voice, { backgroundColor: theme.colors.brandSoft }]}
            />
          )}
        </View>
        <View style={[styles.bubble, background6]}>
          <GreetingText key={`${role.id} ${role.first_message}`} role={role} />
        </View>
      </View>
    </Section>
  );
}

function GreetingText({ role }: { role: RoleRecord }) {
  const { theme, isDarkTheme } = useTheme();
  const userName = useAppSelector((state) => state.user.user?.user_name);
  // 0 means not measured yet, so the text stays transparent and cannot be pressed. The parent's
  // key holds the role id and the message, so another greeting mounts afresh and both states start
  // over.
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const isLong = height > TALLEST;
  // The fade is made by adding `00` for full transparency to this colour, which works only while
  // it is a six-digit hex value.
  const ground = theme.colors.soft;
  // Both names may be missing, for instance the user's when nobody is signed in.
  const text = replacePlaceholdersByMap(role.first_message ?? '', { user: userName, char: role.role_name });
  const Arrow = isOpen ? Icon431 : Icon432;
  // A text measured at 450 is cut to 300 while folded, with a fade over the lowest 108 that is
  // solid from 70 percent down. Open, it takes 450 plus 34 of padding, 484 in all, and the strip
  // with the arrow covers just that padding. A text of exactly 300 is not long and gets neither.
  return (
    <Press
      testID="greeting"
      accessibilityRole={isLong ? 'button' : 'none'}
      aria-expanded={isLong ? isOpen : undefined}
      disabled={!isLong}
      onPress={() => setOpen(!isOpen)}
      // Cut only after it was measured: on Android a text reports no more height than it is given.
      style={[styles.clip, isLong && !isOpen && { maxHeight: TALLEST }, !height && styles.unmeasured]}
    >
      <View
        style={isOpen && styles.room}
        // The first height holds: unfolding adds a strip of its own. A covered page measures nothing.
        onLayout={({ nativeEvent }) => setHeight((known) => known || nativeEvent.layout.height)}
      >
        <Html source={{ html: transformHtml(text, isDarkTheme) }} colors="theme" />
      </View>
      {isLong && (
        <LinearGradient
          pointerEvents="none"
          colors={isOpen ? [ground, ground] : [`${ground}00`, ground]}
          locations={isOpen ? [0, 1] : [0, 0.7]}
          style={[styles.end, { height: isOpen ? 34 : 108 }]}
        >
          <Arrow width={16} height={16} color={theme.colors.muted} />
        </LinearGradient>
      )}
    </Press>
  );
}

/**
 * The padding of `room` must equal the height of the open strip, 34, or the strip would cover the
 * last line or leave a gap below it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  speaker: { alignItems: 'center', gap: 8 },
  voice: { width: 26, height: 26, borderRadius: 13 },
  avatar: { width: 35, height: 35, borderRadius: 18 },
  bubble: { flex: 1, padding: 12, borderRadius: 14, borderTopLeftRadius: 4 },
  clip: { overflow: 'hidden' },
  unmeasured: { opacity: 0 },
  room: { paddingBottom: 34 },
  end: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
});
