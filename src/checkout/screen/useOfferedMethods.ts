import { useEffect } from 'react';
import { useFetchData } from '../../app/hooks/useFetchData';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { VgService } from '../../gifting/data/service';
import { PaymentSourceScreen } from '../../recharge/enums';
import { ALL_GATEWAYS, type Gateway, offeredMethods } from '../../recharge/paymentMethods';
import type { PaymentMethodsData } from '../../recharge/types';
import { useHostPayment, usePaymentRouteState } from '../paymentOpening';

export interface OfferedMethods {
  /** Each once, and only those that we can start. */
  paymentOptions: Gateway[];
  /** The user may choose between the app store's billing and ours. */
  isGaipEnabled: boolean;
  isLoading: boolean;
  error: unknown;
  reload: () => void;
}

/** Only our own page can ask for a recurring payment. */
const FOR_SUBSCRIPTIONS: Gateway[] = ['RZPCT'];

const isGateway = (option: string): option is Gateway =>
  ALL_GATEWAYS.some((gateway) => gateway === option);

const readMethods = ({ data }: { data: PaymentMethodsData }) => ({
  // Promotions and plans are also sold to users who may not buy coins.
  paymentOptions: offeredMethods({ paymentMethods: data.paymentMethods }).map(
    ({ gatewayCode }) => gatewayCode,
  ),
  isGIAPEnabled: data.isGIAPEnabled,
  blocked: data.isRechargeBlocked ? data : undefined,
});

/** The ways to pay: as the sheet's opener knows them, or as the server says. */
export function useOfferedMethods(): OfferedMethods {
  const route = usePaymentRouteState();
  const { initialStep, isSubscription, commonBodyData } = useHostPayment();
  const asks = !isSubscription && (initialStep === 'AmountPayment' || !!route.fetchPaymentMethods);
  const { loading, error, data, reload } = useFetchData(VgService.getPaymentsMethodsData, {
    enabled: asks,
    fetchParams: commonBodyData,
    transformData: readMethods,
  });

  // The others who sell coins look before they open the sheet.
  const blocked = route.sourceScreen === PaymentSourceScreen.SPIN_WHEEL ? data?.blocked : undefined;
  useBlockedScreen(blocked);

  const offered = asks ? data : route;
  const paymentOptions = isSubscription ? FOR_SUBSCRIPTIONS : (offered?.paymentOptions ?? []);
  return {
    paymentOptions: [...new Set(paymentOptions)].filter(isGateway),
    isGaipEnabled: (!isSubscription && offered?.isGIAPEnabled) || false,
    isLoading: loading || Boolean(blocked),
    error,
    reload,
  };
}

/** Takes the place of the sheet. */
function useBlockedScreen(blockedRechargeData?: PaymentMethodsData) {
  const { replace } = useHistory();
  const { referrer } = useReferrer();
  useEffect(() => {
    if (!blockedRechargeData) return;
    const path = screenPath(RoutesList.FULLSCREEN_WALLET_RECHARGE_BLOCKED);
    replace(path + addReferrer(referrer), { blockedRechargeData });
  }, [blockedRechargeData, replace, referrer]);
}
