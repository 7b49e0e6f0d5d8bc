/*
 * Visits two campaigns: a long leaderboard that loads as the viewer scrolls, and a video that must
 * end together with its page. The leaderboard journey counts requests from before the page opens,
 * so that the first load is included.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a viewer scrolls down a campaign, follows somebody far below, and leaves'(page, address) {
    let pages = 0;
    page.on('request', (request) => {
      if (new URL(request.url()).pathname.endsWith('/campaign/leaderboard')) pages++;
    });
    const viewer = await openPhone(page, address, 'Gifting campaign');
    await viewer.sees('Top gifters');
    // Without scrolling, half a second must not bring a second page.
    await page.waitForTimeout(500);
    assert.equal(pages, 1);

    const row = page.getByText('@priya', { exact: true });
    while (!(await row.isVisible())) {
      await page.mouse.move(200, 400);
      await page.mouse.wheel(0, 300);
      await page.waitForTimeout(100);
    }
    await row.scrollIntoViewIfNeeded();
    // Reaching the row may take three requests at most, so the list cannot have loaded itself to
    // the end without bound.
    assert.ok(pages < 4);
    await viewer.sees('@asha');

    // The parent of the name holds the button of the same row. A search of the whole page could
    // follow somebody else.
    const beside = row.locator('..');
    await beside.getByText('Follow', { exact: true }).click();
    await beside.getByText('Following').waitFor();

    await viewer.goBack();
    await page.getByText('@asha').waitFor({ state: 'detached' });
    assert.equal(await viewer.host((host) => host.view.isModuleOpen), false);
  },

  async 'an iPhone plays a ranked video, which ends with its page'(page, address) {
    const viewer = await openPhone(page, address, { open: 'Video campaign', platform: 'ios' });
    const film = page.getByLabel('Playing video');
    const view = page.getByText('View', { exact: true }).first();
    await view.dblclick();
    await film.waitFor();
    // One press has to be enough, although the video was opened with a double tap.
    await page.getByLabel('Close').last().click();
    await film.waitFor({ state: 'detached' });

    await view.click();
    await film.waitFor();
    await page.evaluate(() => window.phone.open('Gifting campaign'));
    await viewer.sees('Gift, and win a day with your star');
    await film.waitFor({ state: 'detached' });
  },
};
