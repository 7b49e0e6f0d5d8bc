/*
 * Draws one plan as a card that works as a radio button, with its name, tag, price and extra
 * features. It keeps no state of its own: a press hands the plan to `onSelect`, and the card looks
 * chosen only once the parent passes that plan back as `selectedOption`.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { RadioInput } from '../../ui/forms/RadioInput';
import { tw } from '../../ui/tw';
import { type PlanType, THEME_COLORS } from '../constants';
import type { PremiumPlan } from '../types';
import { PlanPrice } from './PlanPrice';

interface PremiumPlansProps {
  option: PremiumPlan;
  selectedOption?: PremiumPlan;
  onSelect: (plan: PremiumPlan) => void;
  /** Decides how the price is written, and the colour of the selected card. */
  planType: PlanType;
}

/** The card of one plan. */
export function PremiumPlans({ option, selectedOption, onSelect, planType }: PremiumPlansProps) {
  const { name, tag, exclusiveFeatures, planProductId } = option;
  // The first of the theme's colours serves both the border of the chosen card and its radio
  // button.
  const [color] = THEME_COLORS[planType];
  // Compares ids and not objects, so a plan that was loaded anew stays chosen. Without a
  // `selectedOption`, no card that has an id is chosen.
  const isChosen = planProductId === selectedOption?.planProductId;
  // Shared by the card and the radio button in it, so either of them selects the same plan.
  const select = () => onSelect(option);

  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      activeOpacity={0.8}
      onPress={select}
      style={tw.style(
        'p-4 rounded-xl border border-darkGrayBlue bg-dullGrey',
        isChosen && { borderColor: color },
      )}
    >
      <View style={tw.style('flex-row items-center gap-3')}>
        <View style={tw.style('flex-1 gap-1')}>
          <View style={tw.style('flex-row flex-wrap items-center gap-2')}>
            <Text style={tw.style('body1 text-[18px] text-white shrink')}>{name || ' '}</Text>
            {!!tag && (
              <Text
                style={tw.style(
                  'overlineBold text-white shrink px-2 py-0.5 rounded bg-darkGrayBlue',
                )}
              >
                {tag}
              </Text>
            )}
          </View>
          <PlanPrice plan={option} planType={planType} />
        </View>
        <RadioInput checked={isChosen} color={color} checkedColor={color} onClick={select} />
      </View>
      {!!exclusiveFeatures?.length && (
        <View style={tw.style('gap-1 mt-3 pt-3 border-t border-[#3A4358]')}>
          {exclusiveFeatures.map((feature) => (
            <Text key={feature} style={tw.style('subHead text-disabled')}>
              + {feature}
            </Text>
          ))}
        </View>
      )}
    </TouchableOpacity>
  );
}
