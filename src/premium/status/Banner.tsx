import { Pressable } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { SUBSCRIPTION_STATUS } from '../constants';
import { EVENTS_NAME } from '../events';
import { usePremiumPage } from '../usePremiumPage';
import { ActiveBanner } from './ActiveBanner';

const { ACTIVE, UNDER_REVIEW } = SUBSCRIPTION_STATUS;

interface BannerProps {
  /** Hears what was tapped. */
  onPress: (item: string) => void;
  onExtend: () => void;
}

/** The top of the older page. Taps on it lead nowhere and are only counted. */
export function Banner({ onPress, onExtend }: BannerProps) {
  const { subscriptionStatus, hasNextPlan } = usePremiumPage().view;
  const hasCard =
    subscriptionStatus === ACTIVE || subscriptionStatus === UNDER_REVIEW || hasNextPlan;
  return (
    <Pressable
      // Else a screen reader takes it for one thing, and never finds the button in it.
      accessible={false}
      onPress={() => onPress(hasCard ? EVENTS_NAME.ACTIVE_BANNER : EVENTS_NAME.PRE_BANNER)}
    >
      {hasCard ? (
        <ActiveBanner onExtend={onExtend} />
      ) : (
        <StyledImage
          url={ImageUrls.ZUBI_PREMIUM_BANNER}
          resizeMode="contain"
          style={tw.style('w-full h-[210px]')}
        />
      )}
    </Pressable>
  );
}
