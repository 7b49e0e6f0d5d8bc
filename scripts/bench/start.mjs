// Starts a bundle once, in a process of its own, and prints as JSON what it took from the loaded
// script to the first drawing, and to the one that shows the awaited text:
// node scripts/bench/start.mjs <bundle> <opening, as the simulator's panel names it> <awaited text>
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';
import { loadBundle } from './engine.mjs';

const [file, opening, awaited] = process.argv.slice(2);
const simulated = async (name) => {
  const path = fileURLToPath(new URL(`../../simulator/${name}`, import.meta.url));
  return (await runnerImport(path)).module;
};
const { host } = await simulated('host/host.ts');
const { exchange, serverPath } = await simulated('api/network.ts');
const { findOpening, screenRequest } = await simulated('panel/openings.ts');

let before;
let firstDrawing;
let servers = 0;

/** Milliseconds of the processor. */
function spent() {
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
}

function asServers(work) {
  const start = spent();
  const result = work();
  servers += spent() - start;
  return result;
}

async function answer(method, address, headers, body) {
  const { pathname, searchParams } = new URL(address);
  const request = {
    method,
    path: serverPath(pathname) ?? pathname,
    query: Object.fromEntries(searchParams),
    headers,
    body: body ? JSON.parse(body) : undefined,
  };
  // They do their work at once, and only the reply comes later.
  const reply = await asServers(() => exchange(request));
  return { status: reply.status, text: asServers(() => JSON.stringify(reply.body)) ?? '' };
}

function showsText({ props, children }) {
  return props?.text?.includes(awaited) || children.some(showsText);
}

const root = loadBundle(file, {
  hostModules: host.modules,
  answer,
  onCommit(views) {
    firstDrawing ??= spent();
    if (!views.some(showsText)) return;
    console.log(JSON.stringify({ firstDrawing, awaited: spent(), servers, ...root.modules() }));
    root.keepCompiled();
    process.exit();
  },
});
host.deliver = root.emit;
const screenData = { eventParams: screenRequest(findOpening(opening)) };

// The simulator is warm and the script is read; what follows is the module's own.
before = process.cpuUsage();
root.start({ rootTag: 1, data: JSON.stringify({ buildEnvironment: 'production', screenData }) });
setTimeout(() => {
  console.error(`"${awaited}" was never drawn`);
  process.exit(1);
}, 20_000);
