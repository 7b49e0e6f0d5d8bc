import { Text, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { WelcomeOffer } from '../types';

/** The offer's name on a ribbon, with a line at the ribbon's lower edge for who may buy it. */
export function DoubleRibbonHeading({ offer }: { offer: WelcomeOffer }) {
  const { welcomePackRibbon, subTitleText } = offer.assetsV2 ?? {};
  return (
    <View style={tw.style('h-22 items-center justify-center')}>
      <StyledImage url={welcomePackRibbon} resizeMode="stretch" style="absolute inset-0" />
      <Text numberOfLines={1} style={tw.style('heading text-white px-8')}>
        {offer.title}
      </Text>
      {offer.isEligible && !!subTitleText && (
        <Text numberOfLines={1} style={tw.style('caption text-white absolute bottom-1 px-8')}>
          {subTitleText}
        </Text>
      )}
    </View>
  );
}
