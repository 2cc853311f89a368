/**
 * The exported build talks to the address it was loaded from, so that several copies can run side by side.
 * The development server's build is told the address by a setting.
 */
export function serviceAddress(): string {
  return process.env.EXPO_PUBLIC_SERVICE_URL || globalThis.location?.origin || 'http://localhost:4100';
}
