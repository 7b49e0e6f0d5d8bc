/*
 * Tries what the simulated phone offers to a module: web pages, the app's state and clock, and the
 * alerts and permissions that a person answers. Each road opens a gallery page that writes down
 * what it hears, and waits for those words. The steps within a road build on each other, as a
 * payment, a lock or a denied permission has to show its effect later on.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

const SYSTEM = { gallery: 'phone', page: 'Alerts, apps and permissions' };

export default {
  async 'a web page speaks to the module from its own address, and survives a lost network'(
    page,
    address,
  ) {
    const user = await openPhone(page, address, { gallery: 'phone', page: 'Web page' });
    // Looked up anew at each use, so it still works after the frame has gone to another page or
    // reloaded.
    const bank = page.frameLocator('[title="Web page"]');
    const heard = (text) => page.getByText(text).waitFor();
    await heard(`ready from ${address}payments/sample-bank`);
    await user.tap('Greet');
    await heard('heard Greetings from');

    await bank.getByText('Terms').click();
    await heard('Sample bank, with a way back');
    await user.tap('Go back');
    await bank.getByText('Pay with an app').click();
    await user.tap('Pay');
    await user.tap('Reload');
    // The payment has to outlast the reload, and further down the lost network too.
    await bank.getByText('Paid').waitFor();

    await user.tap('Another host');
    // Puts bank.localhost in place of localhost and keeps the rest, which gives the page another
    // origin.
    await heard(`ready from ${address.replace('localhost', 'bank.localhost')}`);
    await user.tap('Text');
    await heard('Hello from about:blank');
    await user.tap('Missing');
    await heard('Status 404');

    // The network is switched by a cookie here. It has to be cleared before Refresh, or the second
    // attempt would fail like the first.
    await page.context().addCookies([{ name: 'network', value: 'offline', url: address }]);
    await user.tap('Bank');
    await user.sees('OOPS!');
    await page.context().clearCookies();
    await user.tap('Refresh');
    await bank.getByText('Paid').waitFor();
  },

  async 'the module stands still in a locked phone, and is on time afterwards'(page, address) {
    const user = await openPhone(page, address, { ...SYSTEM, platform: 'ios' });
    const countdown = page.getByText(/^ ?\d+m:\d+s$/);
    await user.sees('active');
    await page.evaluate(() => window.phone.lock());
    await user.sees('active, inactive, background');
    const before = await countdown.textContent();
    await page.waitForTimeout(2000);
    // Two seconds on, the countdown reads the same, so no timer has redrawn it behind the lock.
    assert.equal(await countdown.textContent(), before);
    await user.tap('Tap to unlock');
    await user.sees('active, inactive, background, active');
    const seconds = (text) => Number(text.match(/(\d+)s/)[1]);
    // The next tick is half a second away, but the one that was due comes at once.
    await page.waitForTimeout(100);
    // Compares the seconds alone and wraps at the minute: from 01 to 58 gives (1 - 58 + 60) % 60,
    // which is 3.
    const passed = (seconds(before) - seconds(await countdown.textContent()) + 60) % 60;
    assert.ok(passed >= 2, `${passed} seconds have passed`);
  },

  async 'what a person answers reaches the module'(page, address) {
    const user = await openPhone(page, address, SYSTEM);
    await user.tap('Alert');
    await user.tap('Keep paying');
    await user.sees('Keep paying');

    await user.tap('Photos');
    await user.tap('Don’t ask again');
    await user.tap('Alert');
    await user.tap('Cancel it');
    // Nobody answers a question this time: after "Don’t ask again" the request comes back denied
    // by itself, until the settings allow it.
    await user.tap('Photos');
    await user.sees('never_ask_again');
    await user.tap('Settings');
    await user.tap('Allow to access photos on this device');
    await user.tap('Photos');
    await user.sees('granted');
  },
};
