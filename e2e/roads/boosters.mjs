/*
 * Starts a booster from the question that a live spot asks, and watches it run out. The servers
 * are told to make it short, so that its whole life fits in the road.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a live spot offers its booster once, and shows it until it ends'(page, address) {
    const asha = await openPhone(page, address, 'Active items, live spot');
    const question = page.getByText('Start your booster?');
    const badge = page.getByText('XP booster');
    await question.waitFor();
    // The length is set once the question shows, and before the tap that starts the booster.
    await page.evaluate(() =>
      fetch('/simulator/switches/itemDesk', { method: 'POST', body: '{"boosterLasts":5}' }),
    );
    await asha.tap('Start Now ');
    await badge.waitFor();
    // Two different times have to appear in turn, which shows that the badge counts down.
    await asha.sees('00:04');
    await asha.sees('00:02');
    assert.equal(await question.count(), 0);

    await badge.waitFor({ state: 'detached' });
    // The list is loaded anew, and offers nothing by itself.
    await page.getByText('Double XP').waitFor({ state: 'detached' });
    await asha.sees('Triple XP');
    assert.equal(await question.count(), 0);
  },
};
