/*
 * Draws a head with ears, shading and features as SVG markup around its own origin. `drawFace`
 * derives small differences in proportion from the name, builds eyes, brows, nose and mouth from
 * the chosen styles, and shifts them sideways as one group. Head and ears stay where they are, and
 * that difference makes the face look turned. The head is filled through the id `skin`, which the
 * surrounding picture has to define.
 */
import { chance, darker, dot, group, lighter, line, mirrored, mix, oval, path } from './paint';

export type Eyes = 'bright' | 'soft' | 'sharp' | 'sleepy' | 'smiling';
export type Mouth = 'smile' | 'grin' | 'smirk' | 'calm' | 'open';
export type Build = 'slender' | 'strong';
export type Ears = 'round' | 'pointed' | 'none';

export type Face = {
  skin: string;
  build: Build;
  eyes: Eyes;
  eyeColour: string;
  browColour: string;
  mouth: Mouth;
  ears?: Ears;
};

/**
 * The upper half is nearly the same in both, so what sits on the skull fits either; the jaw
 * differs, with the chin at 150 or 158.
 */
const OUTLINE = {
  slender:
    'M0 150C24 150 54 126 78 96C100 68 112 36 112 -4C116 -80 70 -160 0 -160S-116 -80 -112 -4C-112 36 -100 68 -78 96C-54 126 -24 150 0 150Z',
  strong:
    'M0 158C30 158 62 142 86 108C106 76 114 36 113 -4C116 -80 70 -160 0 -160S-116 -80 -113 -4C-114 36 -106 76 -86 108C-62 142 -30 158 0 158Z',
};

/**
 * `y` squeezes the eye's height and `turn` tilts it in degrees; a negative value lifts the outer
 * corner. `smiling` is excluded because `eye` returns before it looks here.
 */
const OPENING: Record<Exclude<Eyes, 'smiling'>, { y: number; turn: number }> = {
  bright: { y: 1.12, turn: 0 },
  soft: { y: 0.96, turn: 4 },
  sharp: { y: 0.8, turn: -7 },
  sleepy: { y: 0.7, turn: 5 },
};

/** What makes two faces with the same features two people. */
type Proportions = { apart: number; size: number; nose: number; mouth: number };

/**
 * Nothing but the name goes into `chance`, so the build or colours don't alter these values. The
 * four `between` calls run in the written order; swapping them could deal the numbers to other
 * features.
 */
const proportionsOf = (name: string): Proportions => {
  const { between } = chance(`${name} face`);
  return { apart: between(48, 57), size: between(0.9, 1.12), nose: between(-7, 5), mouth: between(-6, 4) };
};

/** An eye whose outer corner points to the right; drawn around its own middle. */
function eye(face: Face, side: 1 | -1, { apart, size }: Proportions) {
  const lash = mix(darker(face.browColour, 0.6), '#2a1420', 0.5);
  // True for the `strong` build, which gets thinner lashes without the outer wing and a lower eye.
  const slim = face.build === 'strong';
  // A closed eye is just a curve, so it needs neither eyeball nor clip path.
  if (face.eyes === 'smiling') {
    return group(
      line('M-27 8C-14 -14 14 -14 27 6', lash, slim ? 6 : 7) +
        (slim ? '' : line('M25 3l9 -5M20 -3l8 -8', lash, 3.5)),
      `transform="translate(${side * apart} 30) scale(${side * size} ${size})"`,
    );
  }
  const { y, turn } = OPENING[face.eyes];
  const white = 'M-27 6C-19 -18 9 -25 28 -5C27 10 14 21 -4 21C-17 21 -25 15 -27 6Z';
  // Gives `eye-1` and `eye1`, so that the two clip paths on a face don't share an id.
  const id = `eye${side}`;
  // The iris is taller than the opening, so it is clipped to the white; otherwise it would spill
  // over the lids.
  const ball =
    path(white, '#fffaf6') +
    group(
      oval(0, 0, 18.5, 22, darker(face.eyeColour, 0.55)) +
        oval(0, 2, 16, 19, face.eyeColour) +
        oval(0, 11, 12, 10, lighter(face.eyeColour, 0.45), 'opacity=".85"') +
        oval(0, 0, 7.5, 9.5, darker(face.eyeColour, 0.85)) +
        path('M-30 -26H32V-6C10 -20 -16 -14 -30 4Z', '#3a1c3a', 'opacity=".28"'),
      `clip-path="url(#${id})"`,
    );
  const lid =
    path(
      slim
        ? 'M-30 8C-21 -21 10 -29 31 -6C10 -20 -14 -16 -30 8Z'
        : 'M-31 9C-22 -24 10 -33 32 -9L42 -14C39 -4 34 0 28 -1C10 -20 -14 -15 -31 9Z',
      lash,
    ) +
    line('M-20 -22C-6 -33 12 -33 24 -25', darker(face.skin, 0.35), 2.2, 'opacity=".6"') +
    line('M-12 22C0 25 14 21 22 14', darker(face.skin, 0.5), 2, 'opacity=".6"');
  // Light falls into both eyes from the same side, so it isn't mirrored with them.
  const shine = oval(-6 * side, -8, 5.5, 6.5, '#fff') + dot(7 * side, 9, 3, '#fff', 'opacity=".8"');
  // Transforms apply from right to left: first the opening's shape, then the tilt, then size and
  // flip, then the position. As the flip follows the tilt, the left eye leans the opposite way. A
  // `strong` face with `sharp` eyes gets a height of 0.8 * 0.86 = 0.688.
  return group(
    `<clipPath id="${id}">${path(white, '#000')}</clipPath>${ball}${lid}${shine}`,
    `transform="translate(${side * apart} 30) scale(${side * size} ${size}) rotate(${turn}) scale(${slim ? 0.94 : 1.04} ${y * (slim ? 0.86 : 1.04)})"`,
  );
}

