/*
 * Lets the user pick a gateway and starts the payment with the marked one when the button is
 * pressed. The options are first cut down to those open to this user, then one of the rows is
 * marked until the user presses another. The marked gateway goes to the header, the rows and the
 * button alike, so the price shown belongs to the gateway that will be used.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { RechargeOption } from '../../app/rechargeOption';
import { useUserStore } from '../../app/user/userStore';
import type { Gateway } from '../../recharge/paymentMethods';
import { priceOf } from '../../recharge/price';
import { Button } from '../../ui/Button';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { tw } from '../../ui/tw';
import { GaipPayments } from './GaipPayments';
import { NoWayToPay } from './NoWayToPay';
import { canPayOnPage, getDefaultPaymentOption, offeredRows } from './offeredRows';
import { PaymentGatewayItem } from './PaymentGatewayItem';
import { PaymentHeader } from './PaymentHeader';

interface PaymentGatewayListProps {
  pack: RechargeOption | null;
  paymentOptions: Gateway[];
  initiatePayment: (option: Gateway) => void;
  /** The user chooses between the app store's billing and ours. */
  isGaipEnabled: boolean;
  isWelcomePack?: boolean;
  /** Closes the sheet. */
  leave: () => void;
}

/** What is bought, and the ways to pay for it. */
export function PaymentGatewayList({
  pack,
  paymentOptions,
  initiatePayment,
  isGaipEnabled,
  isWelcomePack = false,
  leave,
}: PaymentGatewayListProps) {
  const rows = offeredRows(paymentOptions, useUserStore(canPayOnPage));
  // Empty until a row is pressed. The default is not stored here but worked out on each render, so
  // it follows the rows when they change.
  const [chosen, choose] = useState<Gateway>();

  // Has to stay below the hooks, which React needs in the same order on each render.
  if (isGaipEnabled) {
    return <GaipPayments paymentOptions={paymentOptions} initiatePayment={initiatePayment} />;
  }
  const selectedOption = chosen ?? getDefaultPaymentOption(rows);
  // Without a choice this happens when no row is left, as the default falls back to the first row.
  if (!selectedOption) return <NoWayToPay leave={leave} />;
  return (
    <SafeAreaViewWrapper style="grow shrink">
      <ScrollView persistentScrollbar contentContainerStyle={tw.style('px-4 pt-4 gap-2')}>
        <PaymentHeader pack={pack} selectedOption={selectedOption} isWelcomePack={isWelcomePack} />
        {rows.map((option) => (
          <PaymentGatewayItem
            key={option}
            option={option}
            selectedOption={selectedOption}
            offerTitle={priceOf(pack, option).offerTitle}
            onSelect={choose}
          />
        ))}
      </ScrollView>
      <Button
        text="Pay Now"
        textSize="body1"
        bgColour="secondary"
        textColor="white"
        containerStyle="mx-4 mt-2 mb-4 h-12 rounded-full"
        onClick={() => initiatePayment(selectedOption)}
      />
    </SafeAreaViewWrapper>
  );
}
