/*
 * Draws the animated sign, the heading and the message for one payment status. The heading and its
 * colour come from a table, while the caller supplies the message.
 */
import { Text } from 'react-native';
import { AnimatedTransactionStatus } from '../../ui/status/AnimatedTransactionStatus';
import { tw } from '../../ui/tw';
import { PaymentTransactionMetaData } from '../constants';
import type { PaymentGatewayStatus } from '../enums';
import { getAnimationStatus } from './getAnimationStatus';

interface StatusSummaryProps {
  rechargeStatus: PaymentGatewayStatus;
  message?: string;
  /** Of the bubble, in steps of 4 points. */
  size?: string;
}

/** A payment's state as a sign, a heading and a line. */
export function StatusSummary({ rechargeStatus, message, size }: StatusSummaryProps) {
  // A status may have no entry in the table. The empty object keeps the destructuring from
  // throwing; the heading is then empty and its colour white.
  const { title, titleColor = 'white' } = PaymentTransactionMetaData[rechargeStatus] ?? {};
  return (
    <>
      <AnimatedTransactionStatus status={getAnimationStatus(rechargeStatus)} size={size} />
      <Text
        accessibilityLiveRegion="polite"
        style={tw.style('title text-center mt-2', { color: titleColor })}
      >
        {title}
      </Text>
      <Text style={tw.style('body2 text-disabled text-center mt-1')}>{message}</Text>
    </>
  );
}
