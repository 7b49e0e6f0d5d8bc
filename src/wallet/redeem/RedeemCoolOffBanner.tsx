import { Text, View } from 'react-native';
import { Coin, CoinTextType, CoinType } from '../../ui/Coin';
import { tw } from '../../ui/tw';
import type { CashoutLayoutRecord } from '../cashoutTypes';

/** Tells of coins that are held back for a while. */
export const RedeemCoolOffBanner = ({ data }: { data: CashoutLayoutRecord }) => (
  <View style={tw.style('rounded-2xl border border-secondary p-4 gap-1')}>
    <View style={tw.style('between-h')}>
      <Text style={tw.style('body2Bold')}>Cooling Period</Text>
      {(data.blockedAmount ?? 0) > 0 && (
        <Coin
          type={CoinType.OUTFLOW}
          amount={data.blockedAmount}
          textType={CoinTextType.COMMA_SEPARATED_WITH_DECIMAL}
          textSize="body2Bold"
        />
      )}
    </View>
    {data.blockedAmountText ? (
      <Text style={tw.style('subHead text-disabled')}>{data.blockedAmountText}</Text>
    ) : null}
  </View>
);
