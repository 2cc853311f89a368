/** One scene for each kind of dream, on a card of 292 by 436. What matters stands within 105 of (146, 200). */
import {
  around,
  blossom,
  blurred,
  box,
  clipped,
  clouds,
  crescent,
  disc,
  down,
  faded,
  GILT,
  glow,
  glowing,
  GOLD,
  HEART,
  heart,
  leaf,
  line,
  lit,
  mirrored,
  oval,
  place,
  radial,
  ring,
  rose,
  scatter,
  shape,
  slant,
  spark,
  stars,
  times,
  twinkle,
  wisp,
} from './brushes.mjs';

/**
 * Stars stay in the upper 300 of the 436, and each scene passes its own seed. Where a scene
 * repeats its last colour, the sky is plain there: with five colours, over the final quarter.
 */
const sky = (seed, ...colours) => box(0, 0, 292, 436, down(...colours)) + stars(292, 300, 80, seed);
/**
 * Twenty wedges, 18 degrees apart, with their tips on the point. The gradient runs from the far
 * end inwards, so the clear colour comes first and the strongest lies at the centre.
 */
const rays = (x, y, colour) =>
  place(
    around(20, () => shape('M0 0-15-260h30z', down(`${colour}00`, `${colour}22`, `${colour}88`))),
    x,
    y,
  );

/** Two people side by side, 30 high, standing on the origin. */
const couple = (fill) =>
  disc(-5, -25, 3.8, fill) +
  disc(3.5, -22, 3.5, fill) +
  shape('M-10.5 0l.5-16q.5-5 5-5t5 4q1-1.5 4-1.5t4 5L11 0z', fill);

function purelove() {
  const envelope = `<path d="${HEART}"/>`;
  // Four ovals on top of each other, 8.6, 6.3, 4 and 1.7 in half width, so only the sides of the
  // wider ones show as stripes. They are in the units of HEART and grow by 7.2 with it.
  const stripes = times(4, (index) => oval(0, 0, 8.6 - index * 2.3, 10.5, index % 2 ? '#FF6FA0' : '#FFE3EC'));
  // The couple stands at 101, inside the basket that reaches from 88 to 111, and is drawn before
  // it, so the basket hides their legs.
  const balloon =
    line('M-26 40-14 88M26 40 14 88M-9 55-6 88M9 55 6 88', '#FFF3DC', 1) +
    place(couple('#7A2B66'), 0, 101, 0.95) +
    shape('M-17 88h34l-3 19q-1 4-5 4H-9q-4 0-5-4z', down('#E9B26F', '#B06F45')) +
    line('M-16 95h32M-15 102h30M-8 89v21M0 89v21M8 89v21', '#8C4E3355', 0.8) +
    box(-19, 86, 38, 5, GILT, 2.5) +
    place(
      clipped(
        envelope,
        shape(HEART, '#FF6FA0') + stripes + shape(HEART, lit('#ffffff77', '#ffffff00', '#B0246A88')),
      ),
      0,
      0,
      7.2,
    ) +
    line('M-58-26q3-20 22-22', '#ffffffcc', 4) +
    mirrored(
      line('M0 22q16 13 30-2q18 9 31-10', GOLD, 1.8) +
        heart(30, 26, 8, '#FFF3CF') +
        heart(59, 17, 7, '#FFF3CF'),
    ) +
    heart(0, 28, 10, '#FFF3CF');
  // Later pieces cover earlier ones, as in the scenes below. Two banks of clouds come after the
  // balloon, but in the middle the nearer one rises only to about 322, while the basket ends near
  // 287 and stays in view. The blossoms alternate between the two edges and leave the middle free.
  return (
    sky(3, '#5B3A9E', '#C463B4', '#FF9DBD', '#FFD9C4', '#FFE9DD') +
    glow(146, 205, 190, '#FFE9EE') +
    disc(146, 196, 98, '#FFF5F044') +
    wisp(46, 128, 0.8, '#FFE3F099') +
    wisp(252, 100, 0.6, '#FFE3F077') +
    clouds(292, 318, 34, 2, ['#FFF4F0', '#FFB3CC']) +
    place(balloon, 146, 176, 1, -4) +
    clouds(292, 356, 40, 5, ['#FFE9EF', '#EE8FBF']) +
    clouds(292, 408, 44, 9, ['#FBC6DF', '#B863B0']) +
    heart(52, 224, 17, '#FF7FAA', -18) +
    heart(240, 238, 20, '#FF7FAA', 14) +
    heart(224, 270, 10, '#fff', -10) +
    heart(74, 262, 11, '#fff', 12) +
    scatter(9, 4, (between, index) =>
      blossom(
        index % 2 ? between(20, 60) : between(232, 272),
        between(300, 372),
        between(13, 24),
        between(0, 70),
      ),
    ) +
    twinkle(222, 116, 22) +
    twinkle(146, 72, 16)
  );
}

