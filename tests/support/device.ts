import type { Page, WebSocketRoute } from '@playwright/test';

/** Everything that the app keeps on the device. */
export const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);

/** The tokens of whoever is signed in. */
export const storedSession = async (page: Page): Promise<{ access_token: string; refresh_token: string }> =>
  JSON.parse((await stored(page)).SUPABASE_STORAGE_KEY!);

/** The app's record of whoever is signed in. */
export const userOf = async (page: Page) => JSON.parse((await stored(page)).kivotalk_user_infos ?? 'null');

/**
 * A switch for the connection that brings news; being offline leaves an open one alone. To be made before the app starts.
 * Attempts during the outage wait for its end: closed at once, they would be given up only after a long time limit.
 */
export async function newsSwitch(page: Page) {
  let isOn = true;
  const sockets: WebSocketRoute[] = [];
  await page.routeWebSocket(/\/socket\//, (socket) => {
    sockets.push(socket);
    if (isOn) socket.connectToServer();
  });
  return async (on: boolean) => {
    isOn = on;
    if (on) for (const socket of sockets) socket.connectToServer();
    else await Promise.all(sockets.splice(0).map((socket) => socket.close()));
  };
}

const becomes = (visibility: string) => (page: Page) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

/** Events wait for company; when the app is left they go at once. */
export const leaveForeground = becomes('hidden');
export const enterForeground = becomes('visible');
