/*
 * Picks a tab and a board that aren't the first ones, switches the kind of gifts, and checks that
 * both choices survive the new load.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'with the gifts from live streams a viewer is back on their tab and board'(page, address) {
    const viewer = await openPhone(page, address, 'Platform boards, feed');
    await viewer.tap('Creators');
    // The boards of each tab stand in its own page.
    await page.getByText('This week', { exact: true }).nth(1).click();
    // Waiting starts before the press, as the answer could otherwise arrive unnoticed.
    const board = page.waitForResponse(/allstars-week\/records/);
    await viewer.press('Gifts from Live');
    await board;

    const chosen = page.getByTestId('switch-pill').nth(1);
    await chosen.getByText('This week').waitFor();
    // In view, and on its own option.
    const pill = await chosen.boundingBox();
    const option = await page.getByTestId('switch-button-1').nth(1).boundingBox();
    // The pill has to enclose the left edge of its option: at 100 with a width of 90, it fits an
    // option at 104. An x above 0 rules out a tab that lies off to the left.
    assert.ok(pill.x > 0 && pill.x < option.x && option.x < pill.x + pill.width, pill.x);
    assert.equal(await page.getByText('Videos', { exact: true }).count(), 0);
  },
};
