import { useEffect, useState } from 'react';
import { createStore, useStore } from 'zustand';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useLatest } from '../../app/hooks/useLatest';
import { usePress } from '../../app/hooks/usePress';
import { Toast } from '../../app/host/Toast';
import { translate } from '../../app/texts';
import {
  INITIAL_PAYMENT_OPTION,
  type PaymentOption,
  PaymentOptionType,
  PlanType,
  ZODA_CURRENCY,
} from '../constants';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';
import { beginPurchase, isPaymentPending, usePendingPayment } from '../pendingPayment';
import { coversPlan, mintsFor, totalOf } from '../subscription';
import type { PremiumPlan } from '../types';
import type { PremiumPage } from '../usePremiumPage';
import { askForSubscriptionId } from './askForSubscriptionId';
import { paymentRecord, subscriptionRequest } from './order';
import { payInMints } from './payInMints';
import { isBusy, nextStep, type PurchaseEvent, type PurchaseStep, RESTING } from './purchaseState';
import { usePaymentScreen } from './usePaymentScreen';

interface Shop {
  /** Null while nobody knows what is on sale. */
  page: Omit<PremiumPage, 'onMenuClick'> | null;
  /** Another record is on its way. */
  isLoading: boolean;
  /** Whatever has become of it: by now the record is an old one. */
  onPaymentEnd: () => void;
}

/**
 * Buys a plan. Lives as long as the premium screen: what became of a payment must stay in sight when
 * the record can't be loaded after it.
 */
export function usePurchase({ page, isLoading, onPaymentEnd }: Shop) {
  const [steps] = useState(() => createStore<PurchaseStep>(() => RESTING));
  const step = useStore(steps);
  const [go] = useState(() => (event: PurchaseEvent) => {
    steps.setState((old) => nextStep(old, event), true);
    return steps.getState();
  });

  const [pickedId, pick] = useState<string>();
  const [paymentOption, setPaymentOption] = useState(INITIAL_PAYMENT_OPTION);
  const plan =
    page?.plans.find(({ planProductId }) => planProductId === pickedId) ?? page?.plans[0];
  const isPending = usePendingPayment(page?.subscriptionData);

  // An earlier payment may have gone through: whoever was choosing another plan stops here.
  useEffect(() => {
    if (isPending) go({ type: 'close the sheet' });
  }, [isPending, go]);

  const paymentScreen = usePaymentScreen(step, () => {
    go({ type: 'leave the payment screen' });
    onPaymentEnd();
  });
  const isOpen = useIsOpen();
  const latest = useLatest({ page, plan, isLoading, paymentOption, onPaymentEnd });

  const track = (ItemsClicked: string) =>
    trackZubiPremiumClickEvents({
      ItemsClicked,
      referrer: EVENTS_NAME.REFERRER,
      planType: latest.current.page?.planType,
    });

  /** What is on sale at this moment, if it is known. */
  function offer() {
    const { page, plan, isLoading } = latest.current;
    const total = totalOf(plan);
    if (!page || !plan || total === undefined || isLoading) return;
    const mayUseMints = page.planType === PlanType.BLUE && coversPlan(page.mints, plan);
    return { page, plan, total, mayUseMints };
  }

  function buy() {
    const offered = offer();
    if (offered?.mayUseMints && !isBusy(steps.getState())) {
      track(EVENTS_NAME.ZODA_POPUP);
      go({ type: 'choose' });
    } else begin();
  }

  async function begin() {
    const offered = offer();
    if (!offered) return;
    track(EVENTS_NAME.JOIN_BLUE);
    const { page, plan, total, mayUseMints } = offered;
    const { paymentOption } = latest.current;
    const before = steps.getState();
    const isUnderWay = page.view.isPaymentRunning || isPaymentPending(page.subscriptionData);
    if (isBusy(before) || isUnderWay) {
      Toast.show(translate('zubi_blue_in_progress'), Toast.LONG);
      return;
    }
    // Only the sheet asks whether mints may go. An option picked there earlier isn't an answer.
    const isPaidInMints =
      before.kind === 'choosing' && paymentOption.name === PaymentOptionType.MINTS && mayUseMints;

    const asking = go({ type: 'ask' });
    const subscriptionId = await askForSubscriptionId(
      subscriptionRequest(page, plan, isPaidInMints),
    );
    // Whoever has left meanwhile, or has closed the sheet, has bought nothing.
    if (!isOpen.current || steps.getState() !== asking) return;
    if (!subscriptionId) Toast.show(translate('genericError'), Toast.SHORT);
    // Nor has who has turned to another plan.
    if (!subscriptionId || latest.current.plan !== plan) {
      go({ type: 'get no id' });
      return;
    }
    beginPurchase(subscriptionId, page.subscriptionData);
    if (!isPaidInMints) {
      track(EVENTS_NAME.INR_TXN_ZODA_PAGE);
      go({ type: 'open the payment screen' });
      paymentScreen.open(paymentRecord(subscriptionId, plan));
      return;
    }
    track(EVENTS_NAME.ZODA_TXN_ZODA_PAGE);
    go({ type: 'pay in mints' });
    const outcome = await payInMints(
      {
        amount: mintsFor(total),
        subscriptionId,
        planId: plan.planId,
        currency: ZODA_CURRENCY,
      },
      page.mints,
    );
    if (!isOpen.current) return;
    go({ type: 'hear of the mints', outcome });
    latest.current.onPaymentEnd();
  }

  // One guard for both buttons: the second of two quick taps on the first one hits the second.
  const press = usePress();

  return {
    step,
    /** The user has paid, or may have, and the record doesn't tell of it yet. */
    isUnderWay: step.kind === 'resting' && (isPending || Boolean(page?.view.isPaymentRunning)),
    /** What a press on the buy button waits for. */
    isServerAsked: step.kind === 'asking' || isLoading,
    isAtPayment: paymentScreen.isOpen,
    selectedOption: plan,
    paymentOption,
    handleOptionSelect(plan: PremiumPlan) {
      track(`${plan.name}_Click`);
      pick(plan.planProductId);
    },
    handlePaymentSelection(option: PaymentOption) {
      setPaymentOption(option);
      track(option.name);
    },
    handlePaymentThroughMints: () => press(buy),
    openPaymentWebSdk: () => press(begin),
    closeSheet: () => go({ type: 'close the sheet' }),
    goOn: () => go({ type: 'go on' }),
  };
}

export type Purchase = ReturnType<typeof usePurchase>;
