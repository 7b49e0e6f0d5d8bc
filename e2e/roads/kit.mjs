/*
 * Drives single components on their gallery pages with the gestures that tend to upset them:
 * double taps, drags, fast typing and long scrolls. Each road opens its own phone on one page,
 * acts, and reads the outcome from counters, dates or scroll positions there. No road relies on
 * another, so their order doesn't matter.
 */
import assert from 'node:assert/strict';
import { drag, openPhone } from '../openPhone.mjs';

export default {
  async 'a sheet that is tapped away twice closes once'(page, address) {
    await openPhone(page, address, { gallery: 'sheets', page: 'Bottom sheet' });
    // Both clicks go out without a wait for the sheet in between, so the second one comes while it
    // may still be closing.
    await page.getByLabel('Close').dblclick({ position: { x: 200, y: 300 } });
    await page.getByText('Balance').waitFor({ state: 'detached' });
    assert.equal(await page.getByText(/^Closed/).textContent(), 'Closed: 1');
  },

  async 'tabs are pressed or swiped, and rest on a page'(page, address) {
    const user = await openPhone(page, address, { gallery: 'lists', page: 'Two tabs' });
    const isAtRest = (place) =>
      page.waitForFunction((left) => {
        const pages = document.querySelector('[data-snaps]');
        // Exact equality holds only on a page boundary: with pages 390 wide, place 1 means a
        // scrollLeft of 390, and a scroll that is still under way doesn't pass.
        return pages.scrollLeft === left * pages.clientWidth;
      }, place);
    await user.tap('Weekly');
    await isAtRest(1);
    // Each tab has its own Bilal, as soon as its list has come.
    await drag(page, page.getByText('2. Bilal').nth(1), { right: 250 });
    await isAtRest(0);
  },

  async 'a list of one city pages to its end'(page, address) {
    const user = await openPhone(page, address, { gallery: 'lists', page: 'Filters' });
    await user.tap('Kochi');
    await user.sees('1. Asha, Kochi');
    // Scrolling waits until its entry exists. Going to the 13th first moves the list down, so that
    // it can load on towards the 20th.
    await page.getByText('13. Farhan, Kochi').scrollIntoViewIfNeeded();
    await page.getByText('20. Farhan, Kochi').scrollIntoViewIfNeeded();
  },

  async 'the day follows a wheel that is spun to a shorter month'(page, address) {
    const user = await openPhone(page, address, { gallery: 'picker', page: 'Date of birth' });
    await user.sees('31/03/2001');
    // Turns March into April, which has 30 days, so the 31st has to become the 30th.
    await drag(page, page.getByLabel('Month'), { down: -45 });
    await user.sees('30/04/2001');
  },

  async 'a date is typed'(page, address) {
    const user = await openPhone(page, address, {
      gallery: 'picker',
      page: 'Date of birth, typed',
    });
    // Only digits are typed, one key at a time, and the slashes have to come from the field. 29
    // February exists in 1996, a leap year, and the eight keys may lead to one report only.
    await page.getByLabel('Date').pressSequentially('29021996');
    await user.sees('Reports: 1');
    await user.sees('29/02/1996');
  },

  async 'a question opens its answer, and closes the one before'(page, address) {
    const user = await openPhone(page, address, { gallery: 'forms', page: 'Questions' });
    await user.tap('How do I get coins?');
    await page.getByText('Buy them in your').waitFor();
    await user.tap('What becomes of odd markup?');
    await page.getByText('Buy them in your').waitFor({ state: 'detached' });
  },

  async 'two taps send a form once'(page, address) {
    const user = await openPhone(page, address, { gallery: 'forms', page: 'Form' });
    await page.getByPlaceholder('Account Holder Name').fill('Asha');
    await page.getByPlaceholder('Account Number').fill('123456789');
    await page.getByPlaceholder('IFSC Code').fill('BANK0001');
    await page.getByText('Add bank A/C').dblclick();
    await user.sees('Sending...');
    await user.sees('Add bank A/C');
    // Read after the button has its label back, when the sending is over and the count is final.
    await user.sees('Sent: 1');
  },
};
