/*
 * On a 320 by 568 viewport, each road gives a field focus and then checks that the text or button
 * the user needs next is still in view. The loop builds the same road for Android and for iOS, and
 * keys each by its title in one shared object.
 */
import { openPhone } from '../openPhone.mjs';

/** Waits until nothing covers the text any more, neither the keyboard nor a bar. */
async function isClear(page, text) {
  const element = await page.getByText(text, { exact: true }).last().elementHandle();
  await page.waitForFunction((shown) => {
    // Tests the middle of the text one pixel inside its top and bottom edges: for a box at y 500
    // that is 20 high, at 501 and 519. Outside the viewport elementFromPoint gives null, which no
    // element contains, so text that is scrolled away counts as covered.
    const { x, y, width, height } = shown.getBoundingClientRect();
    const isSeen = (edge) => shown.contains(document.elementFromPoint(x + width / 2, edge));
    return isSeen(y + 1) && isSeen(y + height - 1);
  }, element);
}

const roads = {};
for (const platform of ['android', 'ios']) {
  roads[`the keyboard of a small ${platform} phone hides neither reason nor button`] = async (
    page,
    address,
  ) => {
    await page.setViewportSize({ width: 320, height: 568 });
    const creator = await openPhone(page, address, { open: 'Redeem', platform });
    await creator.press('Amount');
    await isClear(page, 'Redeem');
    await page.getByLabel('Amount').fill('10001');
    await isClear(page, 'Maximum 10,000 mints can be redeem at a time');

    const ravi = await openPhone(page, address, { open: 'Schedule a live', platform });
    await page.getByTestId('add-description').fill('Songs from the roof');
    await isClear(page, 'Schedule Zubi Live');
    await ravi.tap('Schedule Zubi Live');
    await isClear(page, 'Select event time');
  };
}
export default roads;
