/*
 * Draws a portrait of an animal, robot or spirit as SVG markup. `drawBeast` picks the head for the
 * kind from `HEADS`, lays the glasses on it, tilts both together over the body from `drawBody`,
 * and hands the figure to `place` with the scene. Heads are drawn around a shared origin with y
 * growing downwards, so head, glasses and body fit only while they keep to the same coordinates.
 * Fur is filled through the id `coat`, which works because `drawBeast` puts that gradient into the
 * figure's defs.
 */
import { drawBody, type Clothes } from './clothes';
import { around, darker, dot, group, lighter, line, mirrored, oval, path, repeat } from './paint';
import { place } from './portrait';
import type { Scene } from './scene';

export type BeastKind = 'fox' | 'cat' | 'rabbit' | 'bear' | 'owl' | 'dragon' | 'robot' | 'spirit';

export type Beast = {
  /**
   * Selects the head in `HEADS`. A `spirit` is drawn without a body, so its `clothes` and `cloth`
   * have no effect.
   */
  beast: BeastKind;
  coat: string;
  /** Muzzle, chest, face disc. */
  pale: string;
  /**
   * Besides the eyes, this colours the robot's mouth and the lamp on its antenna.
   */
  eyeColour: string;
  clothes: Clothes;
  cloth: string;
  trim: string;
  scene: Scene;
  glasses?: boolean;
  /**
   * Tilt of the head in degrees, clockwise when positive. Left out it is 6, while an explicit 0
   * keeps the head upright.
   */
  turn?: number;
};

/**
 * `sleepy` is the share of the radius by which the lid comes down, and 0 draws no lid at all. With
 * r 31 and 0.35 the lid's sides end at -31 + 10.85 = -20.15 and its middle arches a little higher.
 * It takes the fur gradient so that it blends into the head.
 */
const eyes = (colour: string, x: number, y: number, r: number, sleepy = 0) => {
  // Painted from back to front, so the order counts. The coloured disc is smaller than the dark
  // one behind it and sits 2 lower: at r 31 that leaves a rim of about 7 above and 3 below. `side`
  // moves the ball without flipping it, so the large highlight is at the upper left in both eyes.
  const ball = (side: number) =>
    group(
      dot(0, 0, r, darker(colour, 0.75)) +
        dot(0, 2, r * 0.84, colour) +
        oval(0, r * 0.5, r * 0.6, r * 0.4, lighter(colour, 0.5), 'opacity=".8"') +
        oval(0, 0, r * 0.42, r * 0.56, darker(colour, 0.9)) +
        dot(-r * 0.32, -r * 0.38, r * 0.27, '#ffffff') +
        dot(r * 0.36, r * 0.36, r * 0.13, '#ffffff', 'opacity=".85"') +
        (sleepy
          ? path(
              `M${-r * 1.15} ${-r * 1.2}H${r * 1.15}V${-r + sleepy * r}Q0 ${-r * 1.3 + sleepy * r} ${-r * 1.15} ${-r + sleepy * r}Z`,
              'url(#coat)',
            )
          : ''),
      `transform="translate(${side * x} ${y})"`,
    );
  return ball(-1) + ball(1);
};

const fur = (d: string, coat: string) =>
  path(d, 'url(#coat)', `stroke="${darker(coat, 0.45)}" stroke-width="2.6" stroke-linejoin="round"`);

/**
 * Right ears only, since `mammal` mirrors them. The keys also decide which kinds `mammal` accepts,
 * so a new one needs a path here and in `INNER`.
 */
const EARS = {
  fox: 'M26 -128C50 -220 96 -276 142 -292C166 -220 158 -130 126 -70Z',
  cat: 'M34 -130C66 -196 100 -236 134 -250C154 -190 152 -120 128 -66Z',
  rabbit: 'M20 -120C14 -230 40 -330 84 -340C124 -330 118 -210 92 -104Z',
  bear: 'M52 -120C40 -190 96 -216 130 -186C160 -158 150 -100 112 -82Z',
};
const INNER = {
  fox: 'M62 -136C82 -206 110 -244 132 -260C144 -206 138 -136 114 -92Z',
  cat: 'M64 -134C84 -180 106 -208 124 -220C136 -178 132 -126 114 -92Z',
  rabbit: 'M42 -130C38 -230 56 -300 80 -310C100 -296 96 -210 78 -124Z',
  bear: 'M72 -124C66 -170 100 -184 118 -166C136 -146 126 -112 104 -100Z',
};

