/*
 * Shows one board of the sheet by looking it up in the store under the tab's key. Until it is
 * there a loading screen is shown; then the board, the tracking of its views and, for some, a
 * banner that asks for a gift.
 */
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { canGiftCohostsAtom } from '../../../app/screenValues';
import { useVgStore } from '../../../gifting/data/store';
import type { GiftingLeaderboardTab } from '../../../gifting/data/types';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { tw } from '../../../ui/tw';
import { Board } from './Board';
import { SendGiftBanner } from './SendGiftBanner';
import { TabChangeEvent } from './TabChangeEvent';

interface LeaderboardTabProps {
  item: GiftingLeaderboardTab;
  i: number;
}

export function LeaderboardTab({ item, i }: LeaderboardTabProps) {
  const board = useVgStore((state) => state.leaderBoards[item.key]);
  const canGiftCohosts = useAtomValue(canGiftCohostsAtom);
  if (!board) return <LoadingScreen />;

  const { isHost, records, viewerInfo, currentUserExist } = board;
  // A host is asked only if cohosts may be gifted and currentUserExist is not set. Anyone else
  // needs a board with rows but without viewerInfo: with 3 records and no viewerInfo the banner
  // shows, with 0 records Board has a screen of its own.
  const mayStillGift = isHost
    ? canGiftCohosts && !currentUserExist
    : records.length > 0 && !viewerInfo;
  return (
    // The viewer's own row is pinned to the lower edge, and no other may show below it.
    <SafeAreaViewWrapper underHomeBar={!viewerInfo} style="flex-1">
      <View style={tw.style('flex-1')}>
        <TabChangeEvent leaderboard={board} tabIndex={i} tabItem={item} />
        <Board board={board} />
        {mayStillGift && <SendGiftBanner />}
      </View>
    </SafeAreaViewWrapper>
  );
}
