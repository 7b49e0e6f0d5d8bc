/*
 * Checks what holds for any screen: opening and closing by the host, unknown paths, a change of
 * user, events kept over a restart, and a start without a network. The roads act on the host
 * through `window.phone` or `user.host`, and read from its view whether the module is still open.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/**
 * `user.host` hands the host to isOpen, while waitForFunction runs isClosed in the page without an
 * argument, so that one has to find the host itself.
 */
const isOpen = (host) => host.view.isModuleOpen;
const isClosed = () => !window.phone.host.view.isModuleOpen;

export default {
  async 'screens open and close for the host, and the back button leaves them'(page, address) {
    const user = await openPhone(page, address, 'Gift tray');
    await user.sees('Rose');
    await user.goBack();
    await page.waitForFunction(isClosed);

    await page.evaluate(() => window.phone.open('Received gifts'));
    await user.sees('Received Gifts');
    assert.equal(await user.host(isOpen), true);
    await user.host((host) => host.send('APP_ROOT_SCREEN_CLOSE_SCREEN'));
    await page.getByText('Received Gifts').waitFor({ state: 'detached' });
  },

  async 'an unknown path leads back out'(page, address) {
    const user = await openPhone(page, address, '/no/such/screen');
    await user.tap('Go back');
    await page.waitForFunction(isClosed);
  },

  async 'a login changes the user of the open screen'(page, address) {
    const user = await openPhone(page, address, 'Gift tray');
    await user.sees('Select Gift');
    await user.host((host) => host.logIn('ravi'));
    await user.sees('Enable co-host gifting in settings');
  },

  async 'events that wait for their upload survive a restart'(page, address) {
    // Looked for as plain text in the storage and in the upload, so it has to match the JSON
    // letter by letter, without spaces.
    const trayOpened = '"eventId":778';
    await openPhone(page, address, { open: 'Gift tray', platform: 'ios' });
    // The restart may come only once the event is stored, or there would be nothing to survive it.
    await page.waitForFunction(
      (event) => Object.values(localStorage).some((text) => text.includes(event)),
      trayOpened,
    );
    // Listening starts before the restart, as the upload may go out while the phone is still
    // opening. The second start goes to an unknown path, so the tray isn't opened again and the
    // event has to come from the first run.
    const upload = page.waitForRequest((request) => request.postData()?.includes(trayOpened));
    await openPhone(page, address, { open: '/no/such/screen', platform: 'ios' });
    await upload;
  },

  async 'without a network the first start still leaves a way out'(page, address) {
    // The cookie is set ahead of openPhone because the very first load has to find the network
    // gone; setNetwork exists only on what openPhone returns.
    await page.context().addCookies([{ name: 'network', value: 'offline', url: address }]);
    const user = await openPhone(page, address, 'Gift tray');
    await user.sees('Select Gift');
    await user.press('Close');
    await page.waitForFunction(isClosed);
  },
};
