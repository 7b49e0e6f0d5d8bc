/*
 * Buys frames in the store and checks what the buyer is asked, told and charged. A purchase takes
 * two steps, "Buy" on a card and "Yes" to the question, and restFinger separates presses that are
 * meant to count singly. The golden frame costs 199 coins, so a balance of 1,250 becomes 1,051
 * after one purchase and would become 852 after two.
 */
import { openPhone } from '../openPhone.mjs';

/** Taps "Buy" on the card at this place. */
const buy = (page, place) => page.getByText('Buy', { exact: true }).nth(place).click();

/** A press that comes sooner is taken for the second tap of the last one. */
const restFinger = (page) => page.waitForTimeout(350);

export default {
  async 'a frame is bought, and a dearer one leads to the coins that it takes'(page, address) {
    const buyer = await openPhone(page, address, 'Store');
    await buyer.sees('1,250');
    await buy(page, 0);
    await buyer.sees('Purchase Golden frame?');
    await restFinger(page);
    await buyer.tap('Yes');
    await buyer.sees('1,051');
    await buyer.tap('Close');
    await restFinger(page);
    // Places count from zero, so this is the third card, a frame dearer than the balance allows.
    await buy(page, 2);
    await buyer.sees('Insufficient Ririro');
    await buyer.sees('4,999');
    await buyer.goBack();
    await buyer.sees('Store Items');
  },

  async 'two quick taps open one question, and pay once'(page, address) {
    const buyer = await openPhone(page, address, 'Store, full screen');
    await buyer.sees('1,250');
    await page.getByText('Buy', { exact: true }).first().dblclick();
    // Gives a second question time to appear before the first one is answered.
    await page.waitForTimeout(1000);
    await buyer.sees('Purchase Golden frame?');
    await page.getByText('Yes', { exact: true }).dblclick();
    await buyer.sees('1,051');
    await restFinger(page);
    // What lies under the button isn't bought next.
    await page.getByText('Close', { exact: true }).dblclick();
    // A purchase started by the second tap on "Close" would show its question within this second.
    await page.waitForTimeout(1000);
    await page.getByText(/^Purchase/).waitFor({ state: 'detached' });
    await buyer.sees('1,051');
  },

  async 'whoever cancels too late is told what they have bought'(page, address) {
    const buyer = await openPhone(page, address, 'Store');
    await buyer.sees('1,250');
    await buy(page, 0);
    await restFinger(page);
    // The purchase must still be under way when "Cancel" is pressed, so the network is slowed
    // before "Yes".
    await buyer.setNetwork('slow');
    await buyer.tap('Yes');
    await buyer.tap('Cancel');
    await buyer.sees('You bought Golden frame');
    await buyer.setNetwork('good');
    // The store is opened anew to show that the balance agrees with the message.
    await openPhone(page, address, 'Store');
    await buyer.sees('1,051');
  },

  async 'a refused frame costs nothing, and one without an answer sends the buyer to their balance'(
    page,
    address,
  ) {
    const buyer = await openPhone(page, address, 'Store');
    await buyer.sees('1,250');
    await buy(page, 0);
    await restFinger(page);
    await buyer.setServers('coinTill', { next: 'refused' });
    await buyer.tap('Yes');
    await buyer.sees('Failed to buy Golden frame');
    await buyer.sees('1,250');
    // The question has stayed open after the refusal, so "Yes" can be pressed again without a new
    // "Buy".
    await restFinger(page);
    await buyer.setServers('coinTill', { next: 'charged without an answer' });
    await buyer.tap('Yes');
    await buyer.sees('Check your balance before you buy again');
    // The balance shows the charge that the missing answer left open, and the question is still
    // there for the buyer to decide.
    await buyer.sees('1,051');
    await buyer.sees('Purchase Golden frame?');
  },
};
