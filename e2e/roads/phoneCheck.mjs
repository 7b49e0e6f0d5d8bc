/*
 * Takes the phone check from both sides: as a step within a cash-out, and by itself on a small
 * iPhone where the keyboard leaves little room. Both roads enter a wrong code first, so the field
 * also has to recover from a refusal. The second tests by position whether the button that leads
 * on is really in reach.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a cash-out asks for the phone number once, and goes on after the right code'(
    page,
    address,
  ) {
    const creator = await openPhone(page, address, 'Redeem, phone check wanted');
    // Used twice: the first time it leads to the phone check, the second time straight to the
    // summary.
    const redeem = async () => {
      await page.getByLabel('Amount').fill('500');
      await page.getByRole('button', { name: 'Redeem', disabled: false }).click();
    };
    await redeem();
    await creator.tap('Verify');
    await page.getByPlaceholder('Mobile Number').fill('9800000001');
    const code = page.getByPlaceholder('Enter OTP...');
    // Differs from the right code in its last digit only. No button is pressed after it, as the
    // sixth digit is enough to have it checked.
    await code.fill('123455');
    await creator.sees('This is not the code that we sent');
    await code.fill('123456');
    await creator.sees('Now you can start redeeming Diviv');
    await creator.tap('Done');
    await redeem();
    await creator.sees('Summary');
  },

  async 'a small iPhone shows the way on, which a number from abroad needs'(page, address) {
    await page.setViewportSize({ width: 320, height: 568 });
    const creator = await openPhone(page, address, { open: 'Phone check', platform: 'ios' });
    const seesWayOn = () =>
      page.waitForFunction(() => {
        const button = document.querySelector('[aria-label="Next"]');
        const { x, width, bottom } = button.getBoundingClientRect();
        // Looks one pixel above the button's lower edge, the part that a keyboard from below would
        // cover first.
        return button.contains(document.elementFromPoint(x + width / 2, bottom - 1));
      });
    await creator.press('India +91');
    await creator.tap('Bangladesh');
    await page.getByPlaceholder('Mobile Number').pressSequentially('17123456789');
    await seesWayOn();
    await creator.press('Next');
    const code = page.getByPlaceholder('Enter OTP...');
    await code.fill('123455');
    await creator.sees('This is not the code that we sent');
    // Five digits are one short of a code, so the user is still typing and the button has to stay
    // in view.
    await code.fill('12345');
    await seesWayOn();
  },
};
