/*
 * Shows past winners as a sideways list with one tournament to a page, or an invitation when there
 * are none. The width comes from the page around it and sets both the size of an entry and the
 * place the list expects it at, so the two have to change together.
 */
import { Text, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { AutoScrollList } from '../../ui/lists/AutoScrollList';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { Side } from '../sides';
import type { LeagueWinnersEntry } from '../types';
import { Winners } from './Winners';

interface WinnersLeaderboardProps {
  /**
   * Missing and empty are treated alike: both lead to the invitation.
   */
  leaderboard?: readonly LeagueWinnersEntry[];
  side: Side;
  /** Of the page. */
  width: number;
}

const INVITATIONS: Record<Side, string> = {
  hosts: 'Earn maximum gifts to feature in the top 3 ranks of the leaderboard',
  gifters: 'Send the maximum gifts to make it to the Top 3 ranks of this leaderboard',
};

/** Past tournaments with those who won them, one after the other. */
export function WinnersLeaderboard({ leaderboard, side, width }: WinnersLeaderboardProps) {
  if (!leaderboard?.length) {
    return (
      <View style={tw.style('items-center')}>
        <StyledImage
          url={ImageUrls.EMPTY_TOURNAMENT_LEADERBOARD}
          accessible={false}
          resizeMode="contain"
          style="w-full h-[250px]"
        />
        <Text style={tw.style('title text-white')}>You can be here!</Text>
        <Text style={tw.style('subHead text-disabled text-center mt-1 px-8')}>
          {INVITATIONS[side]}
        </Text>
      </View>
    );
  }
  // Places are computed, not measured: at a width of 390 the third entry begins at 780. An entry
  // of another width would no longer stand where the list scrolls to. Entries without an id use
  // their index as key.
  return (
    <AutoScrollList
      horizontal
      data={leaderboard}
      keyExtractor={({ id }, place) => id || String(place)}
      getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
      showsHorizontalScrollIndicator={false}
      renderItem={({ item }) => (
        <View style={{ width }}>
          <Winners entry={item} side={side} />
        </View>
      )}
    />
  );
}
