/*
 * Opens the panels and questions that lie over the betting game and checks that bids survive them.
 * The balance is the main witness: every road starts at 1,250, and a bid that was lost, doubled or
 * made by a stray tap would show in it.
 */
import assert from 'node:assert/strict';
import { openBettingGame } from '../openBettingGame.mjs';

export default {
  async 'a player takes their bids back while the game waits, also when the answer gets lost'(
    page,
    address,
  ) {
    const asha = await openBettingGame(page, address, { bidding: 8, waiting: 20 });
    await asha.press('Pizza');
    await asha.sees('1,240');
    await asha.sees('Changed your mind?');
    // The network changes only after the bid is booked, so it is the answer to the withdrawal that
    // gets lost.
    await asha.setNetwork('answer lost');
    await asha.tap('Cancel');
    await asha.sees('Your bids are withdrawn');
    await asha.sees('1,250');
  },

  async 'a player whose bids could not be taken back reads why'(page, address) {
    const asha = await openBettingGame(page, address, {
      bidding: 8,
      waiting: 20,
      canCancel: false,
    });
    await asha.press('Pizza');
    await asha.sees('1,240');
    await asha.tap('Cancel');
    await asha.sees('It is too late to withdraw');
    // The refused withdrawal leaves the bid of 10 on the board.
    await page.getByLabel('Pizza').getByText('10', { exact: true }).waitFor();
    assert.equal(await page.getByText('Your bids are withdrawn').count(), 0);
  },

  async 'a player without enough coins looks at the packs, and finds their bids again'(
    page,
    address,
  ) {
    const asha = await openBettingGame(page, address, { bidding: 120 });
    // With 500 a bid, 1,250 falls to 750 and then to 250, and the third press asks for more than
    // is left.
    await asha.press('More: 500');
    await asha.press('Pizza');
    await asha.sees('750');
    await asha.press('Pizza');
    await asha.sees('250');
    await asha.press('Pizza');
    await asha.sees('You have low balance');
    await asha.tap('Recharge');
    await asha.sees('Add Ririro');
    await asha.press('Back');
    // Still 250, so the two bids of 500 have outlived the visit to the packs.
    await asha.sees('250');
    assert.equal(await page.getByText('You have low balance').count(), 0);
  },

  async 'with the phone on its side, a player who leaves sees what they are asked'(page, address) {
    await page.setViewportSize({ width: 844, height: 390 });
    const asha = await openBettingGame(page, address, { bidding: 120 });
    await asha.press('Pizza');
    await asha.sees('1,240');
    await asha.goBack();
    const { y, height } = await page.getByRole('button', { name: 'Yes' }).boundingBox();
    // The lower edge of "Yes" has to lie within the 390 points of the screen's height.
    assert.ok(y + height <= 390);
  },

  async 'a second tap beside a panel bids nothing, and one on the way back closes no game'(
    page,
    address,
  ) {
    const asha = await openBettingGame(page, address, { bidding: 120 });
    await asha.press('How to play');
    // The second click lands where the panel was; had it hit a food, the balance below would be
    // 1,230 and not 1,240.
    await page.getByLabel('Close', { exact: true }).last().dblclick();
    await asha.press('Leaderboard');
    // A second "Back" that reached the game would start to leave it, and the press on "Pizza"
    // would fail.
    await page.getByLabel('Back', { exact: true }).dblclick();
    await asha.press('Pizza');
    await asha.sees('1,240');

    await asha.goBack();
    await asha.sees('Close the game?');
    // What lies over the foods.
    await page.getByLabel('Close', { exact: true }).last().dblclick();
    await page.getByText('Close the game?').waitFor({ state: 'detached' });
    await asha.press('Pizza');
    // One more bid of 10 from 1,240; a stray one from the double click would make it 1,220.
    await asha.sees('1,230');
  },
};
