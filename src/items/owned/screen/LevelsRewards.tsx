/*
 * Lays out what the user owns: a header, tabs over a pager, a sheet for unclaimed rewards, and
 * popups. `useItemsSummary` brings the list of tabs and the content of the first one, while the
 * other tabs are drawn by `ActiveItemPage` and report changes through `refreshSummary`. Such a
 * change marks the summary as stale, and it is loaded again once the first tab is in view with the
 * sheet closed. Back leads to the first tab before it leaves the screen.
 */
import { useAtomValue, useStore } from 'jotai';
import { memo, useCallback, useRef, useState } from 'react';
import { Text } from 'react-native';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { useParams } from '../../../app/router/Router';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../../app/screenValues';
import { Header } from '../../../ui/Header';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../../ui/MemberErrorScreen';
import { BlackPage } from '../../../ui/shells/BlackPage';
import { GenericTabsContainer } from '../../../ui/tabs/GenericTabsContainer';
import { currentTabAtom } from '../../../ui/tabs/tabValues';
import type { PagerHandle } from '../../../ui/tabs/usePager';
import { tw } from '../../../ui/tw';
import { RewardPopup } from '../../rewards/RewardPopup';
import type { UserItemEntry } from '../../types';
import { FullPageBoosterPopup } from '../boosters/FullPageBoosterPopup';
import { trackTab } from '../itemEvents';
import { ActiveItemPage } from '../tab/ActiveItemPage';
import { UnclaimedRewards } from '../unclaimed/UnclaimedRewards';
import { ActiveItemsList } from './ActiveItemsList';
import { findTab, UNCLAIMED } from './summary';
import { useItemsSummary } from './useItemsSummary';

/** What the user owns: a summary, and a tab for each kind of item. */
export function LevelsRewards() {
  const { tabId } = useParams<{ tabId?: string }>();
  const liveSpotTrackingId = useAtomValue(baseComponentDataAtom)?.liveSpotTrackingId ?? '';
  const [showAllUnclaimed, setShowAllUnclaimed] = useState(false);

  const pager = useRef<PagerHandle>(null);
  // The store is read inside callbacks when they run. Subscribing to the tab value would draw the
  // whole screen at each change of tab.
  const values = useStore();
  const isOnFirstTab = useCallback(
    // Until the summary is there, there is no pager, and the value is that of an earlier one.
    () => !pager.current || values.get(currentTabAtom) === 0,
    [values],
  );
  // One function for as long as the screen stands: a new one would be asked before the sheet around
  // the screen, and before an open popup.
  const returnToFirstTab = useCallback(() => {
    // False leaves Back to whatever comes next, such as closing the screen; true says that it has
    // been used up.
    if (isOnFirstTab()) return false;
    pager.current?.scrollToIndex({ index: 0 });
    return true;
  }, [isOnFirstTab]);
  const { closeOrBack } = useBackHandler({ onBackPressed: returnToFirstTab });
  // Without the guard, a quick second tap would find the first tab open and close the screen.
  const goBack = useOneAtATime(() => returnToFirstTab() || closeOrBack());

  // This function is new at each draw and sees the current `showAllUnclaimed`; the hook keeps the
  // latest one, so its own callbacks can stay the same.
  const { summary, error, reload, refreshIfStale, refreshSummary } = useItemsSummary(
    () => isOnFirstTab() && !showAllUnclaimed,
  );
  const tabs = summary?.userItemTabs;

  const openTabOf = useCallback(
    (entry: UserItemEntry) => {
      // An entry of type FRAMES whose tab is third in the list gives 2, and the pager goes there.
      // With no such tab the result is -1 and nothing moves.
      const index = findTab(tabs ?? [], entry);
      if (index >= 0) pager.current?.scrollToIndex({ index });
    },
    [tabs],
  );

  function closeUnclaimed() {
    setShowAllUnclaimed(false);
    // `refreshIfStale` would do nothing at this point: until the next draw, `isInView` still sees
    // the sheet as open.
    reload();
    // The sheet covered the first tab, which is in view again and is reported like a tab just
    // opened.
    if (tabs?.[0]) trackTab(tabs[0]);
  }

  return (
    <BlackPage underHomeBar>
      <Header title="Active Items" handleBackButton={goBack} />
      {error ? (
        <MemberErrorScreen loginReason="Log in to see what you own" onRefresh={reload} />
      ) : summary ? (
        <GenericTabsContainer
          ref={pager}
          data={(tabs ?? []).map((tab) => ({ ...tab, key: tab.tabId, title: tab.label }))}
          defaultIndex={tabs?.findIndex((tab) => tab.tabId === tabId)}
          positionSelectedTabCenter
          renderHeader={renderTitle}
          renderTab={({ item, i }) =>
            i === 0 ? (
              <ActiveItemsList
                userItemSummary={summary.userItemSummary}
                clubbedItemsSummary={summary.clubbedItemsSummary}
                rewardRedirection={openTabOf}
                refreshSummary={refreshSummary}
                setShowAllUnclaimed={setShowAllUnclaimed}
              />
            ) : (
              <TabPage
                tabId={item.tabId}
                refreshSummary={refreshSummary}
                liveSpotTrackingId={item.tabId === tabId ? liveSpotTrackingId : ''}
              />
            )
          }
          onHorizontalSwipe={(tab) => {
            trackTab(tab);
            // Relies on `currentTabAtom` holding the new tab by now, since `isInView` reads it. On
            // tabs other than the first it loads nothing.
            refreshIfStale();
          }}
        />
      ) : (
        <LoadingScreen />
      )}
      {showAllUnclaimed && (
        <UnclaimedRewards
          tabId={UNCLAIMED}
          refreshSummary={refreshSummary}
          handleClaimRewardClose={closeUnclaimed}
        />
      )}
      <FullPageBoosterPopup />
      <RewardPopup />
    </BlackPage>
  );
}

/** The screen draws its tabs whenever the summary changes, which only the first one shows. */
const TabPage = memo(ActiveItemPage);

/**
 * Stands outside the component so that each draw passes on the same function.
 */
const renderTitle = ({ title }: { title?: string }) => (
  <Text style={tw.style('body2Bold')}>{title}</Text>
);
