/*
 * Shows one tab of live stream boards: a switch between the tab's boards, and below it a podium
 * with the remaining rows. The chosen option is the parameter of the load, so choosing another one
 * fetches its board, and the answer feeds both the rows and the tracking in useBoardView. The rows
 * are drawn by a memoized component, which keeps a change of switch from redrawing the old board
 * while the new one loads.
 */
import { memo, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { useReferrer } from '../../../app/router/referrer';
import { useUserStore } from '../../../app/user/userStore';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import type { SwitchOption } from '../../../ui/forms/Switch';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { tw } from '../../../ui/tw';
import { LiveLeaderboardService } from '../../service';
import { followSeeder } from '../../shared/follow/followSeeder';
import { LeaderboardPedestal } from '../../shared/podium/LeaderboardPedestal';
import { UserItem } from '../../shared/UserItem';
import type { LeaderboardPage } from '../../types';
import { SubCategorySwitch } from '../SubCategorySwitch';
import { NO_SUB_CATEGORY, subCategoryOptions, type TabPageProps } from '../tabPage';
import { useBoardView } from '../useBoardView';

/** Of a row, with its margins. */
const ITEM_HEIGHT_AND_MARGIN = 68;
/**
 * The records are split here: the first three go to the pedestal and the rest to the rows.
 */
const ON_PODIUM = 3;

/** The boards of live streams on one tab. They come whole, and scroll with the screen. */
export function LeaderboardScreen({ i, leaderboardTab, ...actions }: TabPageProps) {
  const options = subCategoryOptions(leaderboardTab);
  // Starts on the tab's first board. A tab without boards gets the option with the empty key, for
  // which loadBoard makes no request.
  const [selected, setSelected] = useState(options[0] ?? NO_SUB_CATEGORY);
  const { data, error, reload } = useFetchData(loadBoard, {
    // A new record with every press: whoever presses the board that is shown wants its newest state.
    fetchParams: selected,
  });
  const title = leaderboardTab.leaderboardLabel;
  // The name comes from the loaded data and not from the selection, because the two differ while a
  // new board loads. Until there is a page nothing is told, so the unfinished name of that moment
  // is never sent.
  useBoardView({
    i,
    title,
    page: data?.page,
    currentScreen: useReferrer().currentScreen,
    name: `${title}_${data?.name}`,
  });

  return (
    <View style={tw.style('flex-1')}>
      <SubCategorySwitch options={options} selected={selected} onSelect={setSelected} />
      {data ? (
        <Board leaderboardTab={leaderboardTab} page={data.page} {...actions} />
      ) : (
        // The page is as long as the longest beside it, and its middle may be far down.
        <View style={tw.style('h-70')}>
          {error ? <ErrorScreen onRefresh={reload} /> : <LoadingScreen />}
        </View>
      )}
    </View>
  );
}

/**
 * Returns the option's name along with its page, so that the two can't come from different boards.
 * It stands outside the component and is therefore the same function on every render.
 */
async function loadBoard({
  key,
  name,
}: SwitchOption): Promise<{ name: string; page: LeaderboardPage }> {
  // An empty page still counts as data, so a tab without boards shows an empty board and not the
  // loading screen.
  if (!key) return { name, page: {} };
  const seedFollows = followSeeder({ onlyFollowed: true });
  const page = await LiveLeaderboardService.fetchLiveLeaderboard({ leaderboardId: key });
  seedFollows(page.leaderboard_records);
  return { name, page };
}

/**
 * The tab's place is left out because the rows have no use for it, and a prop less is one less
 * cause to redraw.
 */
interface BoardProps extends Omit<TabPageProps, 'i'> {
  page: LeaderboardPage;
}

/** Long: another tab or switch alone doesn't draw it again. */
const Board = memo(function Board({ page, leaderboardTab, selectUserProfile }: BoardProps) {
  const userId = useUserStore((state) => state.userData?.userId);
  const records = page.leaderboard_records ?? [];
  const actions = { leaderboardTab, showUserProfileModal: selectUserProfile };
  // Rows are counted from 0 after the podium, so the first has index 0 and place 0 + 3 + 1 = 4.
  // The list doesn't scroll by itself, as the screen around it does. A record without a user id is
  // keyed by its index.
  return (
    <FlatList
      scrollEnabled={false}
      data={records.slice(ON_PODIUM)}
      keyExtractor={({ user_id }, index) => user_id ?? String(index)}
      getItemLayout={(_, index) => ({
        index,
        length: ITEM_HEIGHT_AND_MARGIN,
        offset: ITEM_HEIGHT_AND_MARGIN * index,
      })}
      renderItem={({ item, index }) => (
        <UserItem
          {...actions}
          isPlatformLeaderboard
          record={item}
          index={index + ON_PODIUM + 1}
          isCurrentUser={item.user_id === userId}
        />
      )}
      ListHeaderComponent={
        <LeaderboardPedestal
          {...actions}
          isPlatformLeaderboard
          items={records.slice(0, ON_PODIUM)}
        />
      }
    />
  );
});
