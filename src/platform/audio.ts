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

function stopListening() {
  listener?.remove();
  listener = undefined;
}

/** The next clip gets a new one. */
function dropPlayer() {
  const old = player;
  player = undefined;
  try {
    old?.remove();
    old?.release();
  } catch (error) {
    logFailure('Releasing the player', error);
  }
}

/** By a call, another app's music or leaving the app. Asks the player: an event may be from the clip before. */
function isInterrupted() {
  const status = player?.currentStatus;
  return status?.playbackState === 'ready' && !status.playing;
}

/** Plays a clip from its start, in place of any other. `onEnd` is not called for a clip that was stopped. */
export function playAudio(address: string, onEnd: (hasFailed: boolean) => void) {
  // A player that the system has paused would go on by itself later, with no button to stop it.
  const giveUp = (hasFailed: boolean) => {
    stopListening();
    dropPlayer();
    onEnd(hasFailed);
  };
  try {
    stopAudio();
    player ??= newPlayer();
    player.replace({ uri: address });
    listener = player.addListener('playbackStatusUpdate', ({ didJustFinish, error, playing }) => {
      if (didJustFinish) onEnd(false);
      else if (error) giveUp(true);
      else if (!playing && isInterrupted()) giveUp(false);
    });
    player.play();
  } catch (error) {
    logFailure('Playing', error);
    giveUp(true);
  }
}

export function stopAudio() {
  stopListening();
  player?.pause();
}
