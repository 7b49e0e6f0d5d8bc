import { useState } from 'react';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { AuthModule, LOGIN_REFERRER_NUDGES } from '../../app/host/AuthModule';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useUserStore } from '../../app/user/userStore';
import { countCoins } from '../../gifting/data/countCoins';
import { useVgStore } from '../../gifting/data/store';
import { nextBuyStep } from './nextBuyStep';
import type { StoreOffer } from './types';
import { useRecharge } from './useRecharge';
import { useZubiStoreEvents } from './useZubiStoreEvents';

/** The item that the user is asked about, if there is one. */
export function useSelectedItem() {
  const [storeItem, setStoreItem] = useState<StoreOffer | null>(null);
  const { fireClickBuyEvent } = useZubiStoreEvents();
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const recharge = useRecharge();
  const isOpen = useIsOpen();

  async function follow(item: StoreOffer, wereCoinsAsked = false): Promise<void> {
    const { inflowBalance: coins, isInflowBalanceKnown: areCoinsKnown } = useVgStore.getState();
    const isLoggedIn = Boolean(useUserStore.getState().userData?.isLoggedIn);
    const price = item.inFlowCurrency;
    switch (nextBuyStep({ price, isLoggedIn, coins, areCoinsKnown, wereCoinsAsked })) {
      case 'log in':
        AuthModule.launchLogin(LOGIN_REFERRER_NUDGES.LOGIN_NUDGE_FOR_STORE_ITEM_BUY);
        return closeAction();
      case 'ask for coins':
        await coinsCounted();
        if (isOpen.current) await follow(item, true);
        return;
      case 'recharge':
        return recharge(item);
      case 'confirm':
        // After an outage there is no balance to look at.
        if (!areCoinsKnown && !wereCoinsAsked) coinsCounted();
        setStoreItem(item);
    }
  }

  return {
    storeItem,
    /**
     * For "Buy", and with null for the buttons that close the question. One guard for all of them: the
     * second of two quick taps lands on whatever the first has uncovered.
     */
    selectItem: useOneAtATime((item: StoreOffer | null) => {
      if (!item) return setStoreItem(null);
      fireClickBuyEvent();
      return follow(item);
    }),
    closeModal: () => setStoreItem(null),
  };
}

/** Waits until nobody asks for the coins any more, and asks if nobody does. */
function coinsCounted() {
  const isCounted = () => useVgStore.getState().inflowFetchCancelToken === null;
  if (isCounted()) countCoins();
  return new Promise<void>((resolve) => {
    const stopWaiting = useVgStore.subscribe(() => {
      if (!isCounted()) return;
      stopWaiting();
      resolve();
    });
  });
}
