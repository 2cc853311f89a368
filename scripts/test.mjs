/** `npm test`: types, lint, unit tests, then the browser journeys. Ends in one line with the count. */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';

import { findChromium } from './chromium.mjs';
import { installPackages } from './packages.mjs';
import { exportApp, run } from './run.mjs';

// Runs ahead of findChromium and the runners, so that the packages they start from are in place.
installPackages();
const chromium = findChromium();
const count = { passed: 0, failed: 0 };

/**
 * `running` is already under way when it gets here, so checks passed to Promise.all overlap, and
 * each time includes waiting for the others. An exit code other than 0 prints the collected output
 * and counts as one failure, however many errors the tool found.
 */
async function check(name, running) {
  const started = Date.now();
  const { code, output } = await running;
  const took = `${Math.round((Date.now() - started) / 1000)} s`;
  console.log(code ? `✗ ${name} (${took})\n${output}` : `✓ ${name} (${took})`);
  count[code ? 'failed' : 'passed']++;
  return code === 0;
}

/** The runners' own reports; a run that left none has failed as a whole. */
function add(report, read) {
  // A report that is missing or is not valid JSON throws here and adds one failure, so a runner
  // that crashed cannot end in a green count.
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(report, 'utf8')));
    count.passed += passed;
    count.failed += failed;
  } catch {
    count.failed++;
  }
}

/** File and title of the journeys that failed at first and passed when tried again. */
function secondTries({ suites = [], specs = [] }) {
  // Looks at the specs of this suite, then goes down into the nested suites; the defaults let a
  // suite without either list pass.
  const flaky = specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky'));
  return [
    ...flaky.map(({ file, line, title }) => `${file}:${line} ${title}`),
    ...suites.flatMap(secondTries),
  ];
}

const REPORTS = { unit: 'test-results/unit.json', journeys: 'test-results/journeys.json' };
// Last time's reports must go first, or `add` would count them for a runner that wrote none.
rmSync('test-results', { recursive: true, force: true });
mkdirSync('test-results');

/**
 * Only the fourth result is kept, because the journeys need the build.
 */
const [, , , isExported] = await Promise.all([
  check('types', run('tsc', ['--noEmit', '-p', '.'], { quiet: true })),
  check('lint', run('eslint', ['.', '--max-warnings', '0'], { quiet: true })),
  check('format', run('prettier', ['--check', '.', '--log-level', 'warn'], { quiet: true })),
  check('browser build', exportApp('web', 'dist/web', { EXPO_PUBLIC_TEST_ACCOUNTS: '1' })),
]);

await run('jest', ['--json', '--outputFile', REPORTS.unit]);
// A test file that could not even load has no failed tests, so such suites are added to the
// failures.
add(REPORTS.unit, (report) => ({
  passed: report.numPassedTests,
  failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
}));

// Without a build the journeys are skipped; the failed build is in the count already, so the exit
// code is still 1.
if (isExported) {
  await run('playwright', ['test'], {
    env: { ...(chromium && { CHROMIUM: chromium }), PLAYWRIGHT_JSON_OUTPUT_FILE: REPORTS.journeys },
  });
  add(REPORTS.journeys, (report) => {
    for (const journey of secondTries(report)) console.log(`! passed only at the second try: ${journey}`);
    const { expected, flaky, unexpected } = report.stats;
    // With 40 expected, 2 flaky and 1 unexpected this gives 42 passed and 1 failed.
    return { passed: expected + flaky, failed: unexpected };
  });
}

console.log(`${count.passed} passed, ${count.failed} failed`);
process.exitCode = count.failed ? 1 : 0;
