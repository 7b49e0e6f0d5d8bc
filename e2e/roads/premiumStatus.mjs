/*
 * Checks that an expiring plan leads to its extension in both looks of the page, without a hasty
 * second tap buying it, and that a benefit opens the benefits page and leads back.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'an expiring plan leads to its extension, and two quick taps buy nothing'(page, address) {
    const asha = await openPhone(page, address, 'Premium, expiring, new look');
    // The right end lies where the buy button comes up.
    const offer = page.getByRole('button', { name: 'GET ZUBI BLUE EXTENSION NOW' });
    const { width } = await offer.boundingBox();
    // The position counts from the button's top left corner: on a button 300 wide the clicks land
    // at 270. The second one may hit what the first has brought up.
    await offer.dblclick({ position: { x: width - 30, y: 24 } });
    await asha.sees('Choose an extension plan');
    // count() doesn't wait, so the payment sheet gets half a second to appear before its absence
    // means anything.
    await page.waitForTimeout(500);
    assert.equal(await page.getByText('Choose payment').count(), 0);
    await asha.tap('GET EXTENSION');
    await asha.sees('Choose payment');
  },

  async 'the older look scrolls to the extension plans'(page, address) {
    // The window is made small so that the plans need scrolling. The last one must end up with its
    // lower edge above 450 of the 568 pixels.
    await page.setViewportSize({ width: 320, height: 568 });
    const asha = await openPhone(page, address, 'Premium, expiring');
    await asha.tap('Extend Plan Validity');
    const lastPlan = page.getByText('1 year', { exact: true });
    await page.waitForFunction(
      (plan) => plan.getBoundingClientRect().bottom < 450,
      await lastPlan.elementHandle(),
    );
    await asha.tap('1 year');
    await asha.sees('₹999');
  },

  async 'a benefit leads to the benefits page and back'(page, address) {
    const asha = await openPhone(page, address, 'Premium');
    await asha.tap('Fewer ads');
    await asha.sees('A blue tick');
    await asha.goBack();
    await asha.sees('Be known as yourself');
  },
};
