/*
 * Turns the description of a person into a finished square SVG. drawPerson gathers hair, face,
 * clothes and extras into one figure and gives it a stance; place sets that figure into its scene
 * and adds light, shade and sparks. The parts refer to filters and gradients by id, so `shared`
 * has to be in the same SVG as the shapes that use them. Random choices are seeded from the name,
 * which makes a picture repeatable.
 */
import { drawBody } from './clothes';
import { drawExtras } from './extras';
import { drawFace } from './face';
import { drawHair } from './hair';
import { around, blurred, chance, darker, dot, downward, group, lighter, mix, repeat } from './paint';
import type { Person } from './person';
import { drawScene, type Scene } from './scene';

/** Soft filters, grain and dark corners that every picture shares. */
export const shared = (width: number, height: number) =>
  blurred('soft', 12) +
  blurred('tiny', 3) +
  blurred('wide', 50) +
  `<filter id="brush" x="0" y="0" width="100%" height="100%"><feTurbulence baseFrequency=".02" numOctaves="2" seed="4"/><feDisplacementMap in="SourceGraphic" scale="9" xChannelSelector="R" yChannelSelector="G"/><feGaussianBlur stdDeviation="1.6"/></filter>` +
  `<filter id="grain" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency=".8" numOctaves="2"/><feColorMatrix values="0 0 0 0 .5 0 0 0 0 .5 0 0 0 0 .5 0 0 0 1.2 -.45"/></filter>` +
  around('corners', width / 2, height * 0.46, Math.hypot(width, height) * 0.56, [
    [0.55, '#1a1030', 0],
    [1, '#1a1030', 0.5],
  ]);

/**
 * Goes last, over the whole picture, and needs the `corners` and `grain` that `shared` defines.
 */
export const finish = (width: number, height: number) =>
  `<rect width="${width}" height="${height}" fill="url(#corners)"/><rect width="${width}" height="${height}" filter="url(#grain)" opacity=".16" style="mix-blend-mode:overlay"/>`;

/** Puts a figure into its scene: light from behind along its edge, the colours of the place on it, sparks before it. */
export function place(figure: string, scene: Scene, name: string, size = 768) {
  // A seed of its own keeps the sparks apart from the scene, which is seeded with the bare name.
  const random = chance(`${name} sparks`);
  const rim = lighter(scene.glow, 0.45);
  const shadow = mix(darker(scene.ground, 0.5), '#2a1850', 0.4);
  // The figure is defined once and used three times: as mask, as soft dark halo and as the lit
  // figure. The `lit` filter shifts the outline 8 left and 7 down and keeps what the shifted copy
  // leaves bare, a strip along the upper right. The scene is enlarged by 5%, about 19 on each
  // side, so the edge roughened by `brush` falls outside the view. `size` changes only the output,
  // as the viewBox stays at 768.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 768 768" style="filter:saturate(1.18) contrast(1.05)"><defs>${shared(768, 768)}
<filter id="lit" x="-10%" y="-10%" width="120%" height="120%"><feOffset in="SourceAlpha" dx="-8" dy="7"/><feComposite in="SourceAlpha" operator="out"/><feGaussianBlur stdDeviation="2.6" result="edge"/><feFlood flood-color="${rim}" flood-opacity=".95"/><feComposite in2="edge" operator="in"/><feComposite in2="SourceAlpha" operator="in" result="rim"/><feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="rim"/></feMerge></filter>
<filter id="halo" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur in="SourceAlpha" stdDeviation="16"/><feComponentTransfer><feFuncA type="linear" slope=".5"/></feComponentTransfer></filter>
${downward('air', 0, 768, [
  [0, scene.glow, 0.22],
  [0.45, scene.glow, 0],
  [0.7, shadow, 0],
  [1, shadow, 0.62],
])}
<g id="figure">${figure}</g><mask id="cut" style="mask-type:alpha"><use href="#figure"/></mask></defs>
<g filter="url(#brush)" transform="translate(384 384) scale(1.05) translate(-384 -384)">${drawScene(scene, name)}</g>
${dot(384, 330, 290, lighter(scene.glow, 0.35), 'opacity=".38" filter="url(#wide)"')}
<use href="#figure" filter="url(#halo)" opacity=".5"/><use href="#figure" filter="url(#lit)"/>
<g mask="url(#cut)" style="mix-blend-mode:multiply"><rect width="768" height="768" fill="url(#air)"/></g>
${group(
  repeat(22, () =>
    dot(
      random.between(0, 768),
      random.between(60, 768),
      random.between(1.5, 6),
      lighter(scene.glow, 0.6),
      `opacity="${random.between(0.25, 0.8).toFixed(2)}"`,
    ),
  ),
  'filter="url(#tiny)"',
)}
${finish(768, 768)}</svg>`;
}

export function drawPerson(person: Person, name: string) {
  const { skin, hairColour, turn = 8 } = person;
  // Nobody stands exactly like the next one.
  const { next, between } = chance(`${name} stance`);
  const size = between(1.06, 1.24) * (person.zoom ?? 1);
  // Half of the figures are mirrored as a whole, through the negative x scale below.
  const side = next() < 0.5 ? -1 : 1;
  const wide = between(0.94, 1.05);
  const hair = drawHair(person.hair, 'url(#hair)', hairColour, name);
  const extras = drawExtras(person.extras ?? [], person);
  // The light band at 0.745 lies 238 from the centre (0, 80), so it crosses the crown near y -158
  // as a gloss. The id must match the `url(#hair)` given to drawHair.
  const paints =
    around('hair', 0, 80, 320, [
      [0.45, darker(hairColour, 0.28)],
      [0.66, hairColour],
      [0.745, lighter(hairColour, 0.42)],
      [0.8, hairColour],
      [1, darker(hairColour, 0.12)],
    ]) +
    around('skin', -24, -10, 210, [
      [0, lighter(skin, 0.3)],
      [0.62, skin],
      [1, mix(skin, '#d0607a', 0.28)],
    ]);
  // Tilts about a point low on the neck, by 3.6 degrees for the default turn of 8. Face, front
  // hair and top extras share the group so that they move together.
  const head = group(
    drawFace({ ...person, browColour: hairColour }, turn, name) + extras.face + hair.front + extras.top,
    `transform="rotate(${turn * 0.45} 0 150) scale(${wide.toFixed(3)} 1)"`,
  );
  // Painted from back to front: back extras, back hair, body, body extras, head. Larger figures
  // are set higher: size 1.2 puts the origin at 432 - 36 = 396.
  return place(
    `<defs>${paints}</defs>${group(extras.back + hair.back + drawBody(person.clothes, person.cloth, person.trim, skin, person.build === 'strong') + extras.body + head, `transform="translate(${(384 + side * between(0, 26)).toFixed(0)} ${(432 - size * 30).toFixed(0)}) scale(${(side * size).toFixed(3)} ${size.toFixed(3)})"`)}`,
    person.scene,
    name,
  );
}
