/*
 * Renders the icons and reads back the props that reach Svg and its paths, so that sizes, grids
 * and paints can be compared as plain text. A table covers how the caller's width, height and
 * colours meet an icon's defaults. The path data of icon sets, scenes and stickers then goes
 * through a small parser, which is itself tried on good and bad strings, because a parser that
 * accepted everything would let the path test pass.
 */
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Svg } from 'react-native-svg';

import * as chat from '@/icons/chat-icons';
import * as creation from '@/icons/creation-icons';
import * as discovery from '@/icons/discovery-icons';
import type { IconProps } from '@/icons/icon';
import * as IconSet from '@/icons/icon-set';
import * as IconSet2 from '@/icons/icon-set-2';
import type { Drawing } from '@/icons/mascot';
import { scenes } from '@/icons/scenes';
import { stickers } from '@/icons/stickers';
import * as store from '@/icons/store-icons';
import * as ui from '@/icons/ui-icons';

type Props = Record<string, unknown>;

/** Size, then [view box], then the paints in the order in which they are laid on. */
function summary(Icon: ComponentType<IconProps>, props: IconProps = {}): string {
  const { width, height, viewBox } = canvas(Icon, props);
  // A path has its colour as a stroke or as a fill, so this takes the one present; "none" is text
  // like the others and stays visible.
  const paints = paths(Icon, props).map(({ fill, stroke }) => stroke ?? fill);
  // The first two numbers of the view box are its corner: "0 0 30 18" gives [30 18].
  const [, , ...grid] = String(viewBox).split(' ');
  return `${width}x${height} [${grid.join(' ')}] ${paints.join(' ')}`;
}

const canvas = (Icon: ComponentType<IconProps>, props: IconProps = {}) =>
  render(<Icon {...props} />).UNSAFE_getByType(Svg).props as Props;

const paths = (Icon: ComponentType<IconProps>, props: IconProps = {}) =>
  (canvas(Icon, props).children as { props: Props }[]).map((path) => path.props);

describe('an icon', () => {
  it.each<[string, ComponentType<IconProps>, IconProps, string]>([
    [
      'takes its own height when only the width is given',
      IconSet.Icon224,
      { width: 10 },
      '10x34 [1024 1024] #5e5e5e',
    ],
    ['stays square', IconSet.Icon407, { width: 16, height: 40 }, '16x16 [16 16] #BBBBBB'],
    ['stays square by its width alone', IconSet.Icon430, { height: 40 }, '20x20 [16 16] #C9C9C9'],
    ['keeps a fixed size', IconSet.Icon382, { width: 60, height: 60 }, '24x24 [24 24] #d4237a'],
    [
      'is cut to its canvas, never scaled',
      IconSet.Icon3,
      { width: 12, height: 12, color: 'red' },
      '12x12 [12 12] red',
    ],
    ['takes no size for no size', IconSet.Icon224, { width: 0, height: 0 }, '0x0 [1024 1024] #5e5e5e'],
    ['reads an empty colour as none given', IconSet.Icon39, { color: '' }, '30x18 [30 18] #ACACAC'],
    ['shows nothing without a colour', IconSet.Icon36, {}, '18x30 [18 30] none'],
    ['is black without a colour', IconSet.Icon109, {}, '34x34 [1024 1024] black'],
    ['keeps its fixed colour', IconSet.Icon222, { color: 'red' }, '34x34 [1024 1024] #5e5e5e'],
    ['follows the colour in the second set', IconSet2.Icon222, { color: 'red' }, '34x34 [1024 1024] red'],
    ['has a filling of its own', IconSet.Icon108, { color: 'red' }, '34x34 [12 12] none red'],
    ['has an outline of its own', IconSet.Icon108, { color2: 'red' }, '34x34 [12 12] red none'],
    ['lies on a white disc', IconSet.Icon392, {}, '20x20 [30 30] white #d4237a'],
    [
      'takes one size for both sides',
      () => <ui.IconBack04 size={30} height={9} />,
      {},
      '30x9 [20 20] #A6A1A2',
    ],
    ['lies on no disc', IconSet.Icon435, {}, '20x20 [20 20] none #C9C9C9'],
    ['lies on a dark disc', IconSet.Icon437, {}, '20x20 [20 20] #0D0C0C #C9C9C9'],
  ])('%s', (_, Icon, props, expected) => expect(summary(Icon, props)).toBe(expected));

  it('takes a style in the first set only', () => {
    const style = { margin: 7 };
    expect(render(<IconSet.Icon68 style={style} />).toJSON()).toHaveProperty('props.style', style);
    expect(render(<IconSet2.Icon68 style={style} />).toJSON()).not.toHaveProperty('props.style', style);
  });
});

