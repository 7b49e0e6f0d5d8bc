// Makes the two script bundles that the host apps ship, and their bytecode.
import { execFileSync } from 'node:child_process';
import { mkdirSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import Metro from 'metro';

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
const names = { android: 'index.android.bundle', ios: 'main.jsbundle' };
const systems = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Bundles one platform; gives the path of the script and its size in bytes. */
export async function bundle(platform, entry = 'index.js', folder = path.join('dist', platform)) {
  const file = path.join(root, folder, names[platform]);
  mkdirSync(path.dirname(file), { recursive: true });
  const config = await Metro.loadConfig({ config: path.join(root, 'metro.config.js') });
  await Metro.runBuild(
    { ...config, reporter: { update() {} } },
    { entry, platform, dev: false, minify: true, bundleOut: file },
  );
  return { file, bytes: statSync(file).size };
}

/** Turns a script into the bytecode that phones run, beside it. */
export function compile(script) {
  const home = createRequire(import.meta.url).resolve('hermes-compiler/package.json');
  const compiler = path.join(path.dirname(home), 'hermesc', systems[process.platform]);
  const file = `${script}.hbc`;
  execFileSync(compiler, ['-emit-binary', '-O', '-w', '-out', file, script]);
  return { file, bytes: statSync(file).size };
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  for (const platform of Object.keys(names)) {
    const script = await bundle(platform);
    const bytecode = compile(script.file);
    console.log(`${platform}: script ${script.bytes} bytes, bytecode ${bytecode.bytes} bytes`);
  }
}
