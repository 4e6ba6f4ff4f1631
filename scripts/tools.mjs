// What the other scripts share. They run before anything is installed, so this needs nothing but Node.js.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { findChromium, findOnPath } from './chromium.js';

export const root = fileURLToPath(new URL('..', import.meta.url));

const running = new Set();
export let isEnding = false;

/** Starts a program of node_modules/.bin, or another one of this machine. It ends when this process does. */
export function start(command, args, { env, ...options } = {}) {
  const own = join(root, 'node_modules/.bin', command);
  // A group of its own, so that its helpers can be ended with it.
  const child = spawn(existsSync(own) ? own : command, args, {
    cwd: root,
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: true,
    ...options,
    env: { ...process.env, ...env },
  });
  running.add(child);
  child.ended = new Promise((resolve) => {
    child.once('error', (error) => {
      running.delete(child);
      resolve({ code: 1, error });
    });
    child.once('exit', (code) => {
      running.delete(child);
      resolve({ code: code ?? 1 });
    });
  });
  return child;
}

/** Runs a program to its end and keeps what it prints. */
export async function run(command, args, options) {
  const child = start(command, args, options);
  let output = '';
  child.stdout?.on('data', (chunk) => (output += chunk));
  child.stderr?.on('data', (chunk) => (output += chunk));
  const closed = new Promise((resolve) => child.once('close', resolve));
  const { code, error } = await child.ended;
  if (!error) await closed;
  return { code, output: error ? error.message : output };
}

function signalGroup(child, signal) {
  try {
    process.kill(-child.pid, signal);
  } catch {
    // It ended by itself.
  }
}

/** Ends everything that was started here, then this process. */
export async function end(code) {
  if (isEnding) return;
  isEnding = true;
  const children = [...running];
  for (const child of children) signalGroup(child, 'SIGTERM');
  await Promise.race([
    Promise.all(children.map((child) => child.ended)),
    new Promise((resolve) => setTimeout(resolve, 5000)),
  ]);
  // A group can outlive its first process.
  for (const child of children) signalGroup(child, 'SIGKILL');
  process.exit(code);
}

process.on('SIGINT', () => end(130));
process.on('SIGTERM', () => end(143));
process.on('SIGHUP', () => end(129));
process.on('exit', () => running.forEach((child) => signalGroup(child, 'SIGTERM')));

/** Whether node_modules holds what package-lock.json asks for. */
function isInstalled() {
  const read = (path) => JSON.parse(readFileSync(join(root, path), 'utf8')).packages;
  if (!existsSync(join(root, 'node_modules/.package-lock.json'))) return false;
  const installed = read('node_modules/.package-lock.json');
  return Object.entries(read('package-lock.json')).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
}

async function must(what, command, args) {
  const { code, output } = await run(command, args);
  if (code === 0) return;
  console.error(`${output}\n${what} failed.`);
  await end(1);
}

const isOlder = (path, source) =>
  !existsSync(join(root, path)) || statSync(join(root, path)).mtimeMs < statSync(join(root, source)).mtimeMs;

/** Installs the packages and makes the files that aren't kept in the repository. */
export async function prepare() {
  let isNew = false;
  if (!isInstalled()) {
    console.log('Installing packages. The first time takes a few minutes.');
    await must('Installing packages', 'npm', ['ci', '--loglevel=error']);
    isNew = true;
  }
  await Promise.all([
    must('Making the types of the API', 'gql.tada', ['generate-output']),
    isNew || isOlder('public/fonts/fonts.js', 'scripts/web-fonts.mjs')
      ? must('Placing the web fonts', process.execPath, ['scripts/web-fonts.mjs'])
      : null,
  ]);
}

/** Finds Chromium, or installs it where that takes no questions. */
export async function prepareChromium() {
  if (!findChromium() && process.getuid?.() === 0 && findOnPath('apt-get')) {
    console.log('Installing Chromium.');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    await run('apt-get', ['update'], { env });
    const { code, output } = await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], {
      env,
    });
    if (code !== 0) console.error(output);
  }
  const path = findChromium();
  if (!path) {
    console.error(
      'Chromium is missing. Install it (on Debian: sudo apt-get install chromium), or set CHROMIUM_PATH.',
    );
    await end(1);
  }
  process.env.CHROMIUM_PATH = path;
}

const staffDomains = 'bramvelt.example,quendale.example';
/** Lets the staff's test mode be tried, for the app and for the back-end. */
export const staffMode = {
  EXPO_PUBLIC_STAFF_CODE: '7',
  EXPO_PUBLIC_STAFF_DOMAINS: staffDomains,
  STAFF_DOMAINS: staffDomains,
};

/** The web build that journeys and measurements use. The browser is told where to find this host. */
export const testBuild = {
  EXPO_PUBLIC_APP_ENV: 'development',
  EXPO_PUBLIC_API_URL: 'http://back-end.test/graphql',
  EXPO_PUBLIC_IMAGE_BASE_URL: 'http://back-end.test/images',
  EXPO_PUBLIC_DELIVERY_WEB_URL: 'http://delivery.test',
  EXPO_PUBLIC_CONTENT_STORE_URL: 'http://back-end.test',
  EXPO_PUBLIC_DEV_SIGN_IN: 'true',
  ...staffMode,
};

/** Keeps the build tools from asking the network for newer versions. */
export const offline = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/**
 * Bundles the app of a folder.
 * @param {'web' | 'android'} platform
 * @param {string} output
 * @param {{ cwd?: string, env?: Record<string, string> }} [options]
 */
export function bundle(platform, output, { cwd = root, env } = {}) {
  // Two bundlers at work at once would get in each other's way in the folder for temporary files.
  const temporary = join(tmpdir(), `bramvelt-${platform}`);
  mkdirSync(temporary, { recursive: true });
  return run('expo', ['export', '--platform', platform, '--output-dir', output], {
    cwd,
    env: { ...env, ...offline, TMPDIR: temporary },
  });
}
