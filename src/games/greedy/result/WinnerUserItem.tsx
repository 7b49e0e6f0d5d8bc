/*
 * Draws one place in the row of winners: picture, tag with the rank, handle and coins won. Size
 * and height follow from the winner's `position`, not from where the item stands in the row, so
 * the caller has to put the first one in the middle.
 */
import { Text, View } from 'react-native';
import { Coin } from '../../../ui/Coin';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { GameWinner } from '../types';
import { UserPositionLinearGradient } from './plates';

interface WinnerUserItemProps {
  /** Without one the place stays free. */
  winnerUser?: GameWinner;
  /**
   * Filling first, then outline; a colour that is missing falls back to the plate's own.
   */
  winnerTagColor?: string[];
  /**
   * White if missing.
   */
  winnerBorderColor?: string;
}

/**
 * Any other position is shown as its bare number.
 */
const PLACES: Record<number, string> = { 1: '1st', 2: '2nd', 3: '3rd' };

/** One of the best players of a game. */
export function WinnerUserItem({
  winnerUser,
  winnerTagColor,
  winnerBorderColor,
}: WinnerUserItemProps) {
  // The empty view still takes its share of the row, so the others don't move into the gap.
  if (!winnerUser) return <View style={tw.style('flex-1')} />;
  const { position, profilePic, userHandle, inFlowCurrencyWon } = winnerUser;
  // The first is raised by a bottom margin and has a larger tag; second and third get a 46 px
  // picture instead of 72 px.
  const isFirst = position === 1;
  const isSmall = position === 2 || position === 3;
  return (
    <View style={tw.style('flex-1 items-center', isFirst && 'mb-7')}>
      <StyledImage
        url={profilePic}
        style={tw.style(
          'border-2 rounded-full bg-black/20',
          isSmall ? 'w-[46px] h-[46px]' : 'w-[72px] h-[72px]',
          { borderColor: winnerBorderColor || '#fff' },
        )}
      />
      <View style={tw.style('-mt-3', isFirst && { transform: [{ scale: 1.3 }] })}>
        <UserPositionLinearGradient colors={winnerTagColor}>
          <Text style={tw.style('captionBold text-white my-auto')}>
            {PLACES[position] ?? position}
          </Text>
        </UserPositionLinearGradient>
      </View>
      <Text numberOfLines={1} style={tw.style('overlineBold text-white mt-1 px-1')}>
        @{userHandle}
      </Text>
      <Coin amount={inFlowCurrencyWon} iconSize="3" textSize="overlineBold" textColor="white" />
    </View>
  );
}
