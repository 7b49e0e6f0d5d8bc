/*
 * Plays the demo of the betting game through to its end and then opens the same screen again in
 * the same browser. The second opening must go straight to the player's own coins, which shows
 * that the demo is remembered and that its bids cost nothing.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a newcomer is shown around the betting game, once, and starts to play'(page, address) {
    const newcomer = await openPhone(page, address, 'Betting game, waiting');
    await newcomer.tap('Choose how many Ririro you bid');
    await newcomer.sees('Tap a food to bid on it');
    await page.getByLabel('Pizza').last().click();
    await newcomer.sees('990');
    await newcomer.sees('You can bid until the time is over');
    // Until a food has won.
    await page.getByLabel('Next').click({ timeout: 20_000 });
    await newcomer.tap('Start Game');
    // Their own coins again.
    await newcomer.sees('1,250');

    const player = await openPhone(page, address, 'Betting game, waiting');
    await player.sees('1,250');
  },
};
