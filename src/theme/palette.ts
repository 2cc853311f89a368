/** Sixteen colours by purpose. Screens name tokens (see `tokens.ts`); a colour is only ever changed here. */
export interface Palette {
  /** The ground of a page, and what lies on it. */
  page: string;
  card: string;
  /** A quiet patch inside a card or a page: chips, a track, a reply bubble. */
  soft: string;
  /** A stronger patch: pressed, chosen or inactive things. */
  strong: string;
  /** Where something is typed. */
  field: string;
  line: string;
  text: string;
  muted: string;
  /** Marks that need no reading: an unlit icon, a past day. */
  faint: string;
  /** The warm brand colour: as a surface under `onBrand`, and as a text on the surfaces above. */
  brandFill: string;
  onBrand: string;
  brand: string;
  /** A hint of the brand: the user's own bubble, a chosen row. */
  brandSoft: string;
  good: string;
  bad: string;
  cool: string;
}

export const light: Palette = {
  page: '#FDF7F5',
  card: '#FFFFFF',
  soft: '#F7ECEA',
  strong: '#EADCDB',
  field: '#F8F0EE',
  line: '#EADCD9',
  text: '#2C2126',
  muted: '#6B5A62',
  faint: '#B9A7AC',
  brandFill: '#CB3A62',
  onBrand: '#FFFFFF',
  brand: '#B72A52',
  brandSoft: '#FBDDE3',
  good: '#186A48',
  bad: '#B3261E',
  cool: '#2C5FA8',
};

export const dark: Palette = {
  page: '#17131A',
  card: '#221D27',
  soft: '#2C2632',
  strong: '#3B3343',
  field: '#2A2430',
  line: '#3D3546',
  text: '#F4EDF0',
  muted: '#B9ABB5',
  faint: '#75687A',
  brandFill: '#CB3A62',
  onBrand: '#FFFFFF',
  brand: '#F797AE',
  brandSoft: '#56293B',
  good: '#6CCB9C',
  bad: '#FF9188',
  cool: '#9DBBFF',
};
