/*
 * Brings an ID document to review along several ways: after a cancelled photo, after a payment by
 * card, after a failed check, and with an upload that hangs. The camera and the server are told
 * beforehand how the next attempt ends, so these settings have to come before the tap they are
 * meant for. Two roads share the steps from the photo to the review.
 */
import { openPhone } from '../openPhone.mjs';

/** How the next visits to the camera end. */
const setCamera = (page, outcome) =>
  page.evaluate((outcome) => {
    // Holds until it is set again, not just for one visit.
    window.phone.camera.outcome = outcome;
  }, outcome);

/** The user agrees by the box; the text beside it leads to the terms. */
async function sendDocument(page, user) {
  await user.tap('Upload');
  await user.sees('Upload Again');
  await page.getByRole('checkbox').click();
  await user.tap('See More');
  await user.sees('Zubi Blue FAQ');
  // Back from the terms, the photo has to be there still, which "Upload Again" shows.
  await user.goBack();
  await user.sees('Upload Again');
  await user.tap('SUBMIT');
  await user.sees('UNDER REVIEW');
}

export default {
  async 'an ID is photographed, outlives a look at the terms, and goes to be reviewed'(
    page,
    address,
  ) {
    const user = await openPhone(page, address, 'Premium, document missing');
    await user.sees('Upload');
    await setCamera(page, 'cancelled');
    await user.tap('Upload');
    // Changed only after the tap, so that the first visit still ends without a picture.
    await setCamera(page, 'picture');
    // Nothing has come up, so the same button is there for another try.
    await page.waitForTimeout(350);
    await sendDocument(page, user);
  },

  async 'a Blue plan is paid by card, and begins with the ID'(page, address) {
    const user = await openPhone(page, address, 'Premium');
    await page.getByTestId('GetZubiBlueButton').click();
    await user.sees('Choose payment');
    await page.waitForTimeout(350);
    await user.tap('CONTINUE');
    // The payment page is in a frame of its own, which locators on the page itself don't look
    // into.
    await page.frameLocator('iframe[name=WebView]').getByText('Pay by card').click();
    await user.tap('Continue');
    await sendDocument(page, user);
  },

  async 'an ID that can’t be read is photographed again'(page, address) {
    const user = await openPhone(page, address, 'Premium, photo checked at once');
    await user.sees('Upload');
    await user.setServers('premiumDesk', { document: 'fails' });
    await user.tap('Upload');
    await user.sees('Upload Failed');
    await user.setServers('premiumDesk', { document: 'passes' });
    await user.tap('Retry');
    // Retry only leads back to the start; the new photo needs a tap of its own.
    await user.tap('Upload');
    await user.sees('Asha Rao');
  },

  async 'an iPhone can leave an upload that never ends'(page, address) {
    const opening = { open: 'Premium, document missing', platform: 'ios' };
    const user = await openPhone(page, address, opening);
    await user.sees('Upload');
    await user.host((host) => {
      // This promise never settles, so the upload stays in progress for good. It replaces the
      // module before the tap that would call it.
      host.modules.Upload = { uploadImage: () => new Promise(() => {}) };
    });
    await user.tap('Upload');
    await user.sees('Upload in Progress');
    await user.press('Back');
    await user.tap('UPLOAD LATER');
    // The module has to close although the upload is still pending.
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },
};
