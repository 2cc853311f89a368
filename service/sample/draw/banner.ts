/*
 * Composes a banner as one SVG text: the scene at the back, a dark veil over it, then two lines of
 * title and the tilted portraits. The caller supplies the portraits' addresses through a function.
 */
import { readFileSync } from 'node:fs';

import { darker, group } from './paint';
import { finish, shared } from './portrait';
import { drawScene, type Scene } from './scene';

export const BANNER = { width: 1200, height: 360 };

export type Banner = {
  lines: [string, string];
  /** Names of up to three portraits, from the left. */
  guests: string[];
  scene: Scene;
};

const CARD = { width: 166, height: 220 };

/**
 * Read once at load and embedded in each banner, so that the title does not depend on an installed
 * font.
 */
const bold = readFileSync(
  require.resolve('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf'),
).toString('base64');

/** Big words on the left, portraits like photographs on the right. Both stay clear of the arrows at the sides. */
export function drawBanner(
  { lines, guests, scene }: Banner,
  name: string,
  portrait: (guest: string) => string,
) {
  // Cards are 132 apart and 166 wide, so neighbours overlap by 34. Counting from the right puts
  // three at 578, 710 and 842, and a single one also at 842.
  const { width, height } = BANNER;
  const cards = guests.map((guest, index) => {
    const left = width - 226 - (guests.length - index) * (CARD.width - 34);
    const turn = [-5, 3, -2][index % 3]!;
    return group(
      `<rect x="-8" y="-8" width="${CARD.width + 16}" height="${CARD.height + 16}" rx="20" fill="#fffaf4"/>
<image href="${portrait(guest)}" width="${CARD.width}" height="${CARD.height}" preserveAspectRatio="xMidYMid slice" clip-path="url(#card)"/>`,
      `transform="translate(${left} ${46 + (index % 2) * 12}) rotate(${turn} ${CARD.width / 2} ${CARD.height / 2})" filter="url(#lift)"`,
    );
  });
  // Fades out at 62 percent of the width, which keeps the title readable and the portraits' side
  // bright.
  const shade = darker(scene.sky, 0.5);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${shared(width, height)}
<style>@font-face{font-family:Title;src:url(data:font/ttf;base64,${bold})}</style>
<clipPath id="card"><rect width="${CARD.width}" height="${CARD.height}" rx="14"/></clipPath>
<filter id="lift" x="-20%" y="-20%" width="140%" height="140%"><feDropShadow dy="8" stdDeviation="10" flood-color="#120820" flood-opacity=".5"/></filter>
<linearGradient id="calm"><stop offset="0" stop-color="${shade}" stop-opacity=".85"/><stop offset=".62" stop-color="${shade}" stop-opacity="0"/></linearGradient></defs>
${drawScene(scene, name, width, height)}<rect width="${width}" height="${height}" fill="url(#calm)"/>${finish(width, height)}
<g font-family="Title" fill="#fffaf2" font-size="50"><text x="190" y="165">${lines[0]}</text><text x="190" y="228">${lines[1]}</text></g>
${cards.join('')}</svg>`;
}
