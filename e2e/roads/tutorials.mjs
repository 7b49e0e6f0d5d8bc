/*
 * Follows tutorials through watching, replaying and paging, on a phone that opens them outside the
 * app and on an iPhone that plays them over the page. Tiles are found by the title in their
 * button's name.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

const tile = (page, title) => page.getByRole('button', { name: title });

export default {
  async 'a tutorial that was watched to its end offers a replay, also on the next visit'(
    page,
    address,
  ) {
    let creator = await openPhone(page, address, 'Creator tutorials');
    // A locator looks its tile up anew at each use, so this one still serves after the page is
    // opened a second time below.
    const lesson = tile(page, /Win your first battle/);
    assert.match(await lesson.textContent(), /New/);
    // Two quick presses must launch the video once, which the count of launches checks further
    // down.
    await lesson.dblclick();
    await creator.tap('Watched to the end');
    await creator.tap('Back');
    await lesson.getByText('Replay').waitFor();
    const launches = await creator.host((host) => host.argsOf('Launcher.launch').length);
    assert.equal(launches, 1);

    creator = await openPhone(page, address, 'Creator tutorials');
    await lesson.getByText('Replay').waitFor();
  },

  async 'an iPhone plays a tutorial over the page, which a hasty thumb doesn’t leave'(
    page,
    address,
  ) {
    await openPhone(page, address, 'Creator tutorials, iPhone');
    const lesson = tile(page, /Go live for the first time/);
    await lesson.click();
    await page.getByLabel('Playing video').waitFor();
    // The film lasts eight seconds.
    await page.getByLabel('Paused video').waitFor({ timeout: 20_000 });
    // The back arrow stands under the closing icon.
    await page.getByLabel('Close').last().dblclick();
    await lesson.getByText('Replay').waitFor();
    assert.equal(await page.getByLabel('Paused video').count(), 0);
  },

  async 'the pages follow each other to the last tutorial'(page, address) {
    await openPhone(page, address, 'Creator tutorials');
    await tile(page, /Go live for the first time/).hover();
    const last = tile(page, /Tip 18 for regulars/);
    // Stops as soon as the last tile exists, or after 20 turns; in the latter case the scroll
    // below times out and fails the road.
    for (let turn = 0; turn < 20 && !(await last.count()); turn++) {
      await page.mouse.wheel(0, 1500);
      await page.waitForTimeout(200);
    }
    await last.scrollIntoViewIfNeeded();
  },
};
