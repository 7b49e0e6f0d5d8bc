/*
 * Buys coins in the ways the app offers: by card, through the store, in a UPI app, on the website
 * and for the host. A purchase runs from the sheet to a checkout page in a frame, then to a
 * confirmation by the simulated server, and its proof is the balance afterwards. Most roads begin
 * at 1,250, so a pack of 500 booked once gives 1,750 and booked twice would give 2,250. Server
 * settings are changed after a screen is open, because opening one sets the servers up.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/**
 * The checkout page is a document of its own inside the frame, so locators of the outer page don't
 * find its buttons.
 */
const checkoutPage = (page) => page.frameLocator('iframe[name=WebView]');
const payBy = (page, way) => checkoutPage(page).getByText(way, { exact: true }).click();

/** What our server will say when it is asked whether an order was paid. */
const confirmWith = (page, confirmation) =>
  page.evaluate(
    (body) => fetch('/simulator/switches/checkout', { method: 'POST', body: JSON.stringify(body) }),
    { confirmation },
  );

/** The user pays there, and comes back. */
async function visitAnotherApp(page, path, payment) {
  // The payment is sent between leaving and coming back, so the app can learn of it only on its
  // return.
  await page.evaluate(() => window.phone.leave());
  await page.waitForTimeout(300);
  await page.evaluate(
    ([to, body]) => fetch(to, { method: 'POST', body }),
    [path, JSON.stringify(payment)],
  );
  await page.evaluate(() => window.phone.takeUp());
}

