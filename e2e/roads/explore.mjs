/*
 * Walks a browser through the explore page: down a category to a card far below, and through the
 * screens behind its icons. Both journeys begin in openExplore, which clears the hint first
 * because a tap would otherwise only put the hint away. A request to cards/fetch is the sign that
 * the list wants more, so waiting for one begins before the tap or scroll that causes it.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

async function openExplore(page, address) {
  const viewer = await openPhone(page, address, 'Live explore');
  // A new phone shows the hint at the leaderboard, and a tap anywhere puts it away.
  await page.getByText(/^Check out top leaders/).waitFor();
  await page.mouse.click(195, 700);
  await page.getByText(/^Check out top leaders/).waitFor({ state: 'detached' });
  return viewer;
}

/** On the page in view: those of the other categories stand behind it. */
const card = (page, place) =>
  page.locator(`[data-testid="livestream-card-${place}"]:not([aria-hidden="true"] *)`);

/**
 * Settles when the request leaves, not when its answer arrives, so whoever needs the cards still
 * waits for one of them.
 */
const nextCards = (page) => page.waitForRequest(/cards\/fetch/);

/**
 * Scrolls in steps of 300 pixels until the list asks for more. The loop cannot look into a
 * promise, so the flag tells it when to stop.
 */
async function scrollToNextPage(page) {
  let isAsked = false;
  const asking = nextCards(page).then(() => {
    isAsked = true;
  });
  while (!isAsked) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(50);
  }
  await asking;
}

export default {
  async 'a live stream far down in a category is opened, and the list then begins with its neighbours'(
    page,
    address,
  ) {
    const viewer = await openExplore(page, address);
    const ofMusic = nextCards(page);
    await viewer.tap('Music');
    assert.equal((await ofMusic).headers().livecategory, 'Music');
    await card(page, 0).waitFor();
    // Wheel events go to whatever lies under the mouse, so it must rest on the list first.
    await page.mouse.move(195, 500);
    await scrollToNextPage(page);
    await scrollToNextPage(page);

    await card(page, 39).click();
    const lives = await viewer.host((host) => host.view.page.lives);
    assert.ok(lives.includes('live-139'), lives);

    const rebuilding = nextCards(page);
    await viewer.tap('Back after many');
    // The request for the new list carries the cards already seen, which must be the handed-over
    // lives in the same order.
    const { seenCards } = (await rebuilding).postDataJSON();
    assert.deepEqual(
      seenCards.cards.map(({ cardItemId }) => cardItemId),
      lives,
    );
    // From its top on, wherever the viewer was before.
    await card(page, 0).waitFor();
    assert.ok((await card(page, 0).boundingBox()).y > 90);
  },

  async 'the icons of the explore page lead to their screens, and back'(page, address) {
    const viewer = await openExplore(page, address);
    for (const [icon, text] of [
      ['Wallet', 'Redeem'],
      ['Leaderboard', 'Creators'],
      ['Play the betting game', 'Zirudi Vovi'],
    ]) {
      await viewer.press(icon);
      await viewer.sees(text);
      // The hints of the newcomers' demo take the back button.
      if (text === 'Zirudi Vovi') await viewer.tap('Skip Demo');
      await viewer.goBack();
      await page.getByText(text, { exact: true }).waitFor({ state: 'detached' });
      await card(page, 0).waitFor();
    }
  },
};
