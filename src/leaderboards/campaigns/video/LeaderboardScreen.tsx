/*
 * Fetches one board of the video campaign and draws the first three records on the pedestal and
 * the rest as rows. Until there is data, a box in their place holds the spinner or, after a
 * failure, a screen that can reload. The records that come are also handed to the follow seeder,
 * and the viewer's own rows are told by the id in the user store.
 */
import { View } from 'react-native';
import { useFetchData } from '../../../app/hooks/useFetchData';
import { useUserStore } from '../../../app/user/userStore';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { tw } from '../../../ui/tw';
import type { JqxCampaignVideoLeaderboardTab } from '../../constants';
import { LiveLeaderboardService } from '../../service';
import { followSeeder } from '../../shared/follow/followSeeder';
import type { VideoToPlay } from '../../types';
import { LeaderboardPedestal } from '../shared/LeaderboardPedestal';
import { LEADERBOARD_HEADER_DATA, REFERRER } from './constants';
import { UserItem } from './UserItem';

interface LeaderboardScreenProps {
  type: JqxCampaignVideoLeaderboardTab;
  setVideoData: (video: VideoToPlay) => void;
}

/** One of the two boards. It comes whole, and is short. */
export function LeaderboardScreen({ type, setVideoData }: LeaderboardScreenProps) {
  const userId = useUserStore((state) => state.userData?.userId);
  const seedFollows = followSeeder();
  const { data, error, reload } = useFetchData(
    LiveLeaderboardService.fetchJqxCampaignVideoLeaderboard,
    { fetchParams: type, onSuccessCall: (page) => seedFollows(page.leaderboard_records) },
  );
  // Data goes before the error: a reload that fails while records are held leaves the board up.
  if (!data) {
    return (
      <View style={tw.style('grow h-80')}>
        {error ? <ErrorScreen onRefresh={reload} /> : <LoadingScreen />}
      </View>
    );
  }

  const records = data.leaderboard_records ?? [];
  // The pedestal takes indexes 0 to 2. The second slice counts from 0 again, so 4 is added: the
  // record at index 3 gets place 4.
  return (
    <>
      <LeaderboardPedestal
        items={records.slice(0, 3)}
        leaderboardTab={LEADERBOARD_HEADER_DATA}
        type={type}
        setVideoData={setVideoData}
        referrer={REFERRER}
      />
      {records.slice(3).map((record, index) => (
        <UserItem
          // One user may have several videos here.
          key={`${record.user_id} ${record.post_id}`}
          record={record}
          isCurrentUser={record.user_id === userId}
          index={index + 4}
          setVideoData={setVideoData}
        />
      ))}
    </>
  );
}
