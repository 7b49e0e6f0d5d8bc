import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { isAndroid } from '../../app/constants';
import { useKeyboard } from '../../ui/hooks/useKeyboard';
import { tw } from '../../ui/tw';
import type { CashoutLayoutRecord } from '../cashoutTypes';
import { usePayoutAccounts } from './accounts/usePayoutAccounts';
import { RedeemCoolOffBanner } from './RedeemCoolOffBanner';
import { RedeemDescription } from './RedeemDescription';
import { RedeemFooter } from './RedeemFooter';
import { RedeemInput } from './RedeemInput';
import { useConversion } from './useConversion';

/** How much, and to which account. */
export function RedeemForm({ data }: { data: CashoutLayoutRecord }) {
  const accounts = usePayoutAccounts();
  const amount = useConversion(data, accounts.chosen);

  const page = useRef<ScrollView>(null);
  const inputTop = useRef(0);
  const keyboard = useKeyboard();
  useEffect(() => {
    // The page ends with the button: it comes into view, and never at the cost of the amount.
    if (keyboard) page.current?.scrollTo({ y: inputTop.current });
  }, [keyboard]);

  return (
    <ScrollView
      ref={page}
      automaticallyAdjustKeyboardInsets
      // Else the first press on Redeem would only put the keyboard away.
      keyboardShouldPersistTaps="handled"
      // An iPhone's page stays as high as it was, with the keyboard over its end.
      contentContainerStyle={tw.style(
        'grow px-4 pb-4 gap-4',
        !isAndroid && { marginBottom: keyboard },
      )}
    >
      <RedeemDescription data={data} />
      {data.isCashoutBanner && <RedeemCoolOffBanner data={data} />}
      <RedeemInput
        data={data}
        amount={amount}
        onLayout={({ nativeEvent }) => {
          inputTop.current = nativeEvent.layout.y;
        }}
      />
      <RedeemFooter data={data} amount={amount} accounts={accounts} />
    </ScrollView>
  );
}
