import { Text } from 'react-native';
import { CURRENCY_SYMBOL } from '../../app/constants';
import { tw } from '../../ui/tw';
import { PlanType } from '../constants';
import { listPriceOf, totalOf } from '../subscription';
import type { PremiumPlan } from '../types';

/** Zubi Blue is compared by the month. */
export function PlanPrice({ plan, planType }: { plan: PremiumPlan; planType: PlanType }) {
  const price = CURRENCY_SYMBOL + (totalOf(plan) ?? '');
  const listPrice = listPriceOf(plan);

  return (
    <Text style={tw.style('subHeadBold text-white')}>
      {planType === PlanType.BLUE ? (
        <>
          {plan.priceBreakup?.PRICE_PER_MONTH?.title}
          <Text style={tw.style('text-fadeBlack')}> • Total {price} </Text>
        </>
      ) : (
        `${price} `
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
