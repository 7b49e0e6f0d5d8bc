/*
 * Puts the discount above the time that is left. The two are independent: a sale without a
 * discount still counts down, and one without an end shows just its discount. Memo compares the
 * sale and the clock offset, so a new balance in the header doesn't draw this again as long as
 * both stay the same.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { type RunningSale, SaleCountdown } from './SaleCountdown';

/** How much is off, and for how long. */
export const SaleCorner = memo(function SaleCorner(sale: RunningSale) {
  // Missing or 0 leaves the badge out; 20 reads "20%" before the translated word.
  const { offersDiscount } = sale.flashSale;
  return (
    <View style={tw.style('items-end mr-4')}>
      {offersDiscount ? (
        <View style={tw.style('center-h h-6 px-3 rounded overflow-hidden')}>
          <StyledImage
            url={ImageUrls.FLASH_SALE_BANNER}
            resizeMode="stretch"
            style="absolute inset-0"
          />
          <Text style={tw.style('subHead text-white')}>
            <Text style={tw.style('subHeadBold text-white')}>{offersDiscount}%</Text>
            {`${translate('off')} `}
          </Text>
        </View>
      ) : null}
      <SaleCountdown
        {...sale}
        leftComponent={
          <Icon iconUrl={ImageUrls.CLOCK_ICON} iconSize="3.5" tintColor={tw.color('primary')} />
        }
        containerStyle="mt-1"
        textStyle="captionBold"
      />
    </View>
  );
});
