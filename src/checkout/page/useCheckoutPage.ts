import { useRef, useState } from 'react';
import type WebView from 'react-native-webview';
import type { WebViewMessageEvent, WebViewProps } from 'react-native-webview';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { useCurrency } from '../../app/hooks/useCurrency';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { intentModule } from '../../app/host/intentModule';
import { useUserStore } from '../../app/user/userStore';
import { getWebviewSrc } from '../../app/webviewSource';
import { priceOf } from '../../recharge/price';
import { PaymentMessageType } from '../enums';
import { isPage } from '../gateways/pages';
import { useHostPayment } from '../paymentOpening';
import { handshakeReply, type PagePurchase } from './handshakeReply';
import { isOurPage, mayKnowTheUser } from './ownPages';
import { pageAddress } from './pageAddress';
import { readMessage } from './readMessage';

const { CAN_GO_BACK, HANDSHAKE, UPI_INTENT } = PaymentMessageType;

/** Talks with the checkout page, and leads out of it. */
export function useCheckoutPage(purchase: PagePurchase) {
  const { payment } = purchase;
  const gateway = isPage(payment.selectedPayment) ? payment.selectedPayment : 'RZPCT';
  const { commonBodyData } = useHostPayment();
  const { inFlowCurrencyName } = useCurrency();
  const { finalCoins } = priceOf(payment.selectedRecharge, gateway);
  const uri = pageAddress(gateway, {
    orderId: payment.orderDetails?.orderId,
    commodity: `${inFlowCurrencyName} value - ${finalCoins}`,
    user: useUserStore.getState().userData,
  });

  const webView = useRef<WebView>(null);
  /** The page that is shown, as far as the web view and the page have told. */
  const page = useRef({
    address: uri,
    canGoBack: false,
    /** Something is open in the page that closes first. */
    blockBackButton: false,
  }).current;
  const [hasOwnWayOut, setHasOwnWayOut] = useState(false);
  const [hasCrashed, setHasCrashed] = useState(false);

  const tell = (type: 'MODAL_CLOSE' | 'BOTTOMSHEET_OPEN') =>
    webView.current?.postMessage(JSON.stringify({ type }));

  const closeWebview = useOneAtATime(() => {
    if (page.blockBackButton) return tell('MODAL_CLOSE');
    if (!page.canGoBack || !webView.current) return payment.handleUserCancel(gateway);
    webView.current.goBack();
    if (gateway === 'RZPCT') tell('MODAL_CLOSE');
  });

  async function handleHandShake(timestamp: unknown) {
    if (!timestamp) return;
    const [{ headers }, availableApps] = await Promise.all([
      getWebviewSrc({ url: uri }),
      intentModule.getListOfPackages(),
    ]);
    // The reply goes to whatever page is shown by now, and it holds the user's credentials.
    if (!mayKnowTheUser(page.address)) return;
    const { isPowerUser } = useUserStore.getState();
    const answer = { timestamp, headers, availableApps, commonBodyData, inFlowCurrencyName };
    const reply = handshakeReply(purchase, { ...answer, isPowerUser });
    webView.current?.postMessage(JSON.stringify(reply));
  }

  function handleMessage({ nativeEvent: { data, url } }: WebViewMessageEvent) {
    const message = readMessage(data, url);
    if (!message) return;
    // A last word of ours may come when the page of a bank is already on its way.
    const isShown = isOurPage(page.address);
    setHasOwnWayOut(isShown);
    const { status, postMessageData = {} } = message;
    if (status === HANDSHAKE) {
      handleHandShake(postMessageData.timestamp);
    } else if (status === CAN_GO_BACK) {
      page.canGoBack = Boolean(postMessageData.canGoBack);
      page.blockBackButton = isShown && Boolean(postMessageData.blockBackButton);
    } else if (status === UPI_INTENT) {
      const showBottomSheet = () => tell('BOTTOMSHEET_OPEN');
      const withSheet = { ...message, postMessageData: { ...postMessageData, showBottomSheet } };
      payment.onWebviewAction(withSheet, gateway);
    } else {
      payment.onWebviewAction(message, gateway);
    }
  }

  function handleCrash() {
    page.blockBackButton = false;
    setHasCrashed(true);
  }

  const listeners: WebViewProps = {
    onMessage: handleMessage,
    onLoadStart({ nativeEvent: { url } }) {
      page.address = url;
      // A bank's page doesn't know what it would have to close.
      if (!isOurPage(url)) page.blockBackButton = false;
      setHasOwnWayOut(false);
    },
    onNavigationStateChange({ url, canGoBack }) {
      page.address = url;
      page.canGoBack = canGoBack;
    },
    onError({ nativeEvent: { code } }) {
      page.blockBackButton = false;
      // Nothing else of it: the address may hold the user's phone number.
      ErrorHandler.reportStringError(`Checkout page did not load: ${code}`);
    },
    onRenderProcessGone: handleCrash,
    onContentProcessDidTerminate: handleCrash,
  };

  return {
    closeWebview,
    /**
     * Our own pages have a button that closes them. Until one has spoken its script may not run, and
     * an iPhone has no other way out.
     */
    hasOwnWayOut,
    /** Phones end pages to save memory, as while the user looks up a code in another app. */
    hasCrashed,
    webViewProps: { ...listeners, ref: webView, source: { uri } },
  };
}
