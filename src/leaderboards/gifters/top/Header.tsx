/*
 * Draws the sheet's title, the age of its boards, a refresh button and, for a live stream, the
 * link to the ranking. The button stands beside the age for a live stream, and takes the place of
 * the link when isFeedVg is set.
 */
import { Text, View } from 'react-native';
import { useVgData } from '../../../app/hooks/useVgData';
import { translate } from '../../../app/texts';
import { useVgStore } from '../../../gifting/data/store';
import { RefreshButton } from '../../../ui/RefreshButton';
import { tw } from '../../../ui/tw';
import { UpdatedAgo } from '../../shared/UpdatedAgo';
import { RankingLink } from './RankingLink';

interface HeaderProps {
  /** Milliseconds since 1970; absent until there are boards. */
  updatedAt?: number;
  resetLeaderBoard: () => void;
}

export function Header({ updatedAt, resetLeaderBoard }: HeaderProps) {
  const { isFeedVg } = useVgData();
  const loading = useVgStore((state) => state.leaderboardLoading);
  // Both places of the button share these props, so the refresh and its loading mark cannot differ
  // between them.
  const refresh = { resetLeaderBoard, loading };
  return (
    <View style={tw.style('between-h px-4 py-3')}>
      <View style={tw.style('shrink')}>
        <Text style={tw.style('body1')}>{translate('topSupporters')}</Text>
        <View style={tw.style('flex-row items-center gap-2 min-h-5')}>
          <UpdatedAgo label="Last Updated" updatedAt={updatedAt} />
          {!isFeedVg && <RefreshButton iconSize="4" {...refresh} />}
        </View>
      </View>
      {isFeedVg ? <RefreshButton iconSize="6" {...refresh} /> : <RankingLink />}
    </View>
  );
}
