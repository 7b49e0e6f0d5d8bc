/*
 * Collects the rewards of a new level and checks that it takes one change on the server, even with
 * a double tap or a lost answer. Those two roads count the PATCH requests and end with the same
 * look into the active items. The third watches the strip of reward pictures, which moves by
 * itself until a finger takes over.
 */
import assert from 'node:assert/strict';
import { drag, openPhone } from '../openPhone.mjs';

/** What the phone sends to change something, from now on. */
function changesOf(page) {
  // The listener goes on filling this array after it is returned, so callers read its length at
  // the end. Requests sent before the call aren't in it.
  const changes = [];
  page.on('request', (request) => request.method() === 'PATCH' && changes.push(request.url()));
  return changes;
}

/** As every guard wants the finger to, before the next press. */
const rest = (page) => page.waitForTimeout(400);

/**
 * Waits until the level's greeting has gone and the finger has rested, as a press right after the
 * last one might not count. Then both frames have to be among the active items.
 */
async function findsTheRewards(viewer, page) {
  await page.getByText('Welcome to level 7').waitFor({ state: 'detached' });
  await rest(page);
  await viewer.press('Active Items');
  await viewer.tap('Frames');
  await viewer.sees('Medal frame');
  await viewer.sees('Crown frame');
}

export default {
  async 'the rewards of a new level are collected once, and are among the active items'(
    page,
    address,
  ) {
    const viewer = await openPhone(page, address, 'Mission Zubi, level up');
    await viewer.sees('Welcome to level 7');
    const changes = changesOf(page);
    await page.getByText('Collect All').dblclick();
    await findsTheRewards(viewer, page);
    assert.equal(changes.length, 1);
  },

  async 'new rewards are collected though the answer got lost'(page, address) {
    const viewer = await openPhone(page, address, 'Mission Zubi, level up');
    await viewer.sees('Welcome to level 7');
    const changes = changesOf(page);
    await viewer.setNetwork('answer lost');
    await viewer.tap('Collect All');
    // The failure has to be reported before the network recovers, or the second tap would test
    // nothing.
    await page.getByRole('status').waitFor();
    await viewer.setNetwork('good');
    await rest(page);
    await viewer.tap('Collect All');
    await findsTheRewards(viewer, page);
    // Two taps, but one PATCH in all.
    assert.equal(changes.length, 1);
  },

  async 'the pictures of new rewards pass by until they are swiped'(page, address) {
    const viewer = await openPhone(page, address, 'Mission Zubi, level up, plain');
    await viewer.sees('Congratulations');
    const strip = page.locator('[data-snaps]').last();
    const element = await strip.elementHandle();
    const isCentred = (place) =>
      page.waitForFunction(
        ([element, left]) => Math.abs(element.scrollLeft - left) < 1,
        [element, place * 236.48],
      );
    // Nobody has touched the strip yet, so it has come here by itself.
    await isCentred(1);
    await drag(page, strip, { right: 200 });
    await isCentred(0);
    // Long enough for the strip to move on, if the swipe hadn't stopped it.
    await page.waitForTimeout(3500);
    await isCentred(0);
  },
};
