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
}
