/*
 * Shows the text of one dream, with ways to the chat and to another draw. The route names the
 * dream and says whether its text still has to be written; if so, writing comes first and the
 * record is read afterwards. A record without a type that was not to be written sends the user on
 * to the card screen instead. Failure puts a retry in place of the text, while the buttons below
 * stay usable. The check of free draws runs beside this and does not hold up the text.
 */
import { Image } from 'expo-image';
import { useFocusEffect } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { generateDreamApi, getDreamDetailApi, type DreamRecord } from '@/core/api/dream';
import { replacePage, useLeaveIfOpen, useRouteParams } from '@/core/navigation';
import { transformDiaryHtml2 } from '@/core/text/display-html';
import { withTimeout } from '@/core/timing';
import { MsgLimitPopup } from '@/features/store/msg-limit-popup';
import { useLocalize } from '@/i18n/use-localize';
import { onSystemBack } from '@/platform/system-back';
import { noteDreamChange } from '@/state/dream';
import { store } from '@/state/store';
import { useTheme } from '@/theme/theme-provider';
import { useLoad } from '@/ui/lists/use-load';
import { Sticker } from '@/ui/pictures/sticker';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { RichText } from '@/ui/text/rich-text';

import { backToChat } from '../back-to-chat';
import { DrawControl } from './draw-control';
import { DIMMED, PICTURES, WHITE } from './dream-look';
import { DreamScreen } from './dream-screen';
import { GildedPanel, Jewel } from './gilded';
import { FEATHER_SIZE } from './sky-layers';
import { useDreamKind } from './use-dream-kind';
import { useFreeDraws } from './use-free-draws';

/**
 * One limit for writing and reading together, not for each call.
 */
const WRITING_TIMEOUT_MS = 90_000;

/** Nothing for a failure. A dream that is still unfinished after `needsWriting` is one. */
async function loadDream(dreamId: string, needsWriting: boolean): Promise<DreamRecord | undefined> {
  // A retry comes through here again, so with the flag set it asks for the writing once more
  // before it reads.
  if (needsWriting) {
    // Its reply may get lost although the text was written: only the record tells.
    await generateDreamApi({ dreamId });
    // Noted whatever the writing call replied, since the text may exist all the same. The history
    // screen compares this change count when it regains focus and reloads.
    store.dispatch(noteDreamChange());
  }
  const { code, data } = await getDreamDetailApi({ dreamId });
  // A missing type means different things here. After writing it counts as failure and gives
  // undefined, which leads to the retry. Without writing the record is returned as it is, and the
  // caller moves on to the card screen.
  return code === 0 && data && (data.dream_type || !needsWriting) ? data : undefined;
}

export function DreamDetailScreen() {
  // The flag is the text Y or N, not a boolean; anything but Y skips the writing. Missing ids
  // become empty strings.
  const { id = '', dreamType, needGenerate, convId = '', roleId = '' } = useRouteParams<'/dream-detail'>();
  const place = { roleId, convId };
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const leaveIfOpen = useLeaveIfOpen();
  const freeDraws = useFreeDraws(place);
  // A timeout gives undefined, the same result as a failed load, so both end in the retry view.
  // The page is replaced rather than opened on top, so that going back from the cards does not
  // return to this unfinished dream, and it happens through the guard because the user may have
  // left during the wait.
  const dream = useLoad({
    load: () => withTimeout(loadDream(id, needGenerate === 'Y'), undefined, WRITING_TIMEOUT_MS),
    onLoaded: ({ dream_type }) => {
      if (!dream_type) leaveIfOpen(() => replacePage('/dream-start', { dreamType, id, ...place }));
    },
  });
  // Taken from the loaded record and not from the route, so the title and the halo wait until the
  // type is confirmed.
  const kind = useDreamKind(dream.data?.dream_type);
  // The handler does nothing but answer true. It is tied to focus and not to mounting, because a
  // screen stays mounted while another lies on top of it.
  useFocusEffect(() => onSystemBack(() => true));

  const toChat = () => {
    void triggerEvent('dream_chat');
    backToChat(roleId, convId);
  };

  return (
    <>
      <DreamScreen picture={PICTURES.night} title={kind?.pageTitle} isLoading={dream.phase === 'loading'}>
        <View style={[styles.page, { paddingBottom: bottom + 20 }]}>
          <GildedPanel style={styles.frame}>
            {kind && (
              <View style={[styles.halo, { boxShadow: `0 0 36px ${kind.glow}99` }]}>
                <Image source={kind.avatar} style={StyleSheet.absoluteFill} />
              </View>
            )}
            {dream.phase === 'failed' ? (
              <DreamFailed onRetry={dream.reload} />
            ) : (
              <ScrollView showsVerticalScrollIndicator={false}>
                <DreamHtml content={dream.data?.content ?? ''} />
              </ScrollView>
            )}
          </GildedPanel>
          <View style={styles.buttons}>
            <Press accessibilityLabel={localize('diaryDetail.button.label')} onPress={toChat}>
              <Jewel style={styles.chat}>
                <View>
                  <Sticker name="message" size={40} />
                </View>
              </Jewel>
            </Press>
            <View style={styles.draw}>
              <DrawControl host="detail" place={place} freeDraws={freeDraws} />
            </View>
          </View>
        </View>
      </DreamScreen>
      <MsgLimitPopup />
    </>
  );
}

/**
 * The text arrives as HTML and is transformed before display. The colour and size are set on the
 * div element, so text outside a div would not get them from here.
 */
const DreamHtml = ({ content }: { content: string }) => (
  <RichText
    html={transformDiaryHtml2(content)}
    styles={{ div: { ...WHITE, fontSize: 15, lineHeight: 25 } }}
  />
);

/**
 * Fills the frame in place of the text; the whole area is pressable, not just the words.
 */
function DreamFailed({ onRetry }: { onRetry: () => unknown }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <Press onPress={onRetry} style={styles.failed}>
      <Image source={PICTURES.feather} style={FEATHER_SIZE} />
      <Font style={[theme.font.font18, theme.fontWeight.semibold, WHITE]}>
        {localize('dream.createFaild')}
      </Font>
      <Font style={[theme.font.font14, DIMMED, styles.hint]}>{localize('dream.tryAgain')}</Font>
    </Press>
  );
}

/**
 * The chat button is 68 wide, which equals the least height of the jewel. The jewel's corner
 * radius of 36 is more than half of that, so the button comes out round.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'center', width: 353, maxWidth: '92%', gap: 20, paddingTop: 6 },
  frame: { flex: 1, gap: 20, paddingHorizontal: 28, paddingTop: 32, paddingBottom: 40 },
  halo: { alignSelf: 'center', width: 137, height: 137, borderRadius: 69 },
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  hint: { textAlign: 'center' },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  chat: { width: 68 },
  draw: { flex: 1 },
});
