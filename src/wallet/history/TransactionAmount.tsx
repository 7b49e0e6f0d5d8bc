/*
 * Draws a transaction's amount in one of two ways: as a single text with the currency symbol for
 * rupees, or as a coin with the number beside it for other currencies. Both ways take their sign
 * from signOf, so a debit is marked alike in each.
 */
import { Text, View } from 'react-native';
import { CURRENCY_SYMBOL } from '../../app/constants';
import { useCurrency } from '../../app/hooks/useCurrency';
import { Coin, CoinTextType, CoinType } from '../../ui/Coin';
import { tw } from '../../ui/tw';
import { ofCurrency, type PerCurrency } from '../perCurrency';
import type { TransactionRecord } from '../types';
import { RUPEES, signOf } from './transactionLook';

const COINS: PerCurrency<CoinType> = {
  inFlowCurrency: CoinType.INFLOW_3D,
  outFlowCurrency: CoinType.OUTFLOW_3D,
};

interface TransactionAmountProps {
  transaction: TransactionRecord;
  /** A currency's code, or "INR". */
  currencyType?: string;
}

export function TransactionAmount({ transaction, currencyType }: TransactionAmountProps) {
  const currencies = useCurrency();
  const { amount } = transaction;
  // Compared with undefined, so an amount of 0 is still drawn. It stands below useCurrency,
  // because hooks must run in the same order on each render.
  if (amount === undefined) return null;
  const sign = signOf(transaction);

  // A debit of 499 reads "-₹499".
  if (currencyType === RUPEES) {
    return <Text style={tw.style('body2')}>{sign + CURRENCY_SYMBOL + amount}</Text>;
  }
  // The sign may be "", which React Native doesn't accept directly inside a View; !! turns it into
  // false.
  return (
    <View style={tw.style('flex-row items-center gap-1')}>
      {!!sign && <Text style={tw.style('body2')}>{sign}</Text>}
      <Coin
        amount={amount}
        type={ofCurrency(currencyType, COINS, currencies)}
        textType={CoinTextType.COMMA_SEPARATED_WITH_DECIMAL}
        textSize="body2"
      />
    </View>
  );
}
