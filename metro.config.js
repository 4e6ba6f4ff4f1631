const { mkdirSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withNativeWind } = require('nativewind/metro');

const { readLicenses } = require('./scripts/licenses');

// In a browser the router knows all addresses from the start, but fetches the screens later (src/web-start).
const routeFiles = join(__dirname, 'node_modules/.cache/route-files.json');
mkdirSync(dirname(routeFiles), { recursive: true });
writeFileSync(
  routeFiles,
  JSON.stringify(
    readdirSync(join(__dirname, 'src/routes'), { recursive: true })
      .filter((path) => path.endsWith('.tsx'))
      .map((path) => `./${path.replaceAll('\\', '/')}`)
      .sort(),
  ),
);

const licenses = join(__dirname, 'node_modules/.cache/licenses.json');
writeFileSync(licenses, JSON.stringify(readLicenses(__dirname)));

const config = getDefaultConfig(__dirname);
// The build settings are written into the bundle, but the cache takes a file built with others for the same.
const settings = Object.entries(process.env).filter(([name]) =>
  /^(EXPO_PUBLIC_|COMPONENT_CATALOGUE_ENABLED$)/.test(name),
);
// Nor does it look into our own plugins.
const plugins = ['late-default-imports', 'single-date-functions'].map((name) =>
  readFileSync(join(__dirname, 'scripts', `${name}.js`), 'utf8'),
);
config.cacheVersion = JSON.stringify([settings.sort(), plugins]);

// A module runs when something of it is first used, not when it is named.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

const isModule = new Map();
/** Whether a file is written with `import` or `export`. */
function isWrittenAsModule(path) {
  if (!/\.[cm]?[jt]sx?$/.test(path)) return false;
  if (!isModule.has(path)) {
    isModule.set(path, /^\s*(import\b(?!\s*\()|export\b)/m.test(readFileSync(path, 'utf8')));
  }
  return isModule.get(path);
}

// What nobody reads: error texts in fifty languages, the way back from JSON schemas, recordings of web pages.
const UNREAD = [
  [/\/zod\/v4\//, /\/(locales\/index|from-json-schema)\.js$/],
  [/\/@sentry\//, /^@sentry-internal\/replay/],
];

config.resolver.resolveRequest = (context, name, platform) => {
  const from = context.originModulePath;
  if (name === 'route-files') return { type: 'sourceFile', filePath: routeFiles };
  if (name === 'licenses') return { type: 'sourceFile', filePath: licenses };
  if (UNREAD.some(([user, unread]) => user.test(from) && unread.test(name))) return { type: 'empty' };
  if (name === 'graphql') {
    return { type: 'sourceFile', filePath: join(__dirname, 'src/frame/data/graphql-language.ts') };
  }
  // An import that runs later looks like a `require`, for which some packages keep a second edition with
  // contexts of its own.
  const isESMImport = context.isESMImport || isWrittenAsModule(from);
  return context.resolveRequest({ ...context, isESMImport }, name, platform);
};

module.exports = withNativeWind(config, {
  input: './src/design/tokens/global.css',
  // The kit's rem is 14 unless told otherwise; the design counts in 16.
  inlineRem: 16,
});
