/*
 * Draws one entry effect as a page of the carousel: its name and the uses left at the top, a
 * countdown if its ownership expires, and a picture that fills the remaining height. It keeps no
 * state.
 */
import { Text, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { Timer } from '../../ui/Timer';
import { tw } from '../../ui/tw';
import { nameOf, usesLeft } from './effectTexts';
import type { EntryEffectItem } from './types';

interface CardProps {
  item: EntryEffectItem;
  index: number;
  /**
   * Has to be the width that the list reckons with. If cards were 10 points wider, the one at
   * place 3 would start 30 points off.
   */
  width: number;
}

export function Card({ item, index, width }: CardProps) {
  const { itemMeta, iconUrl, ownershipExpiresAt } = item;
  // Each level may be missing, and an empty address counts as missing, too: the icon is then drawn
  // instead.
  const previewUrl = itemMeta?.extraMeta?.animation?.triggerScreenPreviewUrl;
  return (
    <View style={[tw.style('h-full items-center pt-4'), { width }]}>
      <View style={tw.style('flex-row max-w-full px-6')}>
        <Text numberOfLines={1} style={tw.style('titleBold text-white shrink')}>
          {nameOf(item)}
        </Text>
        <Text style={tw.style('titleBold text-white')}>{usesLeft(item)}</Text>
      </View>
      {Boolean(ownershipExpiresAt) && (
        <Timer
          expirationTime={ownershipExpiresAt}
          timerOffset={0}
          leftComponent={<Text style={tw.style('caption2')}>Expires in</Text>}
          textStyle="caption2Bold text-yellow"
        />
      )}
      <StyledImage
        testID={`entry-effect-item-${index}`}
        url={previewUrl || iconUrl}
        resizeMode="contain"
        accessible={false}
        style="flex-1 self-stretch mx-14 my-3"
      />
    </View>
  );
}
