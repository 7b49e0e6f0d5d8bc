/*
 * Opens each row of the premium menu in turn, waits for a text of the page behind it and goes
 * back.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'the menu leads to payments, cards, benefits and questions, and each leads back'(
    page,
    address,
  ) {
    const user = await openPhone(page, address, 'Premium');
    const sights = {
      Payments: 'Transaction History',
      'Manage subscription': 'Manage Payment',
      Benefits: 'Zubi Blue Benefits',
      Questions: 'How do I cancel?',
    };
    for (const [row, sight] of Object.entries(sights)) {
      await user.press('Menu');
      await user.tap(row);
      await user.sees(sight);
      await user.goBack();
      // goBack may return before the page has gone, so the next round waits until this text has
      // left the document.
      await page.getByText(sight, { exact: true }).waitFor({ state: 'detached' });
    }
    await user.press('Menu');
    await user.sees('Payments');
  },
};
