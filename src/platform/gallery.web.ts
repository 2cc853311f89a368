/**
 * The browser's gallery is its download folder. A browser journey that wants to see the permission refused stores
 * "refused" under this name.
 */
const ANSWER = 'gallery_permission';

export const mayAddToGallery = () => Promise.resolve(localStorage.getItem(ANSWER) !== 'refused');

export function addToGallery(uri: string): Promise<void> {
  const link = document.createElement('a');
  link.href = uri;
  link.download = 'kivotalk.png';
  link.click();
  return Promise.resolve();
}
