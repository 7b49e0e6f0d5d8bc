// Starts a bundle once, in a process of its own, and prints as JSON what it took from the loaded
// script to the first drawing, and to the one that shows the awaited text:
// node scripts/bench/start.mjs <bundle> <path of the first screen> <text that tells it is drawn>
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';
import { loadBundle } from './engine.mjs';

const [file, pathName, awaited] = process.argv.slice(2);
const simulated = async (name) => {
  const path = fileURLToPath(new URL(`../../simulator/${name}`, import.meta.url));
  return (await runnerImport(path)).module;
};
const { host } = await simulated('host/host.ts');
const { exchange, serverPath } = await simulated('api/network.ts');
const { inLiveRoom } = await simulated('panel/hostScreens.ts');

async function answer(method, address, headers, body) {
  const { pathname, searchParams } = new URL(address);
  const reply = await exchange({
    method,
    path: serverPath(pathname) ?? pathname,
    query: Object.fromEntries(searchParams),
    headers,
    body: body ? JSON.parse(body) : undefined,
  });
  return { status: reply.status, text: JSON.stringify(reply.body) ?? '' };
}

function showsText({ props, children }) {
  return props?.text?.includes(awaited) || children.some(showsText);
}

let before;
let firstDrawing;

/** Milliseconds of the processor. */
function spent() {
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
}

const root = loadBundle(file, {
  hostModules: host.modules,
  answer,
  onCommit(views) {
    firstDrawing ??= spent();
    if (!views.some(showsText)) return;
    console.log(JSON.stringify({ firstDrawing, awaited: spent(), ...root.modules() }));
    root.keepCompiled();
    process.exit();
  },
});
host.deliver = root.emit;
const screenData = { eventParams: { pathName, componentData: inLiveRoom } };

// The simulator is warm and the script is read; what follows is the module's own.
before = process.cpuUsage();
root.start({ rootTag: 1, data: JSON.stringify({ buildEnvironment: 'production', screenData }) });
setTimeout(() => {
  console.error(`"${awaited}" was never drawn`);
  process.exit(1);
}, 20_000);
