import type { Animated } from 'react-native';
import { Text, View } from 'react-native';
import { belowStatusBar } from '../../ui/belowStatusBar';
import { tw } from '../../ui/tw';
import { HeaderActions } from '../HeaderActions';
import { usePremiumBack } from '../usePremiumBack';
import { usePremiumPage } from '../usePremiumPage';
import { BackButton } from './BackButton';
import { Tabs } from './Tabs';

interface PremiumHeaderVariantProps {
  /** Stands there only without tabs. */
  heading?: string;
  /** How dark it is behind the header, up to 1. */
  darkness?: Animated.WithAnimatedValue<number>;
}

/** The top row above the plans. Takes the hardware back button. */
export function PremiumHeaderVariant({ heading, darkness }: PremiumHeaderVariantProps) {
  const { subscriptionData, mints, showMintsCount, onMenuClick } = usePremiumPage();
  const { BLUE, PLUS } = subscriptionData.eligiblePlans ?? {};
  const showTabs = BLUE && PLUS;
  usePremiumBack();

  return (
    <View style={tw.style('between-h h-14 pr-3', belowStatusBar)}>
      {/* On a small phone the tabs need some of the room around the arrow. */}
      <View style={tw.style('center-h shrink', showTabs && '-mr-3')}>
        <BackButton opacity={darkness} />
        {!showTabs && (
          <Text numberOfLines={1} style={tw.style('body1 text-white shrink')}>
            {heading}
          </Text>
        )}
      </View>
      {showTabs && <Tabs />}
      <HeaderActions
        mints={mints}
        showMintsCount={showMintsCount && !showTabs}
        onMenuClick={onMenuClick}
      />
    </View>
  );
}