function mammal({ beast, coat, pale, eyeColour }: Beast, kind: keyof typeof EARS) {
  // Bear and rabbit get a smooth round head; fox and cat get one with tufts that stick out as far
  // as x 170.
  const cheeks =
    kind === 'bear' || kind === 'rabbit'
      ? 'M0 132C70 132 140 96 142 22C144 -80 80 -140 0 -140S-144 -80 -142 22C-140 96 -70 132 0 132Z'
      : 'M0 134C44 134 84 112 112 96L158 92L138 64L170 44L142 24C146 -80 80 -138 0 -138S-146 -80 -142 24L-170 44L-138 64L-158 92L-112 96C-84 112 -44 134 0 134Z';
  // The fox's pale mask follows the same lower curve as its head, from 0 134 to 112 96, so the two
  // paths have to change together. The other kinds get a rounded patch that ends at 128, just
  // above the chin.
  const muzzle =
    kind === 'fox'
      ? 'M0 134C44 134 84 112 112 96L156 90C120 78 84 60 60 34C36 20 14 30 0 -10C-14 30 -36 20 -60 34C-84 60 -120 78 -156 90L-112 96C-84 112 -44 134 0 134Z'
      : 'M0 128C44 128 70 108 68 78C66 46 34 34 0 34S-66 46 -68 78C-70 108 -44 128 0 128Z';
  // Ears go first so that the head covers their roots, and the muzzle comes before the nose and
  // mouth that lie on it. Only the bear gets half-lowered lids.
  return (
    mirrored(
      fur(EARS[kind], coat) +
        path(INNER[kind], kind === 'fox' ? lighter(pale, 0.2) : '#f0a8a0', 'opacity=".85"'),
    ) +
    fur(cheeks, coat) +
    path(muzzle, pale) +
    (kind === 'cat'
      ? line('M0 -132V-84M-34 -126L-26 -86M34 -126L26 -86', darker(coat, 0.35), 10, 'opacity=".55"')
      : '') +
    mirrored(oval(92, 66, 24, 13, '#ff8a80', 'opacity=".4" filter="url(#soft)"')) +
    eyes(eyeColour, 64, 8, 31, beast === 'bear' ? 0.35 : 0) +
    path('M-17 54Q0 44 17 54Q12 72 0 74Q-12 72 -17 54Z', '#4a2c34') +
    oval(-5, 55, 5, 3, '#ffffff', 'opacity=".6"') +
    line('M0 74V84M-24 84Q-12 100 0 84Q12 100 24 84', '#4a2c34', 4) +
    mirrored(line('M78 74L150 62M80 86L148 92', lighter(pale, 0.5), 2.4, 'opacity=".7"'))
  );
}

/**
 * The `Record` type makes the compiler ask for a head whenever a `BeastKind` is added.
 */
