/*
 * Drives the premium plans page: one road switches between the two tabs and scrolls, the other
 * takes a one-year plan from its price breakdown to the choice of payment. Texts of the hidden tab
 * stay in the document, so the first road judges by opacity and by what lies at a point, not by
 * presence.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/** Whether a finger at the middle of an element meets it, and nothing above it. */
const isWithinReach = (element) =>
  element.evaluate((node) => {
    const { x, y, width, height } = node.getBoundingClientRect();
    // Both calls use viewport coordinates. For a point outside the window elementFromPoint gives
    // null, and contains(null) is false, so an element scrolled out of view is out of reach too.
    return node.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

export default {
  async 'the plans change with their tab, and scroll up to the header'(page, address) {
    const viewer = await openPhone(page, address, 'Premium, both plans');
    await viewer.tap('Zubi Plus');
    await viewer.sees('GET ZUBI PLUS');
    await viewer.sees('₹49');
    const title = (plan) => page.getByText(`Choose your Zubi ${plan} subscription`);
    // The opacities are read once, without retries, so the fade between the tabs has to be over by
    // then.
    await page.waitForTimeout(500);
    const opacity = (element) => element.evaluate((node) => Number(getComputedStyle(node).opacity));
    assert.deepEqual([await opacity(title('Blue')), await opacity(title('Plus'))], [0, 1]);
    // What Zubi Blue brings is still there, unseen.
    const benefit = page.getByText('Blue tick', { exact: true });
    assert.equal(await isWithinReach(benefit), false);

    await viewer.tap('Zubi Blue');
    await viewer.sees('GET ZUBI BLUE');
    await page.waitForTimeout(500);
    assert.equal(await isWithinReach(benefit), true);
    await page.mouse.move(195, 500);
    // The wheel turns whatever lies under the mouse, hence the move before it.
    await page.mouse.wheel(0, 60);
    await page.waitForTimeout(300);
    assert.equal(await isWithinReach(benefit), false);
    await page.mouse.wheel(0, 1000);
    await page.waitForTimeout(300);
    const { y } = await title('Blue').boundingBox();
    // However far the wheel went, the title has to rest in this band below the top edge.
    assert.ok(y > 56 && y < 100, `the title stands at ${y}`);
    assert.equal(await isWithinReach(page.getByText('1 month', { exact: true })), true);
    assert.equal(await isWithinReach(page.getByLabel('Back')), true);
    await viewer.tap('Zubi Plus');
    await viewer.sees('GET ZUBI PLUS');
  },

  async 'a plan is bought from under what its price is made up of'(page, address) {
    const viewer = await openPhone(page, address, 'Premium');
    await viewer.tap('1 year');
    await viewer.sees('New Year: more months for less');
    await viewer.tap('Total Price');
    await viewer.sees('Total Price Breakups');
    await viewer.sees('-₹ 189');
    await viewer.tap('GET ZUBI BLUE');
    await viewer.sees('Choose payment');
    await viewer.sees('1998');
  },
};
