const importModule = require('expo/internal/async-require-module');

/**
 * What the bundler makes of the app's import(). In a browser build, the code that several screens
 * share comes with the first of them (see scripts/deferLateFiles.js).
 */
function importCode(id, paths, name) {
  const shared = globalThis.document?.querySelector('meta[name="shared-code"]')?.content;
  if (!shared) return importModule(id, paths, name);
  importModule.prefetch(id, paths);
  return globalThis.__loadBundleAsync(shared).then(() => importModule(id, paths, name));
}

module.exports = Object.assign(importCode, importModule);
