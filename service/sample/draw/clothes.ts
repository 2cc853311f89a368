/*
 * Draws the neck and the clothed upper body as SVG markup, in the same coordinates as the head
 * that goes above it. `drawBody` first prepares the pieces that several garments share, the neck,
 * the plain body and its folds, and then the chosen case stacks them with its own shapes. Later
 * pieces cover earlier ones, so the order of the sum decides what is visible. `broad` changes the
 * neck and the plain body, while the shapes special to a garment are mostly fixed and have to fit
 * both widths.
 */
import { darker, dot, lighter, line, mirrored, mix, path, repeat } from './paint';

export type Clothes =
  | 'hoodie'
  | 'shirt'
  | 'robe'
  | 'coat'
  | 'armour'
  | 'cloak'
  | 'turtleneck'
  | 'dress'
  | 'apron'
  | 'uniform'
  | 'scarf';

/**
 * Both outlines close with a straight line across the neck and run down to 520. This one is 532
 * wide at the hem, `SLIGHT` 464.
 */
const TORSO =
  'M-58 176C-92 214 -176 222 -214 262C-252 304 -262 400 -266 520H266C262 400 252 304 214 262C176 222 92 214 58 176Z';
const SLIGHT =
  'M-46 178C-78 212 -146 222 -182 262C-214 302 -226 400 -232 520H232C226 400 214 302 182 262C146 222 78 212 46 178Z';

/**
 * A kind without a case would return undefined, and a caller that joins strings would then print
 * that word into the markup, so extend the switch together with `Clothes`.
 */
