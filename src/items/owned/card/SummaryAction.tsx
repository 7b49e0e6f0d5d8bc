import { Text, View } from 'react-native';
import { tw } from '../../../ui/tw';
import type { UserItemEntry } from '../../types';

const ITEMS_VISIBLE_LIMIT = 99;

/** At the foot of a summary card: where a tap on the card leads, and how many items are there. */
export function SummaryAction({ cta, totalAvailable = 0 }: UserItemEntry) {
  const isDisabled = cta?.disabled;
  return (
    <View
      style={tw.style(
        'center-h h-8 mt-auto px-2 rounded-full self-stretch',
        isDisabled ? 'bg-black border border-darkGrayBlue' : 'bg-white/10',
      )}
    >
      <Text
        numberOfLines={1}
        style={tw.style('captionBold shrink', isDisabled ? 'text-disabled' : 'text-white')}
      >
        {cta?.text}
      </Text>
      {totalAvailable > 0 && (
        <View style={tw.style('center-h min-w-[20px] h-5 px-1 ml-1.5 rounded-full bg-banner')}>
          <Text style={tw.style('overlineBold text-white')}>
            {totalAvailable < ITEMS_VISIBLE_LIMIT ? totalAvailable : ' 99+'}
          </Text>
        </View>
      )}
    </View>
  );
}
