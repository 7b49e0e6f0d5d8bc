import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'conversation cards: offline, “Retry” brings the card'(page, address) {
    const host = await openPhone(page, address, 'Conversation cards');
    const card = page.getByTestId('conversational-cards-content');
    await card.waitFor();

    await host.setNetwork('offline');
    await host.tap('Next');
    await host.sees('No content to show');
    await host.setNetwork('good');
    // Whoever reads the message needs a moment.
    await page.waitForTimeout(400);
    await host.tap('Retry');
    await card.waitFor();
    assert.equal(await page.getByText('No internet connection', { exact: true }).count(), 0);

    // Above the tray lies the live room, and a tap there goes back to it, if it isn't one that was
    // meant for the loading card.
    await page.waitForTimeout(400);
    await page.mouse.click(195, 200);
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },
};
