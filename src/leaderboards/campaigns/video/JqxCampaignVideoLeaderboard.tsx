import { CampaignPage } from '../shared/CampaignPage';
import { LiveLeaderboard } from './LiveLeaderboard';

/** A campaign for short videos, and for those who gift them. */
export const JqxCampaignVideoLeaderboard = () => (
  <CampaignPage>{(setVideoData) => <LiveLeaderboard setVideoData={setVideoData} />}</CampaignPage>
);
