/*
 * Checks that nothing of Asha's is left when Ravi logs in on the same phone. Each road takes Asha
 * to a different depth, from the plain wallet to the summary of a cash-out or a selfie, and then
 * hands over to the same login and the same checks.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';
import { asha, redeem, showCard } from './identity.mjs';

/**
 * One match is enough to fail: an account, a bank, a status, a name or a button that belongs to
 * Asha's session.
 */
const OF_ASHA = /XXXX4321|HDFC|KYC Verified|ASHA RAO|Retake/;

/** Ravi has earned coins, but was never checked and has named no account. */
async function logInRavi(page, user) {
  // Filled from before the login, so that a payment request set off by the change of user is
  // caught. Plain reads are left out.
  const sent = [];
  page.on('request', (request) => {
    if (request.method() !== 'GET' && request.url().includes('payments')) sent.push(request.url());
  });
  await page.evaluate(() =>
    fetch('/simulator/switches/identityDesk', { method: 'POST', body: '{"isVerified":false}' }),
  );
  await user.host((host) => host.logIn('ravi'));
  // Ravi's own balance has to be there before the text is searched, or the search might run on a
  // screen that is still changing.
  await user.sees('21,700');
  await user.sees('KYC Verification');
  assert.doesNotMatch(await page.locator('body').innerText(), OF_ASHA);
  assert.deepEqual(sent, []);
}

const toRedeem = async (page, user) => {
  await user.tap('Redeem');
  await page.getByLabel('Amount').fill('500');
  await user.sees('XXXX4321');
};

const toSummary = async (page, user) => {
  await toRedeem(page, user);
  // Matches the button only once it is enabled.
  await page.getByRole('button', { name: 'Redeem', disabled: false }).click();
  await user.sees('HDFC Bank');
};

/**
 * Makes a road out of the steps that Asha takes beyond the verified wallet. An empty function
 * leaves her there.
 */
const fromVerifiedWallet = (goOn) => async (page, address) => {
  const user = await openPhone(page, address, 'Wallet, verified');
  await user.sees('KYC Verified');
  await goOn(page, user);
  await logInRavi(page, user);
};

export default {
  'the next user finds their own wallet in place of the last one’s': fromVerifiedWallet(() => {}),
  'the next user is offered no account of the last one': fromVerifiedWallet(toRedeem),
  'the next user gets no invoice of the last one’s cash-out': fromVerifiedWallet(toSummary),

  async 'the next user shows a card and a face of their own'(page, address) {
    const user = await redeem(page, address, 'Wallet');
    await showCard(page, user, asha);
    await user.tap('Take Selfie');
    await user.sees('Retake');
    await logInRavi(page, user);
    await user.tap('KYC Verification');
    await user.sees('Upload image');
    assert.equal(await page.getByPlaceholder('Name as per PAN').inputValue(), '');
    // The way back leads to no step of the last one's.
    await user.goBack();
    // Two steps back have to close the module; a step left over from Asha would keep it open.
    await user.goBack();
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },
};
