/*
 * Turns the current battle into tabs: for a creator battle two with fixed labels, the host's
 * before the opponent's, and otherwise one for each opinion in the screen's component data.
 */
import { useAtomValue } from 'jotai';
import { useBattleData } from '../../../app/hooks/useBattleData';
import { baseComponentDataAtom } from '../../../app/screenValues';

/** One side of a battle. */
export interface BattleTab {
  /** The id of an opinion, or of a creator. */
  key: string;
  value: string;
}

export function useOpinionBattleTabData(): { tabs: BattleTab[] } {
  // Without component data or a battle in it, opinions is an empty list, and so are the tabs.
  const { opinions = [] } = useAtomValue(baseComponentDataAtom)?.opinionBattle ?? {};
  const { isCreatorBattle, creatorBattleHostId, creatorBattleOpponentHostId } = useBattleData();
  if (!isCreatorBattle) {
    return { tabs: opinions.map(({ opinionId, text = '' }) => ({ key: opinionId, value: text })) };
  }
  return {
    tabs: [
      { key: creatorBattleHostId, value: 'Host' },
      { key: creatorBattleOpponentHostId, value: 'Opponent' },
    ],
  };
}
