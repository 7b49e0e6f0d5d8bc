import { Text, View } from 'react-native';
import { CURRENCY_SYMBOL } from '../../app/constants';
import { useCurrency } from '../../app/hooks/useCurrency';
import { Coin, CoinTextType, CoinType } from '../../ui/Coin';
import { tw } from '../../ui/tw';
import type { TransactionRecord } from '../types';
import { RUPEES, signOf } from './transactionLook';

interface TransactionAmountProps {
  transaction: TransactionRecord;
  /** A currency's code, or "INR". */
  currencyType?: string;
}

export function TransactionAmount({ transaction, currencyType }: TransactionAmountProps) {
  const { inFlowCurrency } = useCurrency();
  const { amount } = transaction;
  if (amount === undefined) return null;
  const sign = signOf(transaction);

  if (currencyType === RUPEES) {
    return <Text style={tw.style('body2')}>{sign + CURRENCY_SYMBOL + amount}</Text>;
  }
  return (
    <View style={tw.style('flex-row items-center gap-1')}>
      {!!sign && <Text style={tw.style('body2')}>{sign}</Text>}
      <Coin
        amount={amount}
        type={currencyType === inFlowCurrency ? CoinType.INFLOW_3D : CoinType.OUTFLOW_3D}
        textType={CoinTextType.COMMA_SEPARATED_WITH_DECIMAL}
        textSize="body2"
      />
    </View>
  );
}
