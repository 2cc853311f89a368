/*
 * Paints the backgrounds as SVG text, one painter for each kind of scene. drawScene looks up the
 * painter and hands it the three colours, the size and a random source seeded by name. The
 * painters join the results of small helpers such as sky, ridge and lights from far to near, since
 * later text covers earlier text. Helpers draw from the same random source, so adding or moving a
 * call changes what follows it. The filters `soft`, `tiny` and `wide` are only referred to here;
 * the surrounding SVG has to define them.
 */
import {
  around,
  chance,
  darker,
  dot,
  downward,
  group,
  lighter,
  line,
  mix,
  oval,
  path,
  repeat,
  type Chance,
} from './paint';

export type SceneKind =
  | 'night'
  | 'city'
  | 'library'
  | 'sea'
  | 'forest'
  | 'space'
  | 'cafe'
  | 'snow'
  | 'garden'
  | 'desert'
  | 'lanterns'
  | 'stage'
  | 'tower'
  | 'storm'
  | 'meadow'
  | 'deep'
  | 'workshop';

/**
 * The three colours are mixed with others, so they must be written as #rrggbb.
 */
export type Scene = { kind: SceneKind; sky: string; glow: string; ground: string };

/**
 * What a painter gets: the scene plus the canvas size and the one random source its helpers share.
 */
type Place = Scene & { random: Chance; width: number; height: number };

/**
 * `low` is the height, as a share, at which the glow is reached; below it the glow goes on
 * unchanged. It should stay above 0.45, the middle stop, to keep the stops in order.
 */
const sky = ({ sky: top, glow, width, height }: Place, low = 0.92) =>
  `<defs>${downward('sky', 0, height, [
    [0, darker(top, 0.25)],
    [0.45, top],
    [low, glow],
  ])}</defs><rect width="${width}" height="${height}" fill="url(#sky)"/>`;

/**
 * `depth` is the share of the height that may hold stars: 0.3 keeps them in the top 230 of 768.
 */
const stars = ({ random, width, height }: Place, count: number, depth = 0.7) =>
  repeat(count, () =>
    dot(
      random.between(0, width),
      random.between(0, height * depth),
      random.between(0.8, 2.8),
      '#fff8e6',
      `opacity="${random.between(0.3, 1).toFixed(2)}"`,
    ),
  );

/** Soft discs of light out of focus. */
const lights = (
  { random, width }: Place,
  count: number,
  from: number,
  to: number,
  colours: string[],
  size = 26,
) =>
  repeat(count, (index) => {
    // Radii run from 0.3 of `size` up to `size`, so 26 gives discs of 7.8 to 26.
    const r = random.between(size * 0.3, size);
    // Colours are taken in turn, not by chance, so the list must not be empty.
    const colour = colours[index % colours.length] as string;
    return dot(
      random.between(0, width),
      random.between(from, to),
      r,
      colour,
      `opacity="${random.between(0.18, 0.6).toFixed(2)}" filter="url(#tiny)"`,
    );
  });

/**
 * Nine flat ovals are blurred as one group, which melts them together. Centres lie up to `size` to
 * either side and radii reach 0.6 of it, so a cloud of 170 can stretch 272 each way from its
 * middle.
 */
const cloud = ({ random }: Place, x: number, y: number, size: number, colour: string, opacity = 0.7) =>
  group(
    repeat(9, () =>
      oval(
        x + random.between(-size, size),
        y + random.between(-size * 0.16, size * 0.12),
        random.between(size * 0.25, size * 0.6),
        random.between(size * 0.09, size * 0.22),
        colour,
      ),
    ),
    `opacity="${opacity}" filter="url(#soft)"`,
  );

/**
 * A hill line filled down to the bottom edge. `y` is its mean height, `rough` how far it may
 * stray, and fewer `steps` make longer waves.
 */
