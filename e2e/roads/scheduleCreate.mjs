/*
 * Plans a live with cover, title and topic, is turned down because the time is taken, picks
 * another day and finds the new event in the list. What was filled in before the refusal is not
 * entered again, so the form has to keep it.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a creator announces a live, moves it to a free day, and finds it in the list'(
    page,
    address,
  ) {
    const ravi = await openPhone(page, address, 'Schedule list');
    const chooseTime = async (daysLater = 0) => {
      await page.getByTestId('select-event-time').click();
      // With 0 the date stays as offered. Entries of the date wheel are found by their comma, and
      // nth counts from 0, so 2 picks the third entry.
      if (daysLater)
        await page.getByLabel('Date', { exact: true }).getByText(',').nth(daysLater).click();
      await ravi.tap('Set');
      // The button leaves with its sheet; until then the sheet could catch the next press.
      await page.getByTestId('set-event-time').waitFor({ state: 'detached' });
    };

    await ravi.tap('Understood');
    // The list counts a press only once the finger has rested.
    await page.waitForTimeout(350);
    await ravi.tap('Create New Event');
    await ravi.tap('Change Cover');
    await ravi.tap('Gallery');
    await chooseTime();
    await page.getByTestId('add-event-title').fill('Songs from the roof');
    await page.getByTestId('select-topic').click();
    await ravi.tap('Dance');
    await ravi.tap('Schedule Zubi Live');
    await ravi.sees('You already go live at this time');

    await chooseTime(2);
    await page.getByText('Schedule Zubi Live').dblclick();
    await ravi.sees('Scheduled Events');
    await ravi.sees('Songs from the roof');
    // The picture that was picked.
    await page.locator('img[src*="photo-1"]').first().waitFor({ state: 'attached' });
  },
};
