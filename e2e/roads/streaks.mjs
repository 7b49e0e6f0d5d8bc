/*
 * Revives a broken streak while the answer is lost, the user leaves or the phone is locked, and
 * checks by the coins that it was paid once. Two further roads cover the way to the recharge
 * without coins, and where the current day stands on the screen. In the first three the network
 * turns bad only after the offer has appeared, and is good again before the coins are read.
 */
import assert from 'node:assert/strict';
import { openPhone, seesCoins } from '../openPhone.mjs';

const JOURNEY = 'Live streak journey';
/**
 * The names of the openings build on each other: this one is extended once more for the viewer
 * without coins.
 */
const BROKEN = `${JOURNEY}, broken`;
const offer = (page) => page.getByLabel('streak-revive-button');

/** Where something stands in the phone's window, from 0 to 1. */
async function placeOf(page, element) {
  // Measures the middle of the element: at x 100 and 40 wide in a window of 400, across is 0.3.
  // boundingBox gives null for an element that isn't visible, and taking it apart then throws, so
  // callers wait for the element first.
  const { x, y, width, height } = await element.boundingBox();
  const window = page.viewportSize();
  return { across: (x + width / 2) / window.width, down: (y + height / 2) / window.height };
}

export default {
  async 'a revived streak whose answer got lost is paid once, and whole'(page, address) {
    const viewer = await openPhone(page, address, BROKEN);
    await offer(page).waitFor();
    await viewer.setNetwork('answer lost');
    await offer(page).dblclick();
    await viewer.sees('Check your balance before you buy again');
    await viewer.sees('Your streak is alive');
    await viewer.setNetwork('good');
    // Two clicks may cost only one revival; a second charge would leave less than 1,151.
    await seesCoins(page, address, '1,151');
  },

  async 'whoever comes back while their streak is revived is not offered it again'(page, address) {
    const viewer = await openPhone(page, address, BROKEN);
    await offer(page).waitFor();
    await viewer.setNetwork('slow');
    await offer(page).click();
    await viewer.goBack();
    // Opened by its path while the revival is still under way: the page has to pick that up
    // instead of making the offer again.
    await page.evaluate((path) => window.phone.open(path), '/livestream/streaksV2');
    await viewer.sees('Your streak goes on');
    assert.equal(await offer(page).count(), 0);
    await viewer.sees('Your streak is alive');
    await viewer.setNetwork('good');
    await seesCoins(page, address, '1,151');
  },

  async 'whoever locks the phone while their streak is revived finds it whole'(page, address) {
    const viewer = await openPhone(page, address, BROKEN);
    await offer(page).waitFor();
    await viewer.setNetwork('answer lost');
    await offer(page).click();
    await page.evaluate(() => window.phone.lock());
    // Keeps the phone locked for a moment while the answer gets lost, so the streak has to be
    // found alive on coming back.
    await page.waitForTimeout(500);
    await page.evaluate(() => window.phone.takeUp());
    await viewer.sees('Your streak is alive');
    await viewer.setNetwork('good');
    await seesCoins(page, address, '1,151');
  },

  async 'without coins a streak leads to the recharge, and back'(page, address) {
    const viewer = await openPhone(page, address, `${BROKEN}, no coins`);
    await offer(page).dblclick();
    await viewer.sees('Add Ririro');
    await viewer.goBack();
    await offer(page).waitFor();
    // Neither the double click nor the visit to the recharge may have changed the coins.
    await seesCoins(page, address, '1,250');
  },

  async 'a streak begins at the day in progress, on the journey and on the track'(page, address) {
    const viewer = await openPhone(page, address, JOURNEY);
    await viewer.sees('Your streak is alive');
    const island = page.getByText('Day 8', { exact: true }).first();
    const { down } = await placeOf(page, island);
    // Day 8 has to be in view without scrolling, between a fifth and three fifths of the way down.
    assert.ok(down > 0.2 && down < 0.6, `Day 8 stands at ${down}`);

    await openPhone(page, address, 'Live streak');
    const marker = page.getByTestId('current-streak');
    await marker.waitFor();
    // The track may still be moving to today, and the place is read only once.
    await page.waitForTimeout(800);
    const { across } = await placeOf(page, marker);
    // The middle of the marker may be off the middle of the window by less than 5 percent of its
    // width, that is under 20 pixels at a width of 400.
    assert.ok(Math.abs(across - 0.5) < 0.05, `Today stands at ${across}`);
    await page.getByTestId('watch-live').click();
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },
};
