/*
 * Shows a title, a text with a link to more information, and one item for each way to pay.
 * Pressing an item hands its gateway unchanged to initiatePayment, which does the rest.
 */
import { Text } from 'react-native';
import type { Gateway } from '../../recharge/paymentMethods';
import { tw } from '../../ui/tw';
import { billingLook, learnMorePress } from './billingLook';
import { PaymentItem } from './PaymentItem';

interface BillingChoiceProps {
  paymentOptions: Gateway[];
  initiatePayment: (option: Gateway) => void;
}

/**
 * The gateway is also the React key, so paymentOptions must not hold the same one twice. The order
 * of the list is the order on the screen.
 */
export const BillingChoice = ({ paymentOptions, initiatePayment }: BillingChoiceProps) => (
  <>
    <Text style={tw.style(billingLook.title)}>Choose how to check out</Text>
    <Text style={tw.style(billingLook.text)}>
      Choose who will secure and process your payment and provide customer service. Benefits and
      available forms of payment may vary.{' '}
      <Text
        accessibilityRole="link"
        onPress={learnMorePress}
        style={{ textDecorationLine: 'underline' }}
      >
        Learn more
      </Text>
    </Text>
    {paymentOptions.map((option) => (
      <PaymentItem key={option} paymentOption={option} onPress={() => initiatePayment(option)} />
    ))}
  </>
);
