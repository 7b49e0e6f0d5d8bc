/*
 * Tells with a picture and two lines of text that a page couldn't be loaded. It takes no props and
 * keeps no state, so whoever draws it decides when it appears and goes.
 */
import { Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

/** Offers no second try: the page loads anew whenever it opens. */
export function LeagueErrorScreen() {
  return (
    <View style={tw.style('flex-1 center-v px-8')}>
      <StyledImage
        url={ImageUrls.TOURNAMENT_ERROR_SCREEN}
        resizeMode="contain"
        style="w-full h-48"
      />
      <Text style={tw.style('title text-white mt-4')}>Oops!</Text>
      <Text style={tw.style('subHead text-disabled text-center mt-1')}>
        Unable to load this page. Try again in some time
      </Text>
    </View>
  );
}
