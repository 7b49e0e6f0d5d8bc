/*
 * Draws one row of the received gifts: the sender and the time on the left, the gift and its count
 * on the right. One flag switches between two looks, showing either the gift's name or its worth
 * in coins together with the sender's total. Being memoised, a row is drawn again only when one of
 * its props changes.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { timeSince } from '../../app/format/durations';
import { translate } from '../../app/texts';
import { Coin, CoinType } from '../../ui/Coin';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

interface GiftProps {
  avatar_url: string;
  userName: string;
  giftThumb: string;
  giftName?: string;
  /** Worth of all the gifts of this row. */
  outFlowCurrency: number;
  /**
   * Missing or 0 counts as one gift.
   */
  quantity?: number;
  /**
   * Shown only where received_gifts_denominations is on.
   */
  totalGifted?: number;
  /**
   * Passed to timeSince together with epochTimestamp, so the two must be on the same clock and in
   * the same unit.
   */
  time: number;
  /** The server's clock, which `time` was read from, too. */
  epochTimestamp?: number;
  /** Shows what the gift is worth, in place of its name. */
  received_gifts_denominations?: boolean;
}

/** Who gave what, how many, and when. */
export const Gift = memo(function Gift({
  avatar_url,
  userName,
  giftThumb,
  giftName = '',
  outFlowCurrency,
  quantity,
  totalGifted,
  time,
  epochTimestamp,
  received_gifts_denominations = false,
}: GiftProps) {
  // The fallback to 1 also keeps the division below from dividing by 0. A row worth 300 with a
  // quantity of 3 shows 100 and x3; a single gift shows its full worth and no count.
  const count = quantity || 1;
  return (
    <View style={tw.style('flex-row items-center px-4 py-2.5 gap-3')}>
      <StyledImage url={avatar_url} style="w-11 h-11 rounded-full bg-darkTertiaryBackground" />
      <View style={tw.style('flex-1 gap-0.5')}>
        <Text numberOfLines={1} style={tw.style('body2Bold')}>
          {userName}
        </Text>
        {received_gifts_denominations && (
          <View style={tw.style('flex-row flex-wrap items-center gap-x-1')}>
            <Text style={tw.style('caption')}>{translate('totalGifted')}:</Text>
            <Coin
              amount={totalGifted}
              type={CoinType.OUTFLOW}
              textSize="captionBold"
              iconSize="3.5"
            />
          </View>
        )}
        <Text style={tw.style('caption text-disabled')}>
          {timeSince(time, epochTimestamp)} {translate('ago')}
        </Text>
      </View>
      <View style={tw.style('items-end max-w-[45%]')}>
        <StyledImage url={giftThumb} resizeMode="contain" style="w-9 h-9" />
        <View style={tw.style('flex-row items-center gap-1 max-w-full')}>
          {received_gifts_denominations ? (
            <Coin
              amount={outFlowCurrency / count}
              type={CoinType.OUTFLOW}
              textSize="captionBold"
              iconSize="3.5"
            />
          ) : (
            <Text numberOfLines={1} style={tw.style('caption shrink')}>
              {giftName}
            </Text>
          )}
          {count !== 1 && <Text style={tw.style('captionBold text-success')}>x{count}</Text>}
        </View>
      </View>
    </View>
  );
});
