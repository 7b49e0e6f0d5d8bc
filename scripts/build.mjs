// Makes the bytecode of both platforms, which the host apps ship. The maps that read error reports
// stand apart: they stay here.
import { execFileSync } from 'node:child_process';
import { mkdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import Metro from 'metro';
import { runnerImport } from 'vite';

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
const require = createRequire(import.meta.url);
const settings = require('../settings.json');
const names = { android: 'index.android.bundle', ios: 'main.jsbundle' };
const systems = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Bundles one platform. Gives the path of the script, its size in bytes, and its map as text. */
export async function bundle(platform, folder = 'dist', entry = 'index.js') {
  const file = path.join(root, folder, platform, names[platform]);
  mkdirSync(path.dirname(file), { recursive: true });
  const config = await Metro.loadConfig({ config: path.join(root, 'metro.config.js') });
  const { map } = await Metro.runBuild(
    { ...config, reporter: { update() {} } },
    { entry, platform, dev: false, minify: true, bundleOut: file },
  );
  return { file, bytes: statSync(file).size, map };
}

/**
 * Turns a script into the bytecode that phones run, beside it. With a map of its own the bytecode
 * holds no positions of the script, and a stack names places in the bytecode.
 */
export function compile(script) {
  const home = path.dirname(require.resolve('hermes-compiler/package.json'));
  const compiler = path.join(home, 'hermesc', systems[process.platform]);
  const file = `${script}.hbc`;
  execFileSync(compiler, ['-emit-binary', '-O', '-w', '-output-source-map', '-out', file, script]);
  return { file, bytes: statSync(file).size, map: `${file}.map` };
}

/** Makes one map of both steps, named after the label that error reports bring. */
function keepMap(platform, script, bytecode) {
  const file = path.join(root, 'dist/maps', `${platform}-${settings.codepushLabel}.map`);
  mkdirSync(path.dirname(file), { recursive: true });
  const { sourcesContent, sources, ...map } = JSON.parse(script.map);
  const ownSources = sources.map((source) => source.replace(root + path.sep, ''));
  writeFileSync(file, JSON.stringify({ ...map, sources: ownSources }));
  const compose = require.resolve('react-native/scripts/compose-source-maps.js');
  execFileSync(process.execPath, [compose, file, bytecode.map, '-o', file]);
  rmSync(bytecode.map);
}

/** A build for the simulator is right for tests, and must never reach a user. */
async function warnOfSimulator() {
  const { module } = await runnerImport(path.join(root, 'scripts/localAddresses.ts'));
  const addresses = module.localAddresses(settings);
  if (!addresses.length) return;
  const line = '!'.repeat(80);
  console.warn(`\n${line}\nNOT FOR USERS: settings.json leads phones to a machine nearby.\n`);
  console.warn(`${addresses.map((address) => `  ${address}`).join('\n')}\n${line}`);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  for (const platform of Object.keys(names)) {
    const script = await bundle(platform);
    const bytecode = compile(script.file);
    keepMap(platform, script, bytecode);
    renameSync(bytecode.file, script.file);
    console.log(`${platform}: script ${script.bytes} bytes, bytecode ${bytecode.bytes} bytes`);
  }
  await warnOfSimulator();
}
