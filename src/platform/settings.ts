/**
 * Every setting of the app, read once. The bundler puts the values in while it builds, which is why each
 * one has to be spelled out in full. All have a local value that works, so a fresh clone needs no `.env`.
 */
import { serviceAddress } from './service-address';

const text = (value: string | undefined, local = '') => (value ?? '').trim() || local;
const list = (value: string | undefined, local: string) =>
  text(value, local)
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);

const service = serviceAddress();

export const settings = {
  /** The backend API. */
  apiHost: text(process.env.EXPO_PUBLIC_API_HOST, service),
  /** The hosted authentication service and its public key. */
  authHost: text(process.env.EXPO_PUBLIC_AUTH_HOST, service),
  authKey: text(process.env.EXPO_PUBLIC_AUTH_KEY, 'local-anonymous-key'),
  socketHost: text(process.env.EXPO_PUBLIC_SOCKET_HOST, service),
  uploadHost: text(process.env.EXPO_PUBLIC_UPLOAD_HOST, service),
  posterHost: text(process.env.EXPO_PUBLIC_POSTER_HOST, service),
  logHost: text(process.env.EXPO_PUBLIC_LOG_HOST, service),
  /** Public web pages: share links, password reset. */
  webHost: text(process.env.EXPO_PUBLIC_WEB_HOST, service),
  /** The invitation to the developers' community server. */
  discoordUrl: text(process.env.EXPO_PUBLIC_DISCOORD_URL, `${service}/en/community`),
  /** The operator, as the privacy policy and the terms name it. */
  companyName: text(process.env.EXPO_PUBLIC_COMPANY_NAME, 'Example Company'),
  companyDomains: list(process.env.EXPO_PUBLIC_COMPANY_DOMAINS, 'example.com'),
  companyEmail: text(process.env.EXPO_PUBLIC_COMPANY_EMAIL, 'support@example.com'),
  companyAddress: text(process.env.EXPO_PUBLIC_COMPANY_ADDRESS, 'Example Street 1, Example City'),
  /** Hosts whose pages may know who the user is and may report back (in-app web pages). */
  trustedHosts: list(process.env.EXPO_PUBLIC_TRUSTED_HOSTS, service.replace(/^https?:\/\/|\/.*$/g, '')),
  /** The fixed value of the "secret" header: 11 characters. */
  clientSecret: text(process.env.EXPO_PUBLIC_CLIENT_SECRET, 'local-value'),
  /** The fixed value that the credit call of a watched advertisement carries: 16 characters. */
  adClaimKey: text(process.env.EXPO_PUBLIC_AD_CLAIM_KEY, 'local-ad-claim-1'),
  /** The operators' chat-bot webhooks: one host, one token for each kind of report. */
  webhookHost: text(process.env.EXPO_PUBLIC_WEBHOOK_HOST, service),
  webhooks: {
    api: text(process.env.EXPO_PUBLIC_WEBHOOK_API, '00000000-0000-4000-8000-000000000001'),
    login: text(process.env.EXPO_PUBLIC_WEBHOOK_LOGIN, '00000000-0000-4000-8000-000000000002'),
    debug: text(process.env.EXPO_PUBLIC_WEBHOOK_DEBUG, '00000000-0000-4000-8000-000000000003'),
    upload: text(process.env.EXPO_PUBLIC_WEBHOOK_UPLOAD, '00000000-0000-4000-8000-000000000004'),
    purchase: text(process.env.EXPO_PUBLIC_WEBHOOK_PURCHASE, '00000000-0000-4000-8000-000000000005'),
    purchaseComplete: text(
      process.env.EXPO_PUBLIC_WEBHOOK_PURCHASE_COMPLETE,
      '00000000-0000-4000-8000-000000000006',
    ),
    purchaseFailed: text(
      process.env.EXPO_PUBLIC_WEBHOOK_PURCHASE_FAILED,
      '00000000-0000-4000-8000-000000000007',
    ),
    purchaseRetry: text(
      process.env.EXPO_PUBLIC_WEBHOOK_PURCHASE_RETRY,
      '00000000-0000-4000-8000-000000000008',
    ),
  },
  /** Vendor services: each is off while its setting is missing. */
  sentryDsn: text(process.env.EXPO_PUBLIC_SENTRY_DSN),
  googleClientId: text(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID),
  /** Browser build only: "Continue With Google" offers the local service's test people. */
  testAccounts: text(process.env.EXPO_PUBLIC_TEST_ACCOUNTS) === '1',
  admobAppId: text(process.env.EXPO_PUBLIC_ADMOB_APP_ID),
  firebaseFile: text(process.env.EXPO_PUBLIC_FIREBASE_FILE),
  /** The app's project at the push service. */
  pushProjectId: text(process.env.EXPO_PUBLIC_PUSH_PROJECT_ID),
};

export type Settings = typeof settings;

const LOCAL_VALUE = /^(local-|0{8}-|Example |(support@)?example\.com$)/;

/** One line for each setting that cannot work as it stands; empty when all is well. */
export function settingProblems(given: Settings): string[] {
  const problems: string[] = [];
  for (const [name, value] of Object.entries(given)) {
    if (name.endsWith('Host') && !/^https?:\/\/[^/\s]+$/.test(String(value)))
      problems.push(`${name}: "${String(value)}" is no address such as https://api.example.com`);
  }
  if (given.clientSecret.length !== 11) problems.push('clientSecret: has to have 11 characters');
  if (given.adClaimKey.length !== 16) problems.push('adClaimKey: has to have 16 characters');
  // A build for a real backend that keeps a local value fails quietly: reports and events would simply go nowhere.
  if (given.apiHost !== service)
    for (const [name, value] of Object.entries({ ...given, ...given.webhooks }))
      if (`${String(value)}/`.startsWith(`${service}/`) || LOCAL_VALUE.test(String(value)))
        problems.push(`${name in given ? name : `webhooks.${name}`}: is missing`);
  return problems;
}

export { version as APP_VERSION } from '../../package.json';
export const PLATFORM = 'android';
