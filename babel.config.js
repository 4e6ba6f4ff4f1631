// Compiles JSX through NativeWind, and gives web builds one plugin more than the others.
module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { jsxImportSource: 'nativewind' }], 'nativewind/babel'],
    plugins: ['./scripts/single-date-functions', ...(isWeb ? ['./scripts/late-default-imports'] : [])],
  };
};
