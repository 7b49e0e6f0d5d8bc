/*
 * Puts a title above a battle's boards: "Top Players" when creators battle, "Supporters"
 * otherwise.
 */
import { Text } from 'react-native';
import { useBattleData } from '../../../app/hooks/useBattleData';
import { tw } from '../../../ui/tw';

export function BattleHeader() {
  const { isCreatorBattle } = useBattleData();
  return (
    <Text style={tw.style('body1 px-4 py-3')}>
      {isCreatorBattle ? 'Top Players' : 'Supporters'}
    </Text>
  );
}
