/*
 * Turns the figures that tests attach as JSON into a table on the terminal, one line as each test
 * ends. A test with an error gets its message printed first, and the figures it attached before
 * failing still follow.
 */
import type { Reporter, TestCase, TestResult } from '@playwright/test/reporter';

import type { Figure } from './figure';

/**
 * 12.3456 with 'ms' becomes "12.35 ms", and a count of 3 without a unit stays "3".
 */
const shown = (value: number | undefined, unit: string) =>
  value === undefined ? '' : `${Number(value.toFixed(2))} ${unit}`.trim();

const line = ([name, ...cells]: string[]) =>
  console.log(name!.padEnd(52) + cells.map((cell) => cell.padStart(13)).join(''));

/** Prints each figure beside its target. The ratio is to the figure that it is held against, else to the target. */
export default class Table implements Reporter {
  onBegin() {
    line(['', 'figure', 'against', 'target', 'ratio']);
  }

  onTestEnd({ title }: TestCase, { attachments, error }: TestResult) {
    if (error) console.log(`${title}: not measured\n${error.message}`);
    for (const { body } of attachments.filter(({ name }) => name === 'figure')) {
      const { name, value, unit, against, target } = JSON.parse(String(body)) as Figure;
      // 120 against a target of 100 gives 1.20 and is marked as missed; with nothing to compare,
      // the ratio is 1.00.
      const ratio = value / (against ?? target ?? value);
      const isMissed = target !== undefined && value > target;
      const cells = [value, against, target].map((cell) => shown(cell, unit));
      line([name, ...cells, ratio.toFixed(2), isMissed ? 'MISSED' : '']);
    }
  }
}
