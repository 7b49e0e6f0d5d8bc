/*
 * Shows the invoice of a cash-out over a button that starts it. usePayout gets the id of the
 * invoice and the coins, and hands back the action for the button and the status that PayoutResult
 * turns into what the user sees.
 */
import { ScrollView } from 'react-native';
import { Button } from '../../ui/Button';
import { tw } from '../../ui/tw';
import type { InvoiceRecord } from '../cashoutTypes';
import { InvoiceBody } from './InvoiceBody';
import { PayoutResult } from './PayoutResult';
import { usePayout } from './usePayout';

interface CashoutSummaryProps {
  invoice: InvoiceRecord;
  /** What the user redeems. */
  coins: number;
}

/** What a cash-out comes to. No money moves before "Continue". */
export function CashoutSummary({ invoice, coins }: CashoutSummaryProps) {
  const { redeemApiStatus, cashOut } = usePayout(invoice.id, coins);
  return (
    <>
      <ScrollView contentContainerStyle={tw.style('p-4')}>
        <InvoiceBody {...invoice} />
      </ScrollView>
      <Button text="Continue" onClick={cashOut} containerStyle="m-4 py-3" />
      <PayoutResult status={redeemApiStatus} />
    </>
  );
}