const butterfly = (x, y, scale, turn) =>
  place(
    glowing(
      mirrored(
        shape('M.5 0C2-9 12-14 13-7s-4 8-8 8c6 2 5 10 0 9C2 9 1 5 .5 0z', slant('#F2FDFF', '#7FD8FF')),
      ),
      3,
    ) + line('M0-4v10', '#1B3F8F', 1.2),
    x,
    y,
    scale,
    turn,
  );

function memory() {
  // Used three times: for the tint of the glass, as the clip that keeps the sand inside, and for
  // the outline drawn over both.
  const glass = 'M-38-74C-44-30-8-16-5 0-8 16-44 30-38 74h76C44 30 8 16 5 0 8-16 44-30 38-74z';
  const cap = box(-56, 74, 112, 8, GILT, 4) + box(-48, 82, 96, 6, GILT, 3);
  // The stream starts at -2 and is 48 long, so it ends at 46, the peak of the heap. Whoever moves
  // one has to move the other.
  const hourglass =
    mirrored(
      box(47, -76, 4, 152, GILT) + oval(49, 0, 5, 8, GILT) + disc(49, -64, 4, GILT) + disc(49, 64, 4, GILT),
    ) +
    shape(glass, slant('#DFF6FF77', '#2E63C855', '#BFE9FF66')) +
    clipped(
      `<path d="${glass}"/>`,
      shape('M-40-36Q0-24 40-36V0h-80z', down('#FFF7D8', '#FFD98F')) +
        glow(0, 56, 52, '#FFF0C0') +
        shape('M-44 76V68Q-18 62 0 46Q18 62 44 68v8z', down('#FFF7D8', '#F5C26E')) +
        line('M0-2v48', '#FFF3CF', 1.4, 'stroke-dasharray="1 2.4"') +
        scatter(12, 2, (between) => spark(between(-24, 24), between(24, 60), between(3, 7))) +
        crescent(2, -54, 11, '#FFF7D8') +
        spark(-18, -58, 6) +
        spark(20, -62, 5),
    ) +
    line(glass, '#EAF9FF', 1.6) +
    line('M-31-66c-1 14 2 22 8 30M-31 62c0-10 2-17 7-24', '#ffffffbb', 2.4) +
    cap +
    place(cap, 0, 0, 1, 180) +
    heart(0, -94, 14, GILT);
  // The motif is drawn in the photo's own units and tilts along with it. The picture area ends at
  // 11, which is where the couple is made to stand.
  const photo = (x, y, turn, motif) =>
    place(
      box(-17, -20, 34, 41, '#F6FBFF', 2) + box(-14, -17, 28, 28, down('#6FA8F0', '#FFD3DF')) + motif,
      x,
      y,
      1,
      turn,
    );
  // The dial has 60 marks, 6 degrees apart, and every fifth is longer and thicker. The streaks on
  // the water go down from 325 to 424 while their spread grows from 24 to 132 on either side, so
  // the surface seems to come nearer.
  return (
    sky(7, '#07154A', '#153E96', '#3F86D8', '#9FDCF5', '#9FDCF5') +
    glow(146, 200, 165, '#A8E4FF') +
    place(
      ring(0, 0, 104, '#DFF6FF88') +
        ring(0, 0, 92, '#DFF6FF55', 0.6) +
        around(60, (tick) => line(`M0-101v${tick % 5 ? 3 : 7}`, '#DFF6FFAA', tick % 5 ? 0.6 : 1.6)),
      146,
      196,
    ) +
    clouds(292, 318, 24, 3, ['#E6F8FF', '#7DBBEE']) +
    box(0, 322, 292, 114, down('#4E9BE0', '#143A8C', '#081852')) +
    scatter(46, 8, (between, index) =>
      faded(
        line(
          `M${146 + between(-1, 1) * (24 + index * 2.4) - 10} ${325 + index * 2.2}h${between(8, 30)}`,
          '#E4F7FF',
          1.1,
        ),
        between(0.2, 0.8),
      ),
    ) +
    place(hourglass, 146, 200, 1, 9) +
    photo(50, 254, -16, place(couple('#243C86'), 0, 11, 0.7)) +
    photo(244, 128, 14, heart(0, -3, 15, '#fff')) +
    butterfly(62, 132, 1.2, -24) +
    butterfly(236, 256, 1.4, 22) +
    butterfly(196, 72, 0.7, 10) +
    twinkle(96, 76, 18)
  );
}

