// Runs every check. What doesn't depend on one another runs side by side; each part's output comes
// in one piece when the part ends, and what the test runners count stands at the very end.
import { spawn } from 'node:child_process';

const started = Date.now();
const closingLines: string[] = [];
const isClosing = (line: string) =>
  /^(Test Suites|Tests|Snapshots|Time): |^# \w+ [\d.]+$/.test(line);

/** Runs one of this package's scripts; tells whether it passed. */
function run(...script: string[]): Promise<boolean> {
  const output: Buffer[] = [];
  const child = spawn('npm', ['run', ...script], { stdio: ['ignore', 'pipe', 'pipe'] });
  child.stdout.on('data', part => output.push(part));
  child.stderr.on('data', part => output.push(part));
  return new Promise(resolve =>
    child.on('close', code => {
      const lines = Buffer.concat(output).toString().split('\n');
      closingLines.push(...lines.filter(isClosing));
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(lines.filter(line => !isClosing(line)).join('\n'));
      console.log(`=== ${script[0]} ${code === 0 ? 'passed' : 'FAILED'} after ${seconds} s\n`);
      resolve(code === 0);
    }),
  );
}

async function main() {
  const built = run('build:web');
  const passed = await Promise.all([
    built,
    run('typecheck'),
    run('lint'),
    run('unit', '--', '--maxWorkers=50%'),
    run('build:android'),
    run('native'),
  ]);
  // By themselves, since they wait for a page only so long.
  if (await built) passed.push(await run('e2e'));
  console.log(closingLines.join('\n'));
  if (passed.includes(false)) process.exitCode = 1;
}

void main();
