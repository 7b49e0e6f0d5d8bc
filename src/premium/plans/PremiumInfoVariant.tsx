import { StatusBar, View } from 'react-native';
import { isAndroid } from '../../app/constants';
import { tw } from '../../ui/tw';
import { usePremiumPage } from '../usePremiumPage';
import { ExtensionPlans } from './ExtensionPlans';
import type { PlanChoice } from './PlanCards';
import { PlanShowcase } from './PlanShowcase';

/** The plans on sale. All else it reads from the premium page. */
export function PremiumInfoVariant(choice: PlanChoice) {
  const { extendPlan, view } = usePremiumPage();
  // Whoever has no plan any more is won anew.
  const Plans = extendPlan.extend && !view.isExpired ? ExtensionPlans : PlanShowcase;
  return (
    <View style={tw.style('flex-1 bg-black')}>
      {isAndroid && <StatusBar animated translucent backgroundColor="transparent" />}
      <Plans {...choice} />
    </View>
  );
}
