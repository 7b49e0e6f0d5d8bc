/*
 * Shows one transaction in full: its name, moment, amount, id and status, and the way to its
 * invoice if it has one. detailsOf settles the id, the status and the kind of invoice, and this
 * component only draws the outcome. An invoice with a screen is opened by openInvoice, while one
 * that is a file is left to DownloadInvoice. Both are given shownId, so the invoice asked for has
 * the same id that the user reads.
 */
import { Text, View } from 'react-native';
import { useCurrency } from '../../app/hooks/useCurrency';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import type { InvoiceRouteState } from '../cashoutTypes';
import { DownloadInvoice } from '../invoice/DownloadInvoice';
import type { TransactionRecord } from '../types';
import { TransactionAmount } from './TransactionAmount';
import { detailsOf, writeMoment } from './transactionLook';

export interface TransactionDetailsProps {
  transaction: TransactionRecord;
  /** A currency's code, or "INR". */
  currencyName?: string;
  /**
   * Leaves out the bank icon and, for rupees that came back, puts "r_" before the order id.
   */
  isSpotTransactionHistory: boolean;
}

export function TransactionDetails({
  transaction,
  currencyName,
  isSpotTransactionHistory,
}: TransactionDetailsProps) {
  const openScreen = useOpenScreen();
  const currencies = useCurrency();
  // A rupee credit with order "7" in another feature's history gives shownId "r_7"; in the
  // wallet's own history it stays "7".
  const { shownId, status, isCreditNote, invoice } = detailsOf(transaction, {
    currencyName,
    isSpotTransactionHistory,
    currencies,
  });

  // Offered only when invoice is 'screen', which detailsOf never answers without an order id, so
  // shownId isn't "" here. The id travels in the route's state, the currency in its path.
  function openInvoice() {
    const state: InvoiceRouteState = { title: 'Invoice', invoiceId: shownId };
    openScreen(
      screenPath(RoutesList.FULLSCREEN_WALLET_TRANSACTION_INVOICE, { currency: currencyName }) +
        addReferrer('wallet_main'),
      state,
    );
  }

  // The id's row is left out when there is none. The status needs no such check, since detailsOf
  // writes "Completed" for a record without one.
  return (
    <View style={tw.style('w-full gap-4 pt-2 pb-4')}>
      <View style={tw.style('flex-row items-center gap-3')}>
        {!isSpotTransactionHistory && <Icon iconUrl={ImageUrls.BANK_SAFE_ICON} iconSize="10" />}
        <View style={tw.style('flex-1 gap-0.5')}>
          <Text style={tw.style('body2')}>{transaction.subheading || transaction.title}</Text>
          <Text style={tw.style('caption text-disabled')}>
            {writeMoment(transaction.createdAt, 'DD/MM/YY hh:mm A')}
          </Text>
        </View>
        <TransactionAmount transaction={transaction} currencyType={currencyName} />
      </View>
      {!!shownId && <Fact name={translate('transactionId')} value={shownId} />}
      <Fact name={translate('status')} value={status} style="capitalize" />
      {invoice === 'screen' && (
        <Text
          accessibilityRole="link"
          style={tw.style('body2Bold text-secondary self-center py-2')}
          onPress={openInvoice}
        >
          {translate('checkInvoice')}
        </Text>
      )}
      {invoice === 'file' && (
        <DownloadInvoice
          invoiceId={shownId}
          isCreditNote={isCreditNote}
          isSpotTransactionHistory={isSpotTransactionHistory}
        />
      )}
    </View>
  );
}

/**
 * A caption with its value below. The extra style reaches the value alone.
 */
function Fact({ name, value, style }: { name: string; value: string; style?: string }) {
  return (
    <View style={tw.style('gap-0.5')}>
      <Text style={tw.style('caption text-disabled')}>{name}</Text>
      <Text style={tw.style('body2', style)}>{value}</Text>
    </View>
  );
}
