const { getDefaultConfig } = require('expo/metro-config');
const { withNativeWind } = require('nativewind/metro');

const config = getDefaultConfig(__dirname);
// The build settings are written into the bundle, but the cache takes a file built with others for the same.
const settings = Object.entries(process.env).filter(([name]) =>
  /^(EXPO_PUBLIC_|COMPONENT_CATALOGUE_ENABLED$)/.test(name),
);
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = withNativeWind(config, {
  input: './src/design/tokens/global.css',
  // The kit's rem is 14 unless told otherwise; the design counts in 16.
  inlineRem: 16,
});
