import { memo } from 'react';
import { Text, View } from 'react-native';
import { capitalize } from '../../app/format/words';
import { useCurrency } from '../../app/hooks/useCurrency';
import { useOrientation } from '../../app/hooks/useOrientation';
import { type TextKey, translate } from '../../app/texts';
import { Coin } from '../../ui/Coin';
import { Header } from '../../ui/Header';
import { tw } from '../../ui/tw';
import type { FlashSaleMeta } from '../types';
import { BonusTicker } from './BonusTicker';
import { SaleCorner } from './SaleCorner';
import type { RunningSale } from './SaleCountdown';

export interface RechargeListHeaderProps extends Omit<RunningSale, 'flashSale'> {
  currentBalance: number;
  /** The coins that the user came for; 0 for who just wants coins. */
  requiredBalance?: number;
  flashSale?: FlashSaleMeta;
  /** The packs have colours of their own, and the footer tells of the sale. */
  newColorThemes?: boolean;
  handleBackButton?: () => void;
}

// The balance changes while the sheet stands. Whatever else stands here isn't drawn for it.
const TitleRow = memo(Header);

/** The head of the recharge sheet: what the user has, and what they need. */
export function RechargeListHeader({
  currentBalance,
  requiredBalance,
  flashSale,
  newColorThemes,
  handleBackButton,
  serverTimeOffset,
}: RechargeListHeaderProps) {
  const { inFlowCurrencyName } = useCurrency();
  const { width, isLandscape } = useOrientation();
  // On the narrowest sheets the longer title has no room beside the bonus at its full size.
  const isTight = Boolean(requiredBalance) && (isLandscape ? width / 2 : width) < 360;
  return (
    <View style={tw.style('flex-row justify-between')}>
      <View style={tw.style('flex-1 pb-3')}>
        <TitleRow
          title={`${translate(requiredBalance ? 'insufficient' : 'add')} ${capitalize(inFlowCurrencyName)}`}
          registerBackHandler={false}
          handleBackButton={handleBackButton}
          headerStyle="pt-4 pb-1 pr-2"
          titleStyle={isTight && 'body2Bold ml-2'}
        />
        {/* Each amount begins with its line, and the edge hides those at the left. */}
        <View style={tw.style('mx-4 overflow-hidden')}>
          <View style={tw.style('flex-row flex-wrap -ml-4')}>
            <Amount name="balance" amount={currentBalance} />
            {requiredBalance ? <Amount name="required" amount={requiredBalance} isNext /> : null}
          </View>
        </View>
      </View>
      <View style={tw.style('pt-5 pb-2 gap-1 items-end')}>
        {flashSale && !newColorThemes && (
          <SaleCorner flashSale={flashSale} serverTimeOffset={serverTimeOffset} />
        )}
        <BonusTicker />
      </View>
    </View>
  );
}

interface AmountProps {
  name: TextKey;
  amount: number;
  isNext?: boolean;
}

const Amount = memo(function Amount({ name, amount, isNext }: AmountProps) {
  return (
    <View style={tw.style('flex-row items-center')}>
      <Text style={tw.style('subHead text-disabled w-4 text-center')}>{isNext && '|'}</Text>
      <Text style={tw.style('subHead mr-1')}>{translate(name)}:</Text>
      <Coin amount={amount} iconSize="4" />
    </View>
  );
});
