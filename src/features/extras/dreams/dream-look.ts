/*
 * Holds the colours, pictures and per-kind looks that the dream screens share. The colours come in
 * two forms, as bare strings and as small style objects that can be spread or put into a style
 * list.
 */
import type { DreamKind } from '@/core/api/dream';

export const NIGHT = '#0A0E26';
/**
 * Must stay a six-digit hex value: the gilded frames append two more digits to it as opacity, so
 * 55 gives about a third.
 */
export const GOLD = '#F3D9A0';
export const VEIL = 'rgba(0,0,0,0.65)';
/**
 * Spread as props where a component takes a colour, and used as a style for text.
 */
export const WHITE = { color: '#fff' };
export const DIMMED = { color: 'rgba(255,255,255,0.75)' };

/** Drawn by `scripts/dream-pictures.mjs`. */
export const PICTURES = {
  home: require('@assets/dream/home.webp'),
  night: require('@assets/dream/night.webp'),
  history: require('@assets/dream/history.webp'),
  cardBack: require('@assets/dream/card-back.webp'),
  failedTile: require('@assets/dream/tile-failed.webp'),
  corner: require('@assets/dream/corner.webp'),
  feather: require('@assets/dream/feather.webp'),
  star: require('@assets/dream/star.webp'),
};

interface KindLook {
  /**
   * Six-digit hex as well, because the detail screen appends 99 to it for a halo at 60 percent.
   */
  glow: string;
  /** The face of the large card, the round picture, and the card of the history. */
  card: number;
  /**
   * A number, since requiring a picture gives the bundler's asset id in React Native.
   */
  avatar: number;
  tile: number;
}

/**
 * Typed over all kinds, so a new kind does not compile until it has a look here.
 */
export const KINDS: Record<DreamKind, KindLook> = {
  purelove: {
    glow: '#FF9CC6',
    card: require('@assets/dream/card-purelove.webp'),
    avatar: require('@assets/dream/round-purelove.webp'),
    tile: require('@assets/dream/tile-purelove.webp'),
  },
  memory: {
    glow: '#7CC4FF',
    card: require('@assets/dream/card-memory.webp'),
    avatar: require('@assets/dream/round-memory.webp'),
    tile: require('@assets/dream/tile-memory.webp'),
  },
  future: {
    glow: '#FFD27A',
    card: require('@assets/dream/card-future.webp'),
    avatar: require('@assets/dream/round-future.webp'),
    tile: require('@assets/dream/tile-future.webp'),
  },
  otherworld: {
    glow: '#B995FF',
    card: require('@assets/dream/card-otherworld.webp'),
    avatar: require('@assets/dream/round-otherworld.webp'),
    tile: require('@assets/dream/tile-otherworld.webp'),
  },
  passionate: {
    glow: '#FF6A6A',
    card: require('@assets/dream/card-passionate.webp'),
    avatar: require('@assets/dream/round-passionate.webp'),
    tile: require('@assets/dream/tile-passionate.webp'),
  },
};
