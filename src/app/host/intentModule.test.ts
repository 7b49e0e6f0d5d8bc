/*
 * Checks the payment app module on hosts that name their own codes, lack the native module or fail
 * to answer. Each case loads a separate copy through `loadFor`, as the codes are merged only once
 * per load.
 */
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../errors/ErrorHandler';

beforeEach(() => startHost('android'));

/** The module looks at its host's codes while it is loading. */
function loadFor(Intent: object | undefined) {
  host.modules.Intent = Intent as (typeof host.modules)[string];
  let loaded: typeof import('./intentModule') | undefined;
  // Gives the callback a module registry of its own, so `require` runs the module again instead of
  // returning a cached copy.
  jest.isolateModules(() => {
    loaded = require('./intentModule');
  });
  return (loaded as typeof import('./intentModule')).intentModule;
}

test('the host has its own code for a user who turned back', () => {
  const { USER_CANCELLED, NO_ACTIVITY_FOUND } = loadFor({
    getConstants: () => ({ USER_CANCELLED: 'E7' }),
  });
  expect([USER_CANCELLED, NO_ACTIVITY_FOUND]).toEqual(['E7', 'NO_ACTIVITY_FOUND']);
});

test('a host that knows no payment apps, or fails to look, has none', async () => {
  const iphone = loadFor(undefined);
  expect(await iphone.getListOfPackages()).toEqual([]);
  // There is no native method to call, so the result is undefined at once and not a failure.
  expect(await iphone.openUpiLink('upi://pay', '')).toBeUndefined();

  const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
  const broken = loadFor({ getListOfPackages: () => Promise.reject(new Error('busy')) });
  expect(await broken.getListOfPackages()).toEqual([]);
  report.mockRestore();
});
