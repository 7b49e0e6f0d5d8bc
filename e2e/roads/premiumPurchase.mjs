/*
 * Buys premium plans with mints or by card while answers get lost, the network slows down, the
 * phone is locked or the user walks away, and checks what was really taken. openPremium notes the
 * balance and starts to count card payments before the phone opens, and `paid` later compares with
 * that. Mints are taken by the request to `subscription/payment`, which loseAnswer can cut off,
 * while cards are paid in the WebView frame. The roads set the network or the routes just before
 * the step they are meant to disturb.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

const ASHA = { 'x-quarlo-secret': 'simulated-session-of-asha' };
/** What the cheapest plan costs in mints. */
const MONTH = 198;

/** Opens a premium screen. `paid` tells what was taken from there: mints, and how often money. */
async function openPremium(page, address, opening = 'Premium') {
  // Asks the server from the test itself and not through the page, so a balance that a route makes
  // up for the page doesn't show here.
  const balance = async () => {
    const url = new URL('api/payments-api-gateway/v1/wallets/balance/ZODA', address);
    return (await (await fetch(url, { headers: ASHA })).json()).data.availableBalance;
  };
  // Must be read before anything is bought. With 198 mints gone since then, `paid` gives mints:
  // 198.
  const before = await balance();
  let money = 0;
  // Counts a request when the page sends it, whatever becomes of it, so one that is aborted later
  // counts as well.
  page.on('request', (request) => {
    if (request.url().includes('/simulator/payments/')) money++;
  });

  const user = await openPhone(page, address, opening);
  // Buying and choosing end with this pause, so that the next press doesn't follow too closely on
  // a sheet that has just come up.
  const rest = () => page.waitForTimeout(350);
  const buyButton = page.getByTestId('GetZubiBlueButton');
  return {
    ...user,
    rest,
    buyButton,
    card: page.frameLocator('iframe[name=WebView]').getByText('Pay by card', { exact: true }),
    paid: async () => ({ mints: before - (await balance()), money }),
    async buy() {
      await buyButton.click();
      await rest();
    },
    // Only chooses, and pays nothing yet: the roads tap CONTINUE themselves, once they have set
    // the network.
    async chooseMints() {
      await buyButton.click();
      await user.tap('MINTS');
      await rest();
    },
  };
}

/** The server takes the mints, and the phone doesn't hear of it. */
const loseAnswer = (page, meanwhile = async () => {}) =>
  page.route('**/subscription/payment', async (route) => {
    // The order matters: the server carries out the request, `meanwhile` changes the surroundings
    // while the phone still waits, and only then does the request fail for the page. Aborting
    // first would leave the mints untaken.
    await route.fetch();
    await meanwhile();
    await route.abort();
  });

const lock = (page) => page.evaluate(() => window.phone.lock());
const takeUp = (page) => page.evaluate(() => window.phone.takeUp());
const openAgain = (page) => page.evaluate(() => window.phone.open('Premium'));

const DOCUMENT = 'Show us that it is you';

