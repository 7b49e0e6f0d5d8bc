/*
 * Builds the gifters' campaign in layers: CampaignPage keeps the chosen video and passes its
 * setter down, Provider holds the list store for what lies inside it, and LeaderboardScreen gets
 * the names and the setter.
 */
import { createListStore } from '../../../ui/lists/listStore';
import { Provider } from '../../../ui/lists/Provider';
import { CampaignPage } from '../shared/CampaignPage';
import { LeaderboardScreen } from './LeaderboardScreen';

interface VgEnablerCampaignLeaderboardProps {
  /**
   * Left out, it is "earnzubise", the name that requests and view events then carry.
   */
  campaignName?: string;
  leaderboardType?: string;
}

/** A campaign for gifters. What stands above their board comes from the server, too. */
export function VgEnablerCampaignLeaderboard({
  campaignName = 'earnzubise',
  leaderboardType = 'TOP_GIFTER',
}: VgEnablerCampaignLeaderboardProps) {
  return (
    <CampaignPage>
      {(setVideoData) => (
        <Provider createStore={createListStore}>
          <LeaderboardScreen
            campaignName={campaignName}
            leaderboardType={leaderboardType}
            setVideoData={setVideoData}
          />
        </Provider>
      )}
    </CampaignPage>
  );
}
