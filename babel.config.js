module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest runs no native import(), by which screens are loaded.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
