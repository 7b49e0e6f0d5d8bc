/*
 * Takes users through the identity check that stands before a cash-out: card, face, agreement and
 * signature. The steps are functions that rely on the screen the one before has left, in the order
 * redeem, showCard, showFace, agree. A minor goes through card and face twice, the second time as
 * the guardian. Signing happens in a frame with a page of its own, which has to be addressed
 * through esignPage.
 */
import { openPhone } from '../openPhone.mjs';

export const asha = { number: 'ABCDE1234F', name: 'ASHA RAO' };
const guardian = { number: 'FGHIJ5678K', name: 'KAVITA RAO', isGuardian: true };

/** From the wallet to the first check. */
export async function redeem(page, address, opening) {
  const user = await openPhone(page, address, opening);
  await user.tap('Redeem');
  await user.sees('KYC Pending');
  await user.tap('Verify');
  await user.sees('KYC Verification');
  return user;
}

/**
 * Fills in the card and sends it off, but does not wait for the outcome, since a caller may expect
 * a refusal. A guardian's card is sent without a date of birth.
 */
export async function showCard(page, user, { number, name, isGuardian = false }) {
  await user.tap('Upload image');
  await page.getByPlaceholder('PAN Number').fill(number);
  await page.getByPlaceholder('Name as per PAN').fill(name);
  if (!isGuardian) {
    await user.press('Date of birth');
    await user.tap('Set');
  }
  await user.tap('Verify');
}

async function showFace(user) {
  await user.tap('Take Selfie');
  await user.sees('Retake');
  await user.tap('Verify');
}

const esignPage = (page) => page.frameLocator('iframe[name=WebView]');

/**
 * Returns only when the signing page shows its document, so callers can press something inside the
 * frame at once.
 */
async function agree(page, user, { name }) {
  await page.getByPlaceholder('Signer name').fill(name);
  await page.getByPlaceholder('Email-id').fill('rao@zubi.example');
  await page.getByPlaceholder('Place').fill('Pune');
  await user.tap('Agree with all terms and conditions');
  await user.tap('Proceed to e-sign');
  await esignPage(page).getByText('esign-1').waitFor();
}

export default {
  async 'who redeems shows a card and a face, and comes to the agreement'(page, address) {
    const user = await redeem(page, address, 'Wallet');
    await showCard(page, user, { ...asha, number: 'ABCDE0000F' });
    await user.sees('There is no card with this number');
    // Only the number is corrected. The name and the date of birth must have survived the refusal,
    // or the second attempt could not succeed.
    await page.getByPlaceholder('PAN Number').fill(asha.number);
    // A press that comes sooner is taken for the second tap of the last one.
    await page.waitForTimeout(350);
    await user.tap('Verify');
    await showFace(user);
    await user.sees('Proceed to e-sign');
    // All the steps have stood in one place.
    await user.goBack();
    await user.sees('Redeem');
  },

  async 'a minor does, and then a guardian with a card and a face of their own'(page, address) {
    const user = await redeem(page, address, 'Wallet, minor');
    await showCard(page, user, asha);
    await showFace(user);
    await user.sees('Guardian Identity');
    await showCard(page, user, guardian);
    await user.sees('Please ask your guardian to take their picture using phone’s camera.');
    // The guardian signs, not the minor, so the same person is handed to agree below.
    await showFace(user);
    await agree(page, user, guardian);
    await esignPage(page).getByText('Sign', { exact: true }).click();
    await user.sees('KYC Verified');
  },

  async 'a card whose answer got lost is not asked for again'(page, address) {
    const user = await redeem(page, address, 'Wallet');
    await user.setNetwork('answer lost');
    await showCard(page, user, asha);
    await user.sees('Take Selfie');
    // Leaves the face check and returns to it from the list of steps, where the card must count as
    // done although its answer never came.
    await user.press('Back');
    await user.setNetwork('good');
    await user.tap('Self Face Verification');
    await showFace(user);
    await user.sees('Proceed to e-sign');
  },

  async 'who refuses to sign can do so later, and is verified although the answer got lost'(
    page,
    address,
  ) {
    const user = await redeem(page, address, 'Wallet');
    await showCard(page, user, asha);
    await showFace(user);
    await agree(page, user, asha);
    await esignPage(page).getByText('What is this?').click();
    // The phone knows of a way back only once the page has loaded.
    await page.waitForFunction(() => {
      // The frame may be missing for a moment, and the empty object then makes the check false
      // instead of letting it throw.
      const { location, document } = window.frames.WebView ?? {};
      return location?.search === '?about' && document.readyState === 'complete';
    });
    // This goes back inside the signing page, from the explanation to the document, and must not
    // leave the agreement.
    await user.goBack();
    await esignPage(page).getByText('esign-1').waitFor();
    await esignPage(page).getByText('I don’t agree').click();

    await user.tap('E-sign');
    await agree(page, user, asha);
    // Set only after the agreement has been sent, so that the signature is the step whose answer
    // gets lost.
    await user.setNetwork('answer lost');
    await esignPage(page).getByText('Sign', { exact: true }).click();
    await user.sees('KYC Verified');
  },
};
