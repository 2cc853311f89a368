/*
 * Fails when a text colour of either theme has a contrast below 4.5 to 1 on a surface it is paired
 * with.
 */
import { dark, light } from './palette';

const TEXTS = ['text', 'muted', 'brand', 'good', 'bad', 'cool'] as const;
const SURFACES = ['page', 'card', 'soft', 'strong', 'field', 'brandSoft'] as const;

/**
 * Relative luminance as WCAG defines it, from 0 to 1. Needs the form `#RRGGBB`, since the channels
 * are read at offsets 1, 3 and 5.
 */
function luminance(colour: string) {
  const channel = (at: number) => {
    const value = parseInt(colour.slice(at, at + 2), 16) / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * channel(1) + 0.7152 * channel(3) + 0.0722 * channel(5);
}

function contrast(...colours: [string, string]) {
  const both = colours.map((colour) => luminance(colour) + 0.05);
  return Math.max(...both) / Math.min(...both);
}

test.each(Object.entries({ light, dark }))('every text of the %s theme can be read', (_name, palette) => {
  const pairs = [
    ...TEXTS.flatMap((text) => SURFACES.map((surface) => [text, surface] as const)),
    ['onBrand', 'brandFill'] as const,
  ];
  // Keeps the failing pairs, so a failure names them.
  expect(pairs.filter(([text, surface]) => contrast(palette[text], palette[surface]) < 4.5)).toEqual([]);
});
