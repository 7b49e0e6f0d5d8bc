import { useCallback, useEffect, useRef, useState } from 'react';
import type { PaymentData } from '../app/componentData';
import { ErrorHandler } from '../app/errors/ErrorHandler';
import { useReferrer } from '../app/router/referrer';
import { VgService } from '../gifting/data/service';
import { offeredMethods } from './paymentMethods';
import type { RechargeList } from './types';

interface RechargeListConfig {
  isBottomSheet: boolean;
  /** What the host app wants the payments server to know. */
  commonBodyData?: PaymentData['commonBodyData'];
}

interface RechargeListState {
  loading: boolean;
  /** Of the last load. What was loaded before stays. */
  error: unknown;
  data: { data: RechargeList } | null;
  /** The server's clock minus the device's, in milliseconds. */
  serverTimeOffset: number;
}

async function fetchRechargeList(config: RechargeListConfig, referrer: string) {
  const query = { referrer, supportVariableOff: true };
  const [{ data: payment }, answer] = await Promise.all([
    VgService.getPaymentsMethodsData({ ...config.commonBodyData, ...query }),
    VgService.getRechargeListData({ ...config, ...query }),
  ]);
  const serverTime = answer.data.offersMeta?.serverTime;
  const list: RechargeList = {
    ...answer.data,
    availablePaymentOptions: offeredMethods(payment),
    isGIAPEnabled: payment.isGIAPEnabled ?? false,
    ...(payment.isRechargeBlocked && { blockedRecharge: payment }),
  };
  return {
    data: { ...answer, data: list },
    serverTimeOffset: serverTime ? serverTime - Date.now() : 0,
  };
}

/** The packs of coins for sale, with the ways to pay for them. */
export function useRechargeList(config: RechargeListConfig) {
  const { referrer } = useReferrer();
  // Every reload asks for what the screen was opened with.
  const [request] = useState({ config, referrer });
  const [state, setState] = useState<RechargeListState>({
    loading: true,
    error: null,
    data: null,
    serverTimeOffset: 0,
  });
  const loads = useRef(0);

  const load = useCallback(async () => {
    loads.current += 1;
    const number = loads.current;
    const isNewest = () => number === loads.current;
    try {
      const loaded = await fetchRechargeList(request.config, request.referrer);
      if (isNewest()) setState({ loading: false, error: null, ...loaded });
    } catch (error) {
      ErrorHandler.reportStringError('Error getting recharge list data', error);
      if (isNewest()) setState((old) => ({ ...old, loading: false, error }));
    }
  }, [request]);

  useEffect(() => {
    load();
  }, [load]);

  /** Without `showLoading` the old list stays until the new one is there. */
  const reload = useCallback(
    (showLoading = true) => {
      if (showLoading) setState((old) => ({ ...old, loading: true, error: null }));
      load();
    },
    [load],
  );

  return { ...state, reload };
}