const ridge = ({ random, width, height }: Place, y: number, rough: number, colour: string, steps = 7) => {
  let d = `M-20 ${height + 20}V${y}`;
  for (let index = 0; index <= steps; index += 1) {
    const x = (width / steps) * index;
    // S mirrors the control point before it, so the line has no kinks. At width 768 with 7 steps
    // the points are 110 apart, and each control point sits a third of that, 37, before its point.
    // The points stray only 0.6 as far as the controls.
    d += `S${(x - width / steps / 3).toFixed(0)} ${(y + random.between(-rough, rough)).toFixed(0)} ${x.toFixed(0)} ${(y + random.between(-rough, rough) * 0.6).toFixed(0)}`;
  }
  // Closes 20 beyond the right and bottom edges, so no gap shows at the border.
  return path(`${d}L${width + 20} ${height + 20}Z`, colour);
};

/**
 * Two blurred discs make the glow and must come first; the bright face and its two spots lie on
 * them.
 */
const moon = (x: number, y: number, r: number, colour: string) =>
  dot(x, y, r * 2.6, colour, 'opacity=".22" filter="url(#wide)"') +
  dot(x, y, r * 1.4, colour, 'opacity=".35" filter="url(#soft)"') +
  dot(x, y, r, lighter(colour, 0.5)) +
  dot(x - r * 0.3, y - r * 0.1, r * 0.2, colour, 'opacity=".5"') +
  dot(x + r * 0.35, y + r * 0.35, r * 0.14, colour, 'opacity=".5"');

const leaves = (
  { random }: Place,
  from: [number, number],
  to: [number, number],
  count: number,
  colours: string[],
) =>
  repeat(count, (index) => {
    // `from` and `to` are opposite corners of the box in which the leaves start.
    const x = random.between(from[0], to[0]);
    const y = random.between(from[1], to[1]);
    const size = random.between(16, 44);
    // The leaf is drawn from (0, 0) to (size, 0), then turned about its stem and moved into place.
    // Its curves reach half as far as their control points, so a leaf 40 long is 18 thick.
    return `<path d="M0 0Q${size * 0.5} ${-size * 0.45} ${size} 0Q${size * 0.5} ${size * 0.45} 0 0Z" fill="${colours[index % colours.length]}" opacity="${random.between(0.55, 1).toFixed(2)}" transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${random.between(0, 360).toFixed(0)})"/>`;
  });

const blossoms = (
  { random }: Place,
  count: number,
  area: [number, number, number, number],
  colours: string[],
) =>
  repeat(count, (index) => {
    const size = random.between(7, 20);
    const colour = colours[index % colours.length] as string;
    // Five petals, 72 degrees apart. Each is centred `size` from the middle and just as tall, so
    // it touches the middle and reaches out to twice `size`.
    const petals = repeat(5, (petal) =>
      oval(0, -size, size * 0.62, size, colour, `transform="rotate(${petal * 72})"`),
    );
    // `area` is left, top, right, bottom: entries 0 and 2 bound x, 1 and 3 bound y.
    return group(
      petals + dot(0, 0, size * 0.42, '#ffe9a8'),
      `transform="translate(${random.between(area[0], area[2]).toFixed(0)} ${random.between(area[1], area[3]).toFixed(0)}) rotate(${random.between(0, 70).toFixed(0)})" opacity="${random.between(0.6, 1).toFixed(2)}"`,
    );
  });

/**
 * Five beams that widen from 0.08 of the width at the top to 0.15 at the foot and slant to the
 * left. They use no random numbers.
 */
const shafts = ({ width, height }: Place, colour: string) =>
  group(
    repeat(5, (index) =>
      path(
        `M${width * (0.1 + index * 0.17)} -20L${width * (0.18 + index * 0.17)} -20L${width * (index * 0.2 - 0.05)} ${height}H${width * (index * 0.2 - 0.2)}Z`,
        colour,
        `opacity="${0.1 + (index % 3) * 0.06}"`,
      ),
    ),
    'filter="url(#soft)"',
  );

