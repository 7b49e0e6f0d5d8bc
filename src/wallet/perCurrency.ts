import type { useCurrency } from '../app/hooks/useCurrency';

type CurrencyField = Extract<keyof ReturnType<typeof useCurrency>, `${string}Currency`>;

/** Something for each currency that `useCurrency` tells of: who adds one there is asked for it. */
export type PerCurrency<Value> = Record<CurrencyField, Value>;

/** What stands for a currency's code. One that isn't ours counts as that of earned coins. */
export function ofCurrency<Value>(
  code: string | undefined,
  values: PerCurrency<Value>,
  currencies: PerCurrency<string>,
): Value {
  const fields = Object.keys(values) as CurrencyField[];
  return values[fields.find((field) => currencies[field] === code) ?? 'outFlowCurrency'];
}
