/** Calls back when another tab of the browser has written this key of the key-value storage. A phone has none. */
export function watchOtherTabs(_key: string, _onWrite: () => unknown) {}
