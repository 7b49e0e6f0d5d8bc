/*
 * Leaves a tournament before its slow answer is there, enters another, and checks that the late
 * answer changes neither the screen nor what is launched.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a tournament that comes too late neither shows nor takes the creator in'(page, address) {
    const creator = await openPhone(page, address, 'League, profile settings');
    // Listening starts before the tap, or the request could be gone before anyone waits for it.
    const asked = page.waitForRequest(/slow-cup/);
    await creator.tap('Marathon of Patience');
    // Not awaited yet, so that the creator can leave while the answer is still on its way.
    const late = (await asked).response();
    await creator.goBack();
    await creator.tap('City Cup');
    await creator.sees('Go Live');

    await (await late).finished();
    // Gives the app time to draw the late answer; a count taken at once would prove little.
    await page.waitForTimeout(200);
    assert.equal(await page.getByText('Marathon of Patience', { exact: true }).count(), 0);
    await creator.sees('City Cup');
    await creator.tap('Go Live');
    const launched = await creator.host((host) => host.argsOf('Launcher.launch').at(-1)[0]);
    assert.equal(JSON.parse(launched).tournamentId, 'city-cup');
  },
};
