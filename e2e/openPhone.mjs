/**
 * Starts the phone with a screen open, or with a page of the gallery: `{ gallery, page }`. What
 * comes back are the user's fingers and eyes, and `host` to ask what the host app has seen.
 */
export async function openPhone(page, address, opening) {
  const search = new URLSearchParams(typeof opening === 'string' ? { open: opening } : opening);
  await page.goto(new URL(`phone.html?${search}`, address).href);
  return {
    tap: (text) => page.getByText(text, { exact: true }).last().click(),
    press: (label) => page.getByLabel(label, { exact: true }).click(),
    sees: (text) => page.getByText(text, { exact: true }).last().waitFor(),
    goBack: () => page.evaluate(() => window.phone.pressBack()),
    /** How the servers are reached from now on, as the panel's switch says it: 'answer lost'. */
    setNetwork: (condition) =>
      page.context().addCookies([{ name: 'network', value: condition, url: address }]),
    /** Changes a record of simulator/api/switches.ts, such as how the next purchase ends. */
    setServers: (record, changes) =>
      page.evaluate(
        ([name, body]) => fetch(`/simulator/switches/${name}`, { method: 'POST', body }),
        [record, JSON.stringify(changes)],
      ),
    host: (read) => page.evaluate(`(${read})(window.phone.host)`),
  };
}

/** Waits until the gift tray shows what the user has left. */
export async function seesCoins(page, address, coins) {
  const viewer = await openPhone(page, address, 'Gift tray');
  await viewer.sees(coins);
}

/** Drags an element with the finger, so many points to the right and down, and lets it go at rest. */
export async function drag(page, element, { right = 0, down = 0 }) {
  // A page that has just changed takes no finger for a moment.
  await page.waitForFunction(() => !document.querySelector('[data-testid="tap-shield"]'));
  const { x, y, width, height } = await element.boundingBox();
  const [fromX, fromY] = [x + width / 2, y + height / 2];
  await page.mouse.move(fromX, fromY);
  await page.mouse.down();
  await page.mouse.move(fromX + right, fromY + down, { steps: 8 });
  await page.waitForTimeout(100);
  await page.mouse.up();
}
