/*
 * Loads the premium record, derives from it which page to show, and lays the menu, the purchase
 * sheets and the payment screen over that page. The record feeds usePurchase, and the purchase and
 * the view together give the payment status, which can cover the page or stand alone. When a
 * payment or a document is done, loadAfter is called with the reason. Pages below read the record
 * from the context instead of getting it as props.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { onPayment } from '../../app/host/onPayment';
import { useBackCloses } from '../../app/router/useBackCloses';
import { useBackHandler } from '../../app/router/useBackHandler';
import { askAboutPayments } from '../../checkout/askAboutPayments';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { BlackPage } from '../../ui/shells/BlackPage';
import { LazyScreen } from '../../ui/shells/LazyScreen';
import { tw } from '../../ui/tw';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';
import { ZubiBlueHub } from '../hub/ZubiBlueHub';
import { IdCollectionWarningScreen } from '../idProof/IdCollectionWarningScreen';
import { onPaymentNews } from '../pendingPayment';
import { Body } from '../purchase/Body';
import { PurchaseSheets } from '../purchase/PurchaseSheets';
import { usePurchase } from '../purchase/usePurchase';
import { PremiumPageContext } from '../usePremiumPage';
import { IdStep } from './IdStep';
import { PremiumBanner } from './PremiumBanner';
import { paymentStatus, premiumView } from './premiumView';
import { usePremiumRecord } from './usePremiumRecord';

/**
 * The import runs when the payment screen is first needed. Being declared outside the component,
 * the function stays the same between renders.
 */
const loadPayment = async () => (await import('../purchase/PaymentLayer')).PaymentLayer;

/** Sells the premium plans, and shows what the user has of them. */
export function ZubiPremium() {
  const { page: record, isLoading, error, reload, isPaymentPage, loadAfter } = usePremiumRecord();
  // New at each render, which does no harm: usePurchase reads it through useLatest.
  const onPaymentEnd = () => loadAfter('payment');
  const purchase = usePurchase({ page: record, isLoading, onPaymentEnd });
  const view = premiumView(record, error);
  const status = paymentStatus(purchase, view);

  // Every page has a header that takes the hardware back button. Here is none.
  const hasOnlyStatus = !record && Boolean(status);
  // Handles back just while the status stands without a record. With a page present, its header
  // has that task.
  useBackHandler({ registerBackHandler: hasOnlyStatus });

  const { isUnderWay, isAtPayment } = purchase;
  // Follows one source of news at a time. The returned function is the effect's cleanup, so a
  // change of state ends the old subscription before the next begins. A reload that changed at
  // each render would subscribe, and ask about payments, over and over.
  useEffect(() => {
    // The payment screen tells how it went when it is left.
    if (isAtPayment) return;
    if (!isUnderWay) return onPayment(reload);
    askAboutPayments();
    return onPaymentNews(reload);
  }, [isAtPayment, isUnderWay, reload]);

  const [isWarningOpen, setWarningFlag] = useState(false);
  const [showMenu, setShowMenu] = useState(false);
  useBackCloses(showMenu, () => setShowMenu(false));
  // False while a payment status is showing, even if the document comes next. The warning, the
  // menu's contents and the home bar all follow this value.
  const isAtDocument = view === 'document' && !status;

  function trackOn(referrer: string, ItemsClicked: string) {
    trackZubiPremiumClickEvents({ ItemsClicked, referrer, planType: record?.planType });
  }
  function onMenuClick({ show }: { show: boolean }) {
    const { ID_REFERRER, REFERRER, HAMBURGER_ICON } = EVENTS_NAME;
    // Opening the menu is tracked, closing it isn't.
    if (show) trackOn(isAtDocument ? ID_REFERRER : REFERRER, HAMBURGER_ICON);
    setShowMenu(show);
  }
  // Serves as the warning's hideModal, so closing it that way is tracked as going on to the
  // upload.
  function goOnToUpload() {
    trackOn(EVENTS_NAME.ID_REFERRER, EVENTS_NAME.PROCEED_UPLOAD);
    setWarningFlag(false);
  }

  function renderPage() {
    // Has to come first: after a payment the record may fail to load, and the error page would
    // then show beneath the status.
    if (hasOnlyStatus) return null;
    if (view === 'error') {
      return (
        <MemberErrorScreen showHeader loginReason="Log in to see the plans" onRefresh={reload} />
      );
    }
    if (view === 'loading') return <LoadingScreen showHeader />;
    if (view === 'banner') return <PremiumBanner />;
    // A 'document' view under a status lands here too, as a covered Body. IdStep appears once the
    // status is gone.
    if (!isAtDocument) return <Body purchase={purchase} isCovered={Boolean(status)} />;
    return (
      <IdStep
        isPaymentPage={isPaymentPage}
        setWarningFlag={setWarningFlag}
        onSubmission={() => loadAfter('document')}
      />
    );
  }

  // Later siblings are drawn over earlier ones, so the payment layer, absolute and last, covers
  // the page. With no record the context value is null and the menu isn't rendered.
  return (
    <PremiumPageContext value={record && { ...record, onMenuClick }}>
      <BlackPage underHomeBar={!isAtDocument}>{renderPage()}</BlackPage>
      <IdCollectionWarningScreen visible={isWarningOpen && isAtDocument} hideModal={goOnToUpload} />
      {record && (
        <ZubiBlueHub
          hub={record.subscriptionData.zubiBlueHub}
          showIdCollection={isAtDocument}
          showMenu={showMenu}
          onMenuClick={onMenuClick}
          planType={record.planType}
        />
      )}
      <PurchaseSheets purchase={purchase} paymentStatus={status} />
      {purchase.isAtPayment && (
        <View style={tw.style('absolute inset-0')}>
          <LazyScreen load={loadPayment} />
        </View>
      )}
    </PremiumPageContext>
  );
}
