import { View } from 'react-native';
import { isNotchIphone } from '../../../app/device';
import { useParams } from '../../../app/router/Router';
import { tw } from '../../../ui/tw';
import { Leaderboard } from './board/Leaderboard';
import { CampaignLayoutTypes, firstBlock } from './campaignDocument';
import { DocumentScreen } from './DocumentScreen';

/** All users of a campaign, where its page shows the first few. */
export function FullLeaderboard() {
  const { campaignName = '' } = useParams();
  return (
    <DocumentScreen campaignName={campaignName}>
      {(document) => {
        const settings = firstBlock(document, CampaignLayoutTypes.LEADERBOARD);
        return (
          settings && (
            // Rows run on under a home bar.
            <View style={tw.style('flex-1 bg-black', !isNotchIphone && 'pb-10')}>
              <Leaderboard isFullLeaderboard campaignName={campaignName} settings={settings} />
            </View>
          )
        );
      }}
    </DocumentScreen>
  );
}
