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
    await viewer.sees('1,052');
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

  async 'a refused gift costs nothing, and another one can be sent'(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.tap('Golden Ticket');
    await viewer.press('sendButtonWithIcon');
    await viewer.sees('All golden tickets are gone for today');
    await viewer.tap('Love Letter');
    await viewer.press('sendButtonWithIcon');
    await viewer.sees('1,225');
  },

  async 'too few coins lead to the recharge sheet, and back to the tray'(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.tap('Castle');
    await viewer.press('sendButtonWithIcon');
    await page.getByText('Castle', { exact: true }).last().waitFor({ state: 'detached' });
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
};