export function drawBody(kind: Clothes, colour: string, trim: string, skin: string, broad: boolean) {
  const edge = `stroke="${darker(colour, 0.5)}" stroke-width="2.6" stroke-opacity=".6" stroke-linejoin="round"`;
  const fold = darker(colour, 0.3);
  const light = lighter(colour, 0.22);
  const neck = broad ? 50 : 39;
  const body = broad ? TORSO : SLIGHT;
  // The skin spreads from the neck to the collarbones: for `broad` from 50 to 100 on either side,
  // otherwise from 39 to 89. Its lower part reaches y 264 in the middle and shows only where a
  // garment leaves it open. The second path is the shadow below the chin.
  const throat =
    path(
      `M${-neck} 90C${-neck} 150 ${-neck - 4} 176 ${-neck - 50} 208Q0 320 ${neck + 50} 208C${neck + 4} 176 ${neck} 150 ${neck} 90Z`,
      skin,
    ) +
    path(
      `M${-neck} 90V146C-20 190 30 176 ${neck} 130V90Z`,
      mix(darker(skin, 0.3), '#c0506a', 0.15),
      'opacity=".75"',
    ) +
    mirrored(line(`M14 238Q50 222 ${neck + 34} 214`, darker(skin, 0.3), 3, 'opacity=".4"'));
  const folds = mirrored(
    line('M150 300C130 360 132 420 146 520M186 290C196 340 198 400 196 470', fold, 5, 'opacity=".45"'),
  );
  // The light patch ends at -232 on the hem, the edge of `SLIGHT`, so it stays within either body.
  const base =
    path(body, colour, edge) +
    path(
      'M-150 250C-90 236 -70 226 -56 200C-60 300 -90 420 -120 520H-232C-226 400 -214 300 -150 250Z',
      light,
      'opacity=".28"',
    ) +
    folds;

  switch (kind) {
    case 'hoodie':
      return (
        throat +
        base +
        path(
          'M-70 160C-128 180 -140 232 -96 262C-56 290 -22 306 0 322C22 306 56 290 96 262C140 232 128 180 70 160C64 214 34 244 0 262C-34 244 -64 214 -70 160Z',
          light,
          edge,
        ) +
        mirrored(line('M28 296q6 50 0 92', trim, 6) + dot(28, 392, 6, trim))
      );
    // The collar halves meet at 0 228, just above the button line, and the buttons sit at 286,
    // 348, 410 and 472.
    case 'shirt':
      return (
        throat +
        base +
        mirrored(
          path(
            'M44 158C60 170 78 190 84 208L46 268L0 228C22 214 40 190 44 158Z',
            lighter(colour, 0.45),
            edge,
          ),
        ) +
        line('M0 236V520', fold, 3.5) +
        repeat(4, (i) => dot(10, 286 + i * 62, 5, trim))
      );
    // The lighter lapel is painted second and so crosses over the darker one.
    case 'robe':
      return (
        throat +
        base +
        path('M-60 168C-70 230 -10 330 70 440L104 420C30 320 -14 240 -34 172Z', trim, edge) +
        path('M60 168C66 240 10 330 -110 470L-146 446C-40 330 22 240 34 172Z', lighter(trim, 0.25), edge) +
        line('M48 190C46 250 -10 330 -116 452', darker(trim, 0.3), 3, 'opacity=".5"')
      );
    // Leaves out `base`: the mirrored front panels are the garment, and the `trim` shape between
    // them is what is worn underneath. With `base` in front of it, the open neck would be covered.
    case 'coat':
      return (
        throat +
        path('M-60 180L0 300L60 180L80 520H-80Z', trim) +
        line('M0 300V520', darker(trim, 0.3), 3) +
        mirrored(
          path(
            'M54 168C92 212 150 222 184 262C216 302 230 400 236 520H44C60 420 50 320 18 268Z',
            colour,
            edge,
          ) + path('M50 160C90 186 118 232 112 272L84 276L92 300L22 356C34 300 52 230 50 160Z', light, edge),
        )
      );
    // Uses the body outline in a darker tone as an underlayer, then adds breastplate, shoulder
    // plates and finally the collar over their edges.
    case 'armour':
      return (
        throat +
        path(body, darker(colour, 0.15), edge) +
        path('M-110 238Q0 300 110 238C120 330 110 430 96 520H-96C-110 430 -120 330 -110 238Z', colour, edge) +
        line('M0 276V520', light, 5, 'opacity=".7"') +
        mirrored(
          path('M90 216C150 198 226 222 250 300C214 330 160 330 118 312C96 284 88 250 90 216Z', light, edge) +
            line('M104 250Q170 246 236 312M110 284Q160 288 210 322', trim, 5),
        ) +
        path('M-62 170Q0 268 62 170L74 206Q0 300 -74 206Z', trim, edge)
      );
    case 'cloak':
      return (
        throat +
        base +
        path(
          'M-66 152C-150 176 -190 250 -206 340C-120 330 -50 300 0 250C50 300 120 330 206 340C190 250 150 176 66 152C60 200 32 226 0 236C-32 226 -60 200 -66 152Z',
          light,
          edge,
        ) +
        dot(0, 250, 19, trim, edge) +
        dot(-5, 245, 6, '#fff', 'opacity=".75"')
      );
    // The one garment without `throat`, since the collar stands in its place. Its width follows
    // `neck`: 60 at the top and 72 at the bottom on either side for `broad`, 49 and 61 otherwise.
    case 'turtleneck':
      return (
        base +
        path(
          `M${-neck - 10} 142Q0 186 ${neck + 10} 142L${neck + 22} 204Q0 262 ${-neck - 22} 204Z`,
          light,
          edge,
        ) +
        mirrored(line('M14 170l4 62M34 162l8 56', fold, 3, 'opacity=".5"'))
      );
    // Draws bare shoulders first and its own bodice instead of `base`, so the folds must be added
    // by hand. The trim line repeats the upper edge of the bodice; change both paths together.
    case 'dress':
      return (
        throat +
        path(
          'M-150 232C-90 222 -60 214 -46 184Q0 260 46 184C60 214 90 222 150 232L200 300V520H-200V300Z',
          skin,
        ) +
        path(
          'M-176 262C-120 250 -84 268 -60 306Q0 340 60 306C84 268 120 250 176 262C214 300 226 400 232 520H-232C-226 400 -214 300 -176 262Z',
          colour,
          edge,
        ) +
        line('M-176 262C-120 250 -84 268 -60 306Q0 340 60 306C84 268 120 250 176 262', trim, 9) +
        folds +
        line('M-44 186Q0 262 44 186', trim, 3.5) +
        dot(0, 228, 9, trim)
      );
    // The straps come last so that their ends, at 92 332, cover the upper corners of the bib.
    case 'apron':
      return (
        throat +
        base +
        mirrored(path('M44 158C60 170 78 190 84 208L46 262L0 228C22 214 40 190 44 158Z', light, edge)) +
        path('M-96 330Q0 346 96 330L110 520H-110Z', trim, edge) +
        mirrored(line('M92 332C84 280 92 240 100 214', trim, 15))
      );
    case 'uniform':
      return (
        throat +
        base +
        path('M-54 160Q0 226 54 160L64 204Q0 276 -64 204Z', trim, edge) +
        line('M0 250V520', trim, 5) +
        repeat(4, (i) => mirrored(dot(30, 300 + i * 58, 8, trim))) +
        mirrored(path('M120 222L206 256L196 280L112 250Z', trim, edge))
      );
    case 'scarf':
      return (
        throat +
        base +
        path(
          'M-84 150C-110 190 -96 236 -40 250C20 262 86 240 98 196C104 172 92 150 78 146C50 190 -44 190 -84 150Z',
          trim,
          edge,
        ) +
        path('M20 236C60 290 66 360 52 430L-6 424C8 350 0 290 -20 244Z', darker(trim, 0.08), edge) +
        line(
          'M-70 186C-30 218 40 216 88 178M26 260C40 310 42 360 34 420',
          darker(trim, 0.32),
          3.5,
          'opacity=".5"',
        )
      );
  }
}
