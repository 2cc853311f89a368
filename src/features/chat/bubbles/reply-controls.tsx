/*
 * Draws the buttons with which a reply is browsed, written anew, continued or translated. They
 * hold no copy of the reply: `browse` and `translate` patch its record, the open chat does the
 * rest, and the outcome comes back as a new `item`. The outer component decides whether there are
 * controls, so the inner one with its hooks exists for the newest reply alone.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import type { ChatMessage } from '@/core/chat-lists';
import { useLocalize } from '@/i18n/use-localize';
import { Icon223, Icon36, Icon37, Icon70, Icon84 } from '@/icons/icon-set';
import { Icon222 } from '@/icons/icon-set-2';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Press, type PressProps } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { useIsBanned } from '../character-face';
import { useChat } from '../session/use-chat';
import { browse, REGEN_FULL_SIZE, translate } from './reply-actions';
import { isApproved, shownPage } from './shown-variant';

/** Under the newest reply only. It asks that itself, so the bubble is not drawn again when a newer one comes. */
export function ReplyControls({ item }: { item: ChatMessage }) {
  // A boolean again, so a new reply redraws the controls of the reply that was newest and of the
  // one that now is. They also go away during selection.
  const isShown = useAppSelector(({ chat }) => chat.lastCharMessage === item.msg_id && !chat.isCheckMode);
  return isShown && <Controls item={item} />;
}

function Controls({ item }: { item: ChatMessage }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const chat = useChat();
  // A ban changes only the colour here. The arrows can still be pressed, and `browse` then answers
  // with the notice of the ban.
  const color = useIsBanned() ? theme.colors.faint : theme.colors.brand;
  const page = shownPage(item);
  // One variant or none leaves nothing to browse, so a single button to regenerate stands there;
  // from two on there are arrows. The next arrow also writes new variants: with 3 of them and "3 /
  // 3" shown, `browse` gets page 3, which equals the length, and calls `onRegenSync`. It is
  // therefore dim only on page 9, the last that is allowed, and not on the last variant.
  const variants = item.content_list?.length ?? 0;
  const arrow = { width: 13, height: 13, color };
  return (
    <View style={[styles.controls, theme.background.background17]}>
      {variants > 1 ? (
        <>
          <Control
            label={localize('common.spoken.previousReply')}
            isDim={page === 0}
            onPress={() => browse(item, -1, chat.onRegenSync)}
          >
            <Icon37 {...arrow} />
          </Control>
          <Font style={[theme.font.font14, theme.fontColor.color6]}>{`${page + 1} / ${variants}`}</Font>
          <Control
            label={localize('common.spoken.nextReply')}
            isDim={page >= REGEN_FULL_SIZE - 1}
            onPress={() => browse(item, 1, chat.onRegenSync)}
          >
            <Icon36 {...arrow} />
          </Control>
        </>
      ) : (
        <Control label={localize('common.spoken.regenerate')} onPress={() => chat.onRegenSync()}>
          <Icon70 width={20} height={20} color={color} />
        </Control>
      )}
      {isApproved(item) && (
        <Control label={localize('common.spoken.continue')} onPress={() => chat.onContinueSync(item)}>
          <Icon84 width={20} height={20} color={color} />
        </Control>
      )}
    </View>
  );
}

/**
 * `isDim` is a matter of looks and disables nothing. A press on a dim arrow still reaches
 * `browse`, which returns without a change for a page below 0 or from 10 on.
 */
const Control = ({ label, isDim, ...rest }: PressProps & { label: string; isDim?: boolean }) => (
  <Press
    accessibilityLabel={label}
    hitSlop={{ top: 6, bottom: 6 }}
    style={[styles.control, isDim && styles.dim]}
    {...rest}
  />
);

/** Stands outside a reply, beside its first line. */
export function TranslateButton({ item }: { item: ChatMessage }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // While a translation runs the button is disabled, so a second press cannot start another one.
  const [isTranslating, run] = useBusy();
  // `language` is set as long as a translation is shown and cleared on the way back, so colour and
  // label both follow it.
  const color = item.language ? theme.colors.brand : theme.colors.muted;
  return (
    <Press
      accessibilityLabel={localize(item.language ? 'common.spoken.showOriginal' : 'common.spoken.translate')}
      disabled={isTranslating}
      hitSlop={8}
      onPress={() => run(() => translate(item))}
      style={[styles.translate, theme.background.background17]}
    >
      {isTranslating ? <Turning color={color} /> : <Icon222 width={18} height={18} color={color} />}
    </Press>
  );
}

function Turning({ color }: { color: string }) {
  const angle = useSharedValue(0);
  useEffect(() => {
    // Each turn ends at 360 degrees and starts again at 0, which look alike. Linear easing keeps
    // the speed even across that seam; the default one would slow down at every turn.
    angle.set(withRepeat(withTiming(360, { duration: 1000, easing: Easing.linear }), -1));
    // The repetition has no end of its own, so it has to be cancelled on unmount.
    return () => cancelAnimation(angle);
  }, [angle]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={turned}>
      <Icon223 width={18} height={18} color={color} />
    </Animated.View>
  );
}

/**
 * Without `as const` the values would widen to `string`, which the style types do not accept.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The translate button is 30 wide and hangs 36 out on the right, which leaves a gap of 6. Being
 * absolute, it takes no width from the bubble.
 */
const styles = StyleSheet.create({
  controls: {
    ...centred,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    marginTop: 8,
    paddingHorizontal: 2,
    borderRadius: 16,
  },
  control: { ...centred, width: 34, height: 32 },
  dim: { opacity: 0.25 },
  translate: {
    ...centred,
    position: 'absolute',
    top: 6,
    right: -36,
    width: 30,
    height: 30,
    borderRadius: 15,
  },
});
