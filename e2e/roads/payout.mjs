/*
 * Pays out coins and adds a bank account, and checks the result with the payments server rather
 * than on the screen alone. The helpers send their own requests from the page, past the app, to
 * read balances and accounts or to switch how the bank check ends. Balances are read before and
 * after a cash-out, so the roads depend on no fixed amount.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/** What the payments server says to a user, whatever the phone shows. */
const askServer = async (page, path, user = 'asha') => {
  // Runs in the page, so the relative address goes to the same server that the phone uses.
  const answer = await page.evaluate(
    ([url, secret]) =>
      fetch(url, { headers: { 'X-QUARLO-SECRET': secret } }).then((response) => response.json()),
    [`/api/payments-api-gateway/v1/${path}`, `simulated-session-of-${user}`],
  );
  return answer.data;
};
/**
 * The layout is asked for with an amount of 0, since only its balance is wanted.
 */
const balance = async (page) => (await askServer(page, 'cashout-layout?amount=0')).balance;

const setBankCheck = (page, bankCheck) =>
  page.evaluate(
    (body) => fetch('/simulator/switches/cashDesk', { method: 'POST', body: JSON.stringify(body) }),
    { bankCheck },
  );

async function nameAccount(page, number) {
  const fields = {
    'Account Holder Name': 'Ravi Kumar',
    'Account Number': number,
    'Verify Account Number': number,
    'IFSC Code': 'SBIN0001234',
  };
  // The match has to be exact: "Account Number" is also part of "Verify Account Number", and
  // Playwright refuses to fill when a locator finds two fields.
  for (const [name, text] of Object.entries(fields)) {
    await page.getByPlaceholder(name, { exact: true }).fill(text);
  }
}

export default {
  async 'a cash-out is paid, and then stands among the transactions'(page, address) {
    const creator = await openPhone(page, address, 'Invoice of a cash-out');
    await creator.sees('₹ 225.00');
    const before = await balance(page);
    await creator.tap('Continue');
    await creator.sees('Payment Initiated');
    assert.equal(await balance(page), before - 500);
    await creator.tap('See past transactions');
    await creator.sees('Transactions');
    assert.equal(await page.getByText('Continue').count(), 0);
  },

  async 'a cash-out whose answer gets lost never reads as failed, and is paid once'(page, address) {
    const creator = await openPhone(page, address, {
      open: 'Invoice of a cash-out',
      platform: 'ios',
    });
    await creator.sees('Continue');
    const before = await balance(page);
    await creator.setNetwork('answer lost');
    // Two taps and a lost answer are both occasions to pay twice. The balance may fall by 500 and
    // not by 1,000.
    await page.getByText('Continue').dblclick();
    await creator.sees('Cashout Processing');
    // Leaves time for a failure that shows up late, after the processing message.
    await page.waitForTimeout(500);
    assert.equal(await page.getByText('Cashout Failed').count(), 0);
    assert.equal(await balance(page), before - 500);
    await page.getByRole('img', { name: 'Close' }).first().click();
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },

  async 'who has no account adds one, after another that was refused'(page, address) {
    const creator = await openPhone(page, address, { open: 'Add bank account', user: 'ravi' });
    await creator.sees('Add bank A/C');
    await setBankCheck(page, 'other account');
    await nameAccount(page, '50100099990001');
    await creator.tap('Add bank A/C');
    await creator.sees('This account belongs to somebody else');
    await setBankCheck(page, 'works');
    await creator.tap('Add different bank account');
    // The notice of the failure has to go before the form is filled again.
    await page.getByText('Verification Failed').waitFor({ state: 'detached' });

    await nameAccount(page, '50100099990002');
    await page.waitForTimeout(350);
    await creator.tap('Add bank A/C');
    await creator.sees('Verification Successful');
    await creator.tap('Close');
    // The server shows the last four digits only, so 50100099990002 becomes XXXX0002. A list with
    // this one entry shows that the refused account wasn't kept.
    const accounts = await askServer(page, 'account', 'ravi');
    assert.deepEqual(
      accounts.map(({ identifier }) => identifier),
      ['XXXX0002'],
    );
  },
};
