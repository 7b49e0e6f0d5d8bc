import { useMemo } from 'react';
import { useCurrency } from '../../app/hooks/useCurrency';
import { useParams } from '../../app/router/Router';

export interface CurrencyTab {
  /** The currency's code. */
  key: string;
  /** The name under which users know it. */
  value: string;
}

/** The currencies that this user has, and which of them the path asks for: -1 for none. */
export function useEnabledCurrencyTabsData() {
  const { currency } = useParams<{ currency?: string }>();
  const {
    inFlowCurrency,
    inFlowCurrencyName,
    outFlowCurrency,
    outFlowCurrencyName,
    inflow_enabled,
    outflow_enabled,
  } = useCurrency();

  return useMemo(() => {
    const tabs: CurrencyTab[] = [];
    if (inflow_enabled) tabs.push({ key: inFlowCurrency, value: inFlowCurrencyName });
    if (outflow_enabled) tabs.push({ key: outFlowCurrency, value: outFlowCurrencyName });
    const wanted = currency?.toLowerCase();
    return { tabs, defaultIndex: tabs.findIndex(({ key }) => key.toLowerCase() === wanted) };
  }, [
    currency,
    inFlowCurrency,
    inFlowCurrencyName,
    outFlowCurrency,
    outFlowCurrencyName,
    inflow_enabled,
    outflow_enabled,
  ]);
}
