const importModule = require('expo/internal/async-require-module');

/** Named by the page of a browser build: the code that several screens share (see scripts/deferLateFiles.js). */
const shared = globalThis.document?.querySelector('meta[name="shared-code"]')?.content;

/** The addresses that have brought code. */
const come = new Set();
if (shared) {
  const define = globalThis.__d;
  globalThis.__d = (...module) => {
    come.add(document.currentScript?.src);
    define(...module);
  };
}

/** How often a file's address has brought something else: the loader asks each address only once. */
const missed = new Map();

async function loadFile(file) {
  const misses = missed.get(file) ?? 0;
  const address = misses ? `${file}?again=${misses}` : file;
  await globalThis.__loadBundleAsync(address);
  if (come.has(new URL(address, location.origin).href)) return;
  // A Wi-Fi sign-in page, say.
  missed.set(file, misses + 1);
  throw new Error(`No code came from ${address}`);
}

/**
 * What the bundler makes of the app's import(). In a browser build, the code that several screens
 * share comes with the first of them. No module runs before all of its code is there: one that has
 * failed does so for good.
 */
function importCode(id, paths, name) {
  if (!shared) return importModule(id, paths, name);
  const own = paths?.[id];
  return Promise.all([shared, ...(own ? [own] : [])].map(loadFile)).then(() =>
    importModule(id, paths, name),
  );
}

module.exports = Object.assign(importCode, importModule);
