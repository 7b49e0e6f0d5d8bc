import { useParams } from '../../app/router/Router';
import { GenericCampaignLeaderboard } from './generic/GenericCampaignLeaderboard';
import { VgEnablerCampaignLeaderboard } from './gifting/VgEnablerCampaignLeaderboard';
import { JqxCampaignVideoLeaderboard } from './video/JqxCampaignVideoLeaderboard';

enum CampaignTypes {
  VG_ENABLER = 'vg_enabler',
  JQX = 'jqx',
}

/** The page of the campaign that the path names. A new one needs only a document on the server. */
export function CampaignLeaderboard() {
  const { campaignName } = useParams();
  switch (campaignName) {
    case CampaignTypes.JQX:
      return <JqxCampaignVideoLeaderboard />;
    case CampaignTypes.VG_ENABLER:
      return <VgEnablerCampaignLeaderboard campaignName={campaignName} />;
    default:
      return <GenericCampaignLeaderboard />;
  }
}
