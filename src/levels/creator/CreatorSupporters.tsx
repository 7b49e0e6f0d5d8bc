/*
 * Lists the top supporters in the order given, one row for each, and marks the user's own row.
 */
import { Text, View } from 'react-native';
import { getUserId } from '../../app/user/identity';
import type { GifterLeaderboardRecord } from '../../gifting/data/types';
import { UserItem } from '../../leaderboards/gifters/UserItem';
import { tw } from '../../ui/tw';

/** Who gives a creator most, each with a button to follow them. */
export function CreatorSupporters({ records }: { records: readonly GifterLeaderboardRecord[] }) {
  // No heading is left standing over an empty list.
  if (!records.length) return null;
  // A record without a userId is keyed by its place, which also goes to the row as its index.
  return (
    <View testID="top-supporter-leaderboard" style={tw.style('mt-6')}>
      <Text style={tw.style('title text-white px-4 mb-2')}>Top Supporters</Text>
      {records.map((record, index) => (
        <UserItem
          key={record.userId ?? index}
          record={record}
          index={index}
          isCurrentUser={record.userId === getUserId()}
          isHost
          showInviteButton={false}
          currentScreen="creatorLevel"
        />
      ))}
    </View>
  );
}
