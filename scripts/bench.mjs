// Prints figures that tell whether the module stays small and quick: npm run bench
import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { bundle, compile } from './build.mjs';

const RUNS = 7;
const here = path.dirname(fileURLToPath(import.meta.url));
const run = (file, ...args) =>
  execFileSync(process.execPath, [path.join(here, file), ...args], { encoding: 'utf8' });

/** The middle of several starts, each in a process of its own. */
function measureStart(script, firstPath, awaitedText) {
  const start = () => JSON.parse(run('bench/start.mjs', script, firstPath, awaitedText));
  start(); // Only compiles.
  const starts = Array.from({ length: RUNS }, start);
  return starts.sort((a, b) => a.milliseconds - b.milliseconds)[(RUNS - 1) / 2];
}

const scripts = {};
for (const platform of ['android', 'ios']) {
  const script = await bundle(platform);
  scripts[platform] = script.file;
  console.log(`${platform}: script ${script.bytes} bytes`);
  console.log(`${platform}: bytecode ${compile(script.file).bytes} bytes`);
}

const emptyRoot = await bundle('android', 'scripts/bench/emptyRoot.js', 'dist/bench');
const empty = measureStart(emptyRoot.file, '/', 'Empty');
const tray = measureStart(scripts.android, '/virtual-gifting/send', 'Rose');
console.log(`Modules run before the gift tray shows gifts: ${tray.ran} of ${tray.held}`);
console.log(
  `Processor time until then: ${(tray.milliseconds / empty.milliseconds).toFixed(1)} times that of an empty root view`,
);

const jest = path.join(here, '../node_modules/jest/bin/jest.js');
execFileSync(process.execPath, [jest, '--silent', '-c', path.join(here, 'bench/jest.config.js')], {
  stdio: ['ignore', 'inherit', 'pipe'],
});
process.exit();
