/*
 * Walks the supporters' boards as a viewer would, once with a network and once without. The runner
 * calls each road with a fresh page and the address of the built app, and a road fails by
 * throwing, be it from a wait that times out or from an assertion.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

const HINT = 'Check out top leaders across English Livestreams';

export default {
  async 'a viewer follows a gifter, scrolls to their own place, and opens the platform’s boards'(
    page,
    address,
  ) {
    const asha = await openPhone(page, address, 'Top supporters');
    await asha.sees(HINT);
    // Beside the hint.
    await page.mouse.click(60, 700);
    await page.getByText(HINT).waitFor({ state: 'detached' });
    await page.getByText('Follow', { exact: true }).first().click();
    await asha.sees('Following');

    await page.mouse.move(200, 600);
    // Place 42 stands just before the viewer's own 43. Its count stays 0 until the list has drawn
    // that row, so the wheel turns until then, 60 times at most.
    const lastBeforeAsha = page.getByText('42', { exact: true });
    for (let turn = 0; turn < 60 && !(await lastBeforeAsha.count()); turn++) {
      await page.mouse.wheel(0, 400);
      await page.waitForTimeout(50);
    }
    // The pinned row lies over the one in the list, as soon as the list has come to its end.
    const places = page.getByText('43', { exact: true });
    // Pixels between the tops of the first two texts "43", the row in the list and the pinned one.
    const distance = async () => {
      // Those of the other board come after them.
      const [inList, pinned] = await Promise.all([
        places.first().boundingBox(),
        places.nth(1).boundingBox(),
      ]);
      return Math.abs(inList.y - pinned.y);
    };
    for (let turn = 0; turn < 40 && (await distance()) >= 1; turn++) {
      await page.mouse.wheel(0, 400);
      await page.waitForTimeout(100);
    }
    assert.ok((await distance()) < 1);

    await asha.tap('Ranking');
    await asha.sees('English Leaderboard');
    await asha.tap('@kabir');
    await page.getByText(/ followers$/).waitFor();
  },

  async 'a viewer without network gets the boards with a press'(page, address) {
    // Set before the phone opens, so that its first requests already find no network.
    await page.context().addCookies([{ name: 'network', value: 'offline', url: address }]);
    const asha = await openPhone(page, address, 'Top supporters');
    await asha.sees('OOPS!');
    await asha.sees('Top Supporters');
    await asha.setNetwork('good');
    await asha.tap('Refresh');
    await asha.sees('@meera');
    assert.equal(await page.getByText('OOPS!').count(), 0);
  },
};
