import { pluralAndCapitalize } from '../../app/format/words';
import type { useCurrency } from '../../app/hooks/useCurrency';

/** The name under which users know the currency of a section. */
export function currencyLabel(code: string, currencies: ReturnType<typeof useCurrency>): string {
  const { inFlowCurrency, inFlowCurrencyName, outFlowCurrency, outFlowCurrencyName } = currencies;
  if (code === inFlowCurrency) return inFlowCurrencyName;
  if (code === outFlowCurrency) return outFlowCurrencyName;
  return pluralAndCapitalize(code);
}
