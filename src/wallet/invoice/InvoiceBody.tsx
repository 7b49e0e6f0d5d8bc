/*
 * Draws an invoice as a card with its number and date, the items, the total and the bank account.
 * It keeps no state and takes the fields of the record as props. A missing number, date or bank
 * detail leaves an empty value beside its label, while a missing total drops the whole row.
 */
import { Text, View } from 'react-native';
import { formatToDateTime } from '../../app/format/dates';
import { tw } from '../../ui/tw';
import type { InvoiceRecord } from '../cashoutTypes';
import { writeInvoiceAmount } from './writeInvoiceAmount';

interface RowProps {
  label: string;
  value?: string;
  /** The text classes of both. */
  style?: string;
  /**
   * For the value alone, such as the total's text-success.
   */
  valueStyle?: string;
}

/**
 * Both texts may shrink, so a long label or value wraps instead of pushing the other out of the
 * card.
 */
const Row = ({ label, value = '', style = 'subHead', valueStyle = 'text-white' }: RowProps) => (
  <View style={tw.style('flex-row justify-between gap-4')}>
    <Text style={tw.style(style, 'shrink')}>{label}</Text>
    <Text style={tw.style(style, 'shrink text-right', valueStyle)}>{value}</Text>
  </View>
);

const Heading = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={tw.style('body2Bold text-white mt-3')}>
    {text}
  </Text>
);

export function InvoiceBody({
  id,
  createdAt,
  accountMeta,
  invoiceItems = [],
  totalAmountINR,
}: InvoiceRecord) {
  // The total is turned into a real boolean first: undefined gives NaN and "0" gives 0, and React
  // Native can't draw either outside a Text.
  return (
    <View style={tw.style('bg-surface rounded-lg p-4 gap-3')}>
      <Row label="Invoice No." value={id} />
      <Row label="Date" value={createdAt ? formatToDateTime(createdAt, 'D MMMM, YYYY') : ''} />
      <Heading text="Order breakdown" />
      {invoiceItems.map(({ name, amountINR }, place) => (
        <Row
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes its order
          key={place}
          label={name}
          style="subHead capitalize"
          value={writeInvoiceAmount(amountINR)}
        />
      ))}
      {!!Number(totalAmountINR) && (
        <Row
          label="Total Amount"
          value={writeInvoiceAmount(totalAmountINR ?? 0)}
          style="body1"
          valueStyle="text-success"
        />
      )}
      <Heading text="Bank Details:" />
      <Row label="Acc. Name:" value={accountMeta?.name} />
      <Row label="Bank Name:" value={accountMeta?.bankName} />
      <Row label="Acc. Number:" value={accountMeta?.identifier} />
    </View>
  );
}
