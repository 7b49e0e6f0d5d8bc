/*
 * Draws the title of a gifter list, and under it the age of its rows beside a button that
 * refreshes them. It holds no state: the time and the progress come from the list's owner.
 */
import { Text, View } from 'react-native';
import { translate } from '../../../app/texts';
import { RefreshButton } from '../../../ui/RefreshButton';
import { tw } from '../../../ui/tw';
import { UpdatedAgo } from '../../shared/UpdatedAgo';

interface HeaderProps {
  title?: string;
  /** Stands before the time of the last update. */
  label?: string;
  /** Milliseconds since 1970; absent until there are rows. */
  updatedAt?: number;
  isRefreshing: boolean;
  refreshLeaderboard: () => void;
}

/**
 * The default title is looked up at each render that brings none, not once when the module loads.
 */
export function Header({
  title = translate('battleGifter'),
  label = 'Updated',
  updatedAt,
  isRefreshing,
  refreshLeaderboard,
}: HeaderProps) {
  return (
    <View style={tw.style('px-4 py-3')}>
      <Text style={tw.style('body1')}>{title}</Text>
      <View style={tw.style('flex-row items-center gap-2 min-h-5')}>
        <UpdatedAgo label={label} updatedAt={updatedAt} />
        <RefreshButton iconSize="4" loading={isRefreshing} resetLeaderBoard={refreshLeaderboard} />
      </View>
    </View>
  );
}
