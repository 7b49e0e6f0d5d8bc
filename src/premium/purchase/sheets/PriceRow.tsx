/*
 * Draws a title and its amount side by side, with the colour, the sign and the borders chosen from
 * the value and isTotal.
 */
import { Text, View } from 'react-native';
import { CURRENCY_SYMBOL } from '../../../app/constants';
import { tw } from '../../../ui/tw';
import type { PriceEntry } from '../../types';

/** One line of what a price is made up of. The total ends them. */
export function PriceRow({ title, value, isTotal }: PriceEntry & { isTotal: boolean }) {
  // Zero counts as a deduction: 0 reads " -₹ 0" in green, as -50 reads " -₹ 50". A missing value
  // isn't a number, so it reads "₹ 0" in white.
  const isDeduction = typeof value === 'number' && value <= 0;
  const text = tw.style('caption2Bold', isDeduction ? 'text-lightGreen' : 'text-white');
  return (
    <View
      style={tw.style(
        'between-h gap-3',
        isTotal ? 'mx-4 px-1 py-4 border-t-2 border-b-2 border-[#3A4358]' : 'mx-5 py-2',
      )}
    >
      <Text style={[text, tw.style('shrink')]}>{title}</Text>
      <Text style={text}>
        {`${isDeduction ? ' -' : ''}${CURRENCY_SYMBOL} ${Math.abs(value ?? 0)}`}
      </Text>
    </View>
  );
}
