/*
 * Draws the button that buys a welcome offer, with the old price struck through beside the new one
 * where both are known.
 */
import { Text } from 'react-native';
import { CURRENCY_SYMBOL } from '../../app/constants';
import { Button, type ButtonProps } from '../../ui/Button';
import { tw } from '../../ui/tw';
import type { WelcomeOffer } from '../types';

interface OfferButtonProps extends Pick<ButtonProps, 'bgColour' | 'onClick'> {
  offer: WelcomeOffer;
  isEligible?: boolean;
}

/** Names the price before and under the offer. */
export function OfferButton({ offer, isEligible = true, ...props }: OfferButtonProps) {
  const { text, originalPrice, offerPrice } = offer.buttonMeta ?? {};
  // It takes both: 199 and 99 give "Recharge for", 199 struck through, then 99. If either is
  // missing or empty, the button shows the editors' text alone.
  const hasPrices = Boolean(originalPrice && offerPrice);
  // Without a pack there is nothing to pay for.
  const isForSale = isEligible && Boolean(offer.options?.length);
  // The lighter colour goes with the disabled state, and the prices share it with the text.
  const label = ['body2Bold', isForSale ? 'text-black' : 'text-surface'];

  return (
    <Button
      {...props}
      text={hasPrices ? 'Recharge for' : text || undefined}
      textStyle={label}
      disabled={!isForSale}
      containerStyle="py-3 rounded-full"
    >
      {hasPrices && (
        <>
          <Text style={tw.style(label, 'line-through opacity-60 ml-1')}>
            {CURRENCY_SYMBOL + originalPrice}
          </Text>
          <Text style={tw.style(label, 'ml-1')}>{CURRENCY_SYMBOL + offerPrice}</Text>
        </>
      )}
    </Button>
  );
}
