import { gzipSync, strToU8 } from 'fflate';

import { logFailure } from '@/platform/log';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';

import { createDefaultHeaders } from './headers';
import { sleep } from './timing';

/** One event as the log server reads it. */
export interface EventRow {
  eventTime: string;
  eventId: string;
  userId: string;
  eventName: string;
  platform: string;
  regionCode: string;
  appVersion: string;
  eventParam: Record<string, unknown>;
}

interface TrackQueueItem {
  row: EventRow;
  /** How often sending it has failed. */
  attempt: number;
}

const STORED = '@track_queue';
const BATCH_SIZE = 20;
const MAX_RETRY = 2;
const MAX_QUEUE_SIZE = 500;
/** Counted from the last of a run of events, so that a run travels together. */
const FLUSH_MS = 10_000;
const FLUSH_RESTORED_MS = 1000;
/** The system may stop the app soon after it has left the foreground. */
const EXIT_MS = 3000;

function restored(): TrackQueueItem[] {
  try {
    const stored: unknown = JSON.parse(storage.get(STORED) ?? '[]');
    const items = Array.isArray(stored) ? (stored as (TrackQueueItem | null)[]) : [];
    // One entry without a row would stop every upload from then on.
    return items.filter((item): item is TrackQueueItem => Boolean(item?.row)).slice(-MAX_QUEUE_SIZE);
  } catch (error) {
    logFailure('Stored events', error);
    return [];
  }
}

/**
 * Goes round `request` on purpose: a refused row must neither sign the user out nor make a report, and rows are
 * sent again anyway.
 */
async function triggerEventApiV2(rows: EventRow[]) {
  const reply = await fetch(`${settings.logHost}/create_tracking_event_async`, {
    method: 'POST',
    headers: {
      ...createDefaultHeaders(),
      'Content-Type': 'application/octet-stream',
      'X-Compression-Type': 'gzip',
    },
    body: gzipSync(strToU8(JSON.stringify(rows))) as BodyInit,
  });
  if (!reply.ok) throw new Error(`HTTP status ${reply.status}`);
}

/** Keeps what is to be told to the log server, over restarts too, and sends it in batches. */
export class TrackReporter {
  private queue = restored();
  /** Kept on the device until the answer is there: an app stopped meanwhile sends them again, under the same ids. */
  private inFlight: TrackQueueItem[] = [];
  private flushTimer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    if (this.queue.length) this.scheduleFlush(FLUSH_RESTORED_MS);
  }

  enqueue(row: EventRow, attempt = 0) {
    this.append({ row, attempt });
    this.saveQueue();
    if (this.queue.length >= BATCH_SIZE) void this.flush();
    else this.scheduleFlush();
  }

  async sendImmediate(row: EventRow) {
    await triggerEventApiV2([row]).catch(() => this.enqueue(row, 1));
  }

  /** One batch at a time. */
  async flush() {
    if (this.inFlight.length || !this.queue.length) return;
    const batch = (this.inFlight = this.queue.splice(0, BATCH_SIZE));
    const sent = await triggerEventApiV2(batch.map(({ row }) => row)).then(
      () => true,
      (error) => {
        logFailure('Events not sent', error);
        return false;
      },
    );
    if (this.inFlight !== batch) return; // cleared meanwhile
    this.inFlight = [];
    if (!sent) batch.forEach((item) => this.retryItem(item));
    this.saveQueue();
    if (this.queue.length) this.scheduleFlush();
  }

  /** The app leaves the foreground: one last try, for which the caller need not wait long. */
  async onAppExit() {
    clearTimeout(this.flushTimer);
    await Promise.race([this.flush(), sleep(EXIT_MS)]);
  }

  /** Forgets what has not been sent yet: the account it speaks of is gone. */
  clearQueue() {
    clearTimeout(this.flushTimer);
    this.queue = [];
    this.inFlight = [];
    this.saveQueue();
  }

  private retryItem({ row, attempt }: TrackQueueItem) {
    if (attempt < MAX_RETRY) this.append({ row, attempt: attempt + 1 });
  }

  private append(item: TrackQueueItem) {
    if (this.queue.length >= MAX_QUEUE_SIZE) this.queue.shift();
    this.queue.push(item);
  }

  private saveQueue() {
    const all = [...this.inFlight, ...this.queue];
    if (all.length) storage.set(STORED, JSON.stringify(all));
    else storage.remove(STORED);
  }

  private scheduleFlush(delay = FLUSH_MS) {
    clearTimeout(this.flushTimer);
    this.flushTimer = setTimeout(() => void this.flush(), delay);
  }
}
