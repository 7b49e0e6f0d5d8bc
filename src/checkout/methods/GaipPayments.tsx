/*
 * Puts either the notice or the choice of gateways into a scrolling page. The tooltip hook
 * remembers whether the notice has been seen, and the props pass through to the choice untouched.
 */
import { ScrollView } from 'react-native';
import type { Gateway } from '../../recharge/paymentMethods';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { useToolTip } from '../../ui/tooltips/useToolTip';
import { tw } from '../../ui/tw';
import { BillingChoice } from './BillingChoice';
import { BillingNotice } from './BillingNotice';

interface GaipPaymentsProps {
  paymentOptions: Gateway[];
  initiatePayment: (option: Gateway) => void;
}

/** Lets the user choose who takes the money. What that decides is explained once on each device. */
export function GaipPayments(props: GaipPaymentsProps) {
  // Continuing sets this to false, which swaps the notice for the choice at once, without a new
  // opening.
  const { showToolTip: isNoticeDue, setShowToolTip } = useToolTip('gaip-policy', -1, 1);
  return (
    <SafeAreaViewWrapper style="grow shrink">
      <ScrollView contentContainerStyle={tw.style('p-5 gap-3')}>
        {isNoticeDue ? (
          <BillingNotice onContinue={() => setShowToolTip(false)} />
        ) : (
          <BillingChoice {...props} />
        )}
      </ScrollView>
    </SafeAreaViewWrapper>
  );
}
