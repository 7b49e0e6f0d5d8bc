/*
 * Follows a scheduled live from three sides: a viewer who sets a reminder and joins at the start,
 * a creator who adds a teaser, shares and deletes, and a link whose schedule is gone. Where the
 * app asks the host to open something, the road reads that request from the host's view. News of
 * the upload goes the other way, sent by the host to the open page.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/**
 * Gives undefined instead of failing while the host has no page.
 */
const launched = ({ view }) => view.page?.request;

export default {
  async 'a viewer is reminded, locks the phone until the start, and joins'(page, address) {
    const asha = await openPhone(page, address, 'Scheduled live, in moments');
    await asha.tap('Reminder');
    await asha.sees('Reminder Set');
    await page.evaluate(() => window.phone.lock());
    // The start falls into these twenty seconds, so the page has to notice on being taken up again
    // that the live can be joined.
    await page.waitForTimeout(20_000);
    await page.evaluate(() => window.phone.takeUp());
    await asha.tap('Join Live');
    const { type, liveStreamLink } = await asha.host(launched);
    assert.deepEqual([type, liveStreamLink], ['liveStream', 'https://zubi.example/live/live-soon']);
    assert.equal(await asha.host(({ view }) => view.isModuleOpen), false);
  },

  async 'a creator adds a teaser, shares the schedule and deletes it'(page, address) {
    const ravi = await openPhone(page, address, 'Schedule list, no more for now');
    // The function runs in the page and can't see variables of the test, so the status travels as
    // its argument.
    const tellUpload = (status) =>
      page.evaluate((news) => window.phone.host.send('SCHEDULE_TEASER_STATUS', news, 7), {
        scheduleId: 'schedule-soon',
        status,
      });

    await ravi.tap('Songs on demand');
    await ravi.tap('Add Teaser Video');
    assert.equal((await ravi.host(launched)).type, 'add_teaser_video');
    await ravi.goBack();
    await tellUpload('InProgress');
    await ravi.sees('Your video is getting uploaded..');
    // The server has to have the teaser before the page hears of the success; only then can it
    // show the video as under review.
    await page.evaluate(() =>
      fetch('/simulator/schedules/schedule-soon/teaser', { method: 'POST' }),
    );
    await tellUpload('Success');
    await ravi.sees('Under review');

    await ravi.tap('Share');
    await ravi.tap('Messages');
    await page.getByText('Messages').waitFor({ state: 'detached' });

    await ravi.press('More');
    await ravi.tap('Delete');
    await ravi.sees('Delete Schedule live?');
    // An answer counts only once the finger has rested.
    await page.waitForTimeout(350);
    // The second click must not harm: the road goes on to the list, where the other schedule still
    // stands.
    await page.getByText('Delete', { exact: true }).dblclick();
    await ravi.sees('A song for the rain');
    assert.equal(await page.getByText('Songs on demand').count(), 0);
  },

  async 'a link to a deleted schedule leads back on an iPhone'(page, address) {
    const asha = await openPhone(page, address, 'Scheduled live, deleted, iPhone');
    await asha.tap('Refresh');
    await asha.sees('OOPS!');
    await asha.press('Back');
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },
};
