/** Draws the app's icon, its layers for Android, the splash mark and the browser's small icon from one drawing. */
import { readFileSync, writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

const mark = readFileSync('assets/app/mark.svg', 'utf8').replace(/<\/?svg[^>]*>/g, '');
const ground = `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1">
  <stop offset="0" stop-color="#F797AE"/><stop offset=".55" stop-color="#E0567C"/><stop offset="1" stop-color="#B72A52"/>
</linearGradient></defs><rect width="1024" height="1024" fill="url(#g)"/>`;
const shrunk = (factor) =>
  `<g transform="translate(512 512) scale(${factor}) translate(-512 -512)">${mark}</g>`;
/** Android tints these and looks only at what is see-through, so the face is cut out. */
const stencil = (factor) =>
  `<mask id="m">${shrunk(factor).replaceAll('#CB3A62', '#000').replace('#FFE3B8', '#fff')}</mask>
  <rect width="1024" height="1024" fill="#fff" mask="url(#m)"/>`;

function draw(name, content, width = 1024) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024">${content}</svg>`;
  writeFileSync(
    `assets/app/${name}.png`,
    new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render().asPng(),
  );
}

draw('icon', ground + mark);
draw('icon-ground', ground);
draw('icon-front', shrunk(0.72));
draw('icon-plain', stencil(0.72));
draw('notification', stencil(1.4), 96);
draw(
  'splash',
  `<defs><clipPath id="c"><rect x="112" y="112" width="800" height="800" rx="220"/></clipPath></defs><g clip-path="url(#c)">${ground}${shrunk(0.86)}</g>`,
  512,
);
draw(
  'favicon',
  `<defs><clipPath id="c"><rect width="1024" height="1024" rx="240"/></clipPath></defs><g clip-path="url(#c)">${ground}${mark}</g>`,
  64,
);
