/*
 * Lays out the loaded boards: tabs with an optional introduction above them, a footer below and a
 * profile modal on top. The feed and the live boards share this frame and differ in tab page,
 * footer and referrers. A tab page hands the pressed record up through setProfile, and that record
 * opens the modal.
 */
import { useStore } from 'jotai';
import { useCallback, useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { GenericTabsContainer } from '../../ui/tabs/GenericTabsContainer';
import { currentTabMomentumEndAtom } from '../../ui/tabs/tabValues';
import { tw } from '../../ui/tw';
import { ProfileModal } from '../shared/profile/ProfileModal';
import type { LeaderboardConfig, LeaderboardRecord } from '../types';
import { FeedLeaderboardScreen } from './feed/FeedLeaderboardScreen';
import { Introduction } from './Introduction';
import { LastUpdated } from './LastUpdated';
import { LeaderboardScreen } from './live/LeaderboardScreen';
import { StickyFooter } from './StickyFooter';
import { tabItems } from './tabPage';

interface PlatformBoardsProps {
  config: LeaderboardConfig;
  isFeed: boolean;
}

const FEED = 'for_you_lboard';

/** A tab for each kind of board, and whoever was pressed on one of them. */
export function PlatformBoards({ config, isFeed }: PlatformBoardsProps) {
  const { leaderboardTabs, assets } = config;
  // Null means that the modal is closed. The setter goes to the tab pages as it is, and since
  // React keeps it the same, renderTab need not list it as a dependency.
  const [profile, setProfile] = useState<LeaderboardRecord | null>(null);
  const items = useMemo(() => leaderboardTabs && tabItems(leaderboardTabs), [leaderboardTabs]);
  const renderTab = useCallback(
    ({ i }: { i: number }) => {
      // An index without a tab renders nothing.
      const leaderboardTab = leaderboardTabs?.[i];
      const TabPage = isFeed ? FeedLeaderboardScreen : LeaderboardScreen;
      return (
        leaderboardTab && (
          <TabPage i={i} leaderboardTab={leaderboardTab} selectUserProfile={setProfile} />
        )
      );
    },
    [leaderboardTabs, isFeed],
  );

  // Tabs that were loaded anew open where the user was.
  const values = useStore();
  // Read once, when the boards mount. The screen unmounts them while a new config loads, so each
  // load reads the tab afresh, and later swipes don't move the default. Live boards start at 0.
  const [firstTab] = useState(() => (isFeed ? values.get(currentTabMomentumEndAtom) : 0));

  // May be a text or a number, so use it for its truth alone: an empty description with an empty
  // carousel gives 0, which counts as no introduction.
  const hasIntroduction = assets?.description || assets?.carousel?.length;
  return (
    <>
      <View style={tw.style('flex-1')}>
        <GenericTabsContainer
          data={items}
          defaultIndex={firstTab}
          renderHeader={renderTitle}
          renderTab={renderTab}
          renderCollapsibleComponent={
            // The rows of live boards leave the scrolling to it, whatever stands above them.
            isFeed && !hasIntroduction ? undefined : () => <Introduction {...assets} />
          }
        />
      </View>
      {isFeed ? <StickyFooter /> : <LastUpdated />}
      {profile && (
        <ProfileModal
          visible
          closeModal={() => setProfile(null)}
          user={profile}
          {...(isFeed && { followReferrer: FEED, profileReferrer: FEED })}
        />
      )}
    </>
  );
}

const renderTitle = ({ title }: { title?: string }) => (
  <Text style={tw.style('body2Bold')}>{title}</Text>
);
