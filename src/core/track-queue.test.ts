/*
 * Runs `TrackReporter` on fake time against a fake `fetch`. Each upload is unpacked into event ids
 * in `uploads`, `answer` decides how the server replies, and `stored` shows what is still kept on
 * the device. The constructor reads the storage and may set a timer, so a test prepares both
 * before it makes a reporter.
 */
import { gunzipSync, strFromU8 } from 'fflate';

import { storage } from '@/platform/storage';

import { TrackReporter, type EventRow } from './track-queue';

jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

const STORED = '@track_queue';
const row = (id: number) => ({ eventId: String(id) }) as EventRow;
/**
 * Both ends are included: `ids(21, 22)` gives '21' and '22'.
 */
const ids = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => String(from + i));

/** What each upload carried, and how the log server answers. */
let uploads: string[][];
let answer: () => Promise<{ ok: boolean }>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  storage.clear();
  uploads = [];
  answer = async () => ({ ok: true });
  global.fetch = jest.fn((_address: string, { body }: { body: Uint8Array }) => {
    const rows = JSON.parse(strFromU8(gunzipSync(body))) as EventRow[];
    // Noted before the answer, so an upload that never gets one is counted too.
    uploads.push(rows.map(({ eventId }) => eventId));
    return answer();
  }) as unknown as typeof fetch;
});

afterEach(() => jest.useRealTimers());

function add(reporter: TrackReporter, from: number, to: number) {
  for (let id = from; id <= to; id++) reporter.enqueue(row(id));
}

/**
 * Rows on their way come first, then those that wait.
 */
const stored = () =>
  (JSON.parse(storage.get(STORED) ?? '[]') as { row: EventRow }[]).map((item) => item.row.eventId);

test('rows travel together ten seconds after the last one', async () => {
  const reporter = new TrackReporter();
  add(reporter, 1, 10);
  await jest.advanceTimersByTimeAsync(9000);
  // These restart the wait with one second left, so the batch leaves at 19 seconds. 19 rows are
  // one short of a full batch.
  add(reporter, 11, 19);
  await jest.advanceTimersByTimeAsync(9999);
  expect(uploads).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(uploads).toEqual([ids(1, 19)]);
  expect(storage.get(STORED)).toBeNull();
});

test('twenty rows go at once; those that come meanwhile wait for the next batch', async () => {
  const reporter = new TrackReporter();
  // Row 20 starts the upload within its own `enqueue`; 21 and 22 find a batch under way and wait
  // for the timer.
  add(reporter, 1, 22);
  await jest.advanceTimersByTimeAsync(0);
  expect(uploads).toEqual([ids(1, 20)]);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(uploads).toEqual([ids(1, 20), ids(21, 22)]);
});

test('a row is sent three times at most', async () => {
  answer = async () => ({ ok: false });
  const reporter = new TrackReporter();
  add(reporter, 1, 2);
  // Sent after 10, 20 and 30 seconds, with `attempt` at 0, 1 and 2; the third failure drops the
  // rows. The remaining time shows that no fourth upload follows.
  await jest.advanceTimersByTimeAsync(120_000);
  expect(uploads).toEqual([ids(1, 2), ids(1, 2), ids(1, 2)]);
  expect(storage.get(STORED)).toBeNull();
});

test('an app that is stopped while it sends repeats the same rows after the next start', async () => {
  // A promise that never settles keeps the batch in flight, as if the app had stopped before the
  // reply.
  answer = () => new Promise(() => {});
  const stopped = new TrackReporter();
  add(stopped, 1, 21);
  expect(stored()).toEqual(ids(1, 21));
  jest.clearAllTimers();

  answer = async () => ({ ok: true });
  uploads = [];
  new TrackReporter();
  await jest.advanceTimersByTimeAsync(1000);
  // Restored rows go after one second, but again 20 at a time, so row 21 waits for another round.
  expect(uploads).toEqual([ids(1, 20)]);
});

// These fail at different steps: one does not parse, three parse to something other than a list,
// and the last is a list whose entries have no row.
test.each(['null', '{}', 'no JSON', '"text"', '[null, 7]'])(
  'a stored queue that reads %s counts as empty',
  async (text) => {
    storage.set(STORED, text);
    const reporter = new TrackReporter();
    add(reporter, 1, 1);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(uploads).toEqual([['1']]);
  },
);

test('without a network the newest 500 rows are kept', async () => {
  answer = () => new Promise(() => {});
  const reporter = new TrackReporter();
  add(reporter, 1, 20); // these are on their way
  // 502 rows for 500 places push out the oldest two, 21 and 22. The 20 in flight do not count
  // towards the limit.
  add(reporter, 21, 522);
  expect(stored().slice(20)).toEqual(ids(23, 522));
});

test('leaving the app sends what waits, but takes no longer than three seconds', async () => {
  answer = () => new Promise(() => {});
  const reporter = new TrackReporter();
  add(reporter, 1, 5);
  const left = jest.fn();
  void reporter.onAppExit().then(left);
  await jest.advanceTimersByTimeAsync(2999);
  expect(uploads).toEqual([ids(1, 5)]);
  expect(left).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(left).toHaveBeenCalled();
  // Giving up the wait does not give up the rows: they stay stored for the next start.
  expect(stored()).toEqual(ids(1, 5));
});
