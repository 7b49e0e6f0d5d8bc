/*
 * Shows the gifters of a live stream's battle in a bottom sheet, laid out by the kind of battle: a
 * tab for each side, or one list for all. Two atoms feed it: the battle on show and the one the
 * host announced last. The lists move from one to the other when they fetch a first page. Each
 * list gets a store of its own from the `Provider` around it.
 */
import { useAtomValue } from 'jotai';
import { Text, useWindowDimensions, View } from 'react-native';
import { BattleType } from '../../../app/constants';
import { useBattleData } from '../../../app/hooks/useBattleData';
import { useBackHandler } from '../../../app/router/useBackHandler';
import { baseComponentDataAtom, battleDataAtom } from '../../../app/screenValues';
import { translate } from '../../../app/texts';
import { BottomSheet } from '../../../ui/BottomSheet';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { createListStore } from '../../../ui/lists/listStore';
import { Provider } from '../../../ui/lists/Provider';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { GenericTabsContainer } from '../../../ui/tabs/GenericTabsContainer';
import { tw } from '../../../ui/tw';
import { BattleHeader } from './BattleHeader';
import { LeaderboardTab } from './LeaderboardTab';
import { type BattleTab, useOpinionBattleTabData } from './useOpinionBattleTabData';

/** Who supports whom in the battle of a live stream. */
export function OpinionBattleLeaderboard() {
  // A window 800 points high gives a sheet of 472.
  const { height } = useWindowDimensions();
  const battleId = useAtomValue(baseComponentDataAtom)?.battleData?.battleId;
  // An announced battle is enough to draw the boards. Their first fetch then makes it the battle
  // on show, `key` goes from undefined to its id, and the boards are mounted afresh. The same
  // happens when a later battle takes over, so no tab or row of the old one is kept.
  const announced = useAtomValue(battleDataAtom);
  return (
    <BottomSheet style={{ height: height * 0.59 }}>
      <SafeAreaViewWrapper underHomeBar style="flex-1">
        {battleId || announced?.battleId ? <BattleBoards key={battleId} /> : <NoBattle />}
      </SafeAreaViewWrapper>
    </BottomSheet>
  );
}

function BattleBoards() {
  const { battleType } = useBattleData();
  const { tabs } = useOpinionBattleTabData();

  switch (battleType) {
    case BattleType.CREATOR_BATTLE:
    case BattleType.OPINION_BATTLE:
      return (
        <>
          <BattleHeader />
          {tabs.length > 0 && (
            <GenericTabsContainer
              data={tabs}
              renderHeader={renderTitle}
              renderTab={renderTab}
              positionSelectedTabCenter
            />
          )}
        </>
      );
    // One list for the whole battle: without `tabData` no side is asked for.
    case BattleType.COMMUNITY_BATTLE:
      return (
        <Provider createStore={createListStore}>
          <BattleHeader />
          <View style={tw.style('h-2')} />
          <LeaderboardTab />
        </Provider>
      );
    // A battle of gifters comes here. Its title is drawn by `LeaderboardTab` itself, with the
    // refresh button, so there is no `BattleHeader`.
    default:
      return (
        <Provider createStore={createListStore}>
          <LeaderboardTab />
        </Provider>
      );
  }
}

const renderTitle = ({ item }: { item: BattleTab }) => (
  <Text numberOfLines={2} style={tw.style('body2Bold text-center max-w-40')}>
    {item.value}
  </Text>
);

/**
 * The store is made per tab; with a shared one, the sides would overwrite each other's rows.
 */
const renderTab = ({ item }: { item: BattleTab }) => (
  <Provider createStore={createListStore}>
    <LeaderboardTab tabData={item} />
  </Provider>
);

function NoBattle() {
  // Only the closing action is wanted here, so no back handler is registered.
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  // The button that elsewhere tries again closes the screen, as there is nothing to fetch.
  return <ErrorScreen btnText={translate('close')} onRefresh={closeAction} />;
}