export default {
  async 'a gift that was too dear is sent after a recharge by card'(page, address) {
    const viewer = await openPhone(page, address, 'Gift tray');
    await viewer.tap('Castle');
    await viewer.press('sendButtonWithIcon');
    await viewer.sees('Insufficient Ririro');
    await viewer.tap('Buy');
    await viewer.tap('Pay Now');
    await payBy(page, 'Pay by card');
    await viewer.sees('Payment Successful');
    await viewer.tap('Continue Gifting');
    // The pack of 10,000 on top of 1,250 now covers the castle, which costs 11,250 - 6,251 =
    // 4,999.
    await viewer.sees('11,250');
    await viewer.tap('Castle');
    await viewer.press('sendButtonWithIcon');
    await viewer.sees('6,251');
    // The first try, made without enough coins, must not count as a gift or be sent later.
    assert.equal(await viewer.host((host) => host.view.gifts.length), 1);
  },

  async 'who cancels in the store chooses again, and pays once'(page, address) {
    const viewer = await openPhone(page, address, 'Payment, ways to pay');
    // The host keeps this outcome for the purchases that follow, until it is set to another.
    await viewer.host((host) => {
      host.purchase = 'user_cancelled';
    });
    await viewer.tap('Preferable for gift cards');
    await viewer.tap('Pay Now');
    await viewer.sees('You cancelled payment screen!');
    await viewer.host((host) => {
      host.purchase = 'SUCCESS';
    });
    await viewer.tap('Preferable for gift cards');
    // The pause keeps this "Pay Now" from being taken for a repeat of the earlier tap.
    await page.waitForTimeout(350);
    await viewer.tap('Pay Now');
    await viewer.sees('Payment Successful');
    await viewer.tap('Continue Gifting');
    await viewer.sees('1,750');
  },

  async 'a payment in a UPI app stays pending, and is confirmed on the way back'(page, address) {
    const viewer = await openPhone(page, address, 'Payment, checkout page');
    // Opening a screen sets the servers up.
    await checkoutPage(page).getByText('₹499').waitFor();
    await confirmWith(page, 'pending first');
    await payBy(page, 'UPI with PhonePe');
    await viewer.tap('Pay');
    await viewer.sees('Processing');
    await viewer.sees('Close');
    // While the payment is open, a "Retry" would invite the user to pay a second time.
    assert.equal(await page.getByText('Retry').count(), 0);
    // The server answers "pending" first, so one return may not be enough to learn that the order
    // is paid.
    for (let visit = 0; visit < 2; visit++) {
      await page.evaluate(() => window.phone.leave());
      await page.waitForTimeout(300);
      await page.evaluate(() => window.phone.takeUp());
      await page.waitForTimeout(300);
    }
    await viewer.sees('Payment Successful');
    await viewer.tap('Continue Gifting');
    await viewer.sees('1,750');
  },

  async 'a phone that ends our app behind the UPI app sells nothing twice'(page, address) {
    const viewer = await openPhone(page, address, 'Payment, checkout page');
    await payBy(page, 'UPI with PhonePe');
    await viewer.sees('Pay Zubi');
    // The order is paid at the server directly, without a word to the app that is about to end.
    await page.evaluate(() => fetch('/simulator/payments/order-1', { method: 'POST', body: '{}' }));
    // Loading the page again is the new run. The same screen must find the paid order instead of
    // selling another.
    const next = await openPhone(page, address, 'Payment, checkout page');
    await next.sees('Payment Successful');
    await next.tap('Continue Gifting');
    await next.sees('1,750');
  },

  async 'coins that were paid in a UPI app arrive in the next run, also after eleven minutes'(
    page,
    address,
  ) {
    const viewer = await openPhone(page, address, 'Payment, checkout page');
    await payBy(page, 'UPI with PhonePe');
    await viewer.sees('Pay Zubi');
    await page.evaluate(() => fetch('/simulator/payments/order-1', { method: 'POST', body: '{}' }));
    // The clock is moved on by 11 * 60,000 milliseconds before the next run begins, so the order
    // looks old to it from the start.
    await page.clock.setFixedTime(Date.now() + 11 * 60_000);
    const next = await openPhone(page, address, 'Gift tray');
    await next.sees('1,750');
  },

  async 'who looks in before paying in a UPI app finds the coins on the way back'(page, address) {
    const viewer = await openPhone(page, address, 'Payment, checkout page');
    await payBy(page, 'UPI with PhonePe');
    await viewer.sees('Pay Zubi');
    // The wait begins before the page opens, and is awaited later; started afterwards, it could
    // miss a quick answer.
    const asked = page.waitForResponse('**/orders/order-1/process');
    const next = await openPhone(page, address, 'Gift tray');
    await asked;
    // The server has been asked, but nothing is paid yet, so the balance is still the old one.
    await next.sees('1,250');
    await visitAnotherApp(page, '/simulator/payments/order-1', {});
    await next.sees('1,750');
  },

  async 'coins that were paid on our website show on the way back'(page, address) {
    // The second opening starts from the first one's result: 1,250 + 500 = 1,750, and then 2,250.
    for (const [opening, before, after] of [
      ['Wallet recharge', '1,250', '1,750'],
      ['Gift tray', '1,750', '2,250'],
    ]) {
      const viewer = await openPhone(page, address, opening);
      await viewer.sees(before);
      // The opening serves as the order's id, which gives the two purchases different ones.
      const purchase = { user: 'asha', productId: 'coins-500.rzpct', orderId: opening };
      await visitAnotherApp(page, '/simulator/store-purchases', purchase);
      await viewer.sees(after);
    }
  },

  async 'an answer that gets lost after the card was charged is no failure'(page, address) {
    const viewer = await openPhone(page, address, 'Payment, checkout page');
    // The network changes after the checkout has opened, so the order itself exists.
    await viewer.setNetwork('answer lost');
    await payBy(page, 'Pay by card');
    await viewer.sees('Processing');
    await viewer.sees('Close');
    assert.equal(await page.getByText('Retry').count(), 0);
    // From here on answers get through, and the screen has to find out by itself that the card was
    // charged.
    await viewer.setNetwork('good');
    await viewer.sees('Payment Successful');
    await viewer.tap('Continue Gifting');
    await viewer.sees('1,750');
  },

  async 'the page of a bank leads back to ours, which learns again what is paid'(page, address) {
    const viewer = await openPhone(page, address, 'Payment, checkout page');
    const web = checkoutPage(page);
    await web.getByText('500 Ririro').waitFor();
    await payBy(page, 'On to the bank');
    await web.getByText('To pay').waitFor();
    // Going back is put off by a timer, so that this call can return before its document goes
    // away.
    await web.locator('body').evaluate(() => void setTimeout(() => history.back()));
    await web.getByText('500 Ririro').waitFor();
    // Paying on the page after the return shows that its messages still reach the app.
    await payBy(page, 'Pay by card');
    await viewer.sees('Payment Successful');
  },

  async 'a phone that is turned keeps the card page, and the order is confirmed'(page, address) {
    const viewer = await openPhone(page, address, 'Payment, checkout page');
    await checkoutPage(page).getByText('₹499').waitFor();
    // The turn comes while the card page is open; if it were loaded anew or dropped, the payment
    // could lose its order.
    await page.setViewportSize({ width: 844, height: 390 });
    await payBy(page, 'Pay by card');
    await viewer.sees('Payment Successful');
    await page.setViewportSize({ width: 390, height: 844 });
    await viewer.tap('Continue Gifting');
    await viewer.sees('1,750');
  },

  async 'an iPhone asks for the number before a big pack, and buys a small one'(page, address) {
    const user = await openPhone(page, address, 'Wallet recharge, iPhone');
    await user.tap('10,000');
    await user.tap('Buy');
    await user.sees('Verify your Mobile Number');
    // Refusing to give the number ends the big purchase only, and another pack can be picked.
    await user.tap('Cancel');
    await user.tap('500');
    await page.waitForTimeout(350);
    await user.tap('Buy');
    await user.sees('Payment Successful');
    await user.goBack();
    await user.sees('1,750');
  },

  async 'coins that the host has asked for are told to it once'(page, address) {
    const viewer = await openPhone(page, address, 'Recharge sheet, coins for the host');
    await viewer.sees('Insufficient Ririro');
    await viewer.tap('Buy');
    await viewer.tap('Pay Now');
    await payBy(page, 'Pay by card');
    await viewer.sees('Payment Successful');
    // The two steps back leave the success message and then the sheet, after which the host's
    // module is closed.
    await viewer.goBack();
    await viewer.goBack();
    const told = await viewer.host((host) => host.argsOf('LiveStream.paymentCallback'));
    // The whole list of calls is compared, so telling the host twice fails as much as not telling
    // it.
    assert.deepEqual(
      told.map(([status]) => status),
      ['SUCCESS'],
    );
    assert.equal(await viewer.host((host) => host.view.isModuleOpen), false);
  },

  async 'a promotion costs its own price after a pack of coins was left behind'(page, address) {
    const user = await openPhone(page, address, 'Recharge sheet');
    await user.tap('250');
    // This opens the next screen without loading the page, so whatever the picked pack has left in
    // memory is still there.
    await page.evaluate(() => window.phone.open('Payment, promoted video'));
    await user.sees('₹199');
    await user.tap('Pay Now');
    await checkoutPage(page).getByText('₹199').waitFor();
    await payBy(page, 'Pay by card');
    await user.sees('Payment Successful');
    await user.tap('Continue');
    // Takes the first two arguments of the first call to the host.
    const [[status, note]] = await user.host((host) =>
      host.argsOf('ZubiSpotPayment.paymentCallback'),
    );
    assert.deepEqual([status, note], ['PAYMENT_SUCCESS', 'spot-1']);
  },

  async 'a welcome pack ends with congratulations, and leads to the gifts'(page, address) {
    const viewer = await openPhone(page, address, 'Welcome pack');
    // The pattern leaves the price in the button's text open.
    await page.getByText(/Recharge for/).click();
    await viewer.tap('Pay Now');
    await payBy(page, 'Pay by card');
    await viewer.sees('Congratulations!');
    await viewer.tap('Send a gift');
    // The welcome pack has added 100 coins to the 1,250.
    await viewer.sees('1,350');
  },

  async 'a pack that is picked when its sale ends is sold at the new price'(page, address) {
    const viewer = await openPhone(page, address, 'Recharge sheet, sale that ends');
    await viewer.sees('₹79');
    await viewer.tap('100');
    // The pack stays picked while the sale runs out, and the purchase must then take ₹99 and not
    // the ₹79 it was picked at.
    await page.getByText('₹79').waitFor({ state: 'detached' });
    await viewer.tap('Buy');
    await viewer.sees('Pay Now');
    await viewer.sees('₹99');
  },

  async 'a blocked user, a locked pack and a guest get their message, never a payment'(
    page,
    address,
  ) {
    // Each opening loads the page anew, so the three users share no open sheet.
    const blocked = await openPhone(page, address, 'Recharge sheet, blocked');
    await blocked.sees('You have bought as many coins as you can this month');

    const viewer = await openPhone(page, address, 'Recharge sheet');
    await page.getByText('50,000', { exact: true }).scrollIntoViewIfNeeded();
    await viewer.tap('50,000');
    await viewer.sees('This pack opens at level 10');
    await viewer.tap('Close');

    const guest = await openPhone(page, address, 'Recharge sheet, logged out');
    await guest.tap('100');
    await guest.tap('Buy');
    await guest.sees('Log in to go on');
  },
};
