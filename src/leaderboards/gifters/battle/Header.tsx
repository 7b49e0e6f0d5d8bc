import { Text, View } from 'react-native';
import { translate } from '../../../app/texts';
import { RefreshButton } from '../../../ui/RefreshButton';
import { tw } from '../../../ui/tw';
import { UpdatedAgo } from '../../shared/UpdatedAgo';

interface HeaderProps {
  /** Milliseconds since 1970; absent until there are rows. */
  updatedAt?: number;
  isRefreshing: boolean;
  refreshLeaderboard: () => void;
}

export function Header({ updatedAt, isRefreshing, refreshLeaderboard }: HeaderProps) {
  return (
    <View style={tw.style('px-4 py-3')}>
      <Text style={tw.style('body1')}>{translate('battleGifter')}</Text>
      <View style={tw.style('flex-row items-center gap-2 min-h-5')}>
        <UpdatedAgo label="Updated" updatedAt={updatedAt} />
        <RefreshButton iconSize="4" loading={isRefreshing} resetLeaderBoard={refreshLeaderboard} />
      </View>
    </View>
  );
}