function brow(face: Face) {
  const thick = face.build === 'strong' ? 9 : 5.5;
  // Brows follow the eye style. For `sharp` the inner end at -4 is lower than the outer at -20,
  // which gives the frown.
  const shape = {
    bright: 'M26 -16Q54 -34 82 -18',
    soft: 'M26 -20Q54 -30 82 -12',
    sharp: 'M26 -4Q56 -24 84 -20',
    sleepy: 'M26 -14Q54 -24 82 -10',
    smiling: 'M26 -20Q54 -36 82 -18',
  }[face.eyes];
  return mirrored(line(shape, darker(face.browColour, 0.3), thick, 'opacity=".9"'));
}

function mouth(face: Face) {
  const lip = mix(darker(face.skin, 0.45), '#a02848', 0.45);
  switch (face.mouth) {
    case 'smile':
      return line('M-21 98Q0 114 22 96', lip, 4.2) + line('M-8 116Q0 119 9 115', lip, 2.4, 'opacity=".4"');
    case 'smirk':
      return line('M-17 104Q4 110 25 94', lip, 4.2);
    case 'calm':
      return line('M-15 102Q0 107 16 101', lip, 4) + line('M-7 115Q0 117 8 114', lip, 2.4, 'opacity=".4"');
    case 'open':
      return (
        path('M-15 97Q0 91 16 96Q14 117 0 118Q-13 117 -15 97Z', darker(lip, 0.4)) +
        path('M-9 111Q0 105 10 110Q6 117 0 117Q-6 117 -9 111Z', '#e8788a')
      );
    // Dark opening first, then the teeth and the tongue inside it.
    case 'grin':
      return (
        path('M-27 94Q0 104 28 92Q22 122 0 123Q-21 122 -27 94Z', darker(lip, 0.45)) +
        path('M-23 97Q0 106 24 95L21 103Q0 111 -20 104Z', '#fffaf4') +
        path('M-13 115Q0 107 14 114Q7 122 0 122Q-8 122 -13 115Z', '#e8788a')
      );
  }
}

export function drawFace(face: Face, turn: number, name: string) {
  const proportions = proportionsOf(name);
  const shade = darker(face.skin, 0.22);
  const warm = mix(face.skin, '#ff5a5a', 0.42);
  const ears = {
    round:
      path(
        'M106 -6C126 -24 142 -6 134 22C128 46 114 54 104 48Z',
        face.skin,
        `stroke="${shade}" stroke-width="2.5"`,
      ) + line('M116 4q12 4 4 26', shade, 3),
    pointed:
      path(
        'M102 -10C130 -34 166 -62 190 -68C184 -30 152 34 104 50Z',
        face.skin,
        `stroke="${shade}" stroke-width="2.5"`,
      ) + path('M118 2C140 -20 160 -40 174 -48C166 -22 146 16 120 28Z', warm, 'opacity=".35"'),
    none: '',
  }[face.ears ?? 'round'];
  // The left eye moves by a further fifth of `turn`: at 8 it shifts 9.6 in all and the right one
  // 8, so the eyes draw closer as on a head seen slightly from the side. Nose and mouth get their
  // personal offsets here.
  const features =
    mirrored(oval(70, 68, 25, 14, warm, 'opacity=".42" filter="url(#soft)"')) +
    group(eye(face, -1, proportions), `transform="translate(${turn * 0.2} 0)"`) +
    eye(face, 1, proportions) +
    brow(face) +
    group(
      line('M3 64q7 9 -3 11', darker(face.skin, 0.42), 3.4) +
        oval(1, 56, 4, 9, lighter(face.skin, 0.7), 'opacity=".5" filter="url(#tiny)"'),
      `transform="translate(0 ${proportions.nose.toFixed(1)})"`,
    ) +
    group(mouth(face), `transform="translate(0 ${proportions.mouth.toFixed(1)})"`);
  // Ears come before the head so that it hides their roots, and the features come after the
  // forehead shade so that it doesn't dull the eyes.
  return (
    mirrored(ears) +
    path(
      OUTLINE[face.build],
      'url(#skin)',
      `stroke="${darker(face.skin, 0.38)}" stroke-width="2.4" stroke-opacity=".55"`,
    ) +
    // Shade that the fringe throws on the forehead.
    path(
      'M-116 30C-104 30 -96 2 -62 -6C-30 -12 -20 8 6 2C40 -8 70 0 92 10C106 16 110 32 116 30C136 -230 -136 -230 -116 30Z',
      mix(shade, '#c8506a', 0.25),
      'opacity=".42" filter="url(#tiny)"',
    ) +
    group(features, `transform="translate(${turn} 0)"`)
  );
}
