/*
 * Shows the header, a picture and one message picked by the subscription status. The header gets
 * neither a warning nor a menu handler, so back leaves at once and the menu icon opens nothing.
 */
import { Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { TEXT_MESSAGE } from '../constants';
import { PremiumHeader } from '../PremiumHeader';
import { usePremiumPage } from '../usePremiumPage';

/**
 * Typed so that a lookup may fail: an unknown status gives an empty text, as DEFAULT_MSG stands in
 * for a missing status only.
 */
const messages: Partial<Record<string, string>> = TEXT_MESSAGE;

/** For whom there is nothing to buy. */
export function PremiumBanner() {
  const { view, mints, showMintsCount } = usePremiumPage();
  return (
    <View style={tw.style('flex-1')}>
      <PremiumHeader isBlue mints={mints} showMintsCount={showMintsCount} />
      <StyledImage
        url={ImageUrls.ZUBI_PREMIUM_BANNER}
        resizeMode="contain"
        style="w-full h-[210px]"
      />
      <Text style={tw.style('body2 mt-4 px-6 text-white text-center')}>
        {messages[view.subscriptionStatus ?? 'DEFAULT_MSG']}
      </Text>
    </View>
  );
}
