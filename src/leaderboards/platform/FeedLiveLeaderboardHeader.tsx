/*
 * Titles the feed's boards and, unless the settled tab ranks videos, shows the switch that counts
 * gifts from live streams. The switch writes an atom in the lasting store. LiveLeaderboardScreen
 * reads the same atom and puts it in its fetch params, so a flip loads the tabs anew while this
 * header stays mounted above them.
 */
import { useAtom, useAtomValue } from 'jotai';
import { Switch, Text } from 'react-native';
import { Header } from '../../ui/Header';
import { currentTabMomentumEndAtom } from '../../ui/tabs/tabValues';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import type { LeaderboardTabConfig } from '../types';
import { boardsTitle } from './boardsTitle';
import { isOfVideos } from './tabPage';
import { includeLiveDataAtom, lasting } from './values';

interface FeedLiveLeaderboardHeaderProps {
  /** Absent until they have loaded. */
  leaderboardTabs?: LeaderboardTabConfig[];
}

export function FeedLiveLeaderboardHeader({ leaderboardTabs }: FeedLiveLeaderboardHeaderProps) {
  const [includesLive, setIncludesLive] = useAtom(includeLiveDataAtom, lasting);
  // This value comes from the nearest store, not the lasting one. It indexes the tabs, and while
  // they load there is no tab to look up, so the switch remains and can be flipped again.
  const settledTab = useAtomValue(currentTabMomentumEndAtom);
  return (
    <Header title={boardsTitle('Leaderboard')}>
      {!isOfVideos(leaderboardTabs?.[settledTab]) && (
        <>
          {/* Narrow, for the titles of long languages. */}
          <Text
            style={tw.style(
              'caption w-14 mr-2 text-right',
              includesLive ? 'text-yellow' : 'text-disabled',
            )}
          >
            Gifts from Live
          </Text>
          <Switch
            accessibilityLabel="Gifts from Live"
            value={includesLive}
            onValueChange={setIncludesLive}
            trackColor={{ false: theme.colors.darkTertiaryBackground, true: theme.colors.banner }}
            thumbColor={theme.colors.white}
          />
        </>
      )}
    </Header>
  );
}
