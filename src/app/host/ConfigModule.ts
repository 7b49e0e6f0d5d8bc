import { isAndroid } from '../constants';
import { callHost } from './callHost';

/** Values that iOS hosts hand over as texts, through the older method. */
const IOS_TEXTS = [
  'virtualGiftingCurrencyMeta',
  'zubi_vg_inflow_currency_enabled',
  'zubi_vg_outflow_currency_enabled',
];

export const ConfigModule = {
  /**
   * A value of the host's remote configuration: on Android always a text, and a failure reaches
   * the caller; on iOS mostly a record, and null after a failure.
   */
  async getConfig(key: string): Promise<unknown> {
    if (isAndroid) return callHost('Config', 'getConfig', key);
    try {
      const method = IOS_TEXTS.includes(key) ? 'getConfig' : 'getConfigV2';
      return (await callHost<unknown>('Config', method, key)) ?? null;
    } catch {
      return null;
    }
  },
};
