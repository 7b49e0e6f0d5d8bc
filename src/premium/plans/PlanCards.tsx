/*
 * Draws a card for each plan of the premium page, as one radio group for screen readers. The cards
 * are keyed by planProductId, so no two plans may share one.
 */
import { View } from 'react-native';
import { tw } from '../../ui/tw';
import type { PremiumPlan } from '../types';
import { usePremiumPage } from '../usePremiumPage';
import { PremiumPlans } from './PremiumPlans';

/**
 * Held by the caller, who has to pass a new selectedOption after handleOptionSelect.
 */
export interface PlanChoice {
  selectedOption?: PremiumPlan;
  handleOptionSelect: (plan: PremiumPlan) => void;
}

/** All plans on sale, of which one is chosen. */
export function PlanCards({ selectedOption, handleOptionSelect }: PlanChoice) {
  const { plans, planType } = usePremiumPage();
  return (
    <View accessibilityRole="radiogroup" style={tw.style('gap-3 px-4 pb-4')}>
      {plans.map((plan) => (
        <PremiumPlans
          key={plan.planProductId}
          option={plan}
          selectedOption={selectedOption}
          onSelect={handleOptionSelect}
          planType={planType}
        />
      ))}
    </View>
  );
}
