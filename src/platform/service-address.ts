import Constants from 'expo-constants';

/** A development build on a phone finds the service on the computer that serves the app. */
export function serviceAddress(): string {
  const told = process.env.EXPO_PUBLIC_SERVICE_URL;
  if (told && !/localhost|127\.0\.0\.1/.test(told)) return told;
  const port = told?.match(/:(\d+)/)?.[1] ?? '4100';
  const computer = Constants.expoConfig?.hostUri?.split(':')[0];
  return `http://${computer ?? 'localhost'}:${port}`;
}
