/*
 * Follows money through the wallet: redeeming leads to the identity check and back, and a gift
 * sent by a viewer raises a creator's balance.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'Redeem leads a new creator to the PAN form, and back to the wallet'(page, address) {
    const creator = await openPhone(page, address, 'Wallet');
    await creator.tap('Redeem');
    await creator.sees('KYC Pending');
    await creator.tap('Verify');
    await creator.sees('Front side of the PAN Card');
    await creator.goBack();
    await creator.sees('8,400');
  },

  async "a gift in the live room arrives in the creator's balance"(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.tap('Guitar');
    await viewer.press('sendButtonWithIcon');
    await viewer.sees('1,151');
    // The servers are reset before a road, not between its openings, so Ravi's wallet can show the
    // gift just sent.
    const creator = await openPhone(page, address, { open: 'Wallet', user: 'ravi' });
    await creator.sees('21,750');
  },
};
