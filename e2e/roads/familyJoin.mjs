/*
 * Looks at the door of a family, meaning the buttons a visitor finds there. The first journey
 * sends a request to one family, moves on to a second that loads slowly, and returns, so that
 * state leaking from one family to the other would be seen. The second journey measures the
 * buttons on a small screen.
 */
import assert from 'node:assert/strict';
import { openFamily } from '../openFamily.mjs';

export default {
  async 'a visitor asks to join one family, and finds another one with a door of its own'(
    page,
    address,
  ) {
    const asha = await openFamily(page, address, 'Family, slow second');
    await asha.tap('Request to join');
    await asha.tap('Send');
    await asha.sees('Review Pending');
    await asha.tap('Close');
    await page.getByRole('button', { name: 'In Review', disabled: true }).waitFor();

    await asha.tap('More Families');
    await asha.tap('Night Tigers');
    // It takes its time, and shows nothing of the last family meanwhile.
    await page.getByText('Today', { exact: true }).first().waitFor({ state: 'detached' });
    assert.equal(await page.getByText('The Lions of Pune').count(), 0);
    await page.getByText('Night Tigers').first().waitFor();
    // The request sent to the first family must not disable the button of this one.
    await page.getByRole('button', { name: 'Request to join', disabled: false }).waitFor();
    assert.equal(await page.getByText('Welcome to Zubi Family').count(), 0);

    await asha.goBack();
    await asha.tap('The Lions of Pune');
    await page.getByRole('button', { name: 'In Review', disabled: true }).waitFor();
  },

  async 'the door of a family has its buttons in view on a small phone'(page, address) {
    await page.setViewportSize({ width: 320, height: 568 });
    const asha = await openFamily(page, address, 'Family');
    for (const name of ['More Families', 'Request to join']) {
      const { x, y, width, height } = await page.getByRole('button', { name }).boundingBox();
      // Both edges count. A button at x 170 that is 140 wide ends at 310 and fits into 320, while
      // one 160 wide would end at 330 and fail.
      assert.ok(x >= 0 && x + width <= 320 && y + height <= 568, name);
    }
    await asha.tap('Request to join');
    await asha.sees('Leave your family?');
  },
};
