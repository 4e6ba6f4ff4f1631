// A database and not local storage: that one holds five megabytes at most and blocks while it writes.
let database: Promise<IDBDatabase> | undefined;
/** Some browsers never answer. The app opens without what it kept then. */
const OPENING_LIMIT_MS = 5000;

const open = () =>
  (database ??= new Promise((resolve, reject) => {
    const request = indexedDB.open('fast-storage', 1);
    request.onupgradeneeded = () => request.result.createObjectStore('values');
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
    setTimeout(() => reject(new Error('The storage of the browser stays silent')), OPENING_LIMIT_MS);
  }));

async function run<Result>(mode: IDBTransactionMode, act: (values: IDBObjectStore) => IDBRequest<Result>) {
  const values = (await open()).transaction('values', mode).objectStore('values');
  return new Promise<Result>((resolve, reject) => {
    const request = act(values);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

export const fastStorage = {
  get: (key: string): Promise<string | undefined> => run('readonly', (values) => values.get(key)),
  set: async (key: string, value: string) => {
    await run('readwrite', (values) => values.put(value, key));
  },
  remove: async (key: string) => {
    await run('readwrite', (values) => values.delete(key));
  },
};
