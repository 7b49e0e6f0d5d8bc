/*
 * Draws the card of a welcome-back offer inside its frame: texts and rewards above, the button and
 * an optional banner below. All it shows comes from the offer, and the one action goes back to the
 * caller.
 */
import { ScrollView, Text, View } from 'react-native';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { WelcomeOffer } from '../types';
import { OfferButton } from './OfferButton';
import { WelcomeBackFrame } from './WelcomeBackFrame';

interface WelcomeBackCardProps {
  offer: WelcomeOffer;
  /**
   * Reached only through `OfferButton`, which stays disabled while the offer has no options. No
   * eligibility is passed to it, so the options alone decide.
   */
  onPay: () => void;
}

export function WelcomeBackCard({ offer, onPay }: WelcomeBackCardProps) {
  // Missing rewards leave their row empty. The banner is turned into a boolean before it is
  // tested, because React Native cannot render a bare string outside a `Text`, not even an empty
  // one.
  const { subtitleText, title, rewards, banner } = offer;
  // Short content is centred in the free height and longer content scrolls, while the button below
  // stays in view.
  return (
    <WelcomeBackFrame colours={offer.backgroundGradient} badge={offer.topImage}>
      <SafeAreaViewWrapper style="grow shrink">
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={tw.style('grow items-center justify-center px-4 pt-12 pb-4')}
        >
          <Text style={tw.style('body2 text-white text-center')}>{subtitleText}</Text>
          <Text style={tw.style('heading text-white text-center')}>{title}</Text>
          <View style={tw.style('w-full flex-row justify-center mt-5')}>
            {rewards?.map(({ imageUrl, text }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two rewards may look the same
              <View key={place} style={tw.style('flex-1 items-center max-w-32 mx-1')}>
                <StyledImage url={imageUrl} resizeMode="contain" style="w-16 h-16" />
                <Text style={tw.style('subHeadSemiBold text-white text-center mt-2')}>{text}</Text>
              </View>
            ))}
          </View>
        </ScrollView>
        <View style={tw.style('px-4 pb-4')}>
          <OfferButton offer={offer} bgColour="success" onClick={onPay} />
          {!!banner && (
            <Text
              style={tw.style(
                'caption text-white text-center self-center mt-3 px-4 py-1 rounded-full bg-black/30',
              )}
            >
              {banner}
            </Text>
          )}
        </View>
      </SafeAreaViewWrapper>
    </WelcomeBackFrame>
  );
}
