import { useUserStore } from '../user/userStore';

/** Codes, names and switches of both currencies, as they are now: later changes draw nothing. */
export function useCurrency() {
  const { inFlowCurrency, outFlowCurrency, inflow_enabled, outflow_enabled } =
    useUserStore.getState().vgConfigData;
  return {
    inFlowCurrency: inFlowCurrency.currencyName,
    inFlowCurrencyName: inFlowCurrency.displayName,
    outFlowCurrency: outFlowCurrency.currencyName,
    outFlowCurrencyName: outFlowCurrency.displayName,
    inflow_enabled,
    outflow_enabled,
  };
}
