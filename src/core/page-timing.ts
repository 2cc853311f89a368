import { afterInteractions } from '@/platform/after-interactions';

import { track, type EventParams } from './analytics';
import { PAGE_DATA_READY, PAGE_LOAD_TIME, PAGE_TTI, PAGE_TTR } from './event-names';

const LOAD_START = 'page_load_start';
const LOAD_END = 'page_load_end';
const RENDER_START = 'page_ttr_start';

/** The platform's own user timing, so that a profiler shows the marks as well; old systems have none. */
const timing = typeof performance?.measure === 'function' ? performance : undefined;
const source = timing ? 'performance' : 'date';
const now = () => timing?.now() ?? Date.now();

function mark(name: string, detail?: object) {
  try {
    // Only the newest mark of a name counts, and the app may run for days.
    timing?.clearMarks(name);
    timing?.mark(name, { detail });
  } catch {
    // A mark that is missing costs one timing, not the screen.
  }
}

/** Whole milliseconds, or nothing when one of the marks was never set. */
function between(measure: string, start: string, end: string): number | undefined {
  try {
    const duration = timing?.measure(measure, start, end).duration;
    timing?.clearMeasures(measure);
    return duration === undefined ? undefined : Math.max(0, Math.round(duration));
  } catch {
    return undefined;
  }
}

const ended = new Set<string>();

/** These timings tell of the start of the app, so each is sent once in its run. */
function endOnce(metric: string, start: string, end: string, detail: EventParams) {
  if (ended.has(metric)) return;
  ended.add(metric);
  mark(end, detail);
  const duration = between(metric, start, end);
  timing?.clearMarks(end);
  if (duration === undefined) return;
  void track(metric, { metric_name: metric, duration_ms: duration, perf_source: source, ...detail });
}

export const markRenderStart = () => mark(RENDER_START);

const firstScreen = {
  /** For the outer view of the first screen. */
  onLayout: () => endOnce(PAGE_TTR, RENDER_START, 'page_ttr_end', { comment: 'first_screen_layout' }),
  /** Counts from the end of a page's load, so call `markPageLoadEnd` before. */
  markTTIEnd: (extra?: EventParams) =>
    afterInteractions(() => {
      endOnce(PAGE_TTI, LOAD_END, 'page_tti_end', { comment: 'first_screen_after_interactions', ...extra });
      timing?.clearMarks(LOAD_END);
    }),
  markDataReady: (extra: EventParams = {}) =>
    endOnce(PAGE_DATA_READY, RENDER_START, 'page_data_ready', extra),
};

export const useFirstScreenTrack = () => firstScreen;

let pageStart: number | undefined;

/** All pages share one start: the page opened last is the one that is measured. */
export function markPageLoadStart(pageName: string) {
  pageStart = now();
  mark(LOAD_START, { pageName });
}

export function markPageLoadEnd(pageName: string, extra: EventParams = {}) {
  mark(LOAD_END, { pageName, ...extra });
  const sinceStart = pageStart === undefined ? 0 : Math.max(0, Math.round(now() - pageStart));
  void track(PAGE_LOAD_TIME, {
    metric_name: PAGE_LOAD_TIME,
    pagename: pageName,
    page_load_ms: between(PAGE_LOAD_TIME, LOAD_START, LOAD_END) ?? sinceStart,
    perf_source: source,
    ...extra,
  });
}
