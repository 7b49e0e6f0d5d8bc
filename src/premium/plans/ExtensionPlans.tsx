/*
 * Draws a heading for the page's plan type and, below it, the plans in a list that scrolls while
 * the heading stays. The choice is the caller's and goes on to PlanCards as it came.
 */
import { ScrollView, Text } from 'react-native';
import { tw } from '../../ui/tw';
import { PlanType } from '../constants';
import { usePremiumPage } from '../usePremiumPage';
import { PlanCards, type PlanChoice } from './PlanCards';
import { PremiumHeaderVariant } from './PremiumHeaderVariant';

/** Plans that follow the one that the user has. */
export function ExtensionPlans(choice: PlanChoice) {
  const { planType } = usePremiumPage();
  return (
    <>
      <PremiumHeaderVariant heading={planType === PlanType.BLUE ? 'Zubi Blue' : 'Zubi Plus'} />
      <ScrollView>
        <Text style={tw.style('body1 text-white text-center px-4 py-4')}>
          Choose an extension plan
        </Text>
        <PlanCards {...choice} />
      </ScrollView>
    </>
  );
}
