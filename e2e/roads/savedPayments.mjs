/*
 * Removes a saved card, and cancels a subscription whose answer never arrives, checking each time
 * that the entry leaves the list and its neighbour stays.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a saved card is removed'(page, address) {
    const user = await openPhone(page, address, 'Saved payment methods');
    await user.press('More for XXXX XXXX XXXX 1881');
    await user.tap('Delete');
    await user.sees('Delete Card?');
    // The question counts a press only once the finger has rested.
    await page.waitForTimeout(350);
    await user.tap('Delete');
    await user.sees('card removed successfully');
    await page.getByText('XXXX XXXX XXXX 1881').waitFor({ state: 'detached' });
    await user.sees('XXXX XXXX XXXX 4242');
  },

  async 'a subscription is cancelled although the answer gets lost'(page, address) {
    const user = await openPhone(page, address, 'Saved payment methods');
    await user.tap('Subscriptions');
    await user.tap('Zubi Premium');
    await user.tap('Cancel Subscription');
    // Set just before the confirming tap, so that the pages up to here load undisturbed. The
    // cancellation must still be reported as done.
    await user.setNetwork('answer lost');
    await user.tap('Yes');
    await user.sees('Subscription removed');
    // First the details have to close, then the entry itself has to leave the list.
    await page.getByText('Payment through').waitFor({ state: 'detached' });
    await page.getByText('Zubi Premium').waitFor({ state: 'detached' });
    await user.sees('Ravi’s fan club');
  },
};
