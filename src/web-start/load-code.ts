declare global {
  /** What `import()` fetches a file of code with. It waits for ever for one that falls silent. */
  var __loadBundleAsync: (path: string) => Promise<void>;
}

const SILENCE_MS = 10_000;

/** However slow, a download goes on as long as something arrives. */
async function download(path: string, cache: RequestCache) {
  const request = new AbortController();
  const expectMore = () => setTimeout(() => request.abort(), SILENCE_MS);
  let limit = expectMore();
  try {
    const { ok, body } = await fetch(path, { cache, signal: request.signal });
    if (!ok || !body) throw new Error(`${path} is missing`);
    const reader = body.getReader();
    const parts: BlobPart[] = [];
    for (;;) {
      const { done, value } = await reader.read();
      if (done) return new Blob(parts);
      parts.push(value);
      clearTimeout(limit);
      limit = expectMore();
    }
  } finally {
    clearTimeout(limit);
  }
}

const load = globalThis.__loadBundleAsync;

globalThis.__loadBundleAsync = (path) => {
  let isOver = false;
  const first = load(path).finally(() => (isOver = true));

  async function loadAgain() {
    await new Promise((resolve) => setTimeout(resolve, SILENCE_MS));
    if (isOver) return;
    // Through its cache the browser joins the first download: if that is only slow, it isn't begun anew.
    const file = await download(path, 'default').catch(() => download(path, 'reload'));
    if (!isOver) await load(URL.createObjectURL(file));
  }
  return Promise.race([first, loadAgain()]);
};

export {};
