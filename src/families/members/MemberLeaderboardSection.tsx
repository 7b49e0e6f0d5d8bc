/*
 * Puts the best members on the family's page, with a switch for the tabs and one preview for each
 * board of the selected tab. The selection leads to a tab config, boardsOf turns that into boards,
 * and each board is a MemberLeaderboardListing that neither scrolls nor fetches at its end. Its
 * footer leads to the whole board once there are members. MemberBoards is mounted only when there
 * is at least one tab, so its state can begin with the first.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import type { LeaderboardTabConfig } from '../../leaderboards/types';
import { Switch } from '../../ui/forms/Switch';
import { GenericTabsContainer } from '../../ui/tabs/GenericTabsContainer';
import { tw } from '../../ui/tw';
import { FamilyEventActions } from '../constants';
import { useFamily } from '../useFamily';
import { useFamilyEvents } from '../useFamilyEvents';
import { MemberLeaderboardListing } from './MemberLeaderboardListing';
import type { WholeBoard } from './MemberLeaderboardScreen';
import { boardsOf, type MemberBoard } from './memberBoard';
import { WholeBoardButton } from './WholeBoardButton';

/** The best members, on the page of their family. */
export function MemberLeaderboardSection() {
  // The event goes out on mount even if there are no tabs, because the effect stands before that
  // check.
  const fire = useFamilyEvents();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the section shows
  useEffect(() => fire(FamilyEventActions.OPEN_FAMILY_SECTION), []);

  const tabs = useFamily().familyPageData?.familySection?.members?.membersSwitchTabs;
  return tabs?.length ? <MemberBoards tabs={tabs} /> : null;
}

function MemberBoards({ tabs }: { tabs: LeaderboardTabConfig[] }) {
  const options = tabs.map(({ faqKey: key, leaderboardLabel: name = '' }) => ({ key, name }));
  // Besides the option, the state keeps its place i among the tabs. The empty strings come first
  // in the spread, so the first option overrides them.
  const [selected, setSelected] = useState(() => ({ key: '', name: '', ...options[0], i: 0 }));
  const { key, name, i } = selected;
  // The place finds the full config again: i of 1 takes tabs[1], with its sub-categories and score
  // format.
  const tab = tabs[i];
  // Keeps the same array of boards as long as the tab is the same object, and gives none if no tab
  // stands at that place.
  const boards = useMemo(() => (tab ? boardsOf(tab) : []), [tab]);
  // The tab's name is a dependency because the hint for an empty board and the label of the button
  // are made from it.
  const renderBoard = useCallback(
    ({ item }: { item: MemberBoard }) => (
      <BestMembers leaderboardTab={item} leaderboardType={name} />
    ),
    [name],
  );

  return (
    <View style={tw.style('mt-4')}>
      <View style={tw.style('between-h px-4 mb-3')}>
        <Text style={tw.style('title text-white')}>Members</Text>
        <Switch
          switchOptions={options}
          selected={selected}
          onSelect={setSelected}
          containerStyle="h-[34px]"
        />
      </View>
      {/* Another tab begins with its first board. */}
      <GenericTabsContainer
        key={key}
        data={boards}
        renderHeader={renderTitle}
        renderTab={renderBoard}
      />
    </View>
  );
}

const renderTitle = ({ title }: { title?: string }) => (
  <Text style={tw.style('body2Bold')}>{title}</Text>
);

/** The first page of a board. It lies on the family's page, which scrolls. */
const BestMembers = (whole: WholeBoard) => (
  // Room for what stands there without members.
  <View style={tw.style('min-h-70')}>
    <MemberLeaderboardListing
      {...whole}
      scrollEnabled={false}
      fetchOnEndReached={false}
      renderCustomFooter={(members) =>
        members.length > 0 ? <WholeBoardButton {...whole} /> : null
      }
    />
  </View>
);
