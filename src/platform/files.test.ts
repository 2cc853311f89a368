/*
 * Runs one download that breaks off and one that succeeds against a faked transfer, looking at
 * what each leaves in the cache.
 */
import { File, Paths } from 'expo-file-system';

import { cachedFile, downloadFile } from './files';

test('a download has its name only when it is whole', async () => {
  const arrives = (isWhole: boolean) =>
    jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (_address, target) => {
      // Written before the failure, so the broken run leaves a partial file that `downloadFile`
      // has to delete.
      (target as File).write('the first bytes');
      if (!isWhole) throw new Error('The connection was lost');
      return target as File;
    });
  const download = () => downloadFile('https://cdn.example/a.png', 'a.png', 1000);

  arrives(false);
  await expect(download()).rejects.toThrow('lost');
  expect(Paths.cache.list()).toEqual([]);

  arrives(true);
  const uri = await download();
  expect(uri).toMatch(/\/a\.png$/);
  expect(cachedFile('a.png')).toBe(uri);
});
