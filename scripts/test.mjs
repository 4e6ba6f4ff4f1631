// Checks everything, or only the parts that are named: npm test -- types unit
import { cpSync, existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { gzipSync } from 'node:zlib';

import { bundle, end, offline, prepare, prepareChromium, root, run, testBuild } from './tools.mjs';

/**
 * Totals over all parts: runTests adds the numbers of a test report, and check adds one for a part
 * that fails without counted failures.
 */
const count = { passed: 0, failed: 0, skipped: 0 };

const parts = {
  types: () => run('tsc', ['--noEmit']),
  lint: () => run('eslint', ['.', '--max-warnings', '0']),
  format: () => run('prettier', ['--check', '.']),
  unit: () =>
    runTests(
      'jest',
      ['--silent', '--maxWorkers=4', '--json', '--outputFile=test-results/unit.json'],
      'unit',
      (result) => ({
        passed: result.numPassedTests,
        // A file that can't be loaded has no tests to count.
        failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
        skipped: result.numPendingTests + result.numTodoTests,
      }),
    ),
  web: makeWebApp,
  android: () => bundle('android', 'dist/android'),
  native: makeNativeProject,
  // A journey that failed at first and passed on a retry is flaky for Playwright, and it counts as
  // passed here.
  journeys: () =>
    runTests('playwright', ['test'], 'journeys', ({ stats }) => ({
      passed: stats.expected + stats.flaky,
      failed: stats.unexpected,
      skipped: stats.skipped,
    })),
};

/**
 * Takes the numbers from the JSON report that the tool writes, not from what it prints. read turns
 * the report into the three keys of count. The environment variable tells Playwright where to
 * write, while Jest gets the same path from its own arguments.
 */
async function runTests(command, args, name, read) {
  const file = join(root, `test-results/${name}.json`);
  // A report left from an earlier run would otherwise be counted when this run stops before
  // writing its own.
  rmSync(file, { force: true });
  const result = await run(command, args, { env: { PLAYWRIGHT_JSON_OUTPUT_FILE: file } });
  // Without a report nothing is known to have been tested, so even an exit code of 0 becomes 1. As
  // found is then missing, check counts the part as one failure.
  if (!existsSync(file)) return { ...result, code: result.code || 1 };
  const found = read(JSON.parse(readFileSync(file, 'utf8')));
  for (const key of Object.keys(count)) count[key] += found[key];
  return { ...result, found };
}

const START_LIMIT_KB = 700;

/** The web app, whose start must stay light however many screens there are. */
async function makeWebApp() {
  const result = await bundle('web', 'dist/web', { env: testBuild });
  if (result.code !== 0) return result;
  const page = readFileSync(join(root, 'dist/web/index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="(\/_expo\/[^"]+)"/g)].map(([, path]) => path);
  // Sizes are in units of 1000 bytes after gzip and are rounded only once summed: 700.4 becomes
  // 700 and passes, 700.5 becomes 701 and fails.
  const sizes = scripts.map((path) => gzipSync(readFileSync(join(root, 'dist/web', path))).length / 1000);
  const size = Math.round(sizes.reduce((sum, one) => sum + one, 0));
  if (size <= START_LIMIT_KB) return result;
  const output = `Every start loads ${size} kB of packed code, more than ${START_LIMIT_KB}. src/web-start/rest.ts says what can come later.`;
  return { code: 1, output };
}

/** In a copy, since this leaves a project behind and may edit package.json. */
async function makeNativeProject() {
  const copy = mkdtempSync(join(tmpdir(), 'bramvelt-native-'));
  // These are compared with the whole path relative to the root, so only the top-level folders are
  // left out: a folder named public deeper down is still copied.
  const left = ['node_modules', '.git', '.expo', '.bench', 'android', 'dist', 'test-results', 'public'];
  try {
    cpSync(root, copy, { recursive: true, filter: (path) => !left.includes(relative(root, path)) });
    // Linked, not copied, so that the packages resolve from the copy. The removal below takes away
    // the link, not the folder behind it.
    symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'));
    const result = await run('expo', ['prebuild', '--platform', 'android', '--no-install'], {
      cwd: copy,
      env: { ...offline, CI: '1' },
    });
    // An exit code of 0 isn't enough: the Android manifest must exist too.
    const isMade = existsSync(join(copy, 'android/app/src/main/AndroidManifest.xml'));
    return { ...result, code: result.code || (isMade ? 0 : 1) };
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}

async function check(name) {
  const began = Date.now();
  const { code, output, found } = await parts[name]();
  const seconds = `${Math.round((Date.now() - began) / 1000)} s`;
  const tests = found ? `, ${found.passed} passed, ${found.failed} failed` : '';
  if (code !== 0) {
    // With 3 failed tests, runTests has already added 3. A type error or a crashed test tool has
    // added nothing, so it counts as 1.
    if (!found?.failed) count.failed += 1;
    console.log(`\n${output}`);
  }
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds}${tests})`);
  return code === 0;
}

const chosen = process.argv.slice(2);
const unknown = chosen.filter((name) => !(name in parts));
if (unknown.length > 0) {
  console.error(`There is no part "${unknown[0]}". The parts are ${Object.keys(parts).join(', ')}.`);
  process.exit(1);
}
/**
 * The order comes from parts and not from the command line, and a name given twice runs once.
 */
const names = Object.keys(parts).filter((name) => chosen.length === 0 || chosen.includes(name));
const hasJourneys = names.includes('journeys');

await Promise.all([prepare(), hasJourneys ? prepareChromium() : null]);
mkdirSync(join(root, 'test-results'), { recursive: true });
// Builds come after the unit tests, and journeys last: on a busy machine, tests miss their deadlines.
const results = [];
// A group starts when the one before it has finished, and its own parts run side by side. A
// failure doesn't stop the later groups.
for (const group of [['types', 'lint', 'format', 'unit'], ['web', 'android', 'native'], ['journeys']])
  results.push(...(await Promise.all(group.filter((name) => names.includes(name)).map(check))));

console.log(`\n${count.passed} passed, ${count.failed} failed`);
await end(results.every(Boolean) ? 0 : 1);
