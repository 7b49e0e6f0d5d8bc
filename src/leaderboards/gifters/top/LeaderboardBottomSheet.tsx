/*
 * Puts the sheet together from a header and, below it, an error screen, an empty screen or one tab
 * for each board. useSheetBoards supplies the state and the refresh that header and error screen
 * share. The header stands outside the choice, so a refresh stays within reach in each state.
 */
import { Text } from 'react-native';
import { useVgData } from '../../../app/hooks/useVgData';
import { useUserStore } from '../../../app/user/userStore';
import type { GiftingLeaderboardTab } from '../../../gifting/data/types';
import { BottomSheet } from '../../../ui/BottomSheet';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { GenericTabsContainer } from '../../../ui/tabs/GenericTabsContainer';
import { tw } from '../../../ui/tw';
import { EmptyScreen } from '../EmptyScreen';
import { Header } from './Header';
import { LeaderboardTab } from './LeaderboardTab';
import { useSheetBoards } from './useSheetBoards';

/** Who gives most in a live stream, or to a short video and its creator. */
export function LeaderboardBottomSheet() {
  // Absent tabs and an empty list differ: absent means not known yet and goes on to the tab
  // container, empty means that there are no boards. A failure comes before both, even when older
  // tabs are kept.
  const { tabs, updatedAt, hasFailed, refresh } = useSheetBoards();
  return (
    <BottomSheet style="h-[85%]">
      <SafeAreaViewWrapper underHomeBar style="flex-1">
        <Header updatedAt={updatedAt} resetLeaderBoard={refresh} />
        {hasFailed ? (
          <ErrorScreen onRefresh={refresh} />
        ) : tabs?.length === 0 ? (
          <NoBoards />
        ) : (
          <GenericTabsContainer data={tabs} renderHeader={renderTitle} renderTab={renderTab} />
        )}
      </SafeAreaViewWrapper>
    </BottomSheet>
  );
}

/** Nobody has given anything yet, so the server has made none. */
function NoBoards() {
  // There is no board here whose isHost could be read, so the receiver of the gifts is compared
  // with the user.
  const { receiverId } = useVgData();
  const userId = useUserStore((state) => state.userData?.userId);
  return <EmptyScreen isHost={receiverId === userId} />;
}

const renderTitle = ({ title }: { title?: string }) => (
  <Text style={tw.style('body2Bold')}>{title}</Text>
);

const renderTab = (tab: { item: GiftingLeaderboardTab; i: number }) => <LeaderboardTab {...tab} />;
