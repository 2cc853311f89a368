/*
 * Describes one figure as plain data, with its looks, clothes, extras and scene, for drawPerson to
 * turn into a picture.
 */
import type { Clothes } from './clothes';
import type { Face } from './face';
import type { HairStyle } from './hair';
import type { Scene } from './scene';

export type Extra =
  | 'glasses'
  | 'freckles'
  | 'flower'
  | 'horns'
  | 'catEars'
  | 'foxEars'
  | 'witchHat'
  | 'beard'
  | 'stubble'
  | 'headphones'
  | 'crown'
  | 'earrings'
  | 'scar'
  | 'leafCrown'
  | 'goggles'
  | 'halo'
  | 'wings'
  | 'beret'
  | 'captainHat'
  | 'veil'
  | 'wrinkles'
  | 'ribbon'
  | 'monocle'
  | 'gills'
  | 'chefHat'
  | 'mug'
  | 'book';

/**
 * The brow colour is left out because drawPerson sets it from `hairColour`; a person can't choose
 * the two apart.
 */
export type Person = Omit<Face, 'browColour'> & {
  hair: HairStyle;
  hairColour: string;
  clothes: Clothes;
  cloth: string;
  trim: string;
  extras?: Extra[];
  scene: Scene;
  /** Looks to the left (negative) or to the right. */
  turn?: number;
  /** Nearer (above 1) or further away. */
  zoom?: number;
};
