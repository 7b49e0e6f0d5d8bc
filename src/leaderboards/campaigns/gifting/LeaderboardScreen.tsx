import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useUserStore } from '../../../app/user/userStore';
import { InfiniteList } from '../../../ui/lists/InfiniteList';
import { useStore } from '../../../ui/lists/Provider';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import type { LeaderboardRecord, VideoToPlay } from '../../types';
import { NoRecords } from '../shared/NoRecords';
import { CampaignTop } from './CampaignTop';
import { type CampaignList, campaignPages } from './campaignPages';
import { UserItem } from './UserItem';
import { useCampaignReferrer, useCampaignView } from './useCampaignView';

interface LeaderboardScreenProps {
  campaignName: string;
  leaderboardType: string;
  setVideoData: (video: VideoToPlay) => void;
}

/** From here on the viewer's own row stands at the lower edge. */
const PINNED_BELOW = 300;

/** The campaign in the nearest list store: its content, its podium and its rows scroll as one. */
export function LeaderboardScreen({
  campaignName,
  leaderboardType,
  setVideoData,
}: LeaderboardScreenProps) {
  const [service] = useState(() => campaignPages(campaignName, leaderboardType));
  const page = useStore((list: CampaignList) => (list.error ? undefined : list.extraData));
  useCampaignView(campaignName, page);

  const userId = useUserStore((state) => state.userData?.userId);
  const { referrer } = useCampaignReferrer();
  const row = { referrer, setVideoData };
  const renderItem = useCallback(
    ({ item, index }: { item: LeaderboardRecord; index: number }) =>
      // The first three stand on the podium.
      index < 3 ? null : (
        <UserItem
          record={item}
          isCurrentUser={item.user_id === userId}
          index={index + 1}
          referrer={referrer}
          setVideoData={setVideoData}
        />
      ),
    [userId, referrer, setVideoData],
  );

  const [showUserPosition, setShowUserPosition] = useState(false);
  const ownRecord = page?.leaderboardDetails?.currentUserRecord;
  return (
    <>
      <InfiniteList
        service={service}
        renderItem={renderItem}
        getItemKey={({ user_handle }, index) => `${index}_${user_handle}`}
        renderListHeader={() => <CampaignTop {...row} />}
        // Some campaigns have no board at all.
        ListEmptyComponent={page?.leaderboardDetails ? NoRecords : View}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent: { contentOffset } }) =>
          setShowUserPosition(contentOffset.y > PINNED_BELOW)
        }
        // The list may begin anew, which no scroll event tells.
        refreshCallback={() => setShowUserPosition(false)}
      />
      {showUserPosition && ownRecord && (
        <SafeAreaViewWrapper style="">
          <UserItem {...row} record={ownRecord} isCurrentUser index={0} />
        </SafeAreaViewWrapper>
      )}
    </>
  );
}
