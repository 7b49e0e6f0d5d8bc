// Makes the two script bundles that the host apps ship, and their bytecode.
import { execFileSync } from 'node:child_process';
import { mkdirSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import Metro from 'metro';

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
const systems = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

function compilerPath() {
  const require = createRequire(import.meta.url);
  const home = path.dirname(require.resolve('hermes-compiler/package.json'));
  return path.join(home, 'hermesc', systems[process.platform]);
}

/** Bundles one platform and gives the two files with their sizes in bytes. */
export async function build(platform) {
  const folder = path.join(root, 'dist', platform);
  mkdirSync(folder, { recursive: true });
  const bundle = path.join(folder, platform === 'ios' ? 'main.jsbundle' : 'index.android.bundle');
  const bytecode = `${bundle}.hbc`;
  const config = await Metro.loadConfig({ config: path.join(root, 'metro.config.js') });
  await Metro.runBuild(
    { ...config, reporter: { update() {} } },
    { entry: 'index.js', platform, dev: false, minify: true, bundleOut: bundle },
  );
  execFileSync(compilerPath(), ['-emit-binary', '-O', '-w', '-out', bytecode, bundle]);
  return {
    bundle,
    bytecode,
    bundleBytes: statSync(bundle).size,
    bytecodeBytes: statSync(bytecode).size,
  };
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  for (const platform of ['android', 'ios']) {
    const { bundle, bundleBytes, bytecodeBytes } = await build(platform);
    console.log(
      `${path.relative(root, bundle)}: ${bundleBytes} bytes, bytecode ${bytecodeBytes} bytes`,
    );
  }
}
