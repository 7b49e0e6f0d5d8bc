import { host } from '../host/host';

/** The page can't shake the table that the phone lies on, so the log tells. */
export const Vibration = {
  vibrate: () => host.record({ name: 'Vibration.vibrate', args: [] }),
  cancel() {},
};
