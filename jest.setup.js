// What the app keeps on the device lies in memory here, anew for each test file.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('./src/device/secure-storage', () => {
  const values = new Map();
  return {
    secureStorage: {
      getItem: jest.fn(async (name) => values.get(name) ?? null),
      setItem: jest.fn(async (name, value) => void values.set(name, value)),
      removeItem: jest.fn(async (name) => void values.delete(name)),
    },
  };
});
jest.mock('./src/device/fast-storage', () => {
  const values = new Map();
  return {
    fastStorage: {
      get: jest.fn(async (key) => values.get(key)),
      set: jest.fn(async (key, value) => void values.set(key, value)),
      remove: jest.fn(async (key) => void values.delete(key)),
    },
  };
});
// It gathers changes for a while, and would still do so after the last test.
jest.mock('./src/frame/data/persistor', () => ({
  createPersistor: () => ({
    schedule: () => undefined,
    restore: async () => undefined,
    purge: async () => undefined,
  }),
}));

// Only component tests (.test.tsx) need the app's views, which take seconds to load.
if (expect.getState().testPath.endsWith('.tsx')) {
  require('react-native-gesture-handler/jestSetup');
  jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
  jest.mock('@react-native-community/datetimepicker', () => ({
    DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
  }));
  jest.mock(
    'react-native-safe-area-context',
    () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
  );
  jest.mock('./src/design/tokens/global.css', () => ({}));

  // Texts without a translation show as their keys, which are the Korean texts.
  require('i18next')
    .use(require('react-i18next').initReactI18next)
    .init({ lng: 'ko', resources: {}, keySeparator: false, nsSeparator: false, initAsync: false });

  // Classes become styles as on the phone, so tests can ask for the colour that a person sees.
  require('react-native-css-interop/dist/runtime/components');
  require('react-native-css-interop/dist/runtime/native/styles').injectData(
    require('./node_modules/.cache/component-tests/styles.json'),
  );
  require('./src/design/tokens/interop');

  // As the app's entry does.
  require('./src/web-start/provide-parts');
}
