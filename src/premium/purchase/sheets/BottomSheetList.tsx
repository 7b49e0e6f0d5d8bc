/*
 * Draws a row with a radio button, a name and, if there is one, a price in rupees or mints. It
 * holds no state: the parent passes in what is selected and learns of a press through `onSelect`.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { CURRENCY_SYMBOL } from '../../../app/constants';
import { RadioInput } from '../../../ui/forms/RadioInput';
import { Icon } from '../../../ui/Icon';
import { tw } from '../../../ui/tw';
import { mintsFor } from '../../subscription';

interface Option {
  name: string;
  /** Of a price in mints. */
  iconUrl?: string;
}

interface BottomSheetListProps<Choice extends Option> {
  option: Choice;
  /** Options are told apart by their names. */
  selectedOption?: Option;
  /**
   * Gets the very object passed as `option`, in its full type. It is also called for the row that
   * is already chosen.
   */
  onSelect: (option: Choice) => void;
  /** Rupees. Without it the row shows no price. */
  finalPriceForUser?: number;
}

/** One row of a choice. */
export function BottomSheetList<Choice extends Option>({
  option,
  selectedOption,
  onSelect,
  finalPriceForUser,
}: BottomSheetListProps<Choice>) {
  // Names are compared, not objects, so a copy of the option still counts. Two options of one name
  // would both look chosen.
  const isChosen = option.name === selectedOption?.name;
  const select = () => onSelect(option);

  // The radio button gets the same handler as the row, so a press on either selects. A price of 0
  // is left out like a missing one.
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      activeOpacity={0.8}
      onPress={select}
      style={tw.style('flex-row items-center gap-3')}
    >
      <RadioInput checked={isChosen} checkedColor={tw.color('linkBlue')} onClick={select} />
      <View
        style={tw.style(
          'flex-1 between-h gap-3 min-h-13 px-4 py-3 rounded-xl border bg-dullGrey',
          isChosen ? 'border-linkBlue' : 'border-darkGrayBlue',
        )}
      >
        <Text style={tw.style('body2Bold text-white shrink')}>{option.name || ' '}</Text>
        {!!finalPriceForUser && (
          <View style={tw.style('center-h gap-1')}>
            {!!option.iconUrl && <Icon iconUrl={option.iconUrl} iconSize="5" />}
            <Text style={tw.style('body2Bold text-white')}>
              {option.iconUrl
                ? mintsFor(finalPriceForUser)
                : `${CURRENCY_SYMBOL} ${finalPriceForUser}`}
            </Text>
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}
