/**
 * Synchronous store of texts by key, where null means absent.
 */
export interface TextStore {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(...keys: string[]): void;
  keys(): string[];
  clear(): void;
}
