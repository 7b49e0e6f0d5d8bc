/*
 * Follows the button of a task to the place it links to, and checks that a user who has left the
 * task meanwhile isn't carried off by a late answer. Both roads use the count of the mission's
 * title to tell whether its screen is still there.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

const TASK = 'Cheer in a battle of creators until it is decided';
const mission = (page) => page.getByText('Mission Zubi', { exact: true });

export default {
  async 'the button of a task leads to its link'(page, address) {
    const viewer = await openPhone(page, address, 'Mission Zubi');
    await viewer.tap(TASK);
    await viewer.tap('Complete Challenge');
    await viewer.sees('Select Gift');
    assert.equal(await mission(page).count(), 0);
  },

  async 'a task that was closed while the server was slow leads nowhere'(page, address) {
    const viewer = await openPhone(page, address, 'Mission Zubi');
    await viewer.tap(TASK);
    await viewer.setNetwork('slow');
    const answer = page.waitForResponse(/\/tasks\/.*\/action$/);
    await viewer.tap('Complete Challenge');
    // The busy button shows that the request is under way. Going back sooner could leave the task
    // before anything was asked.
    await page.getByRole('button', { name: 'Complete Challenge', busy: true }).waitFor();
    await viewer.goBack();
    await answer;
    // Time for a wrong move to happen, before the checks that none did.
    await page.waitForTimeout(200);
    assert.equal(await mission(page).count(), 1);
    assert.equal(await viewer.host((host) => host.view.isModuleOpen), true);
  },
};
