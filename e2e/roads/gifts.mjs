/*
 * Sends gifts from the tray and follows the coins, for live rooms and for short videos. Success is
 * read in two places: the balance in the tray and the gifts that have reached the room. The
 * balance starts at 1,250, and the journeys use the difference to tell one payment from none or
 * two. Where an answer is lost or a tap is doubled, the tray is opened again to see that the
 * balance still holds.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

const giftsInRoom = (host) => host.view.gifts.length;

export default {
  async 'a viewer sends two gifts, and the streamer finds them'(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.sees('1,250');
    await viewer.tap('Guitar');
    await viewer.press('GiftCountIncrease');
    await viewer.press('sendButtonWithIcon');
    // Two guitars at 99 coins cost 198, and 1,250 less 198 is 1,052.
    await viewer.sees('1,052');
    // The pair counts as one gift in the room, and its number shows up as "x2" for the streamer.
    assert.equal(await viewer.host(giftsInRoom), 1);

    const streamer = await openPhone(page, address, 'Received gifts');
    await streamer.sees('asha');
    await streamer.sees('x2');
  },

  async 'a gift for a short video takes a comment along'(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray, short video');
    await viewer.tap('Rose');
    await page.getByPlaceholder('Add Comment (optional)').fill('Sing it again!');
    await viewer.press('sendButtonWithIcon');
    await viewer.sees('1,249');
    assert.equal(await viewer.host(giftsInRoom), 1);
  },

  async 'two taps on a gift choose that one, though the gifts make room for its comment'(
    page,
    address,
  ) {
    await openPhone(page, address, 'Gift tray, short video');
    const rose = page.getByRole('button', { name: 'Rose' });
    // Measured once, before the gifts move. Asking again between the taps would follow the button,
    // while a finger stays where it was.
    const { x, y, width, height } = await rose.boundingBox();
    await page.waitForTimeout(350);
    for (const _ of ['first', 'second']) {
      // Low on the button, at 85 percent of its height, where a shift of the gifts soonest puts
      // something else under the finger. For a button at y 400 that is 100 high, this is y 485.
      await page.mouse.click(x + width / 2, y + height * 0.85);
      await page.waitForTimeout(100);
    }
    await page.getByPlaceholder('Add Comment (optional)').waitFor();
    assert.equal(await rose.getAttribute('aria-selected'), 'true');
  },

  async 'a refused gift costs nothing, and another one can be sent'(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.tap('Golden Ticket');
    await viewer.press('sendButtonWithIcon');
    await viewer.sees('All golden tickets are gone for today');
    // A press that comes sooner is taken for the second tap of the last one.
    await page.waitForTimeout(350);
    await viewer.tap('Love Letter');
    await viewer.press('sendButtonWithIcon');
    // The refused ticket has taken nothing: 1,250 less the 25 coins of the letter is 1,225.
    await viewer.sees('1,225');
  },

  async 'a gift whose answer gets lost is paid once, and the coins are counted'(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.tap('Guitar');
    await viewer.setNetwork('answer lost');
    await page.getByLabel('sendButtonWithIcon').dblclick();
    await viewer.sees('Check your balance before you send again');
    await viewer.sees('1,151');
    // The coins are gone, but without an answer the room is not told of a gift.
    assert.equal(await viewer.host(giftsInRoom), 0);

    await viewer.setNetwork('good');
    await openPhone(page, address, 'Gift tray');
    await viewer.sees('1,151');
  },

  async 'a double tap pays once, though the answer comes between the taps'(page, address) {
    await page.clock.install();
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.tap('Guitar');
    // Waiting starts before the press, as an answer that came earlier would be missed.
    const sent = page.waitForResponse(/sendGift/);
    // However long this browser takes, the second tap follows at once.
    await page.clock.pauseAt(Date.now() + 60_000);
    await viewer.press('sendButtonWithIcon');
    await sent;
    // The clock of the page stands still, so for the app no time has passed since the first press,
    // although the answer has already come.
    await viewer.press('sendButtonWithIcon');
    await page.clock.resume();
    // One guitar costs 99 coins, which leaves 1,151. A second payment would leave 1,052.
    await viewer.sees('1,151');
    await openPhone(page, address, 'Gift tray');
    await viewer.sees('1,151');
  },

  async 'too few coins lead to the recharge sheet, and back to the tray'(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.tap('Castle');
    await viewer.press('sendButtonWithIcon');
    await viewer.sees('Insufficient Ririro');
    await viewer.goBack();
    await viewer.sees('Castle');
  },

  async 'nobody sends a gift without an account'(page, address) {
    const visitor = await openPhone(page, address, 'Gift tray, logged out');
    await visitor.tap('Rose');
    await visitor.press('sendButtonWithIcon');
    await visitor.sees('Log in to go on');
    assert.equal(await visitor.host((host) => host.view.page?.kind), 'login');
  },

  async 'a visitor who logs in to send finds the comment again, and the next user does not'(
    page,
    address,
  ) {
    const tray = 'Gift tray, short video';
    const user = await openPhone(page, address, { open: tray, user: 'nobody' });
    const comment = page.getByPlaceholder('Add Comment (optional)');
    // Closes the login page, changes the user and opens the tray again. The name and the opening
    // are passed as arguments because a function run in the page cannot see the variables of this
    // file.
    const logIn = async (name) => {
      await user.host((host) => host.show({ page: null }));
      await page.evaluate((who) => window.phone.host.logIn(who), name);
      await page.evaluate((opening) => window.phone.open(opening), tray);
      await user.tap('Rose');
    };
    await user.tap('Rose');
    await comment.fill('Well sung');
    await user.press('sendButtonWithIcon');
    await user.sees('Log in to go on');
    await logIn('asha');
    assert.equal(await comment.inputValue(), 'Well sung');
    await logIn('ravi');
    // The comment belongs to the user who wrote it and must not reach the next one on the same
    // phone.
    assert.equal(await comment.inputValue(), '');
  },
};
