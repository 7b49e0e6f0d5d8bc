/*
 * Draws one product card, a third of the row wide, and runs its "Buy" button. A press hands the
 * item to `onBuyStoreItem`, and a coin turns on the button until that promise resolves. What
 * follows, be it a question, a login or a recharge, is up to the caller.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { convertMstoMinHrsDays } from '../../app/format/durations';
import { translate } from '../../app/texts';
import { Coin } from '../../ui/Coin';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { CoinButton } from './CoinButton';
import type { StoreOffer } from './types';

interface StoreItemProps {
  item: StoreOffer;
  /** Resolves when it is settled what the press leads to. */
  onBuyStoreItem: (item: StoreOffer) => Promise<void>;
}

export function StoreItem({ item, onBuyStoreItem }: StoreItemProps) {
  // Belongs to this card alone, so the other cards keep their "Buy" while it waits.
  const [isWaiting, setIsWaiting] = useState(false);
  const { giftName, thumb, inFlowCurrency, extraGiftMeta } = item;
  // In milliseconds: 604,800,000 puts "/7d" after the price. Missing or zero, the price stands
  // alone.
  const duration = extraGiftMeta?.itemDuration;

  async function buy() {
    // A second tap is dropped at once, and would end the wait of the first.
    if (isWaiting) return;
    // Set before the call, so the coin shows while the caller may still be fetching the balance.
    setIsWaiting(true);
    await onBuyStoreItem(item);
    setIsWaiting(false);
  }

  return (
    <View style={tw.style('w-1/3 p-1')}>
      <View style={tw.style('flex-1 rounded-xl bg-white/10 p-1.5 justify-between')}>
        <StyledImage
          url={thumb}
          accessible={false}
          resizeMode="contain"
          style="w-full aspect-square"
        />
        <Text numberOfLines={1} style={tw.style('captionBold text-white text-center')}>
          {giftName}
        </Text>
        <Coin
          amount={inFlowCurrency}
          iconSize="3.5"
          textSize="captionBold"
          textColor="white"
          viewStyle="justify-center"
        >
          {duration ? (
            <Text style={tw.style('caption text-primaryWhite')}>/{inOneLetter(duration)}</Text>
          ) : null}
        </Coin>
        <CoinButton
          text={translate('buy')}
          isBusy={isWaiting}
          onClick={buy}
          containerStyle="h-7 py-0 rounded-lg"
        />
      </View>
    </View>
  );
}

/** 7d, 1h, 45s. */
const inOneLetter = (ms: number) =>
  convertMstoMinHrsDays({ ms, supportSeconds: true, formatExtractor: (unit) => unit.charAt(0) });
