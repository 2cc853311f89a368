let clip: HTMLAudioElement | undefined;

export function playAudio(address: string, onEnd: (hasFailed: boolean) => void) {
  stopAudio();
  const own = (clip = new Audio(address));
  // Stopping a clip that is still loading rejects its `play`, which is no failure.
  const end = (hasFailed: boolean) => () => clip === own && onEnd(hasFailed);
  own.onended = end(false);
  own.onerror = end(true);
  own.play().catch(end(true));
}

export function stopAudio() {
  clip?.pause();
  clip = undefined;
}
