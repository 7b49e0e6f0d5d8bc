/*
 * Walks through the screen of active items in a browser page: swapping one frame for another,
 * closing a preview and collecting rewards. Every road opens the screen for itself with openPhone,
 * acts through the fingers and eyes it gives back, and lets a wait that runs out fail the road.
 * Steps depend on each other, since each wait for a text also holds back the next tap until the
 * screen has changed.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/** A card on the first tab, which tells what of its kind is in use. */
const inSummary = (page, name) => page.getByRole('button').filter({ hasText: name }).first();

export default {
  async 'an item is removed and another one activated, and the summary follows'(page, address) {
    const owner = await openPhone(page, address, 'Active items');
    await inSummary(page, 'Golden frame').click();
    await owner.tap('Remove');
    await owner.sees('Choose what everybody shall see beside your name');
    // The finger rests before the next press.
    await page.waitForTimeout(400);
    // The index counts from zero, so this is the second "Activate", which the summary later has to
    // name as the silver frame.
    await page.getByText('Activate', { exact: true }).nth(1).click();
    await owner.sees('Remove');
    await owner.sees('Active on your Profile');

    await owner.tap('Silver frame');
    await owner.sees('Close');
    await owner.goBack();
    // Going back closes the preview alone; the tab below, with its "Remove", must still be there.
    await page.getByText('Close', { exact: true }).waitFor({ state: 'detached' });
    await owner.sees('Remove');

    await owner.tap('Active');
    await inSummary(page, 'Silver frame').waitFor();
    await owner.goBack();
    await page.getByText('Active Items').waitFor({ state: 'detached' });
  },

  async 'a second tap on "Close" presses no button below'(page, address) {
    // Here "Close" lies over the items' own buttons.
    await page.setViewportSize({ width: 390, height: 515 });
    const owner = await openPhone(page, address, 'Active items, frames');
    // The listener is added before the first tap, so a PATCH that a stray tap causes can't slip
    // by.
    const changes = [];
    page.on('request', (request) => request.method() === 'PATCH' && changes.push(request.url()));
    await owner.tap('Silver frame');
    await page.getByText('Close', { exact: true }).dblclick();
    // A request could start a little after the tap, so the list is read only after half a second.
    await page.waitForTimeout(500);
    assert.deepEqual(changes, []);
  },

  async 'one reward is collected, then all others, and the summary has none left'(page, address) {
    const winner = await openPhone(page, address, 'Active items');
    await winner.tap('View All');
    await winner.sees('Guitar bubble');
    // The exact text leaves out "Collect All", and the last match has to be the guitar bubble,
    // which is awaited to go.
    await page.getByText('Collect', { exact: true }).last().click();
    await page.getByText('Guitar bubble').waitFor({ state: 'detached' });
    await page.waitForTimeout(400);
    // Two taps are one.
    await page.getByRole('button', { name: 'Collect All' }).dblclick();
    await winner.sees('You have collected all rewards');
    await winner.tap('Close');
    // With several elements labelled "Close", the last in the page is taken.
    await page.getByLabel('Close', { exact: true }).last().click();
    await page.getByText('Unclaimed rewards').waitFor({ state: 'detached' });
    await winner.sees('Golden frame');
  },
};
