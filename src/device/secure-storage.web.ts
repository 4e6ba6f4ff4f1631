// The browser has no secure store. The session's own storage is gone with its tab and is no device key.
export const secureStorage = {
  getItem: async (name: string) => sessionStorage.getItem(name),
  setItem: async (name: string, value: string) => sessionStorage.setItem(name, value),
  removeItem: async (name: string) => sessionStorage.removeItem(name),
};
