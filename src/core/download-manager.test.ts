/*
 * Exercises naming, caching and gallery saving with both platform modules replaced, so no network
 * or photo library is touched.
 */
import { addToGallery, mayAddToGallery } from '@/platform/gallery';

import { downloadManager } from './download-manager';

// Jest hoists these mocks above the imports, so `downloadManager` receives the fakes.
jest.mock('@/platform/gallery', () => ({ addToGallery: jest.fn(), mayAddToGallery: jest.fn() }));
jest.mock('@/platform/files', () => {
  // Lives inside the factory because a hoisted factory cannot rely on outer variables. Its entries
  // persist between calls.
  const files = new Map<string, string>();
  return {
    cachedFile: (name: string) => files.get(name) ?? null,
    downloadFile: async (address: string, name: string) => {
      if (address.includes('gone')) throw new Error('HTTP status 404');
      return files.set(name, `file:///cache/${name}`).get(name);
    },
  };
});

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));

// The query is cut before the split at slashes; otherwise the first case would yield "y.gif".
test.each([
  ['https://cdn.example/a/poster-1_2.png?token=x/y.gif', 'poster-1_2.png'],
  ['https://cdn.example/a/poster', 'poster.jpg'],
  ['https://cdn.example/a/..%2F..%2Fsecret.png', '..2F..2Fsecret.png'],
  ['https://cdn.example/a/my photo\\x.png', 'myphotox.png'],
])('%s is kept as %s', (address, name) => {
  expect(downloadManager.getFilename(address)).toBe(name);
});

// These leave an empty name, ".." or ".", which would denote a folder.
test.each(['https://cdn.example/a/', 'https://cdn.example/a/..', 'https://cdn.example/a/.?x=1'])(
  '%s names no file',
  (address) => {
    expect(() => downloadManager.getFilename(address)).toThrow();
  },
);

// The first save downloads the file; the later ones find it in the map and still try the gallery.
test('the caller learns whether the picture reached the gallery, also when it was in the cache', async () => {
  const save = () => downloadManager.download('https://cdn.example/a.png', { saveToGallery: true });
  const uri = 'file:///cache/a.png';

  jest.mocked(mayAddToGallery).mockResolvedValue(false);
  expect(await save()).toEqual({ uri, saved: false });
  jest.mocked(mayAddToGallery).mockResolvedValue(true);
  expect(await save()).toEqual({ uri, saved: true });
  expect(addToGallery).toHaveBeenCalledWith(uri);
  // A gallery error costs only the `saved` flag: the local address is still returned.
  jest.mocked(addToGallery).mockRejectedValue(new Error('disk full'));
  expect(await save()).toEqual({ uri, saved: false });
});

test('a failed download is passed on', async () => {
  await expect(downloadManager.download('https://cdn.example/gone.png')).rejects.toThrow('404');
});
