import { useCallback, useMemo, useRef, useState } from 'react';
import { EventModule } from '../../app/analytics/EventModule';
import { LIVE_EXPERIMENTS } from '../../app/experiments/liveExperiments';
import { useVariant } from '../../app/experiments/useVariant';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useSearchParams } from '../../ui/themed/useSearchParams';
import { PlanType, PURCHASE_TYPE, SUBSCRIPTION_STATUS } from '../constants';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';
import { documentAtRest } from '../idProof/sendDocument';
import { isPaymentPending } from '../pendingPayment';
import { ZubiPremiumService } from '../service';
import { coversPlan, opensWithPlans, plansOnSale, subscriptionView } from '../subscription';
import type { SubscriptionData } from '../types';
import type { ExtendPlan, PremiumPage } from '../usePremiumPage';

const PLAIN: ExtendPlan = { extend: false, purchaseType: PURCHASE_TYPE.NEW };
const { EXPIRED, INITIATED } = SUBSCRIPTION_STATUS;
const revamp = LIVE_EXPERIMENTS.ZUBI_BLUE_POST_SUBSCRIPTION_PAGE_REVAMP;

const readPlanType = (text?: string) =>
  Object.values(PlanType).find((planType) => planType === text) ?? null;

async function loadRecord(params: { planType: PlanType | null }) {
  await documentAtRest();
  return ZubiPremiumService.fetchSubscriptionApi({ ...params, isQuiet: isPaymentPending() });
}

/** All that the premium screen is drawn from, as it was loaded last. */
export function usePremiumRecord() {
  const { planType: wanted } = useSearchParams();
  const [picked, pick] = useState(() => readPlanType(wanted));
  const [extendPlan, setExtendPlan] = useState(PLAIN);
  const hasPaidOrSubmitted = useRef(false);
  const [isPaymentPage, setIsPaymentPage] = useState(false);
  const isPageRevamped = useVariant({ expName: revamp.name }) === revamp.variants.VARIANT1;

  const fetchParams = useMemo(() => ({ planType: picked }), [picked]);
  const {
    data: subscriptionData,
    loading,
    error,
    reload: reloadRecord,
  } = useFetchData(loadRecord, {
    fetchParams,
    onSuccessCall: (record) => {
      trackRecord(record, hasPaidOrSubmitted.current ? planType : undefined);
      adoptPlanType(record);
    },
  });
  // The plans don't wait for them.
  const balance = useFetchData(ZubiPremiumService.fetchZodaData);
  const { reload: countMints } = balance;
  // While they are counted again, after a payment, the old number may be spent.
  const mints = (!balance.loading && balance.data?.data?.availableBalance) || 0;
  const reload = useCallback(() => {
    countMints();
    return reloadRecord();
  }, [countMints, reloadRecord]);

  const plans = useMemo(() => plansOnSale(subscriptionData, picked), [subscriptionData, picked]);
  const planType =
    picked ?? (subscriptionData?.eligiblePlans?.BLUE ? PlanType.BLUE : PlanType.PLUS);

  /** Whoever may buy one type only, or extends a plan, sees the plans of the type that they have. */
  function adoptPlanType(record: SubscriptionData) {
    const { subscription, eligiblePlans } = record;
    const view = subscriptionView(record, isPageRevamped);
    const isExtended = view.allowUserToMakePayment && !opensWithPlans(view);
    const held = readPlanType(subscription?.planType);
    const status = subscription?.subscriptionStatus;
    const mayChoose = eligiblePlans?.BLUE && eligiblePlans.PLUS;
    if (held && status !== EXPIRED && status !== INITIATED && (!mayChoose || isExtended)) {
      pick(held);
    }
  }

  const page: Omit<PremiumPage, 'onMenuClick'> | null = subscriptionData
    ? {
        subscriptionData,
        view: subscriptionView(subscriptionData, isPageRevamped),
        plans,
        mints,
        showMintsCount: coversPlan(mints, plans[0]),
        planType,
        handlePlanTypeSelection: pick,
        extendPlan,
        setExtendPlan,
      }
    : null;

  return {
    page,
    isLoading: loading,
    error,
    reload,
    /** The user has come from a payment, on this visit. */
    isPaymentPage,
    /** After whatever may have changed the user's plans: nothing of before counts any more. */
    loadAfter(step: 'payment' | 'document') {
      hasPaidOrSubmitted.current = true;
      if (step === 'payment') setIsPaymentPage(true);
      setExtendPlan(PLAIN);
      return reload();
    },
  };
}

/** With a plan type only after a payment or a document. */
function trackRecord({ subscription }: SubscriptionData, planType?: PlanType) {
  const { subscriptionStatus: status, subscriptionId } = subscription ?? {};
  if (planType && subscription) {
    trackZubiPremiumClickEvents({
      ItemsClicked: `${status}_${subscriptionId}`,
      referrer: EVENTS_NAME.REFERRER,
      planType,
    });
  }
  EventModule.trackEvent({ eventId: 1434350241, status: status ?? null, subscriptionId });
}
