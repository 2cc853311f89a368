/** The browser build keeps downloads only while the page is open. */
const cache = new Map<string, string>();

export const cachedFile = (name: string): string | null => cache.get(name) ?? null;

export async function downloadFile(address: string, name: string, timeout: number): Promise<string> {
  const reply = await fetch(address, { signal: AbortSignal.timeout(timeout) });
  // `fetch` resolves on a 404 too; without this check the error page would be kept as the file.
  if (!reply.ok) throw new Error(`HTTP status ${reply.status}`);
  const uri = URL.createObjectURL(await reply.blob());
  // Reached only once the whole body is here, so a failed download leaves an earlier entry
  // untouched.
  cache.set(name, uri);
  return uri;
}

export async function filePart(uri: string, name: string, type: string): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
