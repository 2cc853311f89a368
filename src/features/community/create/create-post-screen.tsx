/*
 * Composes a post from a text, an optional picture and mentioned characters, and hands them to
 * publish. CreatePost owns the text and the mentions, while the picture lives in the upload hook
 * and is passed down to its tile. A trending topic comes back from its own screen as an app event,
 * which this screen hears because it stays mounted below. The parts underneath get values and
 * callbacks, so onSubmit finds all it needs in one place.
 */
import { randomUUID } from 'expo-crypto';
import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { MAX_POST_LENGTH, type MentionCandidate } from '@/core/api/post-records';
import { appEvents } from '@/core/app-events';
import { openPage } from '@/core/navigation';
import { SQUARE_CROP } from '@/core/pick-image';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { Icon36, Icon364, Icon401, Icon402 } from '@/icons/icon-set';
import { Icon224 } from '@/icons/icon-set-2';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Field } from '@/ui/form/field';
import { Navigation } from '@/ui/navigation-bar';
import { Avatar } from '@/ui/pictures/avatar';
import { Face } from '@/ui/pictures/face';
import { usePictureUpload } from '@/ui/pictures/use-picture-upload';
import { Pill } from '@/ui/pill';
import { Press } from '@/ui/press';
import { PriceTag } from '@/ui/price-tag';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { PrivateBadge } from '../post-head';
import { CreateToast } from './create-toast';
import { MentionSheet } from './mention-sheet';
import { usePublish } from './use-publish';

/**
 * Passes no callback along: the chosen text returns through the 'post-update-input' event.
 */
function toTrending() {
  void triggerEvent('post_trending_click');
  openPage('/post-trending');
}

export function CreatePost() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const user = useAppSelector((state) => state.user.user);
  // Made once when the screen mounts and kept through later draws, so repeated submits from the
  // same form carry the same id. Calling randomUUID during each draw would lose that.
  const [formId] = useState(randomUUID);
  const [text, setText] = useState('');
  // Whole records and not bare ids, since the chips need the names and the sheet needs the ticked
  // rows.
  const [mentions, setMentions] = useState<readonly MentionCandidate[]>([]);
  const upload = usePictureUpload('posts', SQUARE_CROP);
  const { price, publish, isPublished } = usePublish();
  // The topic replaces whatever was typed; it is not appended. What on() returns serves as the
  // effect's cleanup, and the empty list keeps it to one subscription per mount.
  useEffect(() => appEvents.on('post-update-input', (topic) => setText(topic.text)), []);

  // Used both for sending and for the check on the button. "  hi " is sent as "hi", and a text of
  // spaces alone becomes '' and leaves the button disabled. The field keeps the untrimmed text, so
  // spaces can still be typed at the end.
  const content = text.trim();
  // Reads the state at the time of the press. Without a picture the address is an empty string,
  // and mentions shrink to their ids.
  const onSubmit = () =>
    publish({
      formId,
      content,
      imageUrl: upload.picture?.fullPath ?? '',
      atRoleids: mentions.map(({ id }) => id),
    });

  // A picture or mentions alone are not enough to publish: the button waits for text. It also
  // waits for a running upload, as the post would otherwise go out without the picture on its way.
  // The publish block stands outside the scroll view, so it stays in reach however long the form
  // is, and the bottom inset lifts it clear of the system's area.
  return (
    <>
      <Navigation title={localize('createPost.pageTitle')} />
      <KeyboardAwareScrollView
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <View style={[styles.card, theme.background.background1]}>
          <View style={styles.row}>
            <Face address={user?.user_avatar_full} size={30} />
            <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold, styles.fill]}>
              {user?.user_name}
            </Font>
            <PrivateBadge />
          </View>
          <Field
            multiline
            accessibilityLabel={localize('createPost.pageTitle')}
            placeholder={localize('community.input1.placeholder')}
            maxLength={MAX_POST_LENGTH}
            value={text}
            onChangeText={setText}
            style={styles.field}
          />
          <PictureTile upload={upload} />
          <Entry
            icon={<Icon401 width={24} height={24} color="#F0849D" />}
            label={localize('createPost.trendingTopic')}
            onPress={toTrending}
          />
          <View style={[styles.line, { backgroundColor: theme.colors.line }]} />
          <Mentions mentions={mentions} onChange={setMentions} />
        </View>
      </KeyboardAwareScrollView>
      <View style={[styles.publish, { marginBottom: bottom + 16 }]}>
        <Button
          title={localize('createPost.createButton')}
          disabled={!content || !!upload.uploading}
          busy={isPublished}
          onPress={onSubmit}
        />
        <PriceTag {...price} />
      </View>
      <CreateToast />
      <MsgLimitPopup />
    </>
  );
}

