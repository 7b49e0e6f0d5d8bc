/*
 * Scrolls a campaign with a finger that starts on its board, then opens the full board and reads
 * down to its last places, on a small screen.
 */
import assert from 'node:assert/strict';
import { drag, openPhone } from '../openPhone.mjs';

export default {
  async 'a campaign scrolls under a finger on its board, whose third page is one press away'(
    page,
    address,
  ) {
    await page.setViewportSize({ width: 320, height: 568 });
    const user = await openPhone(page, address, 'Campaign');
    const row = page.getByText('@diya.live').first();
    await row.scrollIntoViewIfNeeded();
    const top = async () => (await row.boundingBox()).y;
    const before = await top();
    await drag(page, row, { down: -200 });
    // A drag of 200 points up must move the row by more than 150; the rest is slack for the start
    // of the gesture.
    assert.ok((await top()) < before - 150);

    await page.getByText('See all').dblclick();
    const place = (rank) => page.getByText(rank, { exact: true }).first();
    for (const last of ['10', '20', '25']) await place(last).scrollIntoViewIfNeeded();

    // One press has to suffice, so the double click above may open the board only once.
    await user.press('Back');
    await user.sees('Play for your city');
  },
};
