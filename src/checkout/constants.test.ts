/*
 * Checks the two checkout page addresses against the settings of the staging environment.
 */
import settings from '../../settings.json';

test('the checkout pages are those of the environment that the host has chosen', () => {
  jest.isolateModules(() => {
    // Must precede the require below, since constants.ts reads the active config once, while
    // loading.
    require('../app/config').config.setActiveEnv('staging');
    const { CHECKOUT_URL, CUSTOM_CHECKOUT_URL } = require('./constants');
    const { apiUrl, paymentUrl } = settings.environments.staging;
    expect(CUSTOM_CHECKOUT_URL).toBe(paymentUrl);
    expect(CHECKOUT_URL).toBe(`${apiUrl}currency-service/v1/public/static/razorpayCheckout`);
  });
});
