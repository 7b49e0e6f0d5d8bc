/*
 * Lays a sheet with the state of a payment over the screen, and a back button over that. The
 * status comes from the parent, which also decides what follows a press.
 */
import { View } from 'react-native';
import { PaymentGatewayStatus } from '../../../checkout/enums';
import { ZubiPremiumPaymentStatus } from '../../../checkout/results/ZubiPremiumPaymentStatus';
import { belowStatusBar } from '../../../ui/belowStatusBar';
import { ModalPanel } from '../../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../../ui/modals/ModalWrapper';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { tw } from '../../../ui/tw';
import { type PlanType, PROCESSING_DESC } from '../../constants';
import { BackButton } from '../../plans/BackButton';

interface PaymentProcessingProps {
  /**
   * PROCESSING is the one status that brings a description of its own; for others none is passed.
   */
  paymentStatus: PaymentGatewayStatus;
  planType: PlanType;
  /** Both buttons. */
  onSuccess: () => void;
}

/** What has become of a payment. Nobody can buy below it, but everybody can leave. */
export function PaymentProcessing({ paymentStatus, planType, onSuccess }: PaymentProcessingProps) {
  const isUnderWay = paymentStatus === PaymentGatewayStatus.PROCESSING;
  // The sheet gets no `closeModal`, so it offers no way to dismiss it from here. The back button
  // follows it in the tree to lie above it and stay within reach.
  return (
    <>
      <ModalWrapper visible useView>
        <ModalPanel>
          <ZubiPremiumPaymentStatus
            rechargeStatus={paymentStatus}
            planType={planType}
            description={isUnderWay ? PROCESSING_DESC : undefined}
            handleRetry={onSuccess}
            onSuccess={onSuccess}
          />
        </ModalPanel>
      </ModalWrapper>
      <View style={tw.style('absolute top-0 left-0')}>
        <SafeAreaViewWrapper style="">
          <View style={tw.style('h-14 justify-center', belowStatusBar)}>
            <BackButton />
          </View>
        </SafeAreaViewWrapper>
      </View>
    </>
  );
}
