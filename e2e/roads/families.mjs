/*
 * Follows an owner through join requests, a viewer through the members of a family, and another
 * through the board of families. The first two journeys record network requests as they happen, to
 * prove that a double tap answers one person and that going back loads nothing again. Waiting for
 * the upper page to be detached matters here, because the page below stays in place and can hold
 * the same texts.
 */
import assert from 'node:assert/strict';
import { openFamily } from '../openFamily.mjs';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'the owner of a family accepts a page of requests, and goes on with the next'(
    page,
    address,
  ) {
    const owner = await openFamily(page, address, 'Family, owner');
    const answers = [];
    page.on('request', (request) => request.method() === 'PUT' && answers.push(request.url()));
    await owner.tap('Requests');

    const accept = page.getByText('Accept', { exact: true });
    for (let count = 1; count <= 11; count++) {
      // The second of two taps must not meet whoever has moved up.
      await accept.first().dblclick({ delay: 60 });
      await page.waitForTimeout(450);
      // One PUT for each double tap: a second one would have accepted the person who moved up into
      // the first place.
      assert.equal(answers.length, count);
    }
    // Nobody was left out where the pages meet: 23 had asked.
    await page.mouse.move(195, 600);
    await page.mouse.wheel(0, 3000);
    // Counting starts at zero, so this waits for the twelfth button. Of 23 requests 11 are
    // answered, which leaves 12, and fewer would mean that somebody was skipped between the pages.
    await accept.nth(11).waitFor();
    assert.equal(await accept.count(), 12);
  },

  async 'a viewer follows one of all members, and finds the page of the family as it was'(
    page,
    address,
  ) {
    const viewer = await openFamily(page, address, 'Family, member');
    await viewer.tap('Hosts');
    const loads = [];
    page.on('request', (request) => /\/family\//.test(request.url()) && loads.push(request.url()));
    await page.getByText('1.5K').first().click();
    await viewer.sees('All Members');
    // Until they have come, the page below has the last "Follow".
    await viewer.sees('Owner');
    await viewer.tap('Follow');
    await viewer.sees('Following');
    // Taken after the follow has gone through, so that only requests caused by the way back would
    // raise the number.
    const before = loads.length;
    await viewer.goBack();
    await page.getByText('All Members').waitFor({ state: 'detached' });
    await viewer.sees('Members');
    // The tab chosen before the list was opened must still be chosen.
    assert.equal(await page.getByRole('tab', { selected: true }).last().textContent(), 'Hosts');
    assert.equal(loads.length, before);
  },

  async 'the board of families answers questions, and leads to a family and back'(page, address) {
    const viewer = await openPhone(page, address, 'Family leaderboard');
    await viewer.sees('The Lions of Pune');
    await viewer.press('FAQ');
    await viewer.tap('What is a family?');
    await viewer.sees('People who like the same live streams, and win together.');
    // Below the arrow lies the one that leaves the board.
    await page.getByLabel('Back', { exact: true }).last().dblclick({ delay: 60 });
    await viewer.sees('Families');
    await page.waitForTimeout(400);

    await viewer.tap('This week');
    await viewer.sees('Night Tigers');
    await viewer.tap('Night Tigers');
    await viewer.sees('Welcome to Zubi Family');
    await viewer.goBack();
    await page.getByText('Welcome to Zubi Family').waitFor({ state: 'detached' });
    await viewer.goBack();
    await viewer.sees('Families');
  },
};