const HEADS: Record<BeastKind, (beast: Beast) => string> = {
  fox: (beast) => mammal(beast, 'fox'),
  cat: (beast) => mammal(beast, 'cat'),
  rabbit: (beast) => mammal(beast, 'rabbit'),
  bear: (beast) => mammal(beast, 'bear'),
  // Twelve short strokes ring the face disc, 0.52 radians or about 30 degrees apart, from radius
  // 50 to 66. For i = 3 the stroke runs from about 62.5 64 to 62.7 80. The eye has the same centre
  // and radius 40, and the disc radius 72, so the strokes show between the two; move all three
  // together.
  owl: ({ coat, pale, eyeColour, trim }) =>
    fur(
      'M0 146C90 146 156 96 156 10C156 -50 140 -84 128 -106L150 -192C110 -176 84 -158 64 -146Q0 -166 -64 -146C-84 -158 -110 -176 -150 -192L-128 -106C-140 -84 -156 -50 -156 10C-156 96 -90 146 0 146Z',
      coat,
    ) +
    mirrored(
      dot(62, 14, 72, pale) +
        repeat(12, (i) =>
          line(
            `M${62 + Math.cos(i * 0.52) * 50} ${14 + Math.sin(i * 0.52) * 50}L${62 + Math.cos(i * 0.52) * 66} ${14 + Math.sin(i * 0.52) * 66}`,
            darker(pale, 0.25),
            3,
            'opacity=".5"',
          ),
        ),
    ) +
    path(
      'M0 -20C30 -60 90 -96 138 -160C110 -110 60 -50 0 -20C-60 -50 -110 -110 -138 -160C-90 -96 -30 -60 0 -20Z',
      lighter(coat, 0.35),
    ) +
    eyes(eyeColour, 62, 14, 40) +
    path(
      'M-18 40Q0 26 18 40Q14 74 0 86Q-14 74 -18 40Z',
      trim,
      `stroke="${darker(trim, 0.4)}" stroke-width="2.6"`,
    ) +
    repeat(9, (i) =>
      line(`M${-64 + i * 16} ${104 + (i % 2) * 12}q8 10 16 0`, lighter(coat, 0.4), 3, 'opacity=".6"'),
    ),
  // The forehead plates shrink on their way down: the first is 34 wide and 34 high, the third 22
  // wide and 30 high. The teeth come last because they hang over the mouth line.
  dragon: ({ coat, pale, eyeColour, trim }) =>
    mirrored(
      path(
        'M64 -120C90 -200 140 -240 196 -240C170 -200 160 -150 122 -92Z',
        trim,
        `stroke="${darker(trim, 0.4)}" stroke-width="3"`,
      ) + fur('M126 -40C170 -70 210 -70 230 -50C210 -30 210 0 180 10C190 30 160 50 128 40Z', coat),
    ) +
    fur(
      'M0 140C50 140 96 112 120 70C150 20 146 -40 120 -86C90 -136 40 -146 0 -146S-90 -136 -120 -86C-146 -40 -150 20 -120 70C-96 112 -50 140 0 140Z',
      coat,
    ) +
    path('M0 136C50 136 86 112 84 82C82 54 40 44 0 44S-82 54 -84 82C-86 112 -50 136 0 136Z', pale) +
    repeat(3, (i) =>
      path(`M${-17 + i * 3} ${-138 + i * 34}L0 ${-172 + i * 36}L${17 - i * 3} ${-138 + i * 34}Z`, trim),
    ) +
    mirrored(
      repeat(4, (i) =>
        line(`M${92 + (i % 2) * 14} ${-50 + i * 22}q9 10 18 0`, lighter(coat, 0.45), 3.4, 'opacity=".6"'),
      ) +
        oval(22, 62, 6, 4, darker(coat, 0.6)) +
        oval(92, 54, 22, 12, '#ff8a80', 'opacity=".45" filter="url(#soft)"'),
    ) +
    eyes(eyeColour, 64, 2, 33) +
    line('M-48 92Q-20 116 0 106Q20 116 48 92', darker(coat, 0.6), 4.5) +
    path('M-32 103l7 14l8 -9ZM32 103l-7 14l-8 -9Z', '#fffaf0'),
  // Built without `eyes` or `fur`: `pale` fills the face panel, and a blurred copy behind the lamp
  // and behind the eyes makes them glow.
  robot: ({ coat, pale, eyeColour, trim }) =>
    line('M0 -140V-196', darker(coat, 0.3), 9) +
    dot(0, -208, 32, eyeColour, 'opacity=".45" filter="url(#soft)"') +
    dot(0, -208, 17, eyeColour) +
    dot(-5, -213, 5, '#ffffff') +
    mirrored(
      `<rect x="134" y="-46" width="34" height="96" rx="15" fill="${trim}" stroke="${darker(trim, 0.4)}" stroke-width="3"/>`,
    ) +
    `<rect x="-146" y="-146" width="292" height="280" rx="92" fill="url(#coat)" stroke="${darker(coat, 0.45)}" stroke-width="3"/>` +
    `<rect x="-114" y="-92" width="228" height="180" rx="62" fill="${pale}" stroke="${darker(coat, 0.3)}" stroke-width="6"/>` +
    path('M-98 -40C-90 -80 -40 -84 10 -84L-60 60C-100 40 -104 0 -98 -40Z', '#ffffff', 'opacity=".08"') +
    mirrored(
      oval(48, -8, 34, 40, eyeColour, 'opacity=".4" filter="url(#soft)"') +
        oval(48, -8, 20, 28, eyeColour) +
        oval(42, -18, 6, 9, '#ffffff') +
        oval(84, 38, 14, 7, '#ff8aa0', 'opacity=".75"'),
    ) +
    line('M-24 42Q0 64 24 42', eyeColour, 7) +
    mirrored(dot(104, -112, 6, darker(coat, 0.3)) + dot(104, 104, 6, darker(coat, 0.3))) +
    line('M-90 -124Q-40 -136 20 -134', '#ffffff', 9, 'opacity=".6"'),
  // The blurred oval in `pale` has to come first, as it is the glow behind the whole shape.
  spirit: ({ coat, pale, eyeColour, trim }) =>
    oval(0, 20, 210, 240, pale, 'opacity=".45" filter="url(#wide)"') +
    fur(
      'M4 -226C30 -200 8 -176 40 -150C130 -130 168 -60 164 40C162 130 190 190 150 250C120 220 96 300 50 262C20 310 -30 310 -54 262C-96 300 -124 222 -152 250C-190 190 -164 130 -164 40C-168 -60 -120 -140 -36 -152C-30 -190 -20 -210 4 -226Z',
      coat,
    ) +
    path(
      'M-110 -60C-80 -120 -20 -132 10 -130C-50 -100 -90 -40 -96 30C-124 10 -124 -30 -110 -60Z',
      '#ffffff',
      'opacity=".4"',
    ) +
    mirrored(oval(94, 66, 24, 14, '#ff9aa8', 'opacity=".6" filter="url(#soft)"')) +
    eyes(eyeColour, 62, 14, 33) +
    path('M-15 62Q0 56 15 62Q12 84 0 85Q-12 84 -15 62Z', darker(eyeColour, 0.6)) +
    repeat(5, (i) => dot(-120 + i * 60, 170 + (i % 2) * 30, 6 + (i % 3) * 3, trim, 'opacity=".8"')),
};

