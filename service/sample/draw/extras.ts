/*
 * Draws the accessories a person wears or holds as SVG markup, sorted into four layers.
 * `drawExtras` calls the entry in `EXTRAS` for each requested extra and appends what it returns to
 * the matching layer, so that the caller can paint other parts of the portrait between them.
 * Pieces on the face move with `turn` where they must stay aligned with the eyes or mouth; hats
 * and ears keep their place on the skull. Some pieces are filled through the id `hair`, so the
 * picture that takes them in has to define it.
 */
import { darker, dot, group, lighter, line, mirrored, oval, path, repeat } from './paint';
import type { Extra, Person } from './person';

/**
 * Markup strings that may be empty. Within one layer, what comes later in the string is painted on
 * top.
 */
type Layers = { back: string; body: string; face: string; top: string };

/**
 * An entry returns only the layers it draws on. The `Record` type demands an entry for each
 * `Extra`.
 */
const EXTRAS: Record<Extra, (person: Person) => Partial<Layers>> = {
  // The bridge starts at 16 because a lens of radius 38 around x 54 ends there. The glare is kept
  // out of `mirrored`: its strokes start at 34 and -74, both 20 to the left of their lens centre,
  // so the light comes from one side. The default of 8 has to match the other entries, or pieces
  // drift apart.
  glasses: ({ turn = 8 }) => ({
    face: group(
      mirrored(
        `<circle cx="54" cy="32" r="38" fill="#fff" fill-opacity=".14" stroke="#4a3324" stroke-width="5"/>` +
          line('M92 26L114 18', '#4a3324', 4.5),
      ) +
        line('M-16 28Q0 18 16 28', '#4a3324', 4.5) +
        line('M34 16l14 -8M-74 16l14 -8', '#fff', 4, 'opacity=".7"'),
      `transform="translate(${turn} 0)"`,
    ),
  }),
  // Same lens position as `glasses` but not mirrored, so it covers one eye, and the chain hangs
  // from its rim.
  monocle: ({ turn = 8 }) => ({
    face: group(
      `<circle cx="54" cy="32" r="38" fill="#fff" fill-opacity=".16" stroke="#d8a848" stroke-width="6"/>` +
        line('M88 48Q110 110 92 190', '#d8a848', 2.6),
      `transform="translate(${turn} 0)"`,
    ),
  }),
  // Six points on one cheek give twelve freckles once mirrored. They are darkened from `skin`, so
  // they stay visible on any tone that isn't already nearly black.
  freckles: ({ skin, turn = 8 }) => ({
    face: group(
      mirrored(
        [
          [50, 66],
          [62, 72],
          [74, 64],
          [58, 58],
          [84, 72],
          [40, 72],
        ]
          .map(([x, y]) => dot(x as number, y as number, 2.6, darker(skin, 0.45), 'opacity=".6"'))
          .join(''),
      ),
      `transform="translate(${turn} 0)"`,
    ),
  }),
  wrinkles: ({ skin, turn = 8 }) => ({
    face: group(
      mirrored(
        line('M92 36q12 4 16 12M92 46q8 4 10 10M36 78Q46 92 42 108', darker(skin, 0.4), 2.6, 'opacity=".55"'),
      ) + line('M-30 -46Q0 -52 30 -46', darker(skin, 0.4), 2.4, 'opacity=".4"'),
      `transform="translate(${turn} 0)"`,
    ),
  }),
  // `turn` is added to the coordinates here instead of through a group: at 8 the long stroke runs
  // from -64 56 to -42 92. It isn't mirrored, so only one cheek has it.
  scar: ({ skin, turn = 8 }) => ({
    face: line(
      `M${-72 + turn} 56L${-50 + turn} 92M${-72 + turn} 76l16 -8`,
      lighter(skin, 0.5),
      4.5,
      'opacity=".9"',
    ),
  }),
  // The outer edge is tied to the jaw and doesn't move with `turn`; only the upper edge around the
  // mouth and the opening for the lips do.
  beard: ({ hairColour, turn = 8 }) => {
    // Runs from one temple under the chin to the other and back along the upper lip. With `turn` 8
    // the upper edge passes through 66 88, 8 81 and -50 88, centred on the shifted mouth.
    const outline = `M-114 8C-116 110 -66 184 0 188C66 184 116 110 114 8C106 52 94 80 ${turn + 58} 88Q${turn + 26} 72 ${turn} 81Q${turn - 26} 72 ${turn - 58} 88C-94 80 -106 52 -114 8Z`;
    // Its corners point upwards: a moustache that hangs makes every face a sad one.
    const lips = `M${turn - 37} 92q37 2 74 0q-6 34 -37 34t-37 -34Z`;
    // `evenodd` turns the second shape into a hole, so the mouth drawn below shows through;
    // without it the beard would cover the lips. The seven strands lean towards the middle: the
    // first starts at -60 123 and ends 12 further right, the fourth starts at 0 144 and falls
    // straight.
    return {
      face:
        path(
          outline + lips,
          'url(#hair)',
          `fill-rule="evenodd" stroke="${darker(hairColour, 0.4)}" stroke-width="2.4" stroke-linejoin="round"`,
        ) +
        repeat(7, (i) =>
          line(
            `M${-60 + i * 20} ${144 - Math.abs(3 - i) * 7}q${3 - i} 14 ${(3 - i) * 4} 26`,
            lighter(hairColour, 0.35),
            3,
            'opacity=".35"',
          ),
        ),
    };
  },
  // Follows the jaw, which stays put when the features shift, so `turn` isn't used.
  stubble: ({ hairColour }) => ({
    face: path(
      'M-106 60C-92 124 -62 155 0 156C62 155 92 124 106 60C88 112 56 128 0 130C-56 128 -88 112 -106 60Z',
      darker(hairColour, 0.3),
      'opacity=".26" filter="url(#tiny)"',
    ),
  }),
  // The three ovals step inwards and down, at 88 66, 79 77 and 70 88.
  gills: ({ turn = 8 }) => ({
    face: group(
      mirrored(
        repeat(3, (i) => oval(88 - i * 9, 66 + i * 11, 8, 5, '#aef4ff', 'opacity=".7"')) +
          dot(66, -4, 4, '#d8fbff') +
          dot(78, 2, 3, '#d8fbff'),
      ),
      `transform="translate(${turn} 0)"`,
    ),
  }),
  // Hung at x 128 from y 50, by the lobe of a round ear, and put in `top` instead of `face`.
  earrings: ({ trim }) => ({
    top: mirrored(
      line('M128 50v16', trim, 3) +
        path('M128 64l10 18l-10 18l-10 -18Z', trim, `stroke="${darker(trim)}" stroke-width="2"`) +
        dot(126, 76, 3, '#fff', 'opacity=".8"'),
    ),
  }),
  // A petal's centre is 21 above the origin and its half-height is also 21, so its tip touches the
  // centre and the turns of 60 degrees close into a flower. Only then is the whole group moved to
  // the hair.
  flower: ({ trim }) => ({
    top: group(
      repeat(6, (i) =>
        oval(
          0,
          -21,
          13,
          21,
          trim,
          `stroke="${darker(trim, 0.25)}" stroke-width="2" transform="rotate(${i * 60})"`,
        ),
      ) +
        dot(0, 0, 11, '#ffdf80') +
        path('M18 30Q54 20 62 54Q28 62 18 30Z', '#6fa86a'),
      'transform="translate(94 -112) rotate(16)"',
    ),
  }),
  // Both loops meet at the origin, where the knot is painted last to hide the joint.
  ribbon: ({ trim }) => ({
    top: group(
      path(
        'M0 0C-30 -44 -78 -40 -74 0C-72 34 -30 34 0 0C30 34 72 34 74 0C78 -40 30 -44 0 0Z',
        trim,
        `stroke="${darker(trim, 0.35)}" stroke-width="3"`,
      ) + dot(0, 0, 14, lighter(trim, 0.2), `stroke="${darker(trim, 0.35)}" stroke-width="3"`),
      'transform="translate(84 -172) rotate(24)"',
    ),
  }),
  horns: () => ({
    top: mirrored(
      path(
        'M58 -166C70 -236 130 -264 176 -244C148 -230 136 -190 116 -132C100 -124 64 -140 58 -166Z',
        '#54405f',
        'stroke="#2e2038" stroke-width="3"',
      ) + line('M78 -184q22 8 44 20M94 -212q20 8 40 22M118 -234q14 6 26 18', '#9a82aa', 4, 'opacity=".7"'),
    ),
  }),
  catEars: ({ hairColour }) => ({
    top: mirrored(
      path(
        'M40 -196C70 -250 100 -276 128 -284C142 -240 142 -180 128 -132Z',
        'url(#hair)',
        `stroke="${darker(hairColour, 0.45)}" stroke-width="3"`,
      ) + path('M72 -198C88 -230 104 -248 118 -256C126 -224 124 -190 116 -158Z', '#f2a8a8', 'opacity=".85"'),
    ),
  }),
  // The dark tip ends at 146 -318, the same point as the ear's outline, and has to be moved with
  // it.
  foxEars: ({ hairColour }) => ({
    top: mirrored(
      path(
        'M28 -190C58 -262 100 -306 146 -318C164 -254 158 -176 130 -120Z',
        'url(#hair)',
        `stroke="${darker(hairColour, 0.45)}" stroke-width="3"`,
      ) +
        path('M68 -196C90 -246 112 -274 134 -288C144 -236 138 -186 118 -144Z', '#fff0e0') +
        path('M112 -300C128 -314 138 -316 146 -318C150 -300 152 -286 152 -270Q130 -290 112 -300Z', '#3a2430'),
    ),
  }),
  witchHat: ({ cloth, trim }) => ({
    top:
      path(
        'M-206 -120C-150 -150 -104 -166 -96 -176C-80 -260 -30 -330 66 -366C44 -312 80 -250 96 -176C110 -164 160 -150 206 -120C130 -96 -130 -96 -206 -120Z',
        cloth,
        `stroke="${darker(cloth, 0.5)}" stroke-width="3"`,
      ) +
      path('M-100 -176Q0 -146 98 -176L90 -212Q0 -184 -88 -212Z', trim) +
      path(
        'M-30 -204C-20 -270 10 -316 50 -340C30 -300 30 -250 30 -200Z',
        lighter(cloth, 0.3),
        'opacity=".4"',
      ) +
      path('M8 -196l7 15l16 2l-12 11l3 16l-14 -8l-14 8l3 -16l-12 -11l16 -2Z', '#ffe08a'),
  }),
  beret: ({ trim }) => ({
    top:
      path(
        'M-134 -122C-176 -196 -80 -262 30 -252C130 -244 176 -186 132 -128C60 -164 -60 -164 -134 -122Z',
        trim,
        `stroke="${darker(trim, 0.4)}" stroke-width="3"`,
      ) +
      line('M20 -252q6 -14 14 -20', darker(trim, 0.3), 7) +
      path('M-96 -176C-70 -222 0 -236 50 -228C0 -218 -50 -200 -70 -160Z', lighter(trim, 0.4), 'opacity=".4"'),
  }),
  // The band covers the lower edge of the white top, and the peak starts on the band's own lower
  // curve, so the three fit only in this order and with these shared points.
  captainHat: ({ trim, cloth }) => ({
    top:
      path(
        'M-150 -150C-176 -236 -80 -268 0 -266C80 -268 176 -236 150 -150Q0 -190 -150 -150Z',
        '#f8f4ec',
        `stroke="${darker(cloth, 0.5)}" stroke-width="3"`,
      ) +
      path('M-128 -146Q0 -192 128 -146L126 -114Q0 -160 -126 -114Z', cloth) +
      path('M-126 -114Q0 -160 126 -114Q60 -76 0 -76Q-60 -76 -126 -114Z', darker(cloth, 0.5)) +
      dot(0, -168, 21, trim, `stroke="${darker(trim, 0.35)}" stroke-width="3"`) +
      line('M0 -180v22M-10 -164q10 12 20 0', darker(trim, 0.5), 4),
  }),
  chefHat: () => ({
    top:
      path(
        'M-96 -146C-160 -170 -156 -252 -92 -254C-70 -304 20 -312 40 -272C96 -300 156 -236 96 -146Q0 -184 -96 -146Z',
        '#fffaf2',
        'stroke="#a89a90" stroke-width="3"',
      ) +
      path(
        'M-104 -110Q0 -154 104 -110L98 -154Q0 -194 -98 -154Z',
        '#f4ece2',
        'stroke="#a89a90" stroke-width="3"',
      ) +
      line('M-44 -190q-6 -26 -14 -40M4 -200v-44M52 -190q8 -22 14 -34', '#cfc2b8', 4),
  }),
  crown: ({ trim }) => ({
    top:
      path(
        'M-86 -170L-104 -262L-50 -216L0 -284L50 -216L104 -262L86 -170Q0 -206 -86 -170Z',
        trim,
        `stroke="${darker(trim, 0.4)}" stroke-width="3"`,
      ) +
      dot(0, -222, 13, '#e0607a') +
      mirrored(dot(54, -204, 9, '#6ac0e0')) +
      line('M-84 -178Q0 -214 84 -178', lighter(trim, 0.6), 4),
  }),
  // Thirteen leaves along an arch over the head, with a blossom on four of them.
  leafCrown: () => ({
    top: repeat(13, (i) => {
      // Runs from 1.06 to 1.94 times pi. As y grows downwards, the sine is negative there and the
      // arch lies above its centre at y -76: i = 0 gives about -126 -94, i = 6 gives 0 -174 and i
      // = 12 mirrors the first.
      const angle = Math.PI * (1.06 + (i / 12) * 0.88);
      const x = Math.cos(angle) * 128;
      const y = -76 + Math.sin(angle) * 98;
      // The middle leaf points straight up and the others lean outwards by 17 degrees a step, up
      // to 102 at the ends. Blossoms fall on i = 1, 4, 7 and 10.
      return `<path d="M0 0Q16 -20 0 -46Q-16 -20 0 0Z" fill="${['#7ab86a', '#a0d080', '#5a9a5a'][i % 3]}" stroke="#3a6a40" stroke-width="2" transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${((i - 6) * 17).toFixed(0)})"/>${i % 3 === 1 ? dot(x, y, 8, '#fff0f4') + dot(x, y, 3.4, '#ffc860') : ''}`;
    }),
  }),
  goggles: ({ trim }) => ({
    top:
      line('M-132 -92Q0 -168 132 -92', '#4a3428', 20) +
      mirrored(
        dot(46, -122, 36, trim, `stroke="${darker(trim, 0.45)}" stroke-width="5"`) +
          dot(46, -122, 24, '#8ad8e8') +
          path('M32 -130Q40 -144 56 -142L36 -112Z', '#fff', 'opacity=".7"'),
      ),
  }),
  // The cups come last because they hide the ends of the band, which stop at x 142 inside them.
  headphones: ({ trim }) => ({
    top:
      line('M-142 -10C-166 -254 166 -254 142 -10', darker(trim, 0.15), 17) +
      line('M-134 -60C-140 -230 140 -230 134 -60', lighter(trim, 0.4), 4, 'opacity=".7"') +
      mirrored(
        `<rect x="116" y="-36" width="44" height="94" rx="21" fill="${trim}" stroke="${darker(trim, 0.45)}" stroke-width="3"/>` +
          line('M146 -12v46', lighter(trim, 0.5), 5, 'opacity=".8"'),
      ),
  }),
  // The wide blurred ring is the glow and must lie under the narrow bright one.
  halo: () => ({
    back:
      oval(0, -236, 112, 27, 'none', 'stroke="#ffe9a0" stroke-width="26" opacity=".4" filter="url(#soft)"') +
      oval(0, -236, 112, 25, 'none', 'stroke="#fff3c4" stroke-width="11"'),
  }),
  // The only extra on two layers: the long cloth goes into `back`, the part that frames the face
  // into `top`.
  veil: ({ trim }) => ({
    back: path(
      'M-150 -40C-180 -240 180 -240 150 -40C190 120 230 280 250 420H-250C-230 280 -190 120 -150 -40Z',
      darker(trim, 0.22),
    ),
    top:
      path(
        'M-140 60C-176 -110 -122 -236 0 -236C122 -236 176 -110 140 60C130 -44 88 -100 0 -104C-88 -100 -130 -44 -140 60Z',
        trim,
        `stroke="${darker(trim, 0.25)}" stroke-width="2.5"`,
      ) + dot(0, -120, 8, '#ffe08a'),
  }),
  wings: ({ trim }) => ({
    back: mirrored(
      path(
        'M60 220C120 60 230 -60 300 -80C290 -20 300 20 280 70C300 90 290 140 262 170C270 220 220 290 120 320Z',
        trim,
        `opacity=".92" stroke="${darker(trim, 0.3)}" stroke-width="3"`,
      ) +
        line(
          'M96 250C160 130 220 40 284 -40M110 270C180 190 230 130 276 90M120 290C180 240 220 210 258 180',
          darker(trim, 0.25),
          4,
          'opacity=".5"',
        ),
    ),
  }),
  // Drawn around its own origin and then moved to one side of the chest; the drink comes after the
  // cup so that it covers the upper rim.
  mug: ({ trim }) => ({
    body: group(
      `<rect x="-40" y="-30" width="80" height="86" rx="14" fill="${trim}" stroke="${darker(trim, 0.4)}" stroke-width="3"/>` +
        line('M40 -10q34 4 0 44', trim, 11) +
        oval(0, -28, 36, 9, '#6a3f2a') +
        line('M-14 -48q-12 -22 2 -40M12 -48q-12 -22 2 -40', '#fff', 6, 'opacity=".55" filter="url(#tiny)"'),
      'transform="translate(140 232)"',
    ),
  }),
  book: ({ trim }) => ({
    body: group(
      path(
        'M0 0C-40 -22 -90 -20 -116 -8V78C-90 66 -40 66 0 86C40 66 90 66 116 78V-8C90 -20 40 -22 0 0Z',
        '#fff6e2',
        `stroke="${darker(trim, 0.4)}" stroke-width="8"`,
      ) +
        line(
          'M0 0V86M-96 10Q-50 2 -18 16M-96 30Q-50 22 -18 36M96 10Q50 2 18 16M96 30Q50 22 18 36',
          '#b8a68c',
          3,
        ),
      'transform="translate(0 214) scale(1.05)"',
    ),
  }),
};

/**
 * Extras in the same layer are stacked in list order, so the last one named is on top, and a
 * repeated one is drawn twice. An empty list gives four empty strings. For a veil followed by a
 * halo, `back` holds the cloth and then the halo, and `top` the hood.
 */
export function drawExtras(extras: Extra[], person: Person): Layers {
  const layers: Layers = { back: '', body: '', face: '', top: '' };
  for (const extra of extras) {
    const drawn = EXTRAS[extra](person);
    // `Object.keys` is typed as plain strings, hence the cast. `Partial` allows a key whose value
    // is undefined, and the fallback keeps that word out of the markup.
    for (const layer of Object.keys(drawn) as (keyof Layers)[]) layers[layer] += drawn[layer] ?? '';
  }
  return layers;
}
