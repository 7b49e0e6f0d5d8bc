/*
 * Draws a row that opens the bank account form when pressed. The parent counts the accounts and
 * passes the result as disabled, which blocks the press, greys the label and adds a line with the
 * reason below it.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { RoutesList } from '../../../app/router/paths';
import { screenPath } from '../../../app/router/screenPath';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import { translate } from '../../../app/texts';
import { tw } from '../../../ui/tw';
import { BankSign } from './BankSign';

/** Leads to the form for another account, unless the user has as many as the server allows. */
export function AddAccountRow({ disabled }: { disabled: boolean }) {
  const openScreen = useOpenScreen();
  // The reason stands outside the touchable, so it is no part of the button.
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={disabled}
        onPress={() => openScreen(screenPath(RoutesList.FULLSCREEN_ADD_BANK_ACCOUNT))}
        style={tw.style('flex-row items-center')}
      >
        <BankSign />
        <Text style={tw.style('body2Bold ml-3', disabled && 'text-disabled')}>
          {translate('addBankAccountDetails')}
        </Text>
      </TouchableOpacity>
      {disabled && (
        <Text style={tw.style('captionRegular text-disabled mt-2')}>
          {translate('max_bank_add')}
        </Text>
      )}
    </View>
  );
}
