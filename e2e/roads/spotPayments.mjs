/*
 * Finds an old refund by scrolling through the list of payments and opens it, and in a second road
 * reaches the same list from a finished payment for a live stream.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a creator finds an old payment on the last page, and reads what came back'(page, address) {
    const creator = await openPhone(page, address, 'Spot payments');
    await creator.sees('Spot refunded');
    // The oldest refund of three.
    const refunds = page.getByText('Spot refunded', { exact: true });
    await page.mouse.move(200, 500);
    // Scrolls until three refunds are loaded, at most 50 times 600 or 30,000 pixels. If the third
    // never comes, the loop ends quietly and the order number expected below is what fails.
    for (let turn = 0; turn < 50 && (await refunds.count()) < 3; turn++) {
      await page.mouse.wheel(0, 600);
      await page.waitForTimeout(100);
    }
    await refunds.last().click();
    await creator.sees('r_spot-order-7');
    await creator.goBack();
    await page.getByText('r_spot-order-7').waitFor({ state: 'detached' });
    await creator.goBack();
    await page.getByText('Spot Transactions').waitFor({ state: 'detached' });
  },

  async 'from the payment for a live stream’s promotion one gets to the earlier ones'(
    page,
    address,
  ) {
    const creator = await openPhone(page, address, 'Payment, promoted live');
    await creator.tap('Pay Now');
    const checkoutPage = page.frameLocator('iframe[name=WebView]');
    // The card page lies in a frame of its own, where a search on the page itself wouldn't find
    // it.
    await checkoutPage.getByText('Pay by card', { exact: true }).click();
    await creator.sees('Payment Successful');
    await creator.tap('See past transactions');
    await creator.sees('Spot Transactions');
    await creator.sees('Spot for a live stream');
  },
};
