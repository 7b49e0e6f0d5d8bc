import { ScrollView, View } from 'react-native';
import { useOrientation } from '../../app/hooks/useOrientation';
import { tw } from '../../ui/tw';
import type { CurrentReward } from '../types';
import { RewardItem } from './RewardItem';
import { rowsOf } from './rowsOf';

/** All rewards of a level, as large as the page allows. */
export function RewardGrid({ rewards }: { rewards: readonly CurrentReward[] }) {
  // A phone held sideways has no height for two rows.
  const { isLandscape } = useOrientation();
  const rows = (isLandscape ? [rewards] : rowsOf(rewards)).map((row, place) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: there is an upper and a lower one
      key={place}
      style={tw.style(
        'flex-1 flex-row gap-3',
        rewards.length === 1 ? 'max-h-70' : 'max-h-50',
        rewards.length < 4 && 'justify-center',
      )}
    >
      {row.map((reward, index) => (
        <RewardItem key={reward.trackingId ?? index} item={reward} />
      ))}
    </View>
  ));
  const grid = 'justify-center gap-3 px-4';
  return rewards.length > (isLandscape ? 3 : 4) ? (
    <ScrollView ref={showBetween} horizontal showsHorizontalScrollIndicator={false}>
      <View style={tw.style(grid)}>{rows}</View>
    </ScrollView>
  ) : (
    <View style={tw.style('flex-1 self-center max-w-full', grid)}>{rows}</View>
  );
}

/** With half a reward cut off at either side, one sees that there are more. */
const showBetween = (list: ScrollView | null) => list?.scrollTo({ x: 75, animated: false });
