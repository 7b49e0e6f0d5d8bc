/*
 * Sums up the purchase above the list of gateways: coins, extra coins, the welcome ribbon and the
 * amount in rupees. What is bought comes from the host's payment and the pack, while the figures
 * come from the price of that pack with the selected gateway. When the parent passes another
 * gateway, the price is worked out anew and the header shows its coins, extras and struck-out
 * price.
 */
import { Text, View } from 'react-native';
import { writeRupees } from '../../app/format/numbers';
import type { RechargeOption } from '../../app/rechargeOption';
import { translate } from '../../app/texts';
import type { Gateway } from '../../recharge/paymentMethods';
import { priceOf } from '../../recharge/price';
import { Coin, CoinType } from '../../ui/Coin';
import { tw } from '../../ui/tw';
import { useHostPayment } from '../paymentOpening';
import { GradientCircleSVG } from './GradientCircleSVG';
import { OfferStrip } from './OfferStrip';

interface PaymentHeaderProps {
  pack: RechargeOption | null;
  selectedOption?: Gateway;
  isWelcomePack: boolean;
}

/** What the user gets and pays, if they pay in the chosen way. */
export function PaymentHeader({ pack, selectedOption, isWelcomePack }: PaymentHeaderProps) {
  const { entity } = useHostPayment();
  // Hides the coins for the premium plan and for a pack of 0 coins. A missing pack gives
  // undefined, which is not 0, so it counts as bringing coins unless the plan is bought.
  const bringsCoins = entity !== 'ZUBI_PREMIUM' && pack?.virtualAmount !== 0;
  // Everything below reads from this one result, so coins, discount and final price can't belong
  // to different gateways. It is also asked without a pack or a gateway, as both may be missing.
  const price = priceOf(pack, selectedOption);

  return (
    <View style={tw.style('rounded-3xl bg-surface px-4 py-6 gap-2 overflow-hidden')}>
      <GradientCircleSVG style={tw.style('absolute top-0 left-0')} />
      <GradientCircleSVG
        style={tw.style('absolute bottom-0 right-0', { transform: [{ rotate: '180deg' }] })}
      />
      <View style={tw.style('center-h flex-wrap gap-2')}>
        {bringsCoins && (
          <Coin
            type={CoinType.INFLOW_STACK}
            amount={price.coins}
            textSize="heading"
            iconSize="7"
            spacing="1"
          />
        )}
        {price.extraCoins > 0 && (
          <Extra>
            <Coin amount={price.extraCoins} textSize="title" textColor="white" iconSize="5" />
          </Extra>
        )}
        {isWelcomePack && (
          <Extra>
            <Text style={tw.style('caption text-white')}>{translate('welcomePack')}</Text>
          </Extra>
        )}
      </View>
      <View style={tw.style('center-h gap-1.5')}>
        <Text style={tw.style('body2 text-disabled')}>Purchase value:</Text>
        {price.hasDiscount && (
          <Text style={tw.style('subHead text-disabled', { textDecorationLine: 'line-through' })}>
            {writeRupees(price.listPrice)}
          </Text>
        )}
        <Text style={tw.style('body2Bold')}>{writeRupees(price.finalPrice)}</Text>
      </View>
    </View>
  );
}

/** Comes on top of the coins. */
const Extra = ({ children }: { children: React.ReactNode }) => (
  <>
    <Text style={tw.style('title')}>+</Text>
    <OfferStrip
      cutOutColor="surface"
      cutOutSize={23}
      cutOutOffset={12}
      containerStyle="h-8 pl-2 pr-5"
    >
      {children}
    </OfferStrip>
  </>
);
