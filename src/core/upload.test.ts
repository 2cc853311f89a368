/*
 * Checks `uploadApi` with a fake `fetch` that plays two parts. Calls to `/uploadApi` are kept in
 * `uploads` and answered by `answer`; other calls count as reports, are kept in `reports` and
 * fail. A test can therefore see both what the caller gets and what the operators would be told.
 */
import { secrets } from '@/platform/secrets';

import { SUPABASE_STORAGE_KEY } from './storage-keys';
import { uploadApi } from './upload';

jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');
// Turns the file part into a text of its three inputs, so that the form shows which name and type
// were used.
jest.mock('@/platform/files', () => ({
  filePart: async (uri: string, name: string, type: string) => `${uri} as ${name}, ${type}`,
}));

const picture = { uri: 'file:///a' };
const stored = { url: 'https://cdn.example/posts/a.png', fullPath: 'posts/a.png' };
const reply = (status: number, body: unknown) =>
  ({ ok: status < 300, status, json: async () => body }) as unknown as Response;

/** How the upload server answers; every other call is a report to the operators. */
let answer: (request: RequestInit) => Promise<Response>;
let uploads: RequestInit[];
let reports: string[];

beforeEach(() => {
  uploads = [];
  reports = [];
  // Both tokens share the word "hush", so one pattern can find either of them in a report.
  secrets.set(SUPABASE_STORAGE_KEY, JSON.stringify({ access_token: 'hush-1', refresh_token: 'hush-2' }));
  global.fetch = jest.fn((address: string, request: RequestInit) => {
    if (!address.includes('/uploadApi')) {
      reports.push(String(request.body));
      return Promise.reject(new Error('the operators are out'));
    }
    uploads.push(request);
    return answer(request);
  }) as unknown as typeof fetch;
});

test('a picture without a name or type goes as "image.png", with the form writing its own header', async () => {
  answer = async () => reply(200, { data: stored });
  expect(await uploadApi('posts', picture)).toEqual({ data: stored });
  const [{ body, headers }] = uploads as [RequestInit];
  expect((body as FormData).getAll('file')).toEqual(['file:///a as image.png, image/png']);
  expect(headers).toMatchObject({ 'Authorization-Token': 'hush-1' });
  expect(headers).not.toHaveProperty('Content-Type');
});

// The last row is a successful status with an empty `url`: a good status alone does not make an
// upload succeed.
test.each([
  ['no connection', async () => Promise.reject(new Error('Network request failed'))],
  ['a refusal', async () => reply(500, {})],
  ['a reply that names no picture', async () => reply(200, { data: { url: '' } })],
])('%s rejects and is reported once, without secrets', async (_, failing) => {
  answer = failing;
  await expect(uploadApi('posts', picture)).rejects.toThrow();
  expect(reports).toHaveLength(1);
  expect(reports[0]).toContain('图片上传失败');
  // The address of the picture on the device must stay out of the report as well.
  expect(reports[0]).not.toMatch(/hush|file:/);
});

test('a cancelled upload is no failure to report, and sends nothing when it was cancelled before', async () => {
  // Already aborted when handed over. `uploadApi` looks at the signal before it builds the form,
  // so `fetch` is not reached.
  const early = AbortSignal.abort();
  await expect(uploadApi('posts', picture, { signal: early })).rejects.toThrow();
  expect(uploads).toHaveLength(0);

  const late = new AbortController();
  // Aborts while the request runs. The error comes from `fetch`, but the signal is aborted by
  // then, and that is what holds the report back.
  answer = async () => {
    late.abort();
    throw new Error('Aborted');
  };
  await expect(uploadApi('posts', picture, { signal: late.signal })).rejects.toThrow();
  // `reports` is not emptied in between, so this covers both cancelled uploads.
  expect(reports).toHaveLength(0);
});
