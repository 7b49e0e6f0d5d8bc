/*
 * Fills the welcome pack with text over its background picture. An offer that is not eligible
 * shows just its fallBackText, and no asset is read. Otherwise the assets give a headline split by
 * packLine, a row for the treasure, an optional item picture and a closing banner line.
 */
import { Text, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { WelcomeOffer } from '../types';
import { packLine } from './packLine';
import { WelcomePackBackground } from './WelcomePackBackground';

/** What the pack brings, or why this user can't have it. */
export function WelcomePackBody({ offer }: { offer: WelcomeOffer }) {
  // A missing isEligible counts as not eligible, in line with the false that WelcomePack then
  // gives the button.
  if (!offer.isEligible) {
    return (
      <WelcomePackBackground>
        <Text style={tw.style('title text-white text-center px-8 my-auto')}>
          {offer.fallBackText}
        </Text>
      </WelcomePackBackground>
    );
  }

  // Without assetsV2 each of these is undefined; packLine then returns two empty strings and the
  // item picture is left out.
  const { packDescription, treasureBoxImage, treasureDescription, storeItemImage, bannerText } =
    offer.assetsV2 ?? {};
  const { coins, more } = packLine(packDescription);
  return (
    <WelcomePackBackground>
      <Text style={tw.style('text-3xl font-primaryBold text-white text-center px-4')}>
        {coins}
        {more !== '' && <Text style={tw.style('body1 text-[#FF8AD8]')}> {more}</Text>}
      </Text>
      <View style={tw.style('flex-row items-center mt-3 px-4')}>
        <StyledImage url={treasureBoxImage} resizeMode="contain" style="w-14 h-14 mr-3" />
        <Text style={tw.style('body1 text-white shrink')}>{treasureDescription}</Text>
      </View>
      {!!storeItemImage && (
        <StyledImage url={storeItemImage} resizeMode="contain" style="w-full h-16 mt-3" />
      )}
      <Text style={tw.style('body1 text-yellow text-center mt-3 px-4')}>{bannerText}</Text>
    </WelcomePackBackground>
  );
}
