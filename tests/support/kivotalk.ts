import { test as base, type Page } from '@playwright/test';

import { doorOf, launchService, signIn, type Door, type Person } from './service';

export type { Door };

export interface Kivotalk {
  door: Door;
  /** Makes a person who needs no onboarding and signs them in, as after a restart of the app. */
  signedIn: (fields?: { email?: string; [field: string]: unknown }) => Promise<Person>;
}

export const test = base.extend<Kivotalk, { address: string }>({
  address: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, provide) => {
      const service = await launchService({ STATIC_DIR: process.env.STATIC_DIR ?? 'dist/web' });
      await provide(service.address);
      await service.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ address }, provide) => provide(address),
  door: async ({ address }, provide) => {
    const door = doorOf(address);
    await door('reset');
    await provide(door);
  },
  // Asks for `door` so that the service is reset first.
  signedIn: async ({ page, door: _, address }, provide) => {
    await provide(async ({ email = 'ann@example.com', ...fields } = {}) => {
      const person = await signIn(address, email, fields);
      await keep(page, person.onDevice);
      return person;
    });
  },
});

/** Puts texts into the device store before the app starts for the first time. */
export async function keep(page: Page, texts: Record<string, string>) {
  await page.addInitScript((entries) => {
    // The script also runs in the app's sandboxed frames, which have no storage.
    if (window !== window.top) return;
    const mark = `prepared ${Object.keys(entries).join()}`;
    if (sessionStorage.getItem(mark)) return;
    sessionStorage.setItem(mark, '1');
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, texts);
}

export { expect } from '@playwright/test';
