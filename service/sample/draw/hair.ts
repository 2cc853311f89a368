/*
 * Builds a hairstyle as two pieces of SVG text: one to go behind the body and one to go over the
 * face. Shapes sit around a head centred on x = 0, with y growing downwards. Small helpers make a
 * strand, a tuft or a curl, a table gives the tips of the fringes, and a switch puts the pieces
 * together for the chosen style. The helpers share one seeded random source, so the order in which
 * they run decides where the jitter lands. Later text in a string is painted over earlier text.
 */
import { chance, darker, lighter, line, path, type Point } from './paint';

export type HairStyle =
  | 'long'
  | 'waves'
  | 'bob'
  | 'short'
  | 'tousled'
  | 'swept'
  | 'ponytail'
  | 'bun'
  | 'braid'
  | 'curls'
  | 'spiky'
  | 'straightFringe'
  | 'twinTails'
  | 'crop'
  | 'none';

const n = (value: number) => value.toFixed(1);

/**
 * One lock: leaves the parting sideways, then falls to its tip, as hair does on a round head.
 * `sweep` bends the end to the right (or left), so that a fringe isn't a row of teeth.
 */
function lock([px, py]: Point, [tx, ty]: Point, width: number, sweep: number) {
  // Both edges start at the root and end at the tip, so the lock is pointed at both ends and
  // `width` only pushes the control points apart. From root (6, -208) to tip (-126, 118) with
  // width 24, the first control point is (-64.8, -200.2): far to the side, hardly lower.
  const dx = tx - px;
  const dy = ty - py;
  const edge = (shift: number, bend: number) =>
    [
      px + dx * 0.7 + shift * 0.9,
      py + dy * 0.04 - Math.abs(dx) * 0.04,
      tx + dx * 0.12 + shift - bend,
      ty - dy * 0.42,
    ] as const;
  // The bend is taken away from the lower control point, so the end curves towards `sweep`. The
  // two edges bend by different shares (0.4 and 1.3), which gives the lock a curved belly.
  const [a, b, c, d] = edge(width, sweep * 0.4);
  const [e, f, g, h] = edge(-width, sweep * 1.3);
  // The second curve runs back from tip to root, so its control points come in reverse order: g, h
  // before e, f.
  return `M${n(px)} ${n(py)}C${n(a)} ${n(b)} ${n(c)} ${n(d)} ${n(tx)} ${n(ty)}C${n(g)} ${n(h)} ${n(e)} ${n(f)} ${n(px)} ${n(py)}Z`;
}

type Tip = readonly [x: number, y: number, width: number, sweep: number];
/**
 * `part` is the x from which the locks of a fringe spring; their y is set in `over`.
 */
type Fringe = { part: number; tips: readonly Tip[] };

/** Tips of the locks over the forehead; later ones lie on top. */
const FRINGES = {
  curtain: {
    part: 6,
    tips: [
      [-126, 118, 24, 14],
      [126, 112, 24, -14],
      [-70, -34, 46, 20],
      [78, -38, 46, -20],
      [-108, 30, 46, 26],
      [112, 24, 46, -26],
      [-94, 66, 20, 20],
      [98, 60, 20, -20],
    ],
  },
  side: {
    part: -52,
    tips: [
      [-122, 84, 24, 10],
      [124, 100, 26, -16],
      [-100, 14, 38, 14],
      [112, 40, 50, -30],
      [88, 2, 54, -34],
      [50, -14, 54, -32],
      [8, -24, 44, -24],
      [-74, -18, 34, 14],
    ],
  },
  full: {
    part: 2,
    tips: [
      [-124, 112, 24, 8],
      [124, 112, 24, -8],
      [-100, 20, 40, 10],
      [102, 18, 40, -10],
      [-64, 4, 42, 8],
      [70, 4, 42, -8],
      [30, 0, 38, -12],
      [-22, 8, 40, 12],
    ],
  },
  short: {
    part: -34,
    tips: [
      [-118, 34, 20, 6],
      [120, 32, 22, -8],
      [-98, -18, 36, 10],
      [108, 0, 44, -24],
      [82, -22, 50, -30],
      [44, -32, 50, -30],
      [4, -42, 44, -24],
      [-56, -42, 34, 10],
    ],
  },
  spiky: {
    part: -14,
    tips: [
      [-128, 50, 24, -10],
      [130, 44, 24, 10],
      [-100, 6, 40, -16],
      [108, 2, 42, 14],
      [70, 10, 44, -26],
      [-58, -6, 42, 22],
      [-16, 14, 40, 26],
      [30, -8, 40, -22],
    ],
  },
} satisfies Record<string, Fringe>;

