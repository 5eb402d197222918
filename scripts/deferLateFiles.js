// The bundler lets every page load two files at its start that the first screen needs nothing of:
// what several screens share, and the map's styles. The page only names them, for the first
// import() and the first map to load.
const { readFileSync, writeFileSync } = require('fs');

const page = 'dist/web/index.html';
let html = readFileSync(page, 'utf8');

function defer(name, tags) {
  if (!tags.test(html)) throw new Error(`${page} names no ${name}`);
  html = html.replace(tags, `<meta name="${name}" content="$1" />`);
}
defer('shared-code', /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/);
defer('map-styles', /<link rel="preload" href="([^"]*\/leaflet-[^"]*)" as="style">\s*<link [^>]*>/);

writeFileSync(page, html);
