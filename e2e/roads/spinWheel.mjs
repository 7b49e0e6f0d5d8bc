/*
 * Spins the wheel and follows the won pack: it is bought at its own price, offered again after
 * being left behind, and shown even if the answer to the spin is lost. Payment runs in the WebView
 * frame, as for other purchases.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

const spin = (page) => page.getByRole('button', { name: 'Spin And Win' }).click();
const payment = (page) => page.frameLocator('iframe[name=WebView]');

export default {
  async 'a pack that was won on the wheel costs its own price, and is sold once'(page, address) {
    const player = await openPhone(page, address, 'Spin wheel');
    await spin(page);
    await player.sees('You won a pack!');
    await page.getByRole('button', { name: 'Recharge for ₹49' }).click();
    await player.sees('₹49');
    await player.tap('Pay Now');
    await payment(page).getByText('Pay by card', { exact: true }).click();
    await player.sees('Payment Successful');
    await player.tap('Done');
    await player.sees('The pack is yours!');
    // Once the pack is sold its price may stand nowhere on the page, not even within a longer
    // text, hence the pattern instead of an exact match.
    assert.equal(await page.getByText(/₹49/).count(), 0);
  },

  async 'a won pack that was left behind is offered again, and nowhere else'(page, address) {
    const player = await openPhone(page, address, 'Spin wheel, prize waits');
    const buy = page.getByRole('button', { name: 'Recharge for ₹49' });
    await buy.click();
    await player.sees('Pay Now');
    await player.goBack();
    // Being back on the wheel comes first; the prize on the server is changed only after the offer
    // has been seen again.
    await buy.waitFor();
    // The server now thinks of another prize, which the player sees on the way back to the app.
    await page.evaluate(() =>
      fetch('/simulator/switches/wheelDesk', { method: 'POST', body: '{"button":"RECHARGE"}' }),
    );
    // Leaving the app and taking it up again is what makes the page learn of the new prize.
    await page.evaluate(() => window.phone.leave());
    await page.waitForTimeout(300);
    await page.evaluate(() => window.phone.takeUp());
    await player.tap('Recharge Now');
    await player.sees('Buy');
    // The recharge page is now reached without the won pack, so neither its price nor a ready Buy
    // button may be left over from the earlier visit.
    assert.equal(await page.getByText('₹49', { exact: true }).count(), 0);
    assert.equal(await page.getByRole('button', { name: 'Buy' }).isDisabled(), true);
  },

  async 'a spin whose answer gets lost still shows its prize'(page, address) {
    const player = await openPhone(page, address, 'Spin wheel');
    await player.sees('Spin And Win');
    // Set once the wheel is there, so that it loads undisturbed and the spin is what loses its
    // answer.
    await player.setNetwork('answer lost');
    await spin(page);
    await player.sees('You won a pack!');
    await player.goBack();
    await player.sees('Leaving without Rewards?');
  },
};
