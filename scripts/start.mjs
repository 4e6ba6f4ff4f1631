// Starts the development back-end and the app, and ends both together.
import { once } from 'node:events';
import { createServer } from 'node:net';

import { end, isEnding, offline, prepare, staffMode, start } from './tools.mjs';

const isAndroid = process.argv.includes('--android');
const apiPort = readPort('API_PORT', 4100);
const deliveryPort = readPort('DELIVERY_PORT', 4101);
const webPort = readPort('WEB_PORT', 8081);
// The Android emulator reaches this machine under an address of its own.
const host = `http://${isAndroid ? '10.0.2.2' : 'localhost'}`;
const backEnd = `${host}:${apiPort}`;

function readPort(name, usual) {
  // An unset or empty variable falls back to the usual port. The text 0 doesn't: it becomes the
  // number 0 and is refused below.
  const port = Number(process.env[name] || usual);
  if (Number.isInteger(port) && port > 0 && port < 65536) return port;
  console.error(`${name} must be a port number.`);
  process.exit(1);
}

async function checkPort(name, port) {
  // A program may hold the port on one kind of address only, so both IPv4 and IPv6 are tried.
  for (const host of ['127.0.0.1', '::']) {
    const probe = createServer().listen(port, host);
    try {
      await once(probe, 'listening');
      probe.close();
      // The port has to be released before the next probe or the real server can take it.
      await once(probe, 'close');
    } catch (error) {
      // A machine without IPv6 has no such address.
      if (error.code !== 'EADDRINUSE' && error.code !== 'EACCES') continue;
      const state = error.code === 'EACCES' ? 'is not allowed' : 'is taken by another program';
      console.error(`Port ${port} ${state}. Set ${name} to another one, for example ${port + 1}`);
      await end(1);
    }
  }
}

/** Starts a program whose output is held back until everything runs, or it fails. */
function startPart(name, command, args, env) {
  const child = start(command, args, { env });
  let held = [];
  // While held is an array, output collects there. Once it is null, output goes straight to the
  // terminal.
  const print = (chunk) => (held ? held.push(chunk) : process.stdout.write(chunk));
  const show = () => {
    for (const chunk of held ?? []) process.stdout.write(chunk);
    held = null;
  };
  child.stdout.on('data', print);
  child.stderr.on('data', print);
  child.ended.then(({ error }) => {
    // During a shutdown the parts are expected to end, so that isn't reported as a failure.
    if (isEnding) return undefined;
    show();
    console.error(`${name} has ended${error ? ` (${error.message})` : ''}, so everything stops.`);
    return end(1);
  });
  // show prints what was held back and quiet drops it. After either, new output passes through.
  return { show, quiet: () => (held = null) };
}

/**
 * Asks until something answers, whatever the status, with 200 ms between tries. It has no time
 * limit of its own; a part that dies meanwhile is handled in startPart.
 */
async function answer(address) {
  for (;;) {
    try {
      return await (await fetch(address)).text();
    } catch {
      // Not yet.
    }
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}

if (isAndroid && !process.env.ANDROID_HOME) {
  console.error('ANDROID_HOME must name the folder of the Android SDK. The README says what else is needed.');
  process.exit(1);
}
// Ports come before the preparation, so a taken one is reported before that work begins.
await checkPort('API_PORT', apiPort);
await checkPort('DELIVERY_PORT', deliveryPort);
await checkPort('WEB_PORT', webPort);
await prepare();
console.log('Starting …');

const server = startPart('The back-end', 'tsx', ['back-end/server.ts'], {
  PORT: String(apiPort),
  DELIVERY_PORT: String(deliveryPort),
  PUBLIC_URL: backEnd,
  DEV_SIGN_IN: 'true',
  DEV_CONTROL: process.env.DEV_CONTROL ?? 'false',
  ...staffMode,
});
const settings = {
  EXPO_PUBLIC_APP_ENV: 'development',
  EXPO_PUBLIC_API_URL: `${backEnd}/graphql`,
  EXPO_PUBLIC_IMAGE_BASE_URL: `${backEnd}/images`,
  EXPO_PUBLIC_DELIVERY_WEB_URL: `${host}:${deliveryPort}`,
  EXPO_PUBLIC_CONTENT_STORE_URL: backEnd,
  // Shared addresses open the same screens in the browser.
  EXPO_PUBLIC_LINK_WEB_URL: `http://localhost:${webPort}`,
  EXPO_PUBLIC_DEV_SIGN_IN: process.env.EXPO_PUBLIC_DEV_SIGN_IN ?? 'true',
  ...staffMode,
};

if (isAndroid) {
  await answer(`http://127.0.0.1:${apiPort}/health`);
  server.show();
  const app = start('expo', ['run:android', '--port', String(webPort)], { env: settings, stdio: 'inherit' });
  // The app's command shares this terminal. When it ends, everything ends with its exit code.
  await end((await app.ended).code);
}

const app = startPart('The web app', 'expo', ['start', '--port', String(webPort)], {
  ...settings,
  ...offline,
});
const address = `http://localhost:${webPort}`;
await answer(`http://127.0.0.1:${apiPort}/health`);
const page = await answer(address);
// The first request makes the bundle, which takes a while. Mistakes in the code show in the browser.
const script = /<script src="([^"]+\.bundle[^"]*)"/.exec(page)?.[1];
// The address comes from raw HTML, where & is written as an entity, and may be relative to the
// page. Reading the whole body waits until the bundle is complete.
if (script) await fetch(new URL(script.replaceAll('&amp;', '&'), address)).then((made) => made.arrayBuffer());

// Everything has answered by now, so the held start-up output is dropped and the text below stands
// alone. Later messages still appear.
server.quiet();
app.quiet();
console.log(`
  Open  ${address}

  Sign in with Google and choose an account. Any other address makes a new one.

  soldier@example.com    a soldier
  partner@example.com    a soldier's partner
  family@example.com     a soldier's family
  fan@example.com        a fan
  noncom@example.com     a non-commissioned officer
  officer@example.com    an officer
  other@example.com      somebody else
  suspended@example.com  suspended until the end of 2030
  banned@example.com     suspended for good
  apple@example.com      signed up with Apple, so Google is refused

  staff@bramvelt.example can switch on the test mode: hold the version in the settings, and type 7.

  Ctrl-C stops everything.
`);
