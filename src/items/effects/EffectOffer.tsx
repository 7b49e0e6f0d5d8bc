/*
 * Draws the offer of a single item: name, picture, note, a button with the price, and a footer.
 * Texts and colours come from the popup, and missing colours have defaults, so an offer that is
 * only partly filled in can still be drawn. The purchase itself is left to `onPurchase`; a running
 * one only dims the button.
 */
import { Text, View } from 'react-native';
import { useOrientation } from '../../app/hooks/useOrientation';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { useIsBuying } from '../purchase';
import type { EffectPopup } from './types';

interface EffectOfferProps {
  popup: EffectPopup;
  /**
   * Can be called again while a purchase is running, so whoever passes it has to expect repeated
   * calls.
   */
  onPurchase: () => void;
}

/** The card, in the colours that the server has chosen for it. */
export function EffectOffer({ popup: { item, popupUi }, onPurchase }: EffectOfferProps) {
  // Limits the picture to 30% of the height and at most 200 points: 117 at a height of 390, but
  // 200 at 800.
  const { height } = useOrientation();
  const isBuying = useIsBuying();
  // Without `popupUi` the four parts are undefined, and the defaults below apply.
  const { card, note, cta, footer } = popupUi ?? {};
  // Shared by the label and the price, which stand side by side in the button and must match.
  const buttonText = { color: cta?.textColor || 'black' };

  return (
    <View
      style={[
        tw.style('w-full max-w-80 items-center gap-3 p-6 rounded-2xl'),
        { backgroundColor: card?.bgColor || 'black' },
      ]}
    >
      <Text style={tw.style('title text-white text-center')}>{item?.itemName}</Text>
      <StyledImage
        url={item?.iconUrl}
        resizeMode="contain"
        accessible={false}
        style={['w-full', { height: Math.min(height * 0.3, 200) }]}
      />
      <Text style={tw.style('subHeadSemiBold text-center', { color: note?.color || 'yellow' })}>
        {note?.text}
      </Text>
      {/* Stays pressable while it buys: each press is counted. */}
      <Button
        text={cta?.text ?? ''}
        onClick={onPurchase}
        bgColour="white"
        textStyle={buttonText}
        containerStyle={['self-stretch h-11 rounded-full', isBuying && 'opacity-60']}
      >
        <Icon
          iconUrl={item?.currencyType === 'DORUZ' ? ImageUrls.CHEERS_LG : ImageUrls.ZODA}
          iconSize="5"
          leftMargin="1.5"
          rightMargin="1"
          accessible={false}
        />
        <Text style={tw.style('subHeadBold', buttonText)}>{item?.price}</Text>
      </Button>
      <Text
        style={tw.style('caption text-center', { color: footer?.color || tw.color('fadeBlack') })}
      >
        {footer?.text}
      </Text>
    </View>
  );
}
