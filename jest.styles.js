/**
 * Prepares the styles for component tests: Tailwind writes the app's CSS into a cache folder, and
 * the result is turned into React Native styles and kept there as JSON.
 */
const { execFileSync } = require('node:child_process');
const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { cssToReactNativeRuntime } = require('react-native-css-interop/css-to-rn');

const folder = join(__dirname, 'node_modules/.cache/component-tests');

/** Compiles the app's style sheet as the Android bundle does, with the classes that tests name besides. */
module.exports = () => {
  mkdirSync(folder, { recursive: true });
  const css = join(folder, 'styles.css');
  // Waits for Tailwind and throws if it fails, so no JSON is made from an older styles.css. Its
  // stderr is piped and so ends up in the error.
  execFileSync(
    process.execPath,
    [
      require.resolve('tailwindcss/lib/cli.js'),
      ...['-i', 'src/design/tokens/global.css', '-o', css, '--content', 'src/**/*.{ts,tsx}'],
    ],
    {
      cwd: __dirname,
      env: { ...process.env, NATIVEWIND_OS: 'android' },
      stdio: ['ignore', 'ignore', 'pipe'],
    },
  );
  const compiled = cssToReactNativeRuntime(readFileSync(css), { inlineRem: 16, grouping: ['^group(/.*)?'] });
  writeFileSync(join(folder, 'styles.json'), JSON.stringify(compiled));
};
