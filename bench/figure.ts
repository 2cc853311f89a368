import { test } from '@playwright/test';

export interface Figure {
  name: string;
  value: number;
  unit: 'ms' | 'MB' | '';
  /** The same figure of the empty app, or of an earlier moment. */
  against?: number;
  target?: number;
}

export const report = (figure: Figure) => test.info().attach('figure', { body: JSON.stringify(figure) });

/** The middle one of seven, so that a run that something disturbed does not count. */
export async function median(measure: (run: number) => Promise<number>) {
  const values: number[] = [];
  for (let run = 0; run < 7; run++) values.push(await measure(run));
  return values.sort((a, b) => a - b)[3]!;
}
