/*
 * Follows a viewer from the gift tray to a tournament and back, and measures the league's layout
 * on two awkward screens. The layout roads set the viewport before the phone opens, wait for a
 * tournament to show, and only then compare bounding boxes in CSS pixels.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a viewer goes from the gift tray into a tournament, and back again'(page, address) {
    const asha = await openPhone(page, address, 'Gift tray');
    await asha.press('Live league');
    await asha.tap('City Cup');
    await asha.sees('Zubi Live League');
    // As a gifter, who may watch.
    await asha.sees('Watch Live');
    await asha.press('Back');
    await asha.sees('Meet the Winners');
    await asha.goBack();
    await page.getByLabel('Live league', { exact: true }).waitFor();
  },

  async 'whoever races is seen on a small phone, too'(page, address) {
    await page.setViewportSize({ width: 320, height: 568 });
    const asha = await openPhone(page, address, 'League, viewer');
    await asha.sees('City Cup');
    const places = await page.getByTestId('race-place').all();
    // Boxes come in the order of the places, first place first, and are reversed to run from left
    // to right. With x at 200, 120 and 40 and a width of 60, the edges are 40, 100, 120, 180, 200,
    // 260. Being sorted already, they show that no two racers overlap or swap.
    const boxes = await Promise.all(places.slice(0, 3).map((place) => place.boundingBox()));
    // The first one leads, at the right end.
    const edges = boxes.reverse().flatMap(({ x, width }) => [x, x + width]);
    assert.deepEqual(
      edges,
      edges.toSorted((a, b) => a - b),
    );
    // Leaves more than 16 pixels free at both sides, as 304 is 320 less 16.
    assert.ok(edges[0] > 16 && edges.at(-1) < 304, `${edges}`);
  },

  async 'on a turned iPhone a banner ends where its page does'(page, address) {
    await page.setViewportSize({ width: 844, height: 390 });
    const asha = await openPhone(page, address, 'League, iPhone');
    await asha.sees('City Cup');
    // The page runs from 47 to 797, which is 844 less 47. The second banner starts right where it
    // ends, so nothing of it shows beside the first.
    const [first, second] = await page.getByTestId('league-banner').all();
    // The notch and its opposite side stay free.
    assert.deepEqual(
      [await first.boundingBox(), await second.boundingBox()].map(({ x }) => x),
      [47, 797],
    );
  },
};
