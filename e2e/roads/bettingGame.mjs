/*
 * Plays rounds of the betting game against servers whose phases are set by a table of lengths.
 * openBettingGame hands that table over and leaves the demo, so each road starts at 1,250 coins,
 * and the balance tells afterwards what the servers have booked.
 */
import assert from 'node:assert/strict';
import { openBettingGame } from '../openBettingGame.mjs';

/** What the player has put on a food. */
const bidOn = (page, food, amount) =>
  page.getByLabel(food, { exact: true }).getByText(String(amount), { exact: true }).waitFor();

export default {
  async 'a player bids on two foods, wins, and plays on with the coins'(page, address) {
    const table = { bidding: 8, waiting: 6, result: 6, winner: 3 };
    const asha = await openBettingGame(page, address, table);
    await asha.press('Pizza');
    await asha.press('Taco');
    // Two bids of 10 leave 1,250 - 20 = 1,230; the win then adds 100, which makes 1,330.
    await asha.sees('1,230');
    await page.getByText('You won!', { exact: true }).waitFor({ timeout: 20_000 });
    await asha.sees('1st');
    await asha.sees('1,330');
    await asha.sees('Select food');
    // The new round starts with no bid on the board, and the coins stay as they were won.
    await bidOn(page, 'Pizza', 0);
    await asha.sees('1,330');
  },

  async 'the board shows a bid whose answer got lost, and the server takes its coins'(
    page,
    address,
  ) {
    const table = { bidding: 8, waiting: 6, result: 20, winner: 3 };
    const asha = await openBettingGame(page, address, table);
    await asha.setNetwork('answer lost');
    await asha.press('Taco');
    // The board is awaited at 0 and then at 10, so the bid has to show up although its answer
    // never came.
    await bidOn(page, 'Taco', 0);
    await bidOn(page, 'Taco', 10);
    await asha.setNetwork('good');
    await page.getByText('Not this time', { exact: true }).waitFor({ timeout: 20_000 });
    // The lost bid is paid once: 1,250 - 10 = 1,240.
    await asha.sees('1,240');
  },

  async 'a player with bids in play is asked before the game closes'(page, address) {
    // A long bidding phase keeps the round from ending while the questions are asked.
    const asha = await openBettingGame(page, address, { bidding: 120 });
    const closings = () => asha.host((host) => host.argsOf('Launcher.closeScreen').length);
    await asha.press('Pizza');
    await bidOn(page, 'Pizza', 10);
    await asha.goBack();
    await asha.tap('Cancel');
    await bidOn(page, 'Pizza', 10);
    // "Cancel" must leave both the bid and the screen alone, so the host has heard nothing yet.
    assert.equal(await closings(), 0);
    await page.getByTestId('bottomsheet-empty-area-tap').click({ position: { x: 100, y: 150 } });
    await asha.tap('Yes');
    await page.getByLabel('Pizza').waitFor({ state: 'detached' });
    assert.equal(await closings(), 1);
  },
};
