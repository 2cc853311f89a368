import { useEffect, useId, useRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { paidCall } from '@/actions/paid-call';
import { generateVoiceApi } from '@/core/api/chat';
import type { VoiceReply } from '@/core/api/chat-records';
import type { InConversation } from '@/core/api/fields';
import { formatSeconds } from '@/core/text/format-seconds';
import { useLocalize } from '@/i18n/use-localize';
import { IconVoice1 } from '@/icons/discovery-icons';
import { useTheme } from '@/theme/theme-provider';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { AudioAnimation } from './audio-animation';
import { playClip, stopClip, useIsPlaying } from './current-clip';

export interface AudioProps {
  audioKey?: string;
  /** Without an address the first press has the clip made, which costs hearts. */
  audioSource?: string;
  apiParams?: InConversation & { messageId: string };
  /** In seconds. */
  duration?: number;
  /** 1: five bars. 2: a speaker. */
  type?: 1 | 2;
  iconConfig?: { color?: string; width?: number; height?: number };
  showTime?: boolean;
  showRedDot?: boolean;
  disable?: boolean;
  /** Hears of every press, the refused ones too. */
  buttonClick?: () => void;
  /** False refuses the press. */
  beforePress?: () => boolean | Promise<boolean>;
  /** Keeps the clip that was made, so that nobody asks for it again. */
  audioLoaded?: (clip: VoiceReply) => void;
  audioStyle?: StyleProp<ViewStyle>;
}

/** The button of a voice clip: plays it from the start, or stops it. */
export function AudioComponent(props: AudioProps) {
  const { audioSource, duration, type = 1, showTime = true, showRedDot = true } = props;
  const { theme } = useTheme();
  const localize = useLocalize();
  const { status, press } = useClip(props);
  return (
    <Press
      accessibilityLabel={localize(`common.spoken.voice.${status}`)}
      disabled={props.disable}
      hitSlop={type === 2 ? 12 : 0}
      onPress={press}
      style={[
        styles.box,
        theme.background.background17,
        props.audioStyle,
        { opacity: { default: 1, loading: 0.5, playing: 0.8 }[status] },
      ]}
    >
      {type === 1 ? (
        <AudioAnimation status={status} />
      ) : (
        <IconVoice1 width={20} height={20} {...props.iconConfig} />
      )}
      {showTime && !!audioSource && <Font style={theme.font.font14}>{formatSeconds(duration)}</Font>}
      {showRedDot && <RedDot dotStyle={styles.dot} />}
    </Press>
  );
}

function useClip({
  audioKey = '',
  audioSource,
  apiParams,
  buttonClick,
  beforePress,
  audioLoaded,
}: AudioProps) {
  const localize = useLocalize();
  // One message can stand on several screens at once; a clip belongs to the button that started it.
  const id = useId() + audioKey;
  const isPlaying = useIsPlaying(id);
  const [isBusy, run] = useBusy();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      stopClip(id);
    };
  }, [id]);

  const fetchClip = async () => {
    if (!apiParams) return undefined;
    const { code, data } = await paidCall<VoiceReply>({
      call: () => generateVoiceApi(apiParams),
      balance: ({ kivo_num }) => kivo_num ?? 0,
      failure: localize('chat.voiceErrorToast'),
    });
    if (code !== 0 || !data) return undefined;
    audioLoaded?.(data);
    return data.voice_url;
  };

  const toggle = async () => {
    if (beforePress && !(await beforePress())) return;
    if (isPlaying) return stopClip(id);
    const address = audioSource || (await fetchClip());
    // Nobody could stop a clip whose button has gone meanwhile.
    if (address && isShown.current) playClip(id, address);
  };

  return {
    status: isPlaying ? 'playing' : isBusy && !audioSource ? 'loading' : 'default',
    press: () => {
      buttonClick?.();
      run(toggle);
    },
  } as const;
}

const styles = StyleSheet.create({
  box: {
    width: 120,
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 10,
  },
  dot: { top: 14, right: -20 },
});
