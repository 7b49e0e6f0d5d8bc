/*
 * Checks where the result of a round lies when the phone is held sideways or turned. Positions are
 * measured in the page, because an element can be present, and even count as visible, while it
 * lies outside the screen.
 */
import assert from 'node:assert/strict';
import { openBettingGame } from '../openBettingGame.mjs';

const SIDEWAYS = { width: 844, height: 390 };
const UPRIGHT = { width: 390, height: 844 };

export default {
  async 'a result fits a phone that is held sideways, and leaves the way out within reach'(
    page,
    address,
  ) {
    await page.setViewportSize(SIDEWAYS);
    // Short phases bring the result at once, and a long one keeps it up while it is measured and
    // closed.
    const asha = await openBettingGame(page, address, { bidding: 1, waiting: 1, result: 60 });
    await page.getByRole('progressbar').waitFor();
    // The position is asked for again and again, so a result that is still moving has time to
    // arrive.
    await page.waitForFunction(
      () => document.querySelector('[role=progressbar]').getBoundingClientRect().bottom <= 390,
    );
    await page.getByLabel('Close', { exact: true }).last().click();
    await page.getByRole('progressbar').waitFor({ state: 'detached' });
    assert.equal(await asha.host((host) => host.argsOf('Launcher.closeScreen').length), 1);
  },

  async 'a phone that is turned upright shows no result before its time'(page, address) {
    await page.setViewportSize(SIDEWAYS);
    await openBettingGame(page, address, { bidding: 120 });
    await page.setViewportSize(UPRIGHT);
    const result = page.locator('[aria-hidden=true]', { hasText: 'Come and play' });
    const { y } = await result.boundingBox();
    // At 844 or more the result begins below the lower edge, out of sight.
    assert.ok(y >= UPRIGHT.height, `The result begins at ${y}`);
  },
};
