/*
 * Writes the price of a plan: for Zubi Blue the monthly price and then the total, otherwise the
 * total alone. A list price, if there is one, follows struck through.
 */
import { Text } from 'react-native';
import { CURRENCY_SYMBOL } from '../../app/constants';
import { tw } from '../../ui/tw';
import { PlanType } from '../constants';
import { listPriceOf, totalOf } from '../subscription';
import type { PremiumPlan } from '../types';

/** Zubi Blue is compared by the month. */
export function PlanPrice({ plan, planType }: { plan: PremiumPlan; planType: PlanType }) {
  const total = totalOf(plan);
  // False without a total, and React draws nothing for that. A total of 0 is shown, since it has
  // become a string here.
  const price = total !== undefined && CURRENCY_SYMBOL + total;
  const listPrice = listPriceOf(plan);

  return (
    <Text style={tw.style('subHeadBold text-white')}>
      {planType === PlanType.BLUE ? (
        <>
          {plan.priceBreakup?.PRICE_PER_MONTH?.title}
          {price && <Text style={tw.style('text-fadeBlack')}> • Total {price} </Text>}
        </>
      ) : (
        price && `${price} `
      )}
      {!!listPrice && (
        <Text
          style={tw.style('captionLight text-fadeBlack', { textDecorationLine: 'line-through' })}
        >
          {listPrice}
        </Text>
      )}
    </Text>
  );
}
