/*
 * Draws what stands above a campaign's rows: its content and, once there are records, the podium.
 */
import { useStore } from '../../../ui/lists/Provider';
import type { VideoToPlay } from '../../types';
import { LeaderboardPedestal } from '../shared/LeaderboardPedestal';
import type { CampaignList } from './campaignPages';
import { VgEnablerCampaignLeaderboardBody } from './content/VgEnablerCampaignLeaderboardBody';

interface CampaignTopProps {
  referrer: string;
  setVideoData: (video: VideoToPlay) => void;
}

/** Scrolls away with the rows below it. */
export function CampaignTop(props: CampaignTopProps) {
  // Both values come from the nearest list store, which the surrounding list fills, so this must
  // be drawn inside its provider.
  const metaData = useStore((list: CampaignList) => list.extraData?.metaData);
  const records = useStore((list: CampaignList) => list.data);
  // The three taken here are those that `LeaderboardScreen` skips as rows: of five records, 0 to 2
  // stand here and 3 and 4 below. Change both together.
  return (
    <>
      <VgEnablerCampaignLeaderboardBody
        leaderboardMetadata={metaData}
        setVideoData={props.setVideoData}
      />
      {records.length > 0 && (
        <LeaderboardPedestal
          {...props}
          items={records.slice(0, 3)}
          leaderboardTab={metaData?.bannerDetails?.leaderboardTopUserAssets ?? undefined}
        />
      )}
    </>
  );
}