function future() {
  const home =
    disc(0, 0, 70, down('#2F8FA6', '#FFD9A0', '#FF9E6B')) +
    glow(0, 6, 70, '#FFF6D0') +
    disc(0, 6, 30, '#FFFBE6') +
    shape('M-70 22Q-40 6-10 24T70 14V70H-70z', '#6FB59A') +
    shape('M-70 42Q0 8 70 42V70H-70z', down('#2F8C7C', '#14545C')) +
    shape('M-3 28C6 40-22 48-12 70H14C-6 50 14 42 3 28z', '#FFE6AE') +
    box(8, -8, 5, 12, '#A8503F') +
    box(-15, 7, 30, 22, '#FFF4E0') +
    shape('M-21 9 0-10 21 9z', '#D2604C') +
    shape('M-3.5 29v-9a3.5 3.5 0 0 1 7 0v9z', '#A8503F') +
    mirrored(box(7, 13, 5, 6, '#F7B23E', 1)) +
    heart(13, -15, 6, '#F0708C', 10) +
    heart(19, -24, 8, '#F0708C', 18) +
    box(-36, 18, 2.5, 14, '#4A3A38') +
    disc(-35, 12, 10, '#F79BB0') +
    disc(-41, 17, 6, '#F0819E') +
    place(couple('#123F4A'), 34, 34, 0.62) +
    spark(-34, -38, 9) +
    spark(30, -46, 7);
  // The landscape spills over its circle and is clipped here to a radius of 70. Four clear stops
  // before the last one keep the white veil in the outer quarter of the ball.
  const ball =
    shape('M-34 58h68c-6 18-2 26 14 36H-48c16-10 20-18 14-36z', slant('#2FA3A6', '#0B4A58')) +
    box(-56, 92, 112, 9, down('#1E8790', '#06303F'), 4.5) +
    line('M-46 92h92', GOLD, 1.6) +
    spark(0, 84, 12, GOLD) +
    clipped(
      '<circle r="70"/>',
      home + disc(0, 0, 70, radial('#ffffff00', '#ffffff00', '#ffffff00', '#ffffff00', '#ffffff88')),
    ) +
    ring(0, 0, 70, '#FFFBEA', 1.8) +
    line('M-56-22A60 60 0 0 1-24-55', '#ffffffcc', 5) +
    disc(-14, -58, 2.5, '#fff') +
    mirrored(shape('M0 76C24 76 46 66 56 46 40 60 22 64 0 65z', GILT));
  const comet = (x, y, scale) =>
    place(shape('M0-1.5 60-24 0 1.5z', slant('#FFF6DC', '#FFF6DC00')) + twinkle(0, 0, 14), x, y, scale);
  // A dash of 0.1 with round ends turns the ring into dots. Eight sparks sit on it, 45 degrees
  // apart: 18 wide at the top, sides and bottom, 10 wide between.
  return (
    sky(11, '#06303F', '#13707A', '#E3B35C', '#FFD58A', '#F39A54') +
    rays(146, 192, '#FFF0B8') +
    glow(146, 192, 170, '#FFEFB0') +
    place(
      ring(0, 0, 92, '#FFF6DC', 1.6, 'stroke-dasharray=".1 6"') +
        around(8, (index) => spark(0, -92, index % 2 ? 10 : 18)),
      146,
      190,
    ) +
    clouds(292, 312, 32, 6, ['#FFF6DA', '#F6B768']) +
    place(ball, 146, 190) +
    clouds(292, 344, 36, 12, ['#FFEDC2', '#E8964F']) +
    clouds(292, 404, 44, 4, ['#F9C685', '#A85A3C']) +
    comet(74, 84, 1) +
    comet(214, 74, 0.6)
  );
}

