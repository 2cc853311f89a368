/*
 * Draws the rows of the phone's apps from plain record fields, with no state and no loading of
 * their own. Most kinds are separate cards, while the search rows join into one and the chat lines
 * are bubbles on two sides. Only the contact row can be pressed, and what happens then is up to
 * its caller. Text such as times and amounts is printed as it comes, without formatting.
 */
import { StyleSheet, View } from 'react-native';

import type {
  PhoneContact,
  PhoneMessageLine,
  PhoneNote,
  PhoneTransaction,
  PhoneTrip,
} from '@/core/api/phone-records';
import { lightTheme } from '@/theme/tokens';
import { Sticker } from '@/ui/pictures/sticker';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { Html } from '@/ui/text/html';

// The phone is light in both themes, so these styles need no hook.
const { colors, font, fontWeight, fontColor } = lightTheme;

/**
 * The rows touch each other and look like one card: only the first has round upper corners and
 * only the last round lower ones. The line is drawn above each row but the first, so three rows
 * have two lines between them. The caller must work out both flags.
 */
export const SearchRow = ({
  content,
  isFirst,
  isLast,
}: {
  content: string;
  isFirst: boolean;
  isLast: boolean;
}) => (
  <View
    testID="phone-row"
    style={[styles.search, isFirst && styles.firstSearch, isLast && styles.lastSearch]}
  >
    {!isFirst && <View style={styles.rule} />}
    <Font style={[styles.text, styles.searchText]}>{content}</Font>
  </View>
);

/**
 * The three dashes join the two stops. A dash is 2 wide and a dot 10, so the left margin of 4
 * centres the dashes under the dot. The negative vertical margin draws the stops closer together.
 */
export const TripRow = ({ time, duration, source, destination }: PhoneTrip) => (
  <View testID="phone-row" style={styles.card}>
    <View style={styles.line}>
      <Font style={[fontColor.color6, styles.fill]}>{time}</Font>
      <Font style={fontColor.color6}>{duration}</Font>
    </View>
    <View>
      <Stop name={source} color="#F0849D" />
      <View style={styles.way}>
        {[0, 1, 2].map((dash) => (
          <View key={dash} style={styles.dash} />
        ))}
      </View>
      <Stop name={destination} color="#3279D2" />
    </View>
  </View>
);

/**
 * TripRow names this constant before it is defined, which works because TripRow's body runs at
 * render time, after the whole module has loaded.
 */
const Stop = ({ name, color }: { name: string; color: string }) => (
  <View style={styles.line}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Font style={[styles.text, styles.fill]}>{name}</Font>
  </View>
);

/**
 * The sticker is aligned to the top, so it stays beside the first line when a note wraps.
 */
export const NoteRow = ({ content, time }: PhoneNote) => (
  <View testID="phone-row" style={styles.card}>
    <View style={[styles.line, styles.top]}>
      <Sticker name="note" size={21} />
      <Font style={[styles.text, styles.fill]}>{content}</Font>
    </View>
    <Font style={[fontColor.color6, styles.end]}>{time}</Font>
  </View>
);

/**
 * The lower line is indented by 30, the badge's 22 plus the gap of 8, so the reason starts right
 * below the location. Changing the badge or the gap means changing `underName` too.
 */
export const TransactionRow = ({ location_emoji, location, amount, reason, time }: PhoneTransaction) => (
  <View testID="phone-row" style={styles.card}>
    <View style={styles.line}>
      <View style={styles.badge}>
        <Font>{location_emoji}</Font>
      </View>
      <Font style={[styles.name, styles.fill]}>{location}</Font>
      <Font style={[styles.name, fontColor.color1]}>{amount}</Font>
    </View>
    <View style={[styles.line, styles.top, styles.underName]}>
      <Font style={[fontColor.color6, styles.fill]}>{reason}</Font>
      <Font style={fontColor.color6}>{time}</Font>
    </View>
  </View>
);

/**
 * The preview is the last line of the conversation, cut to one line. A contact with no
 * conversation, or an empty one, gives undefined and so no text. The minimum height of 21, equal
 * to the line height, then keeps the card as tall as the others.
 */
export const ContactRow = ({
  contact,
  time,
  conversations,
  onPress,
}: PhoneContact & { onPress: () => void }) => (
  <Press testID="phone-row" onPress={onPress} style={styles.card}>
    <View style={styles.line}>
      <Font style={[styles.name, styles.fill]}>{contact}</Font>
      <Font style={fontColor.color6}>{time}</Font>
    </View>
    <Font numberOfLines={1} style={[styles.text, fontColor.color6, styles.preview]}>
      {conversations?.at(-1)?.content}
    </Font>
  </Press>
);

/**
 * Lines with the role 'char' stand on the right, as the phone owner's own, and any other role
 * falls to the left. The paddings of 80 and 20 keep a bubble off the far side: in a display 300
 * wide it can be at most 200.
 */
export const PhoneMessageCard = ({ role, content }: PhoneMessageLine) => (
  <View style={[styles.message, role === 'char' ? styles.ownSide : styles.otherSide]}>
    <View testID="phone-row" style={[styles.bubble, role === 'char' ? styles.own : styles.other]}>
      <Html source={{ html: content }} color="#000" />
    </View>
  </View>
);

/**
 * In `text` the line height must follow the spread, or one that the font style may bring would
 * replace it. Each bubble has one square lower corner, on the side where its speaker stands.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 14,
    marginBottom: 10,
    padding: 14,
    gap: 8,
    borderRadius: 16,
    backgroundColor: colors.card,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  top: { alignItems: 'flex-start' },
  end: { alignSelf: 'flex-end' },
  fill: { flex: 1 },
  text: { ...font.font14, lineHeight: 21 },
  name: { ...font.font14, ...fontWeight.semibold },
  search: { marginHorizontal: 14, paddingHorizontal: 14, backgroundColor: colors.card },
  firstSearch: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  lastSearch: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  searchText: { paddingVertical: 13 },
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  dot: { width: 10, height: 10, borderRadius: 5 },
  way: { marginLeft: 4, marginVertical: -3, gap: 3 },
  dash: { width: 2, height: 3, borderRadius: 1, backgroundColor: colors.faint },
  badge: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandSoft,
  },
  underName: { marginLeft: 30, marginTop: -4 },
  preview: { minHeight: 21, marginRight: 40, marginTop: -4 },
  message: { paddingBottom: 25 },
  ownSide: { alignItems: 'flex-end', paddingLeft: 80, paddingRight: 20 },
  otherSide: { alignItems: 'flex-start', paddingLeft: 20, paddingRight: 80 },
  bubble: { maxWidth: '100%', paddingHorizontal: 12, paddingVertical: 9, borderRadius: 10 },
  own: { backgroundColor: '#FFCDD9', borderBottomRightRadius: 0 },
  other: { backgroundColor: colors.card, borderBottomLeftRadius: 0 },
});
