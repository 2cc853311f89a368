/** A browser's back button belongs to the browser. */
export function onSystemBack(_handler: () => boolean): () => void {
  return () => {};
}
