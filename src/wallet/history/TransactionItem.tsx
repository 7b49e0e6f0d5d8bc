/*
 * Draws one transaction as a row and, once pressed, opens a sheet with more about it. The row
 * follows the transaction it is given, while the sheet reads the record kept in opened, so the two
 * may differ after a refresh. That kept record also decides whether the sheet shows details or the
 * note on a pending cash-out. Closing sets opened back to null, which removes the sheet
 * altogether.
 */
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { TransactionStatus } from '../enums';
import type { TransactionRecord } from '../types';
import { TransactionAmount } from './TransactionAmount';
import { TransactionDetailModal } from './TransactionDetailModal';
import { isPendingCashout, writeMoment } from './transactionLook';

export interface TransactionItemProps {
  transaction: TransactionRecord;
  /** Of a record that names none. */
  currency?: string;
  /** For the payment histories of other features. */
  isSpotTransactionHistory?: boolean;
}

/** A row that tells more when it is pressed. */
export function TransactionItem({
  transaction,
  currency,
  isSpotTransactionHistory = false,
}: TransactionItemProps) {
  // Kept as it was pressed: the list may be fetched again under the open sheet.
  const [opened, setOpened] = useState<TransactionRecord | null>(null);
  // The record's own currency comes first, and an empty one counts as missing. It takes the record
  // as an argument because the row and the open sheet may hold different ones.
  const currencyOf = (record: TransactionRecord) => record.currency || currency;
  const { icon, title, subheading, createdAt } = transaction;
  // "" when the moment is missing or unreadable; the separator below is then dropped too. With
  // both parts the line reads like "Gift | 05/01/2026", with one it is that part alone.
  const date = writeMoment(createdAt, 'DD/MM/YYYY');

  // The sheet is mounted only while a record is kept, so modalVisible is simply true. The value
  // passed to setModalVisible isn't read: whichever call comes, the sheet closes.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        style={tw.style('flex-row items-center gap-3 px-4 py-3')}
        onPress={() => setOpened(transaction)}
      >
        <View
          style={tw.style(
            'center-v w-10 h-10 rounded-full',
            !isSpotTransactionHistory && 'bg-surface',
          )}
        >
          <StyledImage url={icon} resizeMode="contain" style="w-6 h-6" />
        </View>
        <View style={tw.style('flex-1 gap-0.5')}>
          <Text numberOfLines={2} style={tw.style('body2')}>
            {title}
          </Text>
          <View style={tw.style('flex-row')}>
            {!!subheading && (
              <Text numberOfLines={1} style={tw.style('caption text-white shrink')}>
                {subheading}
              </Text>
            )}
            <Text style={tw.style('caption text-disabled')}>
              {subheading && date && ' | '}
              {date}
            </Text>
          </View>
        </View>
        <View style={tw.style('items-end gap-0.5')}>
          <TransactionAmount transaction={transaction} currencyType={currencyOf(transaction)} />
          {getStatus(transaction)}
        </View>
      </Pressable>
      {opened && (
        <TransactionDetailModal
          modalVisible
          setModalVisible={() => setOpened(null)}
          transaction={opened}
          currencyName={currencyOf(opened)}
          isSpotTransactionHistory={isSpotTransactionHistory}
          isCashoutPending={isPendingCashout(opened)}
        />
      )}
    </>
  );
}

/** Only what the user may have to wait for, or do again. */
function getStatus(transaction: TransactionRecord) {
  // Failed and pending records get a line under the amount.
  switch (transaction.status) {
    case TransactionStatus.FAILED:
      return (
        <Text style={tw.style('caption text-disabled')}>{translate('transactionFailed')}</Text>
      );
    // The info icon marks a pending payout only, whose press explains the wait. Another pending
    // payment, such as a debit in rupees, has the word alone and opens the usual details.
    case TransactionStatus.PENDING:
      return (
        <View style={tw.style('flex-row items-center gap-1')}>
          <Text style={tw.style('caption text-yellow')}>{translate('pending')}</Text>
          {isPendingCashout(transaction) && (
            <Icon iconUrl={ImageUrls.YELLOW_INFO_ICON} iconSize="3.5" />
          )}
        </View>
      );
    // Reached by "SUCCESS", "PROCESSED" and "REFUND", and by records without a status.
    default:
      return null;
  }
}
