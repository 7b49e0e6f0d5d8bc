/*
 * Draws the coin balance over a banner that spans the screen less its margins. The balance comes
 * straight from the gifting store, so the page that holds the banner passes nothing in.
 */
import { Text, View } from 'react-native';
import { screenWidth } from '../../app/device';
import { useVgStore } from '../../gifting/data/store';
import { Coin } from '../../ui/Coin';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

/**
 * Leaves 16 on either side, as the banner is centred. A screen 360 wide gives 328, and the next
 * line makes that 56 high.
 */
const width = screenWidth - 32;
const height = (width * 7) / 41;

/** The user's coins, on a picture. */
export function CheersBalance() {
  // Selecting this one field keeps other changes in the store from redrawing the banner.
  const balance = useVgStore((state) => state.inflowBalance);
  return (
    <View
      style={tw.style('self-center between-h mb-4 rounded-lg overflow-hidden', { width, height })}
    >
      <StyledImage url={ImageUrls.CHEERS_BALANCE_BANNER} style="absolute inset-0" />
      {/* Lines as high as this stay clear of the edges on the smallest phones, too. */}
      <View style={tw.style('ml-4')}>
        <Text style={tw.style('caption text-white leading-4')}>Ririro Balance</Text>
        <Coin
          amount={balance}
          textSize="heading"
          textStyle="leading-7"
          textColor="white"
          balanceTestId="wallet-cheers-balance"
        />
      </View>
      <StyledImage
        url={ImageUrls.CHEERS_BALANCE_ICON}
        resizeMode="stretch"
        style={{ width: (height * 15) / 11, height }}
      />
    </View>
  );
}