/**
 * The Record type demands a painter for each SceneKind, so a new kind won't compile without one.
 */
const SCENES: Record<SceneKind, (place: Place) => string> = {
  // Far hills take more of the glow (0.35, then 0.14) and the nearest is darkened, which reads as
  // haze in the distance.
  night: (p) =>
    sky(p) +
    stars(p, 90) +
    moon(p.width * 0.8, p.height * 0.2, 58, '#ffeec2') +
    cloud(p, p.width * 0.2, p.height * 0.34, 170, mix(p.sky, p.glow, 0.5), 0.5) +
    ridge(p, p.height * 0.66, 60, mix(p.ground, p.glow, 0.35)) +
    ridge(p, p.height * 0.76, 46, mix(p.ground, p.glow, 0.14)) +
    ridge(p, p.height * 0.88, 30, darker(p.ground, 0.3)) +
    lights(p, 26, p.height * 0.6, p.height, ['#ffe38a', '#fff3c0'], 7),
  city: (p) => {
    // One row of houses; `lit` is the chance that a window is lit.
    const block = (y: number, colour: string, lit: number) => {
      let out = '';
      // The loop has no step of its own: x moves on at the end of the body by the width of the
      // house plus 3, which is at least 57.
      for (let x = -20; x < p.width;) {
        const w = p.random.between(54, 120);
        const top = y + p.random.between(-110, 70);
        // As tall as the canvas, so a house always reaches past the bottom wherever its roof is.
        out += `<rect x="${x.toFixed(0)}" y="${top.toFixed(0)}" width="${w.toFixed(0)}" height="${p.height}" fill="${colour}"/>`;
        // Windows keep 12 from the walls. A house 54 wide has two columns, at 12 and 32, and the
        // second ends at 41.
        for (let wy = top + 16; wy < p.height; wy += 26)
          for (let wx = x + 12; wx < x + w - 12; wx += 20)
            if (p.random.next() < lit)
              out += `<rect x="${wx.toFixed(0)}" y="${wy.toFixed(0)}" width="9" height="13" fill="${p.random.next() < 0.7 ? '#ffd98c' : '#9fe0ff'}" opacity="${p.random.between(0.45, 1).toFixed(2)}"/>`;
        x += w + 3;
      }
      return out;
    };
    // The far row is hazier and has fewer lit windows; the near one is drawn over it.
    return (
      sky(p) +
      stars(p, 30, 0.3) +
      block(p.height * 0.42, mix(p.ground, p.glow, 0.42), 0.22) +
      group(block(p.height * 0.6, mix(p.ground, p.glow, 0.12), 0.34), 'filter="url(#tiny)"') +
      lights(p, 30, p.height * 0.45, p.height, ['#ff9fb2', '#ffd27a', '#8fd8ff'], 34)
    );
  },
  library: (p) => {
    const spines = ['#8c4a3c', '#3f5f6b', '#b08a4a', '#5b4470', '#6e7a4a', '#9c6a5a', '#2f4a5c'];
    // A row of books standing on a board whose upper edge is `y`.
    const shelf = (y: number) => {
      let out = '';
      for (let x = -10; x < p.width;) {
        const w = p.random.between(16, 36);
        const h = p.random.between(84, 128);
        // `next` stays below 1, so the index stays within the list. A quarter of the ground colour
        // ties the spines to the room.
        const colour = mix(spines[Math.floor(p.random.next() * spines.length)] as string, p.ground, 0.25);
        out += `<rect x="${x.toFixed(0)}" y="${(y - h).toFixed(0)}" width="${w.toFixed(0)}" height="${h.toFixed(0)}" rx="3" fill="${colour}"/><rect x="${x.toFixed(0)}" y="${(y - h + 16).toFixed(0)}" width="${w.toFixed(0)}" height="5" fill="#f2cf8a" opacity=".55"/>`;
        x += w + 2;
        // Now and then a gap of 34, about one book in fourteen, breaks up the row.
        if (p.random.next() < 0.07) x += 34;
      }
      return `${out}<rect x="0" y="${y}" width="${p.width}" height="15" fill="${darker(p.ground, 0.1)}"/>`;
    };
    // Shelves are 148 apart and a board is 15 thick, which leaves 133; the tallest book is under
    // 128 and so never touches the board above. At height 768 there are six shelves, the last with
    // its board at 872, so that only tops of its books can show.
    return (
      `<rect width="${p.width}" height="${p.height}" fill="${darker(p.ground, 0.45)}"/>` +
      repeat(Math.ceil(p.height / 148), (row) => shelf(132 + row * 148)) +
      dot(p.width * 0.82, p.height * 0.2, 300, p.glow, 'opacity=".5" filter="url(#wide)"') +
      lights(p, 22, 0, p.height, ['#ffdf9a', '#fff0c8'], 9)
    );
  },
  sea: (p) => {
    // The horizon. The sky is given the same 0.6, so that its glow is reached right at the water;
    // change the two together.
    const level = p.height * 0.6;
    // The sun has radius 74 and its centre is 60 above the horizon, so its lowest 14 are covered
    // by the water painted after it.
    return (
      sky(p, 0.6) +
      dot(p.width * 0.24, level - 60, 74, lighter(p.glow, 0.6)) +
      dot(p.width * 0.24, level - 60, 190, p.glow, 'opacity=".6" filter="url(#wide)"') +
      cloud(p, p.width * 0.75, p.height * 0.2, 190, lighter(p.glow, 0.3), 0.75) +
      cloud(p, p.width * 0.3, p.height * 0.34, 150, lighter(p.glow, 0.2), 0.6) +
      `<rect y="${level}" width="${p.width}" height="${p.height}" fill="${p.ground}"/>` +
      repeat(46, (row) => {
        // Ripples lie 7 apart; at height 768 the 46 rows reach from 467 to 782, just past the
        // bottom.
        const y = level + 6 + row * 7;
        const x = p.random.between(0, p.width);
        return line(
          `M${x.toFixed(0)} ${y}q${p.random.between(20, 60).toFixed(0)} -5 ${p.random.between(50, 170).toFixed(0)} 0`,
          p.random.next() < 0.6 ? lighter(p.glow, 0.3) : darker(p.ground, 0.2),
          p.random.between(2, 5),
          'opacity=".5"',
        );
      })
    );
  },
  // Blurred thin trunks, then sharp thick ones, then shafts of light, and leaves last, which cover
  // the upper ends of the trunks and the ground.
  forest: (p) =>
    sky(p) +
    group(
      repeat(11, () => {
        const x = p.random.between(-20, p.width);
        const w = p.random.between(16, 34);
        // The foot spreads 0.4 of the width to either side, so a trunk 20 wide stands on 36.
        return path(
          `M${x} -10L${x + w} -10L${x + w * 1.4} ${p.height}H${x - w * 0.4}Z`,
          mix(p.ground, p.glow, 0.45),
        );
      }),
      'filter="url(#tiny)"',
    ) +
    repeat(5, () => {
      const x = p.random.between(-30, p.width);
      const w = p.random.between(36, 62);
      return path(
        `M${x} -10L${x + w} -10L${x + w * 1.5} ${p.height}H${x - w * 0.5}Z`,
        mix(p.ground, p.glow, 0.1),
      );
    }) +
    shafts(p, '#fff4c4') +
    leaves(p, [-20, -30], [p.width, p.height * 0.26], 120, [
      p.ground,
      lighter(p.ground, 0.2),
      mix(p.ground, p.glow, 0.5),
    ]) +
    leaves(p, [-20, p.height * 0.8], [p.width, p.height], 90, [darker(p.ground, 0.2), p.ground]) +
    lights(p, 30, p.height * 0.2, p.height, ['#fff2a8', '#eaffc0'], 10),
  // The planet's ring is drawn in halves: the upper arc before the globe and the lower one after
  // it, so that it seems to pass behind and then in front. The group is built around (0, 0), then
  // tilted and moved as one.
  space: (p) =>
    sky(p) +
    cloud(p, p.width * 0.25, p.height * 0.3, 260, p.glow, 0.5) +
    cloud(p, p.width * 0.75, p.height * 0.55, 250, mix(p.glow, '#66ccff', 0.5), 0.42) +
    stars(p, 190, 1) +
    group(
      line('M-112 0A112 24 0 0 1 112 0', lighter(p.glow, 0.2), 9) +
        dot(0, 0, 64, mix(p.glow, p.sky, 0.3)) +
        dot(-14, -16, 40, lighter(p.glow, 0.5), 'opacity=".8" filter="url(#soft)"') +
        line('M-112 0A112 24 0 0 0 112 0', lighter(p.glow, 0.6), 9),
      `transform="translate(${p.width * 0.81} ${p.height * 0.16}) rotate(-18)"`,
    ),
  cafe: (p) => {
    // The gradient `pane` runs from y 60 to 420, the very span of the window; move one and the
    // other must follow.
    const pane = (x: number) =>
      `<rect x="${x}" y="60" width="200" height="360" rx="100" fill="url(#pane)"/><rect x="${x}" y="60" width="200" height="360" rx="100" fill="none" stroke="${darker(p.ground, 0.25)}" stroke-width="13"/>` +
      line(`M${x + 100} 60V420M${x} 240H${x + 200}`, darker(p.ground, 0.25), 8);
    // Windows repeat every 256: 28 of wall, 200 of glass, 28 of wall. A width of 768 holds three.
    return (
      `<defs>${downward('pane', 60, 420, [
        [0, p.sky],
        [1, p.glow],
      ])}</defs><rect width="${p.width}" height="${p.height}" fill="${p.ground}"/>` +
      repeat(Math.ceil(p.width / 256), (index) => pane(28 + index * 256)) +
      `<rect y="470" width="${p.width}" height="16" fill="${darker(p.ground, 0.35)}"/>` +
      repeat(12, (index) => {
        const x = 30 + index * (p.width / 11);
        // Odd cups start 6 lower and are 6 shorter, so both kinds end at 470, the top of the
        // counter.
        return `<rect x="${x}" y="${430 + (index % 2) * 6}" width="24" height="${40 - (index % 2) * 6}" rx="5" fill="${['#e9c9a0', '#c96f5a', '#7aa58a', '#f0e4d0'][index % 4]}"/>`;
      }) +
      repeat(6, (index) => {
        const x = p.width * (0.08 + index * 0.17);
        // Cords go round three lengths, 70, 114 and 158; the bulb hangs 12 below the end of its
        // cord.
        const y = 70 + (index % 3) * 44;
        return (
          line(`M${x} 0V${y}`, darker(p.ground, 0.5), 3) +
          dot(x, y + 12, 62, '#ffdb8a', 'opacity=".5" filter="url(#soft)"') +
          dot(x, y + 12, 15, '#fff3cf')
        );
      })
    );
  },
  snow: (p) => {
    // The snow's outer points use one share for both x and y (0.22 right, 0.24 left), which puts
    // them exactly on the slopes. The points between are deeper than they are wide, so they stay
    // inside the mountain and form the ragged lower edge.
    const peak = (x: number, y: number, w: number, colour: string) =>
      path(`M${x - w} ${p.height}L${x} ${y}L${x + w} ${p.height}Z`, colour) +
      path(
        `M${x} ${y}L${x + w * 0.22} ${y + (p.height - y) * 0.22}L${x + w * 0.08} ${y + (p.height - y) * 0.18}L${x - w * 0.04} ${y + (p.height - y) * 0.27}L${x - w * 0.12} ${y + (p.height - y) * 0.17}L${x - w * 0.24} ${y + (p.height - y) * 0.24}Z`,
        '#f7fbff',
        'opacity=".9"',
      );
    return (
      sky(p) +
      peak(p.width * 0.2, p.height * 0.3, 420, mix(p.ground, p.glow, 0.45)) +
      peak(p.width * 0.82, p.height * 0.2, 400, mix(p.ground, p.glow, 0.2)) +
      ridge(p, p.height * 0.78, 26, '#eef4ff') +
      repeat(90, () =>
        dot(
          p.random.between(0, p.width),
          p.random.between(0, p.height),
          p.random.between(1.5, 6),
          '#fff',
          `opacity="${p.random.between(0.4, 0.95).toFixed(2)}"`,
        ),
      )
    );
  },
  // The blurred leaves make a soft bed behind sharp blossoms; a second, thinner spray fills the
  // top fifth.
  garden: (p) =>
    sky(p) +
    cloud(p, p.width * 0.3, p.height * 0.2, 190, '#fff', 0.55) +
    ridge(p, p.height * 0.6, 40, mix(p.ground, p.glow, 0.4)) +
    group(
      leaves(p, [-20, p.height * 0.45], [p.width, p.height], 170, [
        p.ground,
        lighter(p.ground, 0.2),
        darker(p.ground, 0.2),
      ]),
      'filter="url(#tiny)"',
    ) +
    blossoms(
      p,
      58,
      [0, p.height * 0.42, p.width, p.height],
      [lighter(p.glow, 0.1), '#fff2f4', mix(p.glow, '#ff7aa0', 0.5)],
    ) +
    blossoms(p, 20, [0, 0, p.width, p.height * 0.2], [lighter(p.glow, 0.2), '#fff2f4']),
  // Only 3 or 4 steps a ridge, so the dunes roll in waves of 192 to 256 at width 768 where the
  // usual hills have 110.
  desert: (p) =>
    sky(p, 0.7) +
    dot(p.width * 0.76, p.height * 0.32, 100, lighter(p.glow, 0.55)) +
    dot(p.width * 0.76, p.height * 0.32, 210, p.glow, 'opacity=".55" filter="url(#wide)"') +
    ridge(p, p.height * 0.58, 44, mix(p.ground, p.glow, 0.5), 4) +
    ridge(p, p.height * 0.7, 50, mix(p.ground, p.glow, 0.22), 3) +
    ridge(p, p.height * 0.84, 40, p.ground, 3),
  lanterns: (p) =>
    sky(p) +
    stars(p, 60) +
    ridge(p, p.height * 0.74, 30, darker(p.ground, 0.1)) +
    repeat(17, (index) => {
      // Seventeen lanterns on sixteen gaps, so the first and last hang near the edges. Body, flame
      // and rims are all measured from `size` and stay in proportion.
      const size = p.random.between(14, 40);
      const x = (p.width / 16) * index + p.random.between(-20, 20);
      const y = p.random.between(20, p.height * 0.72);
      return (
        dot(x, y, size * 2.4, p.glow, 'opacity=".4" filter="url(#soft)"') +
        `<rect x="${(x - size * 0.7).toFixed(0)}" y="${(y - size).toFixed(0)}" width="${(size * 1.4).toFixed(0)}" height="${(size * 2).toFixed(0)}" rx="${(size * 0.6).toFixed(0)}" fill="${lighter(p.glow, 0.3)}"/>` +
        oval(x, y + size * 0.3, size * 0.4, size * 0.5, '#fffbe0', 'opacity=".9" filter="url(#tiny)"') +
        line(
          `M${x - size * 0.45} ${y - size}H${x + size * 0.45}M${x - size * 0.45} ${y + size}H${x + size * 0.45}`,
          darker(p.ground, 0.3),
          4,
        )
      );
    }),
  // Each beam starts in a single point above the picture. Feet are 0.34 of the width apart and the
  // lamps 0.25, so the beams fan outwards.
  stage: (p) =>
    sky(p) +
    repeat(4, (index) =>
      path(
        `M${p.width * (0.12 + index * 0.25)} -20L${p.width * (index * 0.34 - 0.2)} ${p.height}H${p.width * (index * 0.34 + 0.14)}Z`,
        index % 2 ? p.glow : '#fff4d8',
        'opacity=".3" filter="url(#soft)"',
      ),
    ) +
    lights(p, 44, 0, p.height, [p.glow, '#fff1c4', lighter(p.sky, 0.4)], 30) +
    stars(p, 60, 1),
  // The wall is 7 rows of 10 stones, and 7 times 112 covers 784. Odd rows are shifted 40 to the
  // left; the tenth stone fills the gap this leaves on the right. The arch is painted over the
  // wall, with its stars and moon after it. Its half circle has radius 290 around y 320, so its
  // top is at 30.
  tower: (p) =>
    `<rect width="${p.width}" height="${p.height}" fill="${p.ground}"/>` +
    repeat(
      70,
      (index) =>
        `<rect x="${((index % 10) * (p.width / 9) - (Math.floor(index / 10) % 2) * 40).toFixed(0)}" y="${Math.floor(index / 10) * 112}" width="${(p.width / 9 - 6).toFixed(0)}" height="106" rx="9" fill="${mix(p.ground, p.random.next() < 0.5 ? '#ffffff' : '#1a1030', p.random.between(0.02, 0.1))}"/>`,
    ) +
    `<defs>${downward('arch', 0, p.height * 0.8, [
      [0, p.sky],
      [1, p.glow],
    ])}</defs>` +
    path(
      `M${p.width / 2 - 290} ${p.height}V320A290 290 0 0 1 ${p.width / 2 + 290} 320V${p.height}Z`,
      'url(#arch)',
      `stroke="${darker(p.ground, 0.35)}" stroke-width="20"`,
    ) +
    repeat(40, () =>
      dot(
        p.random.between(p.width / 2 - 240, p.width / 2 + 240),
        p.random.between(90, 460),
        p.random.between(1, 3),
        '#fff8e0',
      ),
    ) +
    moon(p.width / 2 + 168, 190, 42, '#ffeec2'),
  // The bolt is the same path twice, a broad blurred one under a thin bright one; a change to its
  // shape has to be made in both. Clouds go round three heights, light and dark by turns.
  storm: (p) =>
    sky(p) +
    repeat(9, (index) =>
      cloud(
        p,
        p.width * (index * 0.13),
        p.height * (0.12 + (index % 3) * 0.13),
        190,
        index % 2 ? lighter(p.sky, 0.16) : darker(p.sky, 0.3),
        0.75,
      ),
    ) +
    group(
      line(
        `M${p.width * 0.8} 90l-40 110l44 8l-62 142l26 6l-50 120`,
        '#fff',
        16,
        'opacity=".5" filter="url(#soft)"',
      ) + line(`M${p.width * 0.8} 90l-40 110l44 8l-62 142l26 6l-50 120`, '#fffbe8', 5),
    ) +
    ridge(p, p.height * 0.76, 50, darker(p.ground, 0.2)) +
    group(
      repeat(80, () => {
        const x = p.random.between(0, p.width);
        const y = p.random.between(0, p.height);
        // Every streak has the same slant, so the rain falls in one direction.
        return line(`M${x.toFixed(0)} ${y.toFixed(0)}l-9 36`, '#dcecff', 1.6);
      }),
      'opacity=".38"',
    ),
  meadow: (p) =>
    sky(p) +
    cloud(p, p.width * 0.18, p.height * 0.2, 190, '#fff', 0.95) +
    cloud(p, p.width * 0.84, p.height * 0.3, 210, '#fff', 0.9) +
    ridge(p, p.height * 0.62, 40, mix(p.ground, p.glow, 0.4)) +
    ridge(p, p.height * 0.72, 34, p.ground) +
    group(
      repeat(150, () => {
        const x = p.random.between(0, p.width);
        // A blade starts at the bottom edge and ends 110 to 210 above it, leaning up to 44 either
        // way. The blossoms come later and lie on the grass.
        return line(
          `M${x.toFixed(0)} ${p.height}q${p.random.between(-20, 20).toFixed(0)} -80 ${p.random.between(-44, 44).toFixed(0)} ${-p.random.between(110, 210)}`,
          p.random.next() < 0.5 ? lighter(p.ground, 0.2) : darker(p.ground, 0.15),
          3.5,
        );
      }),
    ) +
    blossoms(p, 24, [0, p.height * 0.7, p.width, p.height], ['#fff', '#ffd166', '#ff9aa8']),
  deep: (p) =>
    sky(p) +
    shafts(p, '#d8fbff') +
    ridge(p, p.height * 0.8, 50, darker(p.ground, 0.1)) +
    group(
      repeat(16, (index) => {
        // Sixteen weeds on fifteen gaps, from edge to edge.
        const x = (p.width / 15) * index;
        const h = p.random.between(130, 330);
        // One control point pulls 40 to the left and the next 40 to the right, and the end returns
        // above the root: a gentle S of height `h`.
        return line(
          `M${x.toFixed(0)} ${p.height}c-40 ${-h * 0.4} 40 ${-h * 0.6} 0 ${-h}`,
          index % 2 ? p.ground : lighter(p.ground, 0.22),
          p.random.between(9, 20),
          'opacity=".85"',
        );
      }),
    ) +
    repeat(46, () => {
      const r = p.random.between(3, 17);
      return dot(
        p.random.between(0, p.width),
        p.random.between(0, p.height),
        r,
        '#e8ffff',
        `fill-opacity=".2" stroke="#f4ffff" stroke-width="2" opacity=".7"`,
      );
    }),
  // The lamp's light is a radial gradient over the whole wall, fading to dark 640 away; beyond
  // that the last colour goes on.
  workshop: (p) =>
    `<defs>${around('lamp', p.width * 0.78, 150, 640, [
      [0, lighter(p.glow, 0.25)],
      [0.5, mix(p.glow, p.ground, 0.6)],
      [1, darker(p.ground, 0.35)],
    ])}</defs><rect width="${p.width}" height="${p.height}" fill="url(#lamp)"/>` +
    group(
      repeat(9, () => {
        const r = p.random.between(34, 96);
        // Twelve teeth, 30 degrees apart. With r 50 a tooth reaches from 43 to 58 and the ring
        // from 30.5 to 47.5, so they overlap and look like one piece.
        const teeth = Array.from(
          { length: 12 },
          (_, tooth) =>
            `<rect x="${-r * 0.13}" y="${-r * 1.16}" width="${r * 0.26}" height="${r * 0.3}" rx="4" transform="rotate(${tooth * 30})"/>`,
        ).join('');
        // Teeth and hub take the group's fill, while the ring is all stroke and needs the same
        // colour set again. The opacity is on the group, so the overlaps don't show.
        return group(
          `${teeth}<circle r="${r * 0.78}" fill="none" stroke-width="${r * 0.34}" stroke="${mix(p.ground, p.glow, 0.45)}"/><circle r="${r * 0.18}"/>`,
          `fill="${mix(p.ground, p.glow, 0.45)}" opacity="${p.random.between(0.5, 0.95).toFixed(2)}" transform="translate(${p.random.between(0, p.width).toFixed(0)} ${p.random.between(0, p.height * 0.8).toFixed(0)}) rotate(${p.random.between(0, 30).toFixed(0)})"`,
        );
      }),
    ) +
    lights(p, 34, 0, p.height, ['#ffd98a', '#fff1cc'], 12),
};

/**
 * Starts a fresh random source on each call, so the same scene, name and size always give the same
 * text.
 */
export const drawScene = (scene: Scene, name: string, width = 768, height = 768) =>
  SCENES[scene.kind]({ ...scene, random: chance(name), width, height });
