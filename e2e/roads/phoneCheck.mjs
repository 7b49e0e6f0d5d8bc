import { openPhone } from '../openPhone.mjs';

export default {
  async 'a cash-out asks for the phone number once, and goes on after the right code'(
    page,
    address,
  ) {
    const creator = await openPhone(page, address, 'Redeem, phone check wanted');
    const redeem = async () => {
      await page.getByLabel('Amount').fill('500');
      await page.getByRole('button', { name: 'Redeem', disabled: false }).click();
    };
    await redeem();
    await creator.tap('Verify');
    await page.getByPlaceholder('Mobile Number').fill('9800000001');
    const code = page.getByPlaceholder('Enter OTP...');
    await code.fill('123455');
    await creator.sees('This is not the code that we sent');
    await code.fill('123456');
    await creator.sees('Now you can start redeeming Diviv');
    await creator.tap('Done');
    await redeem();
    await creator.sees('Summary');
  },
};
