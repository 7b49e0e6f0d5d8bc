/*
 * Buys the express pass from its sheet under good and bad conditions: double taps, a tap during
 * loading, too few coins, a refusal, a lost answer and an early exit. The vanishing of the buy
 * button marks a finished purchase, and seesCoins then confirms what was paid. The balance is
 * 1,250 before and 951 after, so one pass costs 299 and a second one would show. Server and
 * network settings are changed once the button is there, so that the sheet itself loads normally.
 */
import assert from 'node:assert/strict';
import { openPhone, seesCoins } from '../openPhone.mjs';

const PASS = 'Express pass';
const buyButton = (page) => page.getByRole('button', { name: 'Buy for' });
const isOpen = (host) => host.view.isModuleOpen;

export default {
  async 'a viewer buys the pass from a comment, and is back in the live room'(page, address) {
    const viewer = await openPhone(page, address, PASS);
    await buyButton(page).click();
    await buyButton(page).waitFor({ state: 'detached' });
    assert.equal(await viewer.host(isOpen), false);
    await seesCoins(page, address, '951');
  },

  async 'a double tap buys one pass'(page, address) {
    await openPhone(page, address, PASS);
    await buyButton(page).dblclick();
    await buyButton(page).waitFor({ state: 'detached' });
    await seesCoins(page, address, '951');
  },

  async 'an impatient tap on the sheet that still loads buys nothing'(page, address) {
    await openPhone(page, address, PASS);
    // A finger is faster than the driver, which would wait until the button can be pressed.
    await page.evaluate(async () => {
      // This function runs inside the browser, where the helpers of this file do not exist, so it
      // brings its own buyButton.
      const nextFrame = () => new Promise(requestAnimationFrame);
      const buyButton = () =>
        [...document.querySelectorAll('[role=button]')].find((button) =>
          button.textContent.startsWith('Buy for'),
        );
      while (!buyButton()) await nextFrame();
      const { x, y, width, height } = buyButton().getBoundingClientRect();
      // Clicks whatever lies on top at the middle of the button, even if something covers it. A
      // button at x 40 that is 300 wide is hit at x 190.
      document.elementFromPoint(x + width / 2, y + height / 2).click();
    });
    // Leaves time for a wrongly started purchase to close the sheet or to change the balance.
    await page.waitForTimeout(500);
    assert.equal(await buyButton(page).count(), 1);
    await seesCoins(page, address, '1,250');
  },

  async 'too few coins for the pass lead to the recharge, and back to the pass'(page, address) {
    const viewer = await openPhone(page, address, PASS);
    await buyButton(page).waitFor();
    await viewer.setServers('coinTill', { next: 'too few coins' });
    await buyButton(page).click();
    await viewer.sees('Insufficient Balance');
    await viewer.sees('Add Ririro');
    await viewer.goBack();
    await buyButton(page).waitFor();
    await seesCoins(page, address, '1,250');
  },

  async 'a refused pass costs nothing, and can be bought later'(page, address) {
    const viewer = await openPhone(page, address, PASS);
    await buyButton(page).waitFor();
    await viewer.setServers('coinTill', { next: 'refused' });
    await buyButton(page).click();
    await viewer.sees('Not able to process your request.');
    await viewer.setServers('coinTill', { next: 'works' });
    // A press that comes sooner is taken for the second tap of the last one.
    await page.waitForTimeout(350);
    await buyButton(page).click();
    await buyButton(page).waitFor({ state: 'detached' });
    await seesCoins(page, address, '951');
  },

  async 'a pass that was charged without an answer is not called a failure'(page, address) {
    const viewer = await openPhone(page, address, PASS);
    await buyButton(page).waitFor();
    await viewer.setServers('coinTill', { next: 'charged without an answer' });
    await buyButton(page).click();
    await viewer.sees('Check your balance before you buy again');
    // The sheet stays open with its button, although the balance below shows that the 299 coins
    // are gone.
    assert.equal(await buyButton(page).count(), 1);
    await seesCoins(page, address, '951');
  },

  async 'whoever leaves while the pass is paid for hears of it all the same'(page, address) {
    const viewer = await openPhone(page, address, PASS);
    await buyButton(page).waitFor();
    // The answer has to arrive after the viewer has left, which a quick network would not ensure.
    await viewer.setNetwork('slow');
    await buyButton(page).click();
    await viewer.goBack();
    // The host opens something else meanwhile, which must stay.
    await page.evaluate(() => window.phone.open('Received gifts'));
    await viewer.sees('You bought the express pass');
    // The late answer may bring its message but must not close the module that was opened since.
    assert.equal(await viewer.host(isOpen), true);
    await viewer.setNetwork('good');
    await seesCoins(page, address, '951');
  },
};
