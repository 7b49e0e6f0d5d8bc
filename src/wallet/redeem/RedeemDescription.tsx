/*
 * Shows the balance in coins with its worth in rupees, and below it the least and the most that
 * can be redeemed. Everything comes from the layout record, and only the name of the coin from
 * useCurrency. Numbers that the record lacks are written as zero.
 */
import { Text, View } from 'react-native';
import { numberWithCommas, writeRupees } from '../../app/format/numbers';
import { useCurrency } from '../../app/hooks/useCurrency';
import { translate } from '../../app/texts';
import { Coin, CoinTextType, CoinType } from '../../ui/Coin';
import { tw } from '../../ui/tw';
import type { CashoutLayoutRecord } from '../cashoutTypes';

/** What the user has, and how much of it can go at a time. */
export function RedeemDescription({ data }: { data: CashoutLayoutRecord }) {
  const { outFlowCurrencyName: name } = useCurrency();
  // Without a number from the server this gives "0 Diviv" when the coin is called Diviv, and never
  // "undefined".
  const limit = (coins?: number) => `${numberWithCommas(coins ?? 0)} ${name}`;
  return (
    <View style={tw.style('items-center rounded-2xl bg-surface p-4 gap-2')}>
      <Text style={tw.style('subHead text-disabled')}>
        {`${translate('redeemable')} ${name.toLowerCase()}`}
      </Text>
      <Coin
        type={CoinType.OUTFLOW}
        amount={data.balance}
        textType={CoinTextType.COMMA_SEPARATED_WITH_DECIMAL}
        textSize="title"
        iconSize="6"
        spacing="2"
      >
        <Text style={tw.style('title')}>{` = ${writeRupees(data.balanceINR ?? 0)}`}</Text>
      </Coin>
      <Text style={tw.style('captionRegular text-disabled text-center')}>
        {`${translate('redeemLimit')} : ${translate('min')} = ${limit(data.minimumRedeemable)}, ${translate('max')} = ${limit(data.maximumRedeemable)}`}
      </Text>
    </View>
  );
}
