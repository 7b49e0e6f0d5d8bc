/*
 * Lists the supporters of a goal and keeps them up to date while gifts come in. The list, the
 * header and ReloadOnProgress work with one list store and one way of fetching: the list asks for
 * its pages, while the header's refresh and new gifts both go through `reload`. What the store
 * tells about its rows and a running refresh decides in turn whether a new gift has to wait.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { EventModule } from '../../../app/analytics/EventModule';
import type { LiveGoal } from '../../../app/componentData';
import { isAndroid } from '../../../app/constants';
import { useLivestreamData } from '../../../app/hooks/useLivestreamData';
import { useReferrer } from '../../../app/router/referrer';
import { translate } from '../../../app/texts';
import { useUserStore } from '../../../app/user/userStore';
import type { GifterLeaderboardRecord } from '../../../gifting/data/types';
import { Header } from '../../../leaderboards/gifters/battle/Header';
import { UserItem } from '../../../leaderboards/gifters/UserItem';
import { InfiniteList } from '../../../ui/lists/InfiniteList';
import { useStore } from '../../../ui/lists/Provider';
import { tw } from '../../../ui/tw';
import { FollowSupporter } from './FollowSupporter';
import { GiftCount } from './GiftCount';
import { ReloadOnProgress } from './ReloadOnProgress';
import { PAGE_LENGTH, useSupporterPages } from './useSupporterPages';

/** Needs a list store around it. */
export function TopSupportersLeaderboard({ liveGoalsData }: { liveGoalsData: LiveGoal }) {
  const { giftThumb } = liveGoalsData;
  const { isHost } = useLivestreamData();
  const userId = useUserStore((state) => state.userData?.userId);
  const fetchSupporters = useSupporterPages();
  const { data, isRefreshing, epochTimestamp, fetchData } = useStore();
  // Names no offset, so the first page comes again and replaces the rows. It is a new function at
  // each render, which ReloadOnProgress allows for by calling it from an effect event, so its
  // timer isn't restarted.
  const reload = () => fetchData({ service: fetchSupporters });
  // A new list stands at its top. Offsets below 0, as when iOS lets a list bounce, count as the
  // top too. A boolean rather than the offset spares a render for each step of the scrolling.
  const [isAtTop, setIsAtTop] = useState(true);
  // The first page alone would take the rows from under whoever reads on below it.
  const isReadingOn = !isAtTop && data.length > PAGE_LENGTH;
  useOpenEvent();

  // Stays the same function while the sheet renders for other reasons, such as a refresh or a
  // scroll. Whatever a row reads from outside has to be in the dependencies, or rows would go on
  // showing the old value.
  const renderItem = useCallback(
    ({ item, index }: { item: GifterLeaderboardRecord; index: number }) => (
      <UserItem
        record={item}
        index={index}
        isCurrentUser={item.userId === userId}
        // Only the viewer's own row stands out from the sheet.
        containerStyle={item.userId !== userId && 'bg-transparent'}
        amount={<GiftCount thumb={giftThumb} count={item.giftedAmount} isHost={isHost} />}
        actions={<FollowSupporter userId={item.userId} />}
      />
    ),
    [userId, isHost, giftThumb],
  );

  return (
    <>
      <ReloadOnProgress isWaiting={isRefreshing || isReadingOn} reload={reload} />
      <Header
        title={translate('topSupporters')}
        label="Last Updated"
        updatedAt={epochTimestamp}
        isRefreshing={isRefreshing}
        refreshLeaderboard={reload}
      />
      <View style={tw.style('flex-1')}>
        <InfiniteList
          service={fetchSupporters}
          renderItem={renderItem}
          getItemKey={keyOf}
          ListEmptyComponent={ListEmptyComponent}
          bgColor="transparent"
          onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
        />
      </View>
    </>
  );
}

/**
 * With the index in it the key stays unique even if a supporter turns up on two pages. Whoever
 * moves from third to second place changes from `2_` to `1_` and gets a new row.
 */
const keyOf = ({ userId }: GifterLeaderboardRecord, index: number) => `${index}_${userId}`;

const ListEmptyComponent = () => (
  <View style={tw.style('center-v h-60')}>
    <Text style={tw.style('body2Bold')}>No Active Supporters</Text>
  </View>
);

/**
 * Tracks the opening once for each mount of the list, which includes the return from the
 * questions.
 */
function useOpenEvent() {
  const { livestreamId, iosEventData } = useLivestreamData();
  const { referrer, currentScreen } = useReferrer();
  // Reads the values of the latest render without making them dependencies. On Android the spread
  // is of `false` and adds nothing; on iOS its fields come last and win over those of the same
  // name.
  const tell = useEffectEvent(() =>
    EventModule.trackEventWithBalances({
      eventId: 1018,
      livestreamId,
      currentScreen,
      referrerComponent: referrer,
      ...(!isAndroid && iosEventData),
    }),
  );
  useEffect(() => tell(), []);
}
