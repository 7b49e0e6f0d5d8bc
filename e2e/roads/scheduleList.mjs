/*
 * Deletes two schedules, the first after swiping its row open, the second by its label, and each
 * time with a double click. The number of DELETE requests shows whether a quick second tap was
 * sent as well: 1 after the first schedule, 2 after the second.
 */
import assert from 'node:assert/strict';
import { drag, openPhone } from '../openPhone.mjs';

export default {
  async 'a creator is told of a missed live, and deletes a schedule with a quick thumb'(
    page,
    address,
  ) {
    let deletions = 0;
    page.on('request', (request) => {
      if (request.method() === 'DELETE') deletions++;
    });
    // What follows a press counts only once the finger has rested.
    const rest = () => page.waitForTimeout(350);

    const creator = await openPhone(page, address, 'Schedule list');
    await creator.sees('Woops! You missed this');
    await creator.tap('Understood');

    const row = page.getByText('A song for the rain');
    const left = async () => Math.round((await row.boundingBox()).x);
    // Measured before any swipe, as the place that the later ones are compared with.
    const closed = await left();
    const restsAt = async (place) => {
      // The row may still be sliding after the finger lets go, and its place is read only once.
      await page.waitForTimeout(300);
      assert.equal(await left(), place);
    };
    // Three swipes to tell apart: 60 left but 70 up is more of a scroll, 40 left is too short, and
    // 120 left with 60 down opens the row, which then rests 74 pixels further left.
    await drag(page, row, { right: -60, down: -70 });
    await restsAt(closed);
    await drag(page, row, { right: -40 });
    await restsAt(closed);
    await drag(page, row, { right: -120, down: 60 });
    await restsAt(closed - 74);

    await creator.press('Delete A song for the rain');
    await creator.sees('Delete Schedule live?');
    await rest();
    await page.getByText('Delete', { exact: true }).last().dblclick();
    await row.waitFor({ state: 'detached' });
    assert.equal(deletions, 1);

    // The list was loaded again, and warns again.
    await creator.tap('Understood');
    await rest();
    await page.getByLabel('Delete Win a phone').dblclick();
    await page.getByText('Win a phone').waitFor({ state: 'detached' });
    await creator.sees('Open rehearsal');
    assert.equal(deletions, 2);
  },
};
