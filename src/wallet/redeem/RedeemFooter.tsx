/*
 * Shows the chosen payout account beside the Redeem button and carries out what a press on it
 * leads to. The press gathers the conversion, the account and the state of their loading,
 * nextRedeemStep picks the step, and the switch performs it. Some steps open a screen, others ask
 * the user something in a modal on this one.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useCurrency } from '../../app/hooks/useCurrency';
import { Toast } from '../../app/host/Toast';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';
import type { CashoutLayoutRecord } from '../cashoutTypes';
import { UserVerificationFlowScreen } from '../enums';
import { CashoutVerificationModal } from '../phoneCheck/CashoutVerificationModal';
import { AccountChip } from './accounts/AccountChip';
import { SelectRedeemMethodModal } from './accounts/SelectRedeemMethodModal';
import type { PayoutAccounts } from './accounts/usePayoutAccounts';
import { nextRedeemStep } from './nextRedeemStep';
import type { Amount } from './useConversion';

interface RedeemFooterProps {
  data: CashoutLayoutRecord;
  /**
   * Shared with the input field, so both see the same digits and the same conversion.
   */
  amount: Amount;
  accounts: PayoutAccounts;
}

/** The account that the money goes to, and the button that leads on. */
export function RedeemFooter({ data, amount, accounts }: RedeemFooterProps) {
  const openScreen = useOpenScreen();
  const { outFlowCurrency: currency } = useCurrency();
  // One value for both modals, so they can't be open together.
  const [question, ask] = useState<'which account' | 'number' | null>(null);
  const close = () => ask(null);

  function handleOnRedeem() {
    // The conversion is read at the moment of the press and not taken from the last render: a
    // press that follows a keystroke at once would otherwise redeem the earlier amount.
    const step = nextRedeemStep({
      conversion: amount.read(),
      asksForNumber: data.isUserVerificationReq,
      account: accounts.chosen,
      accountsLoad: accounts.load,
    });
    // A step of another kind does nothing.
    switch (step.kind) {
      case 'verify number':
        return ask('number');
      case 'load accounts':
        // The user stays here and has to press Redeem again once the accounts are there.
        return accounts.loadAgain();
      case 'explain failure':
        return Toast.show(translate('genericError'), Toast.SHORT);
      case 'add account':
        // The state takes the amount along: 500 arrives at the form for a new account as
        // cashoutAmount 500.
        return openScreen(screenPath(RoutesList.FULLSCREEN_ADD_BANK_ACCOUNT), step.state);
      case 'show summary':
        return openScreen(
          screenPath(RoutesList.FULLSCREEN_WALLET_TRANSACTION_INVOICE, { currency }) +
            addReferrer('wallet_main'),
          step.state,
        );
    }
  }

  // The account modal is mounted only while it is asked for, whereas the one for the number stays
  // mounted and is switched by visible. With no account and no load running, the button stands
  // alone.
  return (
    <View style={tw.style('flex-row items-center gap-3')}>
      {accounts.chosen ? (
        <AccountChip account={accounts.chosen} onPress={() => ask('which account')} />
      ) : (
        accounts.load === 'running' && <ActivityIndicator color={theme.colors.primary} />
      )}
      <Button
        text={translate('redeem')}
        textSize="body1"
        bgColour="success"
        textColor="white"
        disabledTextColour="white"
        disabled={!amount.isConverted}
        onClick={handleOnRedeem}
        containerStyle="flex-1 h-12 rounded-lg"
      />
      {question === 'which account' && (
        <SelectRedeemMethodModal
          accounts={accounts}
          maximumBankAccounts={data.maximumBankAccounts}
          onRequestClose={close}
        />
      )}
      <CashoutVerificationModal
        visible={question === 'number'}
        onClose={close}
        flowScreen={UserVerificationFlowScreen.CASH_OUT}
      />
    </View>
  );
}
