/*
 * Gathers one set of icons by passing many through unchanged from icon-set and building the rest
 * here with icon(). Seventeen names, such as Icon58, Icon74 and Icon320, are built in both modules
 * with different options, so the import path decides which drawing a name gives. When adding a
 * name, either re-export it or define it here, because one module cannot export the same name
 * twice.
 */
import * as drawn from '@/icons/drawn-pictures';
import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';

export {
  Icon1,
  Icon2,
  Icon3,
  Icon4,
  Icon6,
  Icon7,
  Icon17,
  Icon23,
  Icon36,
  Icon37,
  Icon38,
  Icon39,
  Icon43,
  Icon48,
  Icon52,
  Icon55,
  Icon56,
  Icon57,
  Icon59,
  Icon60,
  Icon61,
  Icon62,
  Icon64,
  Icon65,
  Icon66,
  Icon67,
  Icon70,
  Icon71,
  Icon72,
  Icon73,
  Icon78,
  Icon79,
  Icon80,
  Icon81,
  Icon82,
  Icon83,
  Icon84,
  Icon85,
  Icon86,
  Icon87,
  Icon88,
  Icon89,
  Icon90,
  Icon91,
  Icon92,
  Icon93,
  Icon94,
  Icon95,
  Icon96,
  Icon97,
  Icon98,
  Icon99,
  Icon100,
  Icon101,
  Icon102,
  Icon103,
  Icon104,
  Icon105,
  Icon106,
  Icon107,
  Icon108,
  Icon220,
  Icon221,
  Icon223,
  Icon224,
  Icon300,
  Icon311,
  Icon312,
} from '@/icons/icon-set';

export const Icon58 = icon({
  grid: [25, 20],
  size: [25, 20],
  sizing: 'fixed',
  picture: drawn.heartbeat,
  margin: 0,
  paint: '#F0849D',
});
export const Icon63 = icon({
  grid: 1024,
  size: 24,
  sizing: 'fixed',
  color: 'black',
  picture: lucide.info,
  line: 85,
  margin: 0,
});
/**
 * Differs from the Icon68 in icon-set only by leaving out takesStyle, as do Icon69 and Icon109
 * here.
 */
export const Icon68 = icon({ grid: 20, color: '#F0849D', picture: lucide.squarePen, line: 1.6 });
export const Icon69 = icon({ grid: 1024, color: '#F0849D', picture: lucide.copy, line: 85 });
/**
 * All four parts repeat margin -90, which stretches each to 1024 + 180 = 1204 units; change them
 * together or the colours stop lining up.
 */
export const Icon74 = icon({
  grid: 1024,
  picture: drawn.markTop,
  margin: -90,
  paint: '#EA4335',
  over: [
    { picture: drawn.markLeft, margin: -90, paint: '#FBBC05' },
    { picture: drawn.markBottom, margin: -90, paint: '#34A853' },
    { picture: drawn.markRight, margin: -90, paint: '#4285F4' },
  ],
});
export const Icon75 = icon({ grid: 1024, color: '#d4237a', picture: drawn.bittenApple, margin: 0 });
export const Icon76 = icon({
  grid: [22, 24],
  size: [22, 24],
  sizing: 'fixed',
  picture: lucide.mail,
  line: 1.8,
  paint: '#ACACAC',
});
export const Icon77 = icon({ grid: 1024, color: '#d4237a', picture: lucide.lockKeyholeOpen, line: 85 });
export const Icon109 = icon({ grid: 1024, size: 34, color: 'black', picture: drawn.bin, line: 86 });
export const Icon222 = icon({ grid: 1024, size: 34, color: 'black', picture: drawn.translate, line: 85 });
export const Icon310 = icon({ grid: 20, size: 34, color: '#5e5e5e', picture: drawn.globe, line: 1.6 });
export const Icon313 = icon({ grid: 22, size: 34, color: '#5e5e5e', picture: lucide.atSign, line: 1.8 });
/**
 * This people picture belongs to Icon313 in icon-set, where Icon314 is a vertical ellipsis.
 */
export const Icon314 = icon({
  grid: 24,
  size: 34,
  color: '#5e5e5e',
  picture: drawn.twoPeoplePlus,
  line: 2,
  margin: [2, 3, 0, 2],
});
export const Icon315 = icon({
  grid: 20,
  size: 34,
  color: '#5e5e5e',
  picture: drawn.personTickBold,
  line: 4,
  margin: 0,
});
export const Icon316 = icon({
  grid: 11,
  size: 34,
  color: '#5e5e5e',
  picture: lucide.chevronDown,
  line: 2.2,
  margin: [1.6, 3, 1.6, 1.5],
});
export const Icon317 = icon({ grid: 20, size: 34, color: '#5e5e5e', picture: drawn.threePeople, line: 1.6 });
export const Icon320 = icon({ grid: 16, size: 34, color: '#5e5e5e', picture: lucide.userRoundX, line: 1.3 });
