import type { View, ViewStyle } from 'react-native';

/** Phones draw about this many pixels for each unit of the layout. */
const DENSITY = 3;

/**
 * A browser hands out no pixels of a page. But it draws an SVG that holds a copy of the element, with all styles,
 * fonts and pictures inside, since such a drawing may load nothing.
 */
export async function captureView(view: View): Promise<string> {
  const element = view as unknown as HTMLElement;
  const { offsetWidth: width, offsetHeight: height } = element;
  const [copy, fonts] = await Promise.all([selfContained(element), fontFaces()]);
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * DENSITY}" height="${height * DENSITY}" ` +
    `viewBox="0 0 ${width} ${height}"><style>${fonts}</style><foreignObject width="100%" height="100%">` +
    `${new XMLSerializer().serializeToString(copy)}</foreignObject></svg>`;
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await picture.decode();

  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  return canvas.toDataURL('image/png');
}

/** A browser blurs the page behind a layer by itself. */
export const captureBackdrop = (_view: View): Promise<string | null> => Promise.resolve(null);
export const blurBehind = { backdropFilter: 'blur(6px)' } as ViewStyle;

async function selfContained(element: Element): Promise<Element> {
  const copy = element.cloneNode() as HTMLElement;
  const look = getComputedStyle(element);
  const styles = Array.from(look, (name) => `${name}:${look.getPropertyValue(name)}`).join(';');
  copy.setAttribute('style', await withPicturesInside(styles));
  if (copy instanceof HTMLImageElement) copy.src = await dataUri(copy.src);
  for (const child of element.childNodes)
    copy.append(child instanceof Element ? await selfContained(child) : child.cloneNode());
  return copy;
}

async function fontFaces(): Promise<string> {
  const rules = Array.from(document.styleSheets).flatMap((sheet) => Array.from(sheet.cssRules));
  const faces = rules.filter((rule) => rule instanceof CSSFontFaceRule);
  return (await Promise.all(faces.map((face) => withPicturesInside(face.cssText)))).join('');
}

async function withPicturesInside(css: string): Promise<string> {
  const parts = css.split(/url\("([^"]+)"\)/);
  return (
    await Promise.all(parts.map(async (part, index) => (index % 2 ? `url("${await dataUri(part)}")` : part)))
  ).join('');
}

async function dataUri(address: string): Promise<string> {
  if (address.startsWith('data:')) return address;
  const content = await (await fetch(address)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(new Error('A part of the picture cannot be read'));
    reader.readAsDataURL(content);
  });
}
