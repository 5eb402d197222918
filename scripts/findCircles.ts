// Fails when modules need each other in a circle, also by way of other features. The linter's own
// rule for it takes a minute.
import { existsSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

import ts from 'typescript';

const root = join(__dirname, '..');
const options = {
  module: ts.ModuleKind.ESNext,
  target: ts.ScriptTarget.ESNext,
  jsx: ts.JsxEmit.Preserve,
};

const endings = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];
const isFile = (path: string) => existsSync(path) && statSync(path).isFile();

/** What a module needs when it runs: its imports without the types. */
function importsOf(file: string): string[] {
  const { outputText } = ts.transpileModule(readFileSync(file, 'utf8'), {
    compilerOptions: options,
    fileName: file,
  });
  return ts
    .preProcessFile(outputText)
    .importedFiles.map(({ fileName }) => fileName)
    .filter(name => /^(\.|@\/)/.test(name))
    .map(name =>
      name.startsWith('@/') ? join(root, 'src', name.slice(2)) : join(dirname(file), name),
    )
    .flatMap(path => endings.map(ending => path + ending).find(isFile) ?? [])
    .filter(path => /\.tsx?$/.test(path));
}

const circles: string[][] = [];
const finished = new Set<string>();
const open: string[] = [];

function follow(file: string) {
  if (finished.has(file)) return;
  const start = open.indexOf(file);
  if (start >= 0) {
    circles.push([...open.slice(start), file]);
    return;
  }
  open.push(file);
  importsOf(file).forEach(follow);
  open.pop();
  finished.add(file);
}

const modules = ts.sys.readDirectory(join(root, 'src'), ['.ts', '.tsx']);
modules.forEach(follow);

for (const circle of circles) {
  console.error(`A circle of imports:\n  ${circle.map(file => relative(root, file)).join('\n  ')}`);
}
if (circles.length) process.exitCode = 1;
else console.log(`No circles among ${modules.length} modules.`);
