import { File, Paths } from 'expo-file-system';

/** The local address of a file in the app's cache, or null. */
export function cachedFile(name: string): string | null {
  const file = new File(Paths.cache, name);
  return file.exists ? file.uri : null;
}

/**
 * Brings a file into the cache. It gets its name only when it is whole: half a picture left by a lost connection
 * would otherwise be taken for the picture ever after.
 */
export async function downloadFile(address: string, name: string, timeout: number): Promise<string> {
  const part = new File(Paths.cache, `${name}.${Date.now()}.part`);
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), timeout);
  try {
    await File.downloadFileAsync(address, part, { signal: stop.signal });
    await part.move(new File(Paths.cache, name), { overwrite: true });
    return part.uri;
  } catch (error) {
    if (part.exists) part.delete();
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

/** A local file as a part of an upload. The system's `fetch` reads it while it sends. */
export const filePart = (uri: string, name: string, type: string): Promise<Blob> =>
  Promise.resolve({ name, type, bytes: () => new File(uri).bytes() } as unknown as Blob);
