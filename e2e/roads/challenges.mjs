/*
 * Switches between daily and weekly challenges and checks that the countdown keeps to the clock
 * while it is out of sight.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'challenges keep their end while tabs and questions are looked at'(page, address) {
    const asha = await openPhone(page, address, 'Challenges, weekly');
    const countdown = page.getByText(/^\s*\d:\d\d:\d\d$/);
    const secondsLeft = async () => {
      // A text of 5:07:30 gives (5 * 60 + 7) * 60 + 30 = 18,450 seconds.
      const [hours, minutes, seconds] = (await countdown.textContent()).split(':').map(Number);
      return (hours * 60 + minutes) * 60 + seconds;
    };
    await asha.sees('Gifter of the week');
    await asha.tap('Daily');
    const before = await secondsLeft();
    await asha.tap('Weekly');
    await asha.sees('Gifter of the week');
    await page.waitForTimeout(2000);
    await asha.tap('Daily');
    // The two seconds spent on the other tab must be missing; a countdown that stopped there or
    // started over would show less.
    const passed = before - (await secondsLeft());
    assert(passed >= 2, `${passed} seconds have passed`);

    await asha.press('FAQ');
    await asha.sees('When do new ones come?');
    await asha.goBack();
    await asha.sees('Gifter of the week');
  },
};