function otherworld() {
  // Stands on y = 0 and grows upwards, so top must be negative: -66 gives a wall 66 high. The
  // roof's tip lies 1.7 widths above that, at -100 for a width of 20.
  const tower = (x, width, top) =>
    box(x - width / 2, top, width, -top, slant('#FFF4FF', '#BFA6F0')) +
    shape(
      `M${x - width / 2 - 3} ${top}Q${x - 2} ${top - width * 0.7} ${x} ${top - width * 1.7}Q${x + 2} ${top - width * 0.7} ${x + width / 2 + 3} ${top}z`,
      slant('#5FE3D8', '#3B55C4'),
    ) +
    shape(`M${x} ${top - width * 1.7}v-9l9 3-8 3v3z`, '#FF9CC6') +
    box(x - 2, top + 7, 4, 8, '#F5A93C', 2);
  const rock =
    shape('M-76 2-60 30-44 34-32 62-16 66-2 98 14 70 30 60 42 36 60 28 76 2z', down('#7A55C8', '#2A1668')) +
    shape('M-2 98 4 44-12 2h88L60 28 42 36 30 60 14 70z', '#1B0E4A55') +
    line('M-44 34-36 12M-16 66-22 30M30 60 26 24', '#B79BFF66', 1) +
    shape(
      'M-80 2Q-70-9 0-9T80 2Q74 12 62 8 50 18 36 10 20 20 4 11-12 20-28 11-44 18-56 8-72 13-80 2z',
      down('#9BF3D0', '#2FA5A0'),
    );
  const castle =
    box(-34, -30, 68, 30, down('#EBDDFF', '#AE93E8')) +
    tower(-17, 13, -50) +
    tower(19, 13, -56) +
    tower(0, 20, -66) +
    tower(-36, 14, -32) +
    tower(37, 14, -36) +
    glow(0, -9, 22, '#FFD98A') +
    shape('M-7 0v-11a7 7 0 0 1 14 0V0z', '#FFC65A');
  // Size is the height of the trunk. The 40 on the small island shrinks by 0.26 to about 10, in
  // keeping with the trees on the large one.
  const tree = (x, size) =>
    box(x - 1, -size, 2, size, '#3B2380') + disc(x, -size - 3, size * 0.75, lit('#FFD3F0', '#D064C8'));
  const whale =
    shape(
      'M-30 0C-30-14-6-16 10-6c8 4 14 2 18-4l-4-8 8 4 8-3-5 9C28 10 8 14-10 12-22 11-30 8-30 0z',
      down('#B9F4FF', '#7C8CF5'),
    ) +
    shape('M-10 8q2 12 12 12-4-6-3-12z', '#A5D8FF') +
    disc(-20, 0, 1.2, '#1B0E4A') +
    spark(-4, -4, 5) +
    spark(6, 0, 4);
  // The ring is an open stroke across the front. Its ends stop at the planet's edges, and the gap
  // between them reads as the part that passes behind.
  const planet =
    disc(0, 0, 22, lit('#FFE3C4', '#F08BC0', '#6B3DC0')) +
    line('M-21-6C-52 2-36 14 0 8S52-12 20-10', '#FFF0D6', 2.4);
  // The waterfall fades out at 346 and is drawn after rock and castle, so it falls in front of
  // both. The glowing band at the back runs from -20 to 320, so its ends lie outside the card.
  return (
    sky(13, '#140A45', '#3F1C94', '#8A4FDC', '#E293EC', '#E293EC') +
    blurred(line('M-20 150C60 60 150 170 320 50', '#5FF0D888', 30), 16) +
    glow(146, 190, 150, '#E3C4FF') +
    disc(146, 168, 72, down('#FFF3FFCC', '#F3C8FF22')) +
    place(planet, 232, 92, 1, -16) +
    clouds(292, 340, 32, 7, ['#FBE0FF', '#B57BEA']) +
    place(
      rock +
        tree(-58, 12) +
        tree(60, 10) +
        place(castle, 0, -1) +
        shape('M36 4h12q4 60 6 130H34q3-70 2-130z', down('#E4FFFF', '#9FE9FFCC', '#9FE9FF00')),
      146,
      212,
    ) +
    place(rock + tree(0, 40), 42, 268, 0.26) +
    place(rock, 254, 244, 0.2) +
    place(glowing(whale, 4), 62, 112, 0.95, -8) +
    clouds(292, 372, 38, 10, ['#E2BEFF', '#7A45CC']) +
    clouds(292, 416, 42, 15, ['#A578EE', '#3A1C8C'])
  );
}

