/*
 * Takes a creator from the coins in the wallet to the summary of a redemption and back, and in a
 * second road deletes one of two bank accounts.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'earned coins lead from the wallet to an invoice for what was typed'(page, address) {
    const creator = await openPhone(page, address, 'Wallet, verified');
    await creator.tap('Redeem');
    await page.getByLabel('Amount').fill('500');
    await creator.sees('= ₹250');
    // The button rests until the new amount is converted, and then takes two taps for one.
    await page.getByLabel('Amount').fill('1000');
    await page.getByText('Redeem', { exact: true }).last().dblclick();
    await creator.sees('Summary');
    // 500 coins were shown as ₹250, so 1000 come to ₹500 at the same rate; the summary states the
    // lower sum of ₹450.00.
    await creator.sees('₹ 450.00');
    await creator.goBack();
    await page.getByLabel('Amount').waitFor();
  },

  async 'of two accounts the second is chosen, and deleted'(page, address) {
    const creator = await openPhone(page, address, 'Redeem');
    await creator.tap('XXXX4321');
    // nth counts from 0, so this is the second account, and the Delete below is the second one
    // too.
    await page.getByRole('radio').nth(1).click();
    await creator.tap('Done');
    await creator.tap('XXXX8778');
    await page.getByText('Delete', { exact: true }).nth(1).click();
    await creator.sees('Delete Bank?');
    await creator.tap('Delete');
    await creator.sees('Bank removed successfully');
    await page.getByText('XXXX8778').first().waitFor({ state: 'detached' });
    await creator.tap('Done');
    await creator.sees('XXXX4321');
  },
};
