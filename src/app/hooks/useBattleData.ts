/*
 * Reads the battle group of the screen's opening data and gives it a form without gaps: a flag for
 * each kind of battle, and ids that are always usable as text.
 */
import { useAtomValue } from 'jotai';
import { BattleType } from '../constants';
import { baseComponentDataAtom } from '../screenValues';

/** The battle as it was when the host opened the screen; `battleDataAtom` follows its updates. */
export function useBattleData() {
  // Covers both a screen without data and a group that is null; destructuring null would throw.
  const battleData = useAtomValue(baseComponentDataAtom)?.battleData ?? {};
  const { battleType } = battleData;
  return {
    isOpinionBattle: battleType === BattleType.OPINION_BATTLE,
    isCreatorBattle: battleType === BattleType.CREATOR_BATTLE,
    isGifterBattle: battleType === BattleType.GIFTER_BATTLE,
    battleType,
    creatorBattleHostId: battleData.creatorBattleHostId || '',
    creatorBattleOpponentHostId: battleData.creatorBattleOpponentHostId || '',
    secondaryBattleId: battleData.secondaryBattleId || '',
    secondaryBattleType: battleData.secondaryBattleType || '',
  };
}
