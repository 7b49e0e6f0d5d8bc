import { memo } from 'react';
import type { CampaignVideoLeaderboardPage, VideoToPlay } from '../../../types';
import { ComponentMapper } from './ComponentMapper';

interface VgEnablerCampaignLeaderboardBodyProps {
  leaderboardMetadata: CampaignVideoLeaderboardPage['metaData'];
  setVideoData: (video: VideoToPlay) => void;
}

/** What the campaign's editors have put above its board. */
export const VgEnablerCampaignLeaderboardBody = memo(function VgEnablerCampaignLeaderboardBody({
  leaderboardMetadata,
  setVideoData,
}: VgEnablerCampaignLeaderboardBodyProps) {
  return leaderboardMetadata?.bannerDetails?.components?.map((block, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a block is its place
    <ComponentMapper key={index} block={block} setVideoData={setVideoData} />
  ));
});