export function drawBeast(beast: Beast, name: string) {
  const { coat, turn = 6 } = beast;
  const clothed = beast.beast !== 'spirit';
  // The lenses centre on 64 10, close to where most heads have their eyes, and the bridge spans
  // -20 to 20 because a lens of radius 45 ends at 64 - 45 = 19.
  const glasses = beast.glasses
    ? mirrored(
        `<circle cx="64" cy="10" r="45" fill="#fff" fill-opacity=".12" stroke="#c89a4a" stroke-width="6"/>`,
      ) + line('M-20 6Q0 -8 20 6', '#c89a4a', 5)
    : '';
  // The body is painted before the head so that the head overlaps the neck. The tilt turns around
  // 0 120, near the chin, which keeps the head seated on the neck. After scaling, the hem at 520
  // lands at 404 + 520 * 1.14, about 997.
  const figure =
    `<defs>${around('coat', -30, -60, 260, [
      [0, lighter(coat, 0.35)],
      [0.55, coat],
      [1, darker(coat, 0.25)],
    ])}</defs>` +
    group(
      (clothed ? drawBody(beast.clothes, beast.cloth, beast.trim, coat, true) : '') +
        group(HEADS[beast.beast](beast) + glasses, `transform="rotate(${turn} 0 120)"`),
      'transform="translate(384 404) scale(1.14)"',
    );
  return place(figure, beast.scene, name);
}
