// Takes a picture of a page of the running simulator, and prints what its console complains of:
// node scripts/shot.mjs '/phone.html?gallery=picker&page=Event time' out.png [width height]
import { launchBrowser } from './browser.mjs';

const [address, file, width = '390', height = '844'] = process.argv.slice(2);
if (!file) throw new Error('Usage: node scripts/shot.mjs <address path> <out.png> [width height]');

const browser = await launchBrowser();
const page = await browser.newPage({
  viewport: { width: Number(width), height: Number(height) },
  deviceScaleFactor: 2,
});
page.on('console', (message) => {
  if (message.type() === 'error') console.log(message.text());
});
page.on('pageerror', (error) => console.log(String(error)));
await page.goto(new URL(address, 'http://localhost:8080').href);
// Not until the network is idle: the panel's log keeps a request open.
await page.waitForTimeout(2500);
await page.screenshot({ path: file });
await browser.close();