export default {
  async 'mints chosen for one plan don’t pay a dearer one'(page, address) {
    // The page believes in 300 mints, enough for the month at 198. When a dearer plan is picked
    // afterwards, the earlier choice of mints must give way to the card.
    await page.route('**/balance/ZODA', (route) =>
      route.fulfill({ json: { data: { availableBalance: 300 } } }),
    );
    const asha = await openPremium(page, address);
    await asha.chooseMints();
    await asha.goBack();
    await asha.tap('3 months');
    await asha.buy();
    await asha.card.waitFor();
    assert.deepEqual(await asha.paid(), { mints: 0, money: 0 });
  },

  async 'quick taps pay for a plan once, though the answer gets lost'(page, address) {
    const asha = await openPremium(page, address);
    await loseAnswer(page);
    // Both the buy button and CONTINUE get two clicks. Whether the second one or a retry after the
    // lost answer pays again shows in the mints: 396 instead of 198.
    await asha.buyButton.dblclick();
    await asha.tap('MINTS');
    await asha.rest();
    await page.getByText('CONTINUE', { exact: true }).dblclick();
    await asha.sees(DOCUMENT);
    assert.deepEqual(await asha.paid(), { mints: MONTH, money: 0 });
  },

  async 'as long as nobody can tell the end of a payment no other begins'(page, address) {
    const asha = await openPremium(page, address);
    // The network goes after the server has taken the mints and before the request fails, so the
    // phone can't ask how the payment ended.
    await loseAnswer(page, () => asha.setNetwork('offline'));
    await asha.chooseMints();
    await asha.tap('CONTINUE');
    await asha.sees('Payment Processing');
    assert.equal(await asha.buyButton.count(), 0);

    // Opening the screen anew must not forget the open payment and bring the buy button back.
    await openAgain(page);
    await asha.sees('Payment Processing');
    assert.equal(await asha.buyButton.count(), 0);

    await asha.setNetwork('good');
    // With the network back, locking the phone and taking it up again has to bring out the end of
    // the payment.
    await lock(page);
    await asha.rest();
    await takeUp(page);
    await asha.sees(DOCUMENT);
    assert.deepEqual(await asha.paid(), { mints: MONTH, money: 0 });
  },

  async 'whoever comes back while mints are being taken waits for the answer'(page, address) {
    const asha = await openPremium(page, address);
    await asha.chooseMints();
    // Slowed only after mints were chosen, so that the payment itself is still under way when the
    // screen is opened again.
    await asha.setNetwork('slow');
    await asha.tap('CONTINUE');
    await page.waitForRequest('**/subscription/payment');
    await openAgain(page);
    await asha.setNetwork('good');
    // count() looks once and doesn't wait, so a buy button that comes up wrongly gets a second to
    // show itself.
    await page.waitForTimeout(1000);
    assert.equal(await asha.buyButton.count(), 0);
    await asha.sees(DOCUMENT);
    assert.deepEqual(await asha.paid(), { mints: MONTH, money: 0 });
  },

  async 'a locked phone tells of the payment later, and the next user nothing'(page, address) {
    const asha = await openPremium(page, address);
    await asha.chooseMints();
    await asha.setNetwork('slow');
    await asha.tap('CONTINUE');
    await page.waitForRequest('**/subscription/payment');
    await lock(page);
    await asha.setNetwork('good');
    // Leaves time for the answer to come in while the phone is still locked.
    await page.waitForTimeout(3000);
    await takeUp(page);
    await asha.sees('Payment Successful');

    // The next user must not see asha’s success. `paid` still reads her wallet, as its header
    // names her session whoever is logged in.
    await page.evaluate(() => window.phone.host.logIn('ravi'));
    await asha.buyButton.waitFor();
    assert.equal(await page.getByText('Payment Successful').count(), 0);
    assert.deepEqual(await asha.paid(), { mints: MONTH, money: 0 });
  },

  async 'whoever closes the sheet before anything is taken has bought nothing'(page, address) {
    const asha = await openPremium(page, address);
    await asha.chooseMints();
    await asha.setNetwork('slow');
    // Waiting starts before the tap, so a quick answer can't be missed. The pattern ends at
    // `subscription` and so doesn't match the payment request, which would come later.
    const answer = page.waitForResponse('**/v1/subscription');
    await asha.tap('CONTINUE');
    // A plain click would aim at the middle of the backdrop; this one aims near its top.
    await page.getByTestId('modal-backdrop').click({ position: { x: 200, y: 100 } });
    await answer;
    await page.waitForTimeout(500);
    assert.deepEqual(await asha.paid(), { mints: 0, money: 0 });
    assert.equal(await asha.card.count(), 0);
  },

  async 'the card page can be left, and a paid plan is not sold again'(page, address) {
    const asha = await openPremium(page, address);
    await asha.buy();
    await asha.tap('CONTINUE');
    await asha.card.waitFor();
    await asha.goBack();
    await asha.card.waitFor({ state: 'detached' });
    await asha.rest();
    // The sheet that led there has closed.
    assert.equal(await page.getByText('Choose payment').count(), 0);

    // The first visit to the card page paid nothing, so the one payment expected below covers both
    // rounds.
    await asha.buy();
    await asha.tap('CONTINUE');
    await asha.card.click();
    await asha.tap('Continue');
    await asha.sees(DOCUMENT);
    assert.deepEqual(await asha.paid(), { mints: 0, money: 1 });

    // One premium page lies there, not two.
    await asha.goBack();
    await asha.tap('UPLOAD LATER');
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },

  async 'whoever leaves the card page just as the bank takes the money is sold no second plan'(
    page,
    address,
  ) {
    const asha = await openPremium(page, address);
    await asha.buy();
    await asha.tap('CONTINUE');
    // Set up before the card is clicked. The bank receives the payment, the user goes back while
    // the page still waits for the answer, and then the request fails.
    await page.route('**/simulator/payments/**', async (route) => {
      await route.fetch();
      await asha.goBack();
      await route.abort();
    });
    await asha.card.click();
    await asha.sees('Payment Processing');
    assert.equal(await asha.buyButton.count(), 0);
    assert.deepEqual(await asha.paid(), { mints: 0, money: 1 });
  },

  async 'a payment that the bank has taken is not tried again, though it reads as failed'(
    page,
    address,
  ) {
    const asha = await openPremium(page, address);
    await asha.buy();
    // Refused only from here on, after the sheet has opened. The card is still charged once, so
    // Retry has to lead to waiting and not to a second payment.
    await asha.setServers('checkout', { confirmation: 'refused' });
    await asha.tap('CONTINUE');
    await asha.card.click();
    await asha.tap('Retry');
    await asha.sees('Payment Processing');
    assert.equal(await asha.buyButton.count(), 0);
    assert.deepEqual(await asha.paid(), { mints: 0, money: 1 });
  },

  async 'an extension that was paid waits for its turn, and nothing is offered again'(
    page,
    address,
  ) {
    const asha = await openPremium(page, address, 'Premium, expiring');
    await asha.buy();
    await asha.tap('CONTINUE');
    await asha.card.click();
    await asha.sees('Payment Successful');
    await asha.rest();
    await asha.goBack();
    await asha.sees('UPCOMING');
    assert.equal(await asha.buyButton.count(), 0);
    assert.deepEqual(await asha.paid(), { mints: 0, money: 1 });
  },

  async 'an iPhone can leave a payment that takes its time'(page, address) {
    const opening = { open: 'Premium, paying', platform: 'ios' };
    const asha = await openPremium(page, address, opening);
    await asha.sees('Payment Processing');
    // Pages can lie on top of each other, each with its own Back, so the last one in the document
    // is pressed.
    await page.getByLabel('Back', { exact: true }).last().click();
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },
};