/**
 * drawPerson paints `back` before the body and `front` after the face, so a shape in the wrong
 * half ends up hidden or covers the eyes.
 */
export type Hair = { back: string; front: string };

/**
 * `fill` may be a paint reference such as `url(#hair)`, which can't be mixed; edges, shades and
 * highlights are therefore worked out from `colour`, which must be a plain #rrggbb.
 */
export function drawHair(style: HairStyle, fill: string, colour: string, name: string): Hair {
  if (style === 'none') return { back: '', front: '' };
  // The style is part of the seed, so a new style for the same name gets its own jitter, while a
  // redraw gives the same hair.
  const random = chance(name + style);
  const edge = darker(colour, 0.45);
  const shade = darker(colour, 0.35);
  const strand = (d: string) =>
    path(d, fill, `stroke="${edge}" stroke-width="2.2" stroke-opacity=".55" stroke-linejoin="round"`);

  // A band from the crown at y -218 down to an inner edge that reaches about -138 in the middle.
  // The forehead below stays open until the locks of a fringe fall over it.
  const cap =
    'M-126 40C-156 -70 -140 -216 2 -218C144 -216 156 -70 126 40C120 -10 112 -60 84 -96C50 -152 -50 -152 -84 -96C-112 -60 -120 -10 -126 40Z';
  const over = (kind: keyof typeof FRINGES) => {
    const { part, tips }: Fringe = FRINGES[kind];
    return tips
      .map(([x, y, width, sweep]) => {
        // The nudge is taken once and used for both the lock and its highlight, or the shine would
        // slide off the hair.
        const tip = [x + random.between(-4, 4), y + random.between(-6, 6)] as const;
        const root = [part, -208] as const;
        // The highlight is a lock of 0.3 the width that ends 12 higher. Splitting at 'C' gives the
        // start and two curves; keeping the first two pieces leaves one open line from root to
        // tip. This relies on `lock` writing exactly two C commands.
        return (
          strand(lock(root, tip, width, sweep)) +
          line(
            lock(root, [tip[0] * 0.98, tip[1] - 12], width * 0.3, sweep)
              .split('C')
              .slice(0, 2)
              .join('C'),
            lighter(colour, 0.5),
            2.4,
            'opacity=".28"',
          )
        );
      })
      .join('');
  };
  // Hair hanging behind the shoulders: a dark sheet first, to close the gaps, then `count` locks
  // on top of it.
  const falling = (length: number, spread: number, wave: number, count = 9) => {
    let out = path(
      `M-120 -60C-150 40 ${-spread - 16} ${length * 0.6} ${-spread} ${length - 30}Q0 ${length + 20} ${spread} ${length - 30}C${spread + 16} ${length * 0.6} 150 40 120 -60Z`,
      shade,
    );
    for (let index = 0; index < count; index += 1) {
      const side = index % 2 ? 1 : -1;
      // Runs from 1 for the first lock down to 1 / count, so outer locks are drawn first and inner
      // ones over them. With spread 168 and 9 locks, x goes from -184.8 to about -72.8.
      const share = 1 - index / count;
      const x = side * spread * (0.35 + share * 0.75);
      // Inner locks end up to 26 higher, before a jitter of 16 either way, so the hem isn't cut
      // straight.
      const y = length - (1 - share) * 26 + random.between(-16, 16);
      // The wave takes the sign of the side, so left and right swing as mirror images.
      const w = wave * side;
      out += strand(
        `M${side * 40} -180C${side * 172} -150 ${n(side * 128 + w)} ${n(length * 0.3)} ${n(x + w * 0.6)} ${n(length * 0.62)}S${n(x - w)} ${n(y - 30)} ${n(x + w * 0.5)} ${n(y)}C${n(x - side * 44)} ${n(y - 50)} ${n(x - side * 40 - w)} ${n(length * 0.5)} ${side * 60} 0Z`,
      );
    }
    return out;
  };
  const nape = path('M-128 -60C-142 30 -116 92 -60 116Q0 84 60 116C116 92 142 30 128 -60Z', shade);
  /** Loose ends beside the neck: without them short hair looks like a helmet. */
  const flicks = [-1, 1]
    .map(
      (side) =>
        strand(
          `M${side * 120} -30C${side * 156} 20 ${side * 150} 60 ${side * 160} 92C${side * 136} 92 ${side * 112} 76 ${side * 96} 40Z`,
        ) +
        strand(
          `M${side * 110} 10C${side * 134} 60 ${side * 122} 96 ${side * 128} 126C${side * 100} 122 ${side * 80} 100 ${side * 70} 60Z`,
        ),
    )
    .join('');
  /** A tuft that stands off the head; `angle` 0 points up. */
  const tuft = (angle: number, from: number, to: number, width: number) => {
    // SVG counts angles from the right, hence the minus 90. The centre is (0, -62): 0 degrees at
    // reach 90 gives "0.0 -152.0". Positive angles lean to the right.
    const at = (degrees: number, reach: number) => {
      const turn = ((degrees - 90) * Math.PI) / 180;
      return `${n(Math.cos(turn) * reach * 1.02)} ${n(-62 + Math.sin(turn) * reach)}`;
    };
    // The foot spans `width` degrees to either side at distance `from`, while the tip stands 9
    // degrees further clockwise, so tufts lean one way instead of standing like rays.
    return strand(
      `M${at(angle - width, from)}Q${at(angle - width * 0.5, to * 0.86)} ${at(angle + 9, to)}Q${at(angle + width * 0.7, to * 0.76)} ${at(angle + width, from)}Z`,
    );
  };
  // The cap must come first: the locks spring from y -208, inside it, and would vanish beneath it.
  const top = (kind: keyof typeof FRINGES) => strand(cap) + over(kind);

  switch (style) {
    case 'long':
      return { back: falling(330, 168, 6), front: top('curtain') };
    case 'straightFringe':
      return { back: falling(340, 150, 0), front: top('full') };
    case 'waves':
      return { back: falling(300, 186, 30, 11), front: top('side') };
    case 'bob':
      return { back: falling(150, 132, 8, 7), front: top('full') };
    case 'tousled':
      return { back: nape + flicks, front: top('spiky') };
    case 'short':
      // The tufts reach 170 from their centre, to about y -232, so the middle ones peep some 14
      // above the cap.
      return {
        back: nape + [-34, -8, 20, 44].map((angle) => tuft(angle, 90, 170, 16)).join(''),
        front: top('short'),
      };
    case 'swept':
      return { back: nape + flicks, front: top('side') };
    case 'spiky': {
      // Lengths go round 186, 198 and 210, which keeps the outline uneven without using up random
      // numbers.
      const behind = [-122, -96, -70, -44, -18, 8, 34, 60, 86, 112]
        .map((angle, index) => tuft(angle, 96, 186 + (index % 3) * 12, 17))
        .join('');
      // Listed from the sides inwards, so that the middle tuft, -4, lies on top.
      const before = [-84, 78, -56, 50, -28, 22, -4]
        .map((angle) => tuft(angle, 70, 172 + random.between(-6, 10), 17))
        .join('');
      return { back: nape + flicks + behind, front: strand(cap) + before + over('spiky') };
    }
    case 'crop':
      // No cap, locks or nape here: one close shape and nine short strokes. Their starts follow an
      // arc, from (-72, -122) over (0, -148) to (72, -122).
      return {
        back: '',
        front:
          strand(
            'M-115 6C-134 -108 -92 -180 0 -180C92 -180 134 -108 115 6C112 -40 100 -84 66 -100C24 -116 -30 -114 -68 -98C-100 -82 -112 -40 -115 6Z',
          ) +
          Array.from({ length: 9 }, (_, index) =>
            line(
              `M${-72 + index * 18} ${n(-122 - Math.sin((index / 8) * Math.PI) * 26)}q5 -12 13 -15`,
              lighter(colour, 0.4),
              2.6,
              'opacity=".35"',
            ),
          ).join(''),
      };
    case 'twinTails': {
      // Only x values are multiplied by `side`, so one outline serves both tails.
      const tail = (side: number) =>
        strand(
          `M${side * 96} -150C${side * 196} -190 ${side * 236} -70 ${side * 214} 50C${side * 204} 130 ${side * 226} 190 ${side * 190} 260C${side * 176} 190 ${side * 136} 130 ${side * 148} 30C${side * 152} -40 ${side * 130} -80 ${side * 96} -110Z`,
        ) + line(`M${side * 100} -152q${side * 16} 14 ${side * 8} 42`, lighter(colour, 0.75), 10);
      return { back: nape + tail(-1) + tail(1), front: top('full') };
    }
    case 'ponytail':
      return {
        back:
          nape +
          strand(
            'M40 -170C170 -230 232 -120 214 10C206 90 232 150 196 220C196 130 150 120 156 20C158 -50 130 -90 60 -110Z',
          ) +
          strand(
            'M60 -160C150 -190 196 -90 184 20C178 90 196 130 172 180C168 110 138 80 140 10C140 -50 110 -90 60 -100Z',
          ),
        front: top('side') + line('M96 -166q22 10 26 34', lighter(colour, 0.7), 8),
      };
    case 'bun':
      // The bun rises to about y -272 and its foot at -214 lies under the cap, which is painted
      // later.
      return {
        back:
          nape +
          strand('M-64 -214C-70 -292 70 -292 64 -214C56 -160 -56 -160 -64 -214Z') +
          line('M-44 -232Q0 -270 44 -228M-30 -212Q4 -244 50 -206', edge, 2.5, 'opacity=".5"'),
        front: top('curtain'),
      };
    case 'braid': {
      // Links sit 38 apart but are 52 tall, so each overlaps the one above by 14. They taper from
      // size 27 to 19. The plait is in front, to hang over the clothes, yet before the cap and
      // locks, which hide where it begins.
      const plait = Array.from({ length: 6 }, (_, index) => {
        const y = 92 + index * 38;
        const size = 27 - index * 1.6;
        return strand(
          `M${118 - index * 3} ${y - 22}C${118 + size * 1.5} ${y - 14} ${118 + size} ${y + 22} ${112 - index * 3} ${y + 30}C${106 - size * 1.5} ${y + 14} ${106 - size} ${y - 18} ${118 - index * 3} ${y - 22}Z`,
        );
      }).join('');
      return { back: nape, front: plait + top('side') };
    }
    case 'curls': {
      // Two half-circle arcs, out and back, make the full round, since a single arc can't end
      // where it starts.
      const ball = (x: number, y: number, r: number) =>
        strand(`M${x - r} ${y}a${r} ${r} 0 1 1 ${r * 2} 0a${r} ${r} 0 1 1 ${-r * 2} 0Z`) +
        line(
          `M${x - r * 0.4} ${y + r * 0.1}a${r * 0.45} ${r * 0.45} 0 1 1 ${r * 0.6} ${r * 0.3}`,
          edge,
          2.4,
          'opacity=".4"',
        );
      const ring = (
        count: number,
        rx: number,
        ry: number,
        cy: number,
        from: number,
        to: number,
        size: number,
      ) =>
        Array.from({ length: count }, (_, index) => {
          // Dividing by count - 1 puts a curl on both ends of the arc, so `count` must be at least
          // 2. Half a turn (PI) is left, 1.5 PI the top and 2 PI right.
          const angle = from + ((to - from) * index) / (count - 1);
          return ball(
            Math.cos(angle) * rx + random.between(-6, 6),
            cy + Math.sin(angle) * ry + random.between(-6, 6),
            size + random.between(-5, 6),
          );
        }).join('');
      // Curls need no cap: the wide ring behind dips below the sides, and two smaller rings in
      // front cover the crown, the inner one last.
      return {
        back: nape + ring(15, 142, 150, -60, Math.PI * 0.82, Math.PI * 2.18, 42),
        front:
          ring(11, 112, 96, -74, Math.PI * 0.98, Math.PI * 2.02, 33) +
          ring(8, 76, 46, -104, Math.PI * 1.02, Math.PI * 1.98, 29),
      };
    }
  }
}
