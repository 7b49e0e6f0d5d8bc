/*
 * Reads the transaction history of a creator and of a user: through a filter, an invoice and a
 * failed order. Details open above the history, so the journeys wait for them to leave or count
 * the texts that remain. Going back must end at the history and not at a step in between.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/**
 * Counts at once, without waiting, so the page must have settled before it is called.
 */
const count = (page, text) => page.getByText(text, { exact: true }).count();

export default {
  async 'a filter shows the cash-outs alone, and the last one is still on its way'(page, address) {
    const creator = await openPhone(page, address, 'Transaction history, earned');
    await creator.sees('Gift received');
    await creator.tap('All');
    await creator.tap('cash outs');
    await creator.tap('Apply');
    // The filter has worked once the gifts are gone. Looking for the cash-out alone would prove
    // little, as it may have been there before.
    await page.getByText('Gift received').first().waitFor({ state: 'detached' });
    await creator.sees('2,000');
    await creator.tap('Pending');
    await creator.sees('Cash out Pending');
    await creator.goBack();
    await page.getByText('Cash out Pending').waitFor({ state: 'detached' });
    // The details open a second time, now to be closed by their own button and not by the way
    // back.
    await creator.tap('Pending');
    await creator.tap('Understood');
    await page.getByText('Cash out Pending').waitFor({ state: 'detached' });
    assert.equal(await count(page, 'Transactions'), 1);
  },

  async 'the invoice of a cash-out is read, and the way back leads to the history'(page, address) {
    const creator = await openPhone(page, address, 'Transaction history, earned');
    await creator.tap('2,000');
    await creator.sees('cashout-1');
    await creator.tap('Check Invoice');
    await creator.sees('INV-cashout-1');
    await creator.goBack();
    await creator.sees('Gift sent');
    // One step back from the invoice has to close the transaction detail too.
    assert.equal(await count(page, 'Transaction detail'), 0);
  },

  async 'an order that failed is found from the history'(page, address) {
    const user = await openPhone(page, address, 'Transaction history');
    await user.press('Pending & Failed Transactions');
    await user.sees('Transaction Failed');
    await user.sees('₹499');
    await user.goBack();
    await user.sees('Paid by UPI');
  },
};
