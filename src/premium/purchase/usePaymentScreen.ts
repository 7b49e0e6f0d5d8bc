import { useStore } from 'jotai';
import { useEffect, useLayoutEffect, useRef } from 'react';
import type { ComponentData } from '../../app/componentData';
import { useLatest } from '../../app/hooks/useLatest';
import { RoutesList } from '../../app/router/paths';
import { useHistory, useMatch } from '../../app/router/Router';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { baseComponentDataAtom } from '../../app/screenValues';
import { PaymentScreenMode } from '../../recharge/enums';
import { returnToPremium } from '../returnToPremium';
import type { PurchaseStep } from './purchaseState';

const { ZUBI_PREMIUM_FULLSCREEN_PAYMENT } = RoutesList;

/** The payment screen over the premium screen, as the path says. Hears of whichever way it is left. */
export function usePaymentScreen(step: PurchaseStep, onLeave: () => void) {
  const history = useHistory();
  const openScreen = useLatest(useOpenScreen());
  const leave = useLatest(onLeave);
  const { lay, takeBack } = usePaymentRecord();

  const isPath = Boolean(useMatch(ZUBI_PREMIUM_FULLSCREEN_PAYMENT));
  const isOpen = isPath && step.kind === 'at the payment screen';
  // Somebody else may have logged in, who hasn't asked to pay for anything.
  const isStray = isPath && !isOpen;
  useEffect(() => {
    if (isStray) returnToPremium(history);
  }, [isStray, history]);

  const wasOpen = useRef(false);
  // Before anybody can press what the payment has covered.
  useLayoutEffect(() => {
    if (wasOpen.current && !isOpen) {
      takeBack();
      leave.current();
    }
    wasOpen.current = isOpen;
  }, [isOpen, takeBack]);

  return {
    isOpen,
    open(record: ComponentData) {
      lay(record);
      const path = screenPath(ZUBI_PREMIUM_FULLSCREEN_PAYMENT) + addReferrer('ZUBI_PREMIUM');
      openScreen.current(path, { mode: PaymentScreenMode.ZUBI_BLUE });
    },
  };
}

interface Loan {
  own: ComponentData;
  before: ComponentData | null;
}

/** What is paid stands where the host's data about the open screen do. They come back afterwards. */
function usePaymentRecord() {
  const store = useStore();
  const loan = useRef<Loan>(null);
  const { current: record } = useRef({
    lay(own: ComponentData) {
      loan.current = { own, before: store.get(baseComponentDataAtom) };
      store.set(baseComponentDataAtom, own);
    },
    takeBack() {
      const { own, before } = loan.current ?? {};
      loan.current = null;
      // By now the host may have opened another screen, which must keep its own.
      const isOurs = own && store.get(baseComponentDataAtom)?.paymentData === own.paymentData;
      if (isOurs) store.set(baseComponentDataAtom, before ?? null);
    },
  });
  useEffect(() => record.takeBack, [record]);
  return record;
}
