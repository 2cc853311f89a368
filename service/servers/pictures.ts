import { renderAsync, Resvg } from '@resvg/resvg-js';

/** Decoded, each takes four bytes of memory, however small the file is. */
export const MOST_PIXELS = 50_000_000;
/** Of a preview. */
const LONGEST_SIDE = 640;

const NO_FONTS = { font: { loadSystemFonts: false } };

/** A picture is what its first bytes say, whatever it is called. */
export function pictureType(bytes: Buffer): string | undefined {
  const start = bytes.toString('latin1', 0, 12);
  if (start.startsWith('\x89PNG\r\n\x1a\n')) return 'png';
  if (start.startsWith('\xff\xd8\xff')) return 'jpg';
  if (/^GIF8[79]a/.test(start)) return 'gif';
  if (/^RIFF.{4}WEBP/s.test(start)) return 'webp';
  if (/^.{4}ftyp(heic|heix|mif1|avif)/s.test(start)) return 'heic';
  return undefined;
}

/** The drawing library finds the type out by itself. */
const addressOf = (bytes: Buffer) => `data:;base64,${bytes.toString('base64')}`;

/** What the head of the file says: nothing is decoded for it. Nothing for WebP and HEIC, which are not drawn here. */
function sizeOf(bytes: Buffer) {
  const image = `<image href="${addressOf(bytes.subarray(0, 1_000_000))}"/>`;
  return new Resvg(`<svg xmlns="http://www.w3.org/2000/svg">${image}</svg>`, NO_FONTS).getBBox();
}

export function hasTooManyPixels(bytes: Buffer) {
  const { width, height } = sizeOf(bytes) ?? { width: 0, height: 0 };
  return width * height > MOST_PIXELS;
}

/**
 * The address of a small copy, for a drawing. In full size, all pictures of a drawing would be in memory at once.
 * Nothing for one that cannot be drawn.
 */
export async function preview(bytes: Buffer): Promise<string | undefined> {
  const size = sizeOf(bytes);
  if (!size || hasTooManyPixels(bytes)) return undefined;
  const scale = Math.min(1, LONGEST_SIDE / Math.max(size.width, size.height));
  const box = `width="${Math.ceil(size.width * scale)}" height="${Math.ceil(size.height * scale)}"`;
  const image = `<image ${box} href="${addressOf(bytes)}"/>`;
  return addressOf(
    (await renderAsync(`<svg xmlns="http://www.w3.org/2000/svg" ${box}>${image}</svg>`, NO_FONTS)).asPng(),
  );
}
