import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import { PaymentReferrerSource } from '../../app/constants';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { PaymentScreenMode, PaymentSourceScreen } from '../../recharge/enums';
import { BottomSheet } from '../../ui/BottomSheet';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { type StyleInput, tw } from '../../ui/tw';
import { PaymentGatewayStatus } from '../enums';
import { useExits } from '../exits';
import { NoWayToPay } from '../methods/NoWayToPay';
import { PaymentGatewayList } from '../methods/PaymentGatewayList';
import { PaymentWebview } from '../page/PaymentWebview';
import { useHostPayment, usePaymentRouteState } from '../paymentOpening';
import { showsPage } from '../state';
import { PaymentTransactionStatus } from '../status/PaymentTransactionStatus';
import { resultView } from '../status/resultView';
import { usePayment } from '../usePayment';
import { sheetView } from './sheetView';
import { useInitiatePayment } from './useInitiatePayment';
import { useOfferedMethods } from './useOfferedMethods';
import { usePaymentMethodData } from './usePaymentMethodData';

interface PaymentScreenProps {
  /** Of the checkout page. */
  webviewContainerStyles?: StyleInput;
}

/** Takes the money for what was chosen. A screen of its own, and a sheet over the pages that sell. */
export function PaymentScreen({ webviewContainerStyles }: PaymentScreenProps) {
  const { mode, sourceScreen, flashSale } = usePaymentRouteState();
  const { isSubscription, entity } = useHostPayment();
  const referrerSource =
    useAtomValue(baseComponentDataAtom)?.referer || PaymentReferrerSource.LIVESTREAM;
  const isWelcomePack = sourceScreen === PaymentSourceScreen.WELCOME_PACK;

  const methods = useOfferedMethods();
  const { paymentOptions, isGaipEnabled } = methods;
  const numberOfPaymentOptions = paymentOptions.length;
  const payment = usePayment({
    numberOfPaymentOptions,
    flashSale: Boolean(flashSale),
    isWelcomePack,
    isGaipEnabled,
    isSubscription,
  });
  const paymentMethodData = usePaymentMethodData(payment, referrerSource);
  const { initiatePayment, isWebsiteLoading, startsItself } = useInitiatePayment(
    payment,
    methods,
    Boolean(paymentMethodData),
  );

  // A sheet that stands already, while the server is asked, doesn't come in again.
  const [slidesIn] = useState(isGaipEnabled);

  const { closesOnTap, leave, goBack } = useExits(payment);
  const isPageShown = showsPage(payment);
  // A second tap on the checkout page would leave the sheet, and nobody read that they have paid.
  useTapShield(payment.rechargeStatus);
  // The page below the sheet may listen as well, and the newest listener gets the press. This one is
  // new with each drawing.
  useBackHandler({ registerBackHandler: !isPageShown, onBackPressed: () => goBack() });

  const views = {
    error: () => <ErrorScreen onRefresh={methods.reload} />,
    loading: () => <LoadingScreen />,
    'no way to pay': () => <NoWayToPay leave={leave} />,
    choice: () => (
      <PaymentGatewayList
        pack={payment.selectedRecharge}
        paymentOptions={paymentOptions}
        initiatePayment={initiatePayment}
        isGaipEnabled={isGaipEnabled}
        isWelcomePack={isWelcomePack}
        leave={leave}
      />
    ),
    payment: () => (
      <PaymentTransactionStatus payment={payment} numberOfPaymentOptions={numberOfPaymentOptions} />
    ),
  };
  const isLoading = methods.isLoading || isWebsiteLoading;
  const view = sheetView(payment, { ...methods, isLoading }, startsItself);

  return (
    <View style={tw.style('absolute inset-0')}>
      <BottomSheet
        handleEmptyArea={closesOnTap && leave}
        staysWhenTurned={payment.rechargeStatus !== PaymentGatewayStatus.UNINITIATED}
        animationEnabled={slidesIn}
        customHeight={isWelcomePack ? 100 : 90}
        style={[
          isGaipEnabled && view === 'choice' && 'bg-white rounded-t-2xl',
          // The badge of its card stands out over the upper edge.
          resultView(payment, entity, sourceScreen) === 'welcome back' && 'bg-transparent',
        ]}
        containerStyle={mode === PaymentScreenMode.WALLET && 'bg-surface/70'}
      >
        {views[view]()}
      </BottomSheet>
      {isPageShown && (
        <PaymentWebview
          payment={payment}
          isWelcomePack={isWelcomePack}
          isSubscription={isSubscription}
          referrerSource={referrerSource}
          paymentMethodData={paymentMethodData}
          webviewContainerStyles={webviewContainerStyles}
        />
      )}
    </View>
  );
}
