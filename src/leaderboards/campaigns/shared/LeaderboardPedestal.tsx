/*
 * Shows the first places of a campaign and decides what a press on them opens. Where videos are
 * ranked it tries the record's video first, and turns to the profile if there is none to play;
 * elsewhere it goes straight to the profile. Below each place but the viewer's own stands a button
 * to follow.
 */
import { View } from 'react-native';
import { useOneAtATime } from '../../../app/hooks/useOneAtATime';
import { openProfile } from '../../../app/links';
import { useUserStore } from '../../../app/user/userStore';
import { tw } from '../../../ui/tw';
import { JqxCampaignVideoLeaderboardTab } from '../../constants';
import { Podium } from '../../shared/podium/Podium';
import type { LeaderboardLook, LeaderboardRecord, VideoToPlay } from '../../types';
import { onOpenVideo } from './rankedVideo';
import { ViewerCTA } from './ViewerCTA';

interface LeaderboardPedestalProps {
  items: LeaderboardRecord[];
  leaderboardTab?: LeaderboardLook;
  /** Where videos are ranked, a press on a place plays its video. */
  type?: `${JqxCampaignVideoLeaderboardTab}`;
  setVideoData: (video: VideoToPlay) => void;
  referrer: string;
}

const HEIGHTS = [174, 148] as const;

/** The podium of a campaign. */
export function LeaderboardPedestal({
  items,
  leaderboardTab,
  type,
  setVideoData,
  referrer,
}: LeaderboardPedestalProps) {
  const userId = useUserStore((state) => state.userData?.userId);
  // Without a type this is false, so presses open profiles and the buttons are "primary".
  const ranksVideos = type === JqxCampaignVideoLeaderboardTab.TOP_GIFTED_VIDEO;
  const open = useOneAtATime((record: LeaderboardRecord) => {
    // onOpenVideo returns false if it found nothing to play, and only then does the press go on to
    // the profile, here without the wait that rows have.
    if (ranksVideos && onOpenVideo(record, referrer, setVideoData)) return;
    openProfile(record.user_id, referrer);
  });
  return (
    // The buttons reach below their places.
    <View style={tw.style('pb-6')}>
      <Podium
        items={items}
        leaderboardTab={leaderboardTab}
        heights={HEIGHTS}
        onPress={open}
        renderBelow={({ user_id }) =>
          user_id !== userId && (
            <ViewerCTA
              userId={user_id}
              referrer={referrer}
              color={ranksVideos ? 'yellow' : 'primary'}
            />
          )
        }
      />
    </View>
  );
}
