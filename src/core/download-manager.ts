import { cachedFile, downloadFile } from '@/platform/files';
import { addToGallery, mayAddToGallery } from '@/platform/gallery';
import { logFailure } from '@/platform/log';

interface DownloadOptions {
  /** Take the file downloaded earlier under the same name. */
  cacheFirst?: boolean;
  saveToGallery?: boolean;
  timeout?: number;
}

/** For pictures that the app saves or shares. */
export const downloadManager = {
  /** The last part of the address, cut down to what is safe as the name of a file. */
  getFilename(address: string): string {
    const last = address.split('?')[0]?.split('/').at(-1) ?? '';
    const name = last.replace(/[^\w.-]/g, '');
    if (/^\.*$/.test(name)) throw new Error('The address names no file');
    return name.includes('.') ? name : `${name}.jpg`;
  },

  getCachedImage: (address: string) => cachedFile(downloadManager.getFilename(address)),

  /** Gives the local address, and whether the picture is in the photo library now. Throws when it cannot be had. */
  async download(
    address: string,
    { cacheFirst = true, saveToGallery = false, timeout = 15_000 }: DownloadOptions = {},
  ): Promise<{ uri: string; saved: boolean }> {
    try {
      const name = downloadManager.getFilename(address);
      const uri = (cacheFirst && cachedFile(name)) || (await downloadFile(address, name, timeout));
      return { uri, saved: saveToGallery && (await downloadManager.saveToGallery(uri)) };
    } catch (error) {
      logFailure('Download failed', error);
      throw error;
    }
  },

  /** False when the user refuses or the system fails. */
  async saveToGallery(uri: string): Promise<boolean> {
    try {
      if (!(await mayAddToGallery())) return false;
      await addToGallery(uri);
      return true;
    } catch (error) {
      logFailure('Not saved to the gallery', error);
      return false;
    }
  },
};
