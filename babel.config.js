module.exports = api => {
  const isBrowser = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false } }]],
    // A browser needs no second copy, as text, of what phones run beside the app's own thread.
    plugins: isBrowser ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Jest runs no native import(), by which screens are loaded.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
