/*
 * Shows the parts of a goal as rows of title and value in a sheet, below an introductory text. The
 * rows scroll if they don't fit.
 */
import { ScrollView, Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import type { GoalSheet } from '../types';
import { SpotSheet } from './SpotSheet';

interface SpotGoalsProps {
  /**
   * Without data the sheet still opens and can be closed, only with no texts or rows.
   */
  data?: GoalSheet;
  onClose: () => void;
}

/** What a spot's goal is made up of. The last row is the sum. */
export function SpotGoals({ data, onClose }: SpotGoalsProps) {
  // The row at rows.length - 1 gets lines above and below: of three rows, that is place 2. Titles
  // serve as keys, so they should differ.
  const rows = data?.rows ?? [];
  return (
    <SpotSheet title={data?.title} onClose={onClose} closeTestID="closeSpotGoals">
      <ScrollView
        alwaysBounceVertical={false}
        style={tw.style('grow-0')}
        contentContainerStyle={tw.style('px-4 pb-6')}
      >
        <Text style={tw.style('subHead text-disabled text-center mb-3')}>{data?.text}</Text>
        {rows.map(({ title, value }, place) => (
          <View
            key={title}
            style={tw.style(
              'flex-row justify-between gap-3 py-3',
              place === rows.length - 1 && 'border-t border-b border-white',
            )}
          >
            <Text style={tw.style('body2Bold text-white max-w-[70%]')}>{title}</Text>
            <Text style={tw.style('body2Bold text-white text-right shrink')}>{value}</Text>
          </View>
        ))}
      </ScrollView>
    </SpotSheet>
  );
}
