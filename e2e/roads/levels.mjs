/*
 * Goes through the explanation of the levels, swipes from level to level, and looks into Active
 * Items and back. On return the same level has to be in view, without any level being loaded
 * again.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/** Moves the levels on by one. */
async function swipe(page) {
  // Wheel events go to whatever is under the mouse, so the pointer has to be over the levels
  // first.
  await page.mouse.move(195, 220);
  await page.mouse.wheel(185, 0);
}

export default {
  async 'levels are explained, swiped through, and still there after Active Items'(page, address) {
    const viewer = await openPhone(page, address, 'Mission Zubi, onboarding');
    await viewer.sees('Rise with every gift');
    await viewer.tap('Next');
    await viewer.tap('Level Up Now');
    await viewer.sees('Send 10 gifts in live rooms');

    await page.getByLabel('Lv 8').waitFor();
    // The finger rests before the next move.
    await page.waitForTimeout(400);
    await swipe(page);
    // The first swipe has to be through before the next begins.
    await page.getByText('Send 10 gifts in live rooms').waitFor({ state: 'detached' });
    await viewer.sees('Level 8 Rewards');
    await swipe(page);
    await viewer.sees('Level 9 Rewards');

    // Collects from here on, so the loads of the swipes before don't count.
    const loads = [];
    page.on(
      'request',
      (request) => request.url().includes('/levels/') && loads.push(request.url()),
    );
    await viewer.press('Active Items');
    await viewer.sees('Unclaimed rewards');
    await viewer.goBack();
    await viewer.sees('Level 9 Rewards');
    assert.deepEqual(loads, []);
  },
};
