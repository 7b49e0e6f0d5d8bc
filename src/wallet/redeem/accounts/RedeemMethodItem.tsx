/*
 * Draws one account with its bank, its status, a delete link and a select control. It holds no
 * state: checked comes from the parent, and both presses are only passed up, so the parent decides
 * what gets marked or deleted.
 */
import { Text, View } from 'react-native';
import { capitalize } from '../../../app/format/words';
import { translate } from '../../../app/texts';
import { SelectInput } from '../../../ui/forms/SelectInput';
import { tw } from '../../../ui/tw';
import { BankSign } from './BankSign';

interface RedeemMethodItemProps {
  checked: boolean;
  /** As the server shows it. */
  accNumber?: string;
  /**
   * Without a name the bullet goes too, and the status stands alone.
   */
  bankName?: string;
  status: string;
  /**
   * Called only while the row is unchecked, so a press on the checked one neither unmarks it nor
   * calls the parent.
   */
  onClick: () => void;
  onDeleteClick: () => void;
}

/** A saved account. */
export function RedeemMethodItem({
  checked,
  accNumber,
  bankName,
  status,
  onClick,
  onDeleteClick,
}: RedeemMethodItemProps) {
  return (
    <View style={tw.style('flex-row items-center')}>
      <BankSign />
      <View style={tw.style('flex-1 mx-3 items-start')}>
        <Text style={tw.style('body2Bold')}>{accNumber}</Text>
        <Text style={tw.style('subHead')}>
          {bankName ? `${bankName}  •  ` : null}
          <Text style={tw.style('text-disabled')}>{capitalize(status)}</Text>
        </Text>
        <Text
          accessibilityRole="button"
          onPress={onDeleteClick}
          style={tw.style('subHeadSemiBold text-linkBlue py-1 pr-4')}
        >
          {translate('delete')}
        </Text>
      </View>
      <SelectInput
        checked={checked}
        onClick={() => !checked && onClick()}
        style={!checked && 'border-disabled'}
        containerStyle="p-3 -mr-3"
      />
    </View>
  );
}
