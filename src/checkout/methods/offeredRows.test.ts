/*
 * Checks which gateway is marked at first and whom the checkout pages can take. The first table
 * runs the filter and the default together, so a mark on a hidden row would show up.
 */
import type { UserStore } from '../../app/user/userStore';
import type { Gateway } from '../../recharge/paymentMethods';
import { canPayOnPage, getDefaultPaymentOption, offeredRows } from './offeredRows';

const asha = {
  userData: { userId: '1001', secret: 'secret', appVersion: '230100' },
  codePushData: { label: 'v1' },
} as Pick<UserStore, 'userData' | 'codePushData'>;

// In the second row RZPAY wins although RZPCT comes first: the order of PAGE_GATEWAYS decides, and
// the order of the options counts when no page is among them.
test.each<[string, Gateway[], boolean, Gateway | undefined]>([
  ['our page', ['GPLAY', 'RZPCT'], true, 'RZPCT'],
  ["the gateway's page", ['RZPCT', 'RZPAY', 'GPLAY'], true, 'RZPAY'],
  ['the first one', ['GPLAY', 'APPST'], true, 'GPLAY'],
  ['one that the list shows', ['RZPCT', 'GPLAY'], false, 'GPLAY'],
  ['nothing', ['RZPCT'], false, undefined],
])('marks %s of %j', (_, options, isKnown, marked) => {
  expect(getDefaultPaymentOption(offeredRows(options, isKnown))).toBe(marked);
});

test.each<[string, object, boolean]>([
  ['a user', {}, true],
  ['a user without a session', { userData: { ...asha.userData, secret: '' } }, false],
  ['a script without a label', { codePushData: null }, false],
])('whether the checkout pages know %s', (_, change, isKnown) => {
  expect(canPayOnPage({ ...asha, ...change })).toBe(isKnown);
});
