// The bundler puts what several screens share into one file, which every page would load at its start.
// The first screen needs none of it: the page only names the file, for the first import() to load.
const { readFileSync, writeFileSync } = require('fs');

const page = 'dist/web/index.html';
const sharedCode = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;

const html = readFileSync(page, 'utf8');
if (!sharedCode.test(html)) throw new Error(`${page} names no file of shared code`);
writeFileSync(page, html.replace(sharedCode, '<meta name="shared-code" content="$1" />'));
