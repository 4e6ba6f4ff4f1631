import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer, type AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The host that the web build under test calls. */
const HOST = 'back-end.test';
const DELIVERY_HOST = 'delivery.test';

async function freePort() {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address() as AddressInfo;
  probe.close();
  await once(probe, 'close');
  return port;
}

/** A back-end of its own, with its own data, so that journeys can run side by side. */
export async function startBackEnd() {
  const folder = await mkdtemp(join(tmpdir(), 'bramvelt-journey-'));
  const port = await freePort();
  const deliveryPort = await freePort();
  const address = `http://127.0.0.1:${port}`;
  let child: ChildProcess | undefined;

  async function start() {
    if (child && child.exitCode === null) return;
    const started = spawn(process.execPath, ['--import', 'tsx', 'back-end/server.ts'], {
      cwd: join(__dirname, '../..'),
      env: {
        ...process.env,
        PORT: String(port),
        DELIVERY_PORT: String(deliveryPort),
        DATA_FILE: join(folder, 'data.json'),
        PUBLIC_URL: `http://${HOST}`,
        DEV_SIGN_IN: 'true',
        DEV_CONTROL: 'true',
        STAFF_DOMAINS: 'bramvelt.example,quendale.example',
      },
      stdio: ['ignore', 'ignore', 'inherit'],
    });
    child = started;
    while (!(await fetch(`${address}/health`).catch(() => null))?.ok) {
      if (started.exitCode !== null) throw new Error('The back-end did not start');
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }

  async function stop() {
    if (!child || child.exitCode !== null) return;
    child.kill();
    await once(child, 'exit');
  }

  await start();
  return {
    address,
    /** Leads the browser to this back-end, and nowhere else outside. */
    browserArgs: [
      `--host-resolver-rules=MAP ${HOST}:80 127.0.0.1:${port}, MAP ${DELIVERY_HOST}:80 127.0.0.1:${deliveryPort}, MAP * ~NOTFOUND, EXCLUDE 127.0.0.1`,
    ],
    start,
    stop,
    /** As after a crash or an update: what was saved is all that is left. */
    async restart() {
      await stop();
      await start();
    },
    async remove() {
      await stop();
      await rm(folder, { recursive: true, force: true });
    },
  };
}

export type BackEnd = Awaited<ReturnType<typeof startBackEnd>>;
