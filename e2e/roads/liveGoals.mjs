/*
 * Lets a host set a goal of ten roses, then turns the same phone into a viewer's, who sends one
 * rose and sees the goal move.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a host asks for ten roses, and a viewer’s rose moves the bar'(page, address) {
    const phone = await openPhone(page, address, 'Live goal, choose gift');
    await phone.tap('Rose');
    await phone.tap('10');
    await phone.tap('Done');
    await page.getByText('Goal 0/10').waitFor();

    // Changes the user without opening the phone again, so the goal just set is still there.
    await page.evaluate(() => window.phone.host.logIn('asha'));
    await page.getByText('Goal 0/10').click();
    await phone.sees('No Active Supporters');
    const filled = () =>
      page.getByRole('progressbar').evaluate((bar) => {
        // The fill lies two elements deep. Its right edge less the bar's left edge is the filled
        // width in pixels.
        const fill = bar.firstElementChild.firstElementChild;
        return fill.getBoundingClientRect().right - bar.getBoundingClientRect().left;
      });
    const before = await filled();

    await phone.tap('Gift Now');
    // The tray has chosen the goal's gift.
    await phone.press('sendButtonWithIcon');
    await phone.sees('1,249');
    await phone.goBack();
    await phone.sees('1/10');
    await phone.sees('@asha');
    await phone.sees('1 Gifted');
    // A tenth of it, once it has come to rest.
    await page.waitForTimeout(1200);
    // One rose of ten on a bar 300 wide adds about 30 pixels, well above the 5 asked for.
    assert.ok((await filled()) > before + 5);
  },
};
