/*
 * Plays, refuses and buys entry effects in the sheet and in the checkout. Buying roads are written
 * once and run in both places through fromBoth, which passes the opening on. What was charged is
 * read from the gift tray by seesCoins; as that loads a new page, it comes last in a road. One
 * effect costs 149, so 1,250 becomes 1,101 after a single purchase.
 */
import assert from 'node:assert/strict';
import { openPhone, seesCoins } from '../openPhone.mjs';

/**
 * openPhone sends this function to the page as text, so it must not refer to anything outside
 * itself.
 */
const isOpen = (host) => host.view.isModuleOpen;
/**
 * The two places word their button differently, and the pattern covers both.
 */
const buyButton = (page) =>
  page.getByRole('button', { name: /^(Play Entry Effect for|Get it for)/ });

/** The two places that sell entry effects, each with one for 149 coins before the viewer. */
const SHEET = 'Entry effect, none owned';
const CHECKOUT = 'Entry effect checkout';

/** The same road from either place. */
const fromBoth = (name, road) =>
  Object.fromEntries(
    Object.entries({ sheet: SHEET, checkout: CHECKOUT }).map(([place, opening]) => [
      `${name}: ${place}`,
      (page, address) => road(page, address, opening),
    ]),
  );

/**
 * Each fromBoth spread in here adds two roads, whose names end in ": sheet" and ": checkout".
 */
export default {
  async 'an entry effect that nobody touches plays by itself, once'(page, address) {
    const viewer = await openPhone(page, address, 'Entry effect');
    await viewer.sees('Red carpet  (3 / 5 left)');
    await page.getByText('Red carpet').waitFor({ state: 'detached', timeout: 15_000 });
    assert.equal(await viewer.host(isOpen), false);
    // Opened again in the same page, the effect has one play fewer, 2 of 5, so it has played
    // exactly once.
    await page.evaluate(() => window.phone.open('Entry effect'));
    await viewer.sees('Red carpet  (2 / 5 left)');
  },

  async 'a locked phone plays no entry effect, and its user can still say no'(page, address) {
    // The clock is replaced before the page loads, so that the countdown's timers run on it from
    // the beginning.
    await page.clock.install();
    const viewer = await openPhone(page, address, 'Entry effect');
    await viewer.sees('Red carpet  (3 / 5 left)');
    await page.evaluate(() => window.phone.lock());
    // A minute of timers passes while the phone is locked, far more than the countdown needs.
    await page.clock.runFor(60_000);
    await page.evaluate(() => window.phone.takeUp());
    // Seconds are still left after the lock, and the user can decline.
    await viewer.sees('Play Entry Effect (9s)');
    await viewer.tap("Don't Play");
    await page.evaluate(() => window.phone.open('Entry effect'));
    // Still 3 of 5, so neither the locked minute nor the refusal has used up a play.
    await viewer.sees('Red carpet  (3 / 5 left)');
  },

  async 'an entry effect that is too dear leads to recharge, and back'(page, address) {
    const viewer = await openPhone(page, address, 'Entry effect');
    await viewer.press('Royal entrance');
    await viewer.sees('4999');
    // The price of 4,999 is above the 1,250 at hand, so the press must lead to recharge and charge
    // nothing.
    await buyButton(page).click();
    await viewer.sees('Insufficient Balance');
    await viewer.sees('Add Ririro');
    await viewer.goBack();
    await viewer.sees('Royal entrance');
    await seesCoins(page, address, '1,250');
  },

  ...fromBoth('a double tap buys one entry effect', async (page, address, opening) => {
    const viewer = await openPhone(page, address, opening);
    await buyButton(page).dblclick();
    await buyButton(page).waitFor({ state: 'detached' });
    assert.equal(await viewer.host(isOpen), false);
    // A second purchase would leave 1,101 - 149 = 952.
    await seesCoins(page, address, '1,101');
  }),

  ...fromBoth(
    'a refused entry effect costs nothing, and can be bought later',
    async (page, address, opening) => {
      const viewer = await openPhone(page, address, opening);
      // The refusal is set only when the button shows, since opening the screen sets the servers
      // up.
      await buyButton(page).waitFor();
      await viewer.setServers('coinTill', { next: 'refused' });
      await buyButton(page).click();
      await viewer.sees('Not able to process your request.');
      await viewer.setServers('coinTill', { next: 'works' });
      // A press that comes sooner is taken for the second tap of the last one.
      await page.waitForTimeout(350);
      await buyButton(page).click();
      await buyButton(page).waitFor({ state: 'detached' });
      // The price is gone once, so the refused try was free and the later one was booked.
      await seesCoins(page, address, '1,101');
    },
  ),

  ...fromBoth(
    'an entry effect that was charged without an answer is not called a failure',
    async (page, address, opening) => {
      const viewer = await openPhone(page, address, opening);
      await buyButton(page).waitFor();
      await viewer.setServers('coinTill', { next: 'charged without an answer' });
      await buyButton(page).click();
      await viewer.sees('Check your balance before you buy again');
      // The place stays open with its button, and the message sends the user to their balance
      // first.
      assert.equal(await buyButton(page).count(), 1);
      // The servers did take the 149 coins, which is why the message must not speak of a failure.
      await seesCoins(page, address, '1,101');
    },
  ),

  ...fromBoth(
    'whoever leaves while an entry effect is paid for hears of it all the same',
    async (page, address, opening) => {
      const viewer = await openPhone(page, address, opening);
      await buyButton(page).waitFor();
      // A slow network leaves time to close the place before the answer to the purchase arrives.
      await viewer.setNetwork('slow');
      await buyButton(page).click();
      // The click goes near the corner of the element, because its middle, where a click lands by
      // default, may be covered.
      await page
        .getByLabel('Close')
        .first()
        .click({ position: { x: 20, y: 20 } });
      await buyButton(page).waitFor({ state: 'detached' });
      // The host opens something else meanwhile, which must stay.
      await page.evaluate(() => window.phone.open('Received gifts'));
      await viewer.sees('You bought Golden gate');
      // The late answer may show its message, but must not close the screen that has been opened
      // since.
      assert.equal(await viewer.host(isOpen), true);
      await viewer.setNetwork('good');
      await seesCoins(page, address, '1,101');
    },
  ),
};
