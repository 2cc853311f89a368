/*
 * Turns a palette into the style objects that screens use. `tokens` runs once for the light and
 * once for the dark palette, and the theme provider hands out one of the two results. Both come
 * from the same literal, so a token that exists in one theme exists in the other, and switching
 * changes colours but not sizes, faces or roundness.
 */
import { dark, light, type Palette } from './palette';

/**
 * Each helper gives a style with a single key, so tokens combine in a style array without
 * overriding each other: `size(14)` is `{ fontSize: 14 }` and says nothing of the colour.
 */
const fill = (backgroundColor: string) => ({ backgroundColor });
const ink = (color: string) => ({ color });
const size = (fontSize: number) => ({ fontSize });
const edge = (borderColor: string) => ({ borderColor });

/** The named tokens that screens lay on their elements, each mapped onto a colour by purpose. */
function tokens(p: Palette) {
  // `primary` follows `brand`, not `brandFill`. In the dark theme these differ, `#F797AE` against
  // `#CB3A62`, so text takes the first and a ground under `onBrand` the second.
  return {
    colors: { ...p, primary: p.brand },
    roundness: 12,
    background: {
      background1: fill(p.card),
      background4: fill(p.brandFill),
      background5: fill(p.strong),
      background6: fill(p.soft),
      background7: fill(p.card),
      background12: fill(p.page),
      background13: fill(p.soft),
      background15: fill(p.soft),
      background16: fill(p.field),
      background17: fill(p.card),
      background18: fill(p.brandSoft),
      background19: fill(p.card),
      background20: fill(p.card),
      background21: fill(p.soft),
      background22: fill(p.card),
      background24: fill(p.page),
      background27: fill(p.brandSoft),
      background28: fill(p.field),
      background32: fill(p.strong),
      background35: fill(p.soft),
      background37: fill(p.page),
      background41: fill(p.soft),
      background42: fill(p.card),
      background51: fill(p.card),
      background52: fill(p.soft),
      background53: fill(p.card),
      background55: fill(p.cool),
      background56: fill(p.brand),
      background58: fill(p.soft),
      background59: fill(p.page),
      background60: fill(p.soft),
      background62: fill(p.strong),
      background66: fill(p.soft),
    },
    fontColor: {
      color1: ink(p.brand),
      color2: ink(p.text),
      color5: ink(p.text),
      color6: ink(p.muted),
      color7: ink(p.muted),
      color8: ink(p.onBrand),
      color10: ink(p.muted),
      color12: ink(p.text),
      color13: ink(p.brand),
      color15: ink(p.text),
      color16: ink(p.cool),
      color22: ink(p.text),
      color28: ink(p.faint),
      color30: ink(p.text),
      color31: ink(p.soft),
      color32: ink(p.brand),
      color33: ink(p.faint),
      color34: ink(p.muted),
      color35: ink(p.brandFill),
      color36: ink(p.faint),
      color37: ink(p.faint),
      color38: ink(p.muted),
      color41: ink(p.text),
      color49: ink(p.muted),
      color59: ink(p.good),
      color60: ink(p.bad),
      color62: ink(p.text),
      color63: ink(p.muted),
      color64: ink(p.muted),
      color65: ink(p.text),
      color68: ink(p.brand),
      color72: ink(p.soft),
      color74: ink(p.text),
    },
    font: {
      font10: size(10),
      font12: size(12),
      font14: size(14),
      font16: size(16),
      font18: size(18),
      font20: size(20),
      font24: size(24),
    },
    fontWeight: {
      regular: { fontFamily: 'OpenSans-Regular' },
      // The weight is for scripts that the face lacks: the system's fonts draw those.
      semibold: { fontFamily: 'OpenSans-Semibold', fontWeight: '600' as const },
      italic: { fontFamily: 'OpenSans-Italic' },
    },
    borderColor: {
      borderColor2: edge(p.brand),
      borderColor8: edge(p.line),
      borderColor11: edge(p.cool),
      borderColor13: edge(p.line),
      borderColor14: edge(p.line),
    },
  };
}

/**
 * Inferred from the literal, so a token added or removed there changes the type at once, and a
 * screen that names a missing one does not compile.
 */
export type ThemeTokens = ReturnType<typeof tokens>;

/**
 * Built once at load, so each theme stays the same object between renders, and the provider's
 * effect that depends on `theme` does not run again until the theme switches.
 */
export const lightTheme: ThemeTokens = tokens(light);
export const darkTheme: ThemeTokens = tokens(dark);
