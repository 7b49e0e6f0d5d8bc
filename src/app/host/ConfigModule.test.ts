/*
 * Checks what `ConfigModule` returns for a key on each platform: the form of the value, and what a
 * failing host leads to. On Android a failure reaches the caller, on iOS it becomes null.
 */
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { ConfigModule } from './ConfigModule';

/**
 * A function, so that the promise is rejected only when the host is called.
 */
const refuse = () => Promise.reject(new Error('no configuration'));

test('Android gives texts, and its failures reach the caller', async () => {
  startHost('android');
  expect(await ConfigModule.getConfig('live_streaks_configs')).toBe('{"timespent_enabled":true}');
  host.modules.Config = { getConfig: refuse };
  await expect(ConfigModule.getConfig('live_streaks_configs')).rejects.toThrow('no configuration');
});

// The same key, `live_streaks_configs`, is a text on Android but a record here, so a caller has to
// cope with both.
test('iOS gives texts for the currencies and records for the rest', async () => {
  startHost('ios');
  expect(await ConfigModule.getConfig('zubi_vg_inflow_currency_enabled')).toBe('true');
  expect(await ConfigModule.getConfig('virtualGiftingCurrencyMeta')).toMatch(/^{"inFlowCurrency"/);
  expect(await ConfigModule.getConfig('live_streaks_configs')).toEqual({ timespent_enabled: true });
});

test('iOS has nothing to give after a failure, or where the host is too old', async () => {
  startHost('ios', { older: true });
  expect(await ConfigModule.getConfig('live_league_config')).toBeNull();
  // The old host isn't even asked: null comes without a call.
  expect(host.calls).toEqual([]);
  // Both methods refuse, so null is expected whichever of them a key goes through.
  host.modules.Config = { getConfig: refuse, getConfigV2: refuse };
  expect(await ConfigModule.getConfig('live_league_config')).toBeNull();
  expect(await ConfigModule.getConfig('virtualGiftingCurrencyMeta')).toBeNull();
});