/**
 * Shows one of three states: an icon without a picture, the picture under a dark veil with a
 * spinner while it uploads, and the plain picture afterwards. The type follows the hook's return
 * value, so both change together.
 */
function PictureTile({ upload }: { upload: ReturnType<typeof usePictureUpload> }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // While an upload runs, uploading holds the address to show, and it goes before the picture that
  // is already set. Otherwise the finished picture is used, or none.
  const uri = upload.uploading || upload.picture?.url;
  const onImage = () => {
    void triggerEvent('post_photo_click');
    upload.choose();
  };
  return (
    <Press
      accessibilityLabel={localize('common.spoken.picture')}
      onPress={onImage}
      style={[styles.tile, { backgroundColor: theme.colors.field }]}
    >
      {uri ? (
        <Avatar source={{ uri }} style={StyleSheet.absoluteFill} />
      ) : (
        <Icon364 width={36} height={36} color={theme.colors.text} />
      )}
      {!!upload.uploading && (
        <ActivityIndicator color="#fff" style={[StyleSheet.absoluteFill, styles.veil]} />
      )}
    </Press>
  );
}

/**
 * A row that leads elsewhere. The label takes all free width, which pushes the arrow to the right
 * edge.
 */
function Entry({ icon, label, onPress }: { icon: ReactNode; label: string; onPress: () => void }) {
  const { theme } = useTheme();
  return (
    <Press onPress={onPress} style={styles.row}>
      {icon}
      <Font style={[theme.font.font14, styles.fill]}>{label}</Font>
      <Icon36 width={12} height={12} color={theme.colors.faint} />
    </Press>
  );
}

/**
 * The list belongs to the parent. A change hands over a complete new list and never alters the old
 * one.
 */
interface MentionsProps {
  mentions: readonly MentionCandidate[];
  onChange: (mentions: readonly MentionCandidate[]) => void;
}

/**
 * Keeps only whether the sheet is open. The chips and the sheet's ticks both come from the same
 * mentions, so a character removed by its chip is no longer ticked at the next opening.
 */
function Mentions({ mentions, onChange }: MentionsProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [isOpen, setOpen] = useState(false);
  const [, run] = useBusy();
  // The keyboard goes first, so that it does not cover the sheet.
  const onMentionOpen = () => {
    void triggerEvent('post_at_click');
    Keyboard.dismiss();
    setOpen(true);
  };
  // The ticked list replaces the former one and is not merged with it, so unticking in the sheet
  // removes a mention as well.
  const onMentionConfirm = (ticked: readonly MentionCandidate[]) => {
    setOpen(false);
    onChange(ticked);
  };
  // A press anywhere on a chip removes that character by id: of 1, 2 and 3, a press on 2 leaves 1
  // and 3. Cancelling the sheet changes no mention.
  return (
    <>
      <Entry icon={<Icon402 />} label={localize('createPost.mentionedCharacters')} onPress={onMentionOpen} />
      {mentions.length > 0 && (
        <View style={styles.chips}>
          {mentions.map(({ id, role_name }) => (
            <Pill
              key={id}
              ground={theme.colors.brandSoft}
              onPress={() => run(() => onChange(mentions.filter((other) => other.id !== id)))}
              style={styles.chip}
            >
              <Font
                numberOfLines={1}
                style={[theme.fontWeight.semibold, theme.fontColor.color1, styles.name]}
              >
                {`@${role_name}`}
              </Font>
              <Icon224 width={8} height={8} color={theme.colors.brand} />
            </Pill>
          ))}
        </View>
      )}
      <MentionSheet
        visible={isOpen}
        activeValue={mentions}
        onConfirm={onMentionConfirm}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}

/**
 * The tile hides its overflow so that the picture and the veil, which both fill it, follow its
 * round corners. A chip may grow to the full row, and its name shrinks before the cross does.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: 16 },
  card: { paddingHorizontal: 16, paddingVertical: 4, borderRadius: 16 },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { height: 170, lineHeight: 22 },
  tile: {
    width: 100,
    height: 100,
    marginTop: 12,
    marginBottom: 8,
    borderRadius: 12,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  veil: { backgroundColor: 'rgba(0,0,0,0.5)' },
  line: { height: StyleSheet.hairlineWidth },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingBottom: 12 },
  chip: { maxWidth: '100%', gap: 8 },
  name: { flexShrink: 1 },
  publish: { marginTop: 20, marginHorizontal: 20 },
});
