import { useVgStore } from './store';

/** The store reports a failure, and knows then that it doesn't know. */
export const countCoins = () =>
  useVgStore
    .getState()
    .getInflowBalance()
    .catch(() => {});
