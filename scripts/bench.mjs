// Prints figures that tell whether the module stays small and quick: npm run bench
import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { bundle, compile } from './build.mjs';

const RUNS = 7;
/** Openings of the simulated phone, each with a text of what people open it for. */
const SCREENS = {
  'Gift tray': 'Rose',
  Wallet: '1,250',
  'Recharge sheet, sale': '₹999',
  'Live explore': 'Songs on demand',
};
// Their engine has no compiler for what runs often.
const LIKE_PHONES = ['--jitless', '--no-expose-wasm'];
const here = path.dirname(fileURLToPath(import.meta.url));
const run = (file, ...args) =>
  execFileSync(process.execPath, [...LIKE_PHONES, path.join(here, file), ...args], {
    encoding: 'utf8',
  });

/** Several starts, each in a process of its own. Gives the middle of each figure. */
function measureStart(script, opening, awaitedText) {
  const start = () => JSON.parse(run('bench/start.mjs', script, opening, awaitedText));
  start(); // Only compiles.
  const starts = Array.from({ length: RUNS }, start);
  const middle = (figure) => starts.map((one) => one[figure]).sort((a, b) => a - b)[(RUNS - 1) / 2];
  return Object.fromEntries(Object.keys(starts[0]).map((figure) => [figure, middle(figure)]));
}

const scripts = {};
for (const platform of ['android', 'ios']) {
  const script = await bundle(platform, 'dist/bench');
  scripts[platform] = script.file;
  console.log(`${platform}: script ${script.bytes} bytes`);
  console.log(`${platform}: bytecode ${compile(script.file).bytes} bytes`);
}

const emptyRoot = await bundle('android', 'dist/bench/empty', 'scripts/bench/emptyRoot.js');
const empty = measureStart(emptyRoot.file, '/', 'Empty');
const times = (milliseconds) => (milliseconds / empty.awaited).toFixed(1);
console.log('Processor time from the loaded script, in times that of an empty root view:');
for (const [opening, awaitedText] of Object.entries(SCREENS)) {
  const start = measureStart(scripts.android, opening, awaitedText);
  console.log(
    `  ${opening}: ${times(start.awaited)}, with ${times(start.servers)} for the simulated servers;`,
    `first drawing ${times(start.firstDrawing)}; ${start.ran} of ${start.held} modules run`,
  );
}

const jest = path.join(here, '../node_modules/jest/bin/jest.js');
execFileSync(process.execPath, [jest, '--silent', '-c', path.join(here, 'bench/jest.config.js')], {
  stdio: ['ignore', 'inherit', 'pipe'],
});
process.exit();
