/*
 * Draws the picture, the name and the total of the chosen gift in one row. With no gift, the
 * picture and the total are left out, and a text that asks for a choice stands in place of the
 * name.
 */
import type { PrimitiveAtom } from 'jotai';
import { Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { GiftData } from '../data/types';
import { GiftTotal } from './GiftTotal';

interface SelectedGiftProps {
  gift: GiftData | null;
  /**
   * Handed on to `GiftTotal` without being read here, so a new quantity does not by itself redraw
   * the picture and the name.
   */
  quantityAtom: PrimitiveAtom<number>;
}

/** What will be sent, and what it costs. */
export function SelectedGift({ gift, quantityAtom }: SelectedGiftProps) {
  return (
    <View style={tw.style('flex-1 flex-row items-center gap-2 pr-3')}>
      {gift && (
        <StyledImage
          accessibilityLabel="selectedGiftIcon"
          url={gift.thumb}
          resizeMode="contain"
          style="w-9 h-9"
        />
      )}
      <View style={tw.style('shrink')}>
        <Text
          accessibilityLabel="selectedGiftText"
          numberOfLines={1}
          style={tw.style('subHeadBold')}
        >
          {gift ? gift.giftName : translate('selectGift')}
        </Text>
        {gift && <GiftTotal gift={gift} quantityAtom={quantityAtom} />}
      </View>
    </View>
  );
}
