// Walks the main roads in a real browser, on the built pages: npm run test:browser [part of a name]
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { preview } from 'vite';
import { launchBrowser } from '../scripts/browser.mjs';

const here = path.dirname(fileURLToPath(import.meta.url));
const [wanted = ''] = process.argv.slice(2);

const server = await preview({ preview: { port: 0, strictPort: false }, logLevel: 'warn' });
const address = server.resolvedUrls.local[0];
const browser = await launchBrowser();
let passed = 0;
let failed = 0;

/** One road gets a phone of its own, with fresh servers and nothing stored. */
async function walk(name, road) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  context.setDefaultTimeout(10_000);
  const page = await context.newPage();
  const crashes = [];
  page.on('pageerror', (error) => crashes.push(error));
  try {
    await fetch(new URL('simulator/reset', address), { method: 'POST' });
    await road(page, address);
    if (crashes.length) throw crashes[0];
    passed++;
    console.log(`ok      ${name}`);
  } catch (error) {
    failed++;
    console.log(`FAILED  ${name}\n${error.stack}`);
    await page.screenshot({ path: path.join(here, '../dist', `failed-${failed}.png`) });
  }
  await context.close();
}

for (const file of readdirSync(path.join(here, 'roads')).sort()) {
  const roads = (await import(`./roads/${file}`)).default;
  for (const [name, road] of Object.entries(roads)) {
    if (name.includes(wanted)) await walk(name, road);
  }
}

await browser.close();
await server.close();
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed || !passed ? 1 : 0);
