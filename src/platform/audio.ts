import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';

import { logFailure } from './log';

/** One player for the whole app, its source swapped: Android goes silent after about forty of them. */
let player: AudioPlayer | undefined;
let listener: { remove: () => void } | undefined;

function newPlayer() {
  setAudioModeAsync({ playsInSilentMode: true, allowsRecording: false }).catch((error) =>
    logFailure('Audio mode', error),
  );
  return createAudioPlayer(null);
}

/** Plays a clip from its start, in place of any other. `onEnd` is not called for a clip that was stopped. */
export function playAudio(address: string, onEnd: (hasFailed: boolean) => void) {
  try {
    stopAudio();
    player ??= newPlayer();
    player.replace({ uri: address });
    listener = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
      if (didJustFinish || error) onEnd(Boolean(error));
    });
    player.play();
  } catch (error) {
    logFailure('Playing', error);
    // The next clip gets a new player.
    const broken = player;
    player = undefined;
    onEnd(true);
    broken?.remove();
  }
}

export function stopAudio() {
  listener?.remove();
  listener = undefined;
  player?.pause();
}
