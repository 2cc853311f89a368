import { createContext, use, useState, type ReactNode } from 'react';

interface AudioPlayer {
  /** The one voice clip that may play; a player that sees another id than its own pauses itself. */
  currentAudioId: string | null;
  setCurrentAudioId: (id: string | null) => void;
  stopAllOtherAudios: (id: string) => void;
}

const silent: AudioPlayer = {
  currentAudioId: null,
  setCurrentAudioId: () => {},
  stopAllOtherAudios: () => {},
};

const AudioPlayerContext = createContext(silent);

export function AudioPlayerProvider({ children }: { children: ReactNode }) {
  const [currentAudioId, setCurrentAudioId] = useState<string | null>(null);
  const stopAllOtherAudios = (id: string) =>
    setCurrentAudioId((current) => (current && current !== id ? null : current));
  return (
    <AudioPlayerContext value={{ currentAudioId, setCurrentAudioId, stopAllOtherAudios }}>
      {children}
    </AudioPlayerContext>
  );
}

export const useAudioPlayerContext = () => use(AudioPlayerContext);