function passionate() {
  const flame =
    'M0 78C-50 62-88 26-80-22c4 12 10 18 16 20-10-26-4-50 14-68-2 18 4 26 12 32-4-32 14-46 24-54 6-6 12-16 10-30 26 22 34 44 28 72 10-6 16-16 16-30 22 20 26 46 20 72 8-4 14-12 18-22C92 24 52 62 0 78z';
  // One outline three times, at 1, 0.82 and 0.64, each paler. Moving the inner ones down by 12 and
  // 16 keeps the feet close together, at 78, 76 and 66, while the tips drop away.
  const fire =
    glowing(shape(flame, down('#FF9A3C', '#F0382F')), 10) +
    place(shape(flame, down('#FFE08A', '#FF7A2E')), 0, 12, 0.82) +
    place(shape(flame, down('#FFF8D6', '#FFC457')), 0, 16, 0.64) +
    blurred(heart(0, 24, 116, '#FFF3C0'), 5) +
    heart(0, 24, 108, lit('#FF7D8C', '#E01844', '#7A0628')) +
    line('M-43 4q2-15 17-16', '#ffffffbb', 4) +
    twinkle(32, -8, 22);
  // Place and size of the roses in the left half. They are mirrored at 146, so [22, 318, 50] also
  // appears at 270; an x beyond 146 would make the halves cross.
  const bed = [
    [22, 318, 50],
    [62, 340, 58],
    [18, 372, 54],
    [108, 346, 42],
    [60, 400, 60],
    [116, 404, 56],
  ];
  // The leaves of the whole bed come before its roses, so no leaf covers a flower. The big rose
  // stands on the axis and is drawn last, over the seam of the two halves. Loose petals fall by
  // turns right and left of the fire.
  return (
    sky(17, '#22040F', '#640A28', '#B81C3C', '#7A0C2C', '#2A0512') +
    faded(rays(146, 204, '#FF9A6B'), 0.6) +
    glow(146, 204, 170, '#FF7A4C') +
    ring(146, 198, 104, `${GOLD}77`) +
    place(fire, 146, 208, 0.92) +
    scatter(26, 3, (between) =>
      glowing(disc(between(30, 262), between(50, 290), between(0.6, 1.8), '#FFD27A'), 1.5),
    ) +
    scatter(10, 6, (between, index) =>
      place(
        shape('M0 6C-8 2-6-6 0-5 6-8 9 1 0 6z', slant('#FF8A9A', '#C4123C')),
        index % 2 ? between(24, 62) : between(230, 268),
        70 + index * 22,
        between(0.7, 1.2),
        between(0, 360),
      ),
    ) +
    mirrored(
      bed
        .map(([x, y]) =>
          times(4, (index) => leaf(x, y, 44, -160 + index * 52 + x / 4, slant('#3F8A5E', '#123B30'))),
        )
        .join('') + bed.map(([x, y, size]) => rose(x, y, size)).join(''),
      146,
    ) +
    rose(146, 338, 54, ['#FFC2C8', '#D6284E'])
  );
}

/** The scene of each kind, and its darkest colour. */
export const KINDS = {
  purelove: [purelove(), '#5A1F5C'],
  memory: [memory(), '#07154A'],
  future: [future(), '#06303F'],
  otherworld: [otherworld(), '#1B0E4A'],
  passionate: [passionate(), '#22040F'],
};