const NUMBERS = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

/** Where Android's drawing surface would throw. Browsers draw what comes before and keep silent. */
function mistake(d: string): string | undefined {
  // The sticky flag matches at `at` or not at all, after skipping spaces and commas. A failed try
  // leaves `at` alone, so the next pattern starts from the same place.
  const token = (pattern: RegExp) => {
    const found = new RegExp(`[\\s,]*(${pattern.source})`, 'iy');
    found.lastIndex = at;
    const text = found.exec(d);
    if (text) at = found.lastIndex;
    return text?.[1];
  };
  const number = /[-+]?(?:\d+\.?\d*|\.\d+)/;
  let at = 0;
  // An empty string ends here and gives back '', which is falsy, so callers have to compare with
  // undefined.
  if (!/^[Mm]/.test(d)) return d.slice(0, 20);
  while (at < d.length) {
    const command = token(/[mlhvcsqtaz]/)?.toLowerCase() as keyof typeof NUMBERS | undefined;
    if (!command) return d.slice(at, at + 20);
    let count = 0;
    // The fourth and fifth of an arc's seven numbers are flags of one digit and need no gap behind
    // them: "0 012 3" reads as 0, 0, 1, 2, 3.
    const next = () => token(command === 'a' && [3, 4].includes(count % 7) ? /[01]/ : number);
    while (next()) count++;
    const wanted = NUMBERS[command];
    // Numbers may repeat without a new letter, so "M" with 4 is two points, while "l" with 1 or 3
    // is cut short. "z" wants 0, so a single number after it is a mistake.
    if (wanted ? !count || count % wanted : count) return d.slice(0, at);
  }
  return undefined;
}

it('knows a mistake in a path', () => {
  const wrong = [
    '',
    'L1 1',
    'M1',
    'M1 1l2',
    'M1 1z2 2',
    'M1 1a1 1 0 2 0 1 1',
    'M1 1a1 1 0 0 1',
    'M1 1b2',
    'M1 1l--2 3',
  ];
  expect(wrong.filter((d) => mistake(d) === undefined)).toEqual([]);
  expect(mistake('M1-1.5.5 2a1 1 0 012 3l-4,.5zm1 1h.01')).toBeUndefined();
});

it('draws only paths that every device can read', () => {
  const icons = Object.entries({ IconSet, IconSet2, ui, chat, creation, discovery, store }).flatMap(
    ([set, members]) =>
      Object.entries(members).flatMap(([name, Icon]) =>
        paths(Icon).map(({ d }) => [`${set}.${name}`, d as string] as const),
      ),
  );
  // Scenes and stickers must not share a name: the spread would keep the sticker and leave the
  // scene unchecked.
  const layers = Object.entries<Drawing>({ ...scenes, ...stickers }).flatMap(([name, scene]) =>
    scene.map(({ d }) => [name, d] as const),
  );
  const wrong = [...icons, ...layers].filter(([, d]) => mistake(d) !== undefined || d.includes('NaN'));
  expect(wrong.map(([name, d]) => `${name}: ${mistake(d)}`)).toEqual([]);
  // With nothing collected the list of mistakes would be empty too. This counts paths, so an icon
  // of two shapes counts twice.
  expect(icons.length).toBeGreaterThan(300);
});
