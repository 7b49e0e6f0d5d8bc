/*
 * Shows the page on which a contract is signed, and turns its final message into a report and a
 * step back. The route state brings both ids: the request id picks the page, the contract id goes
 * out with a successful result. What the callbacks must read at once is kept in refs, while a
 * failed load is state, because it swaps the web view for an error screen whose retry mounts a new
 * one.
 */
import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import type WebView from 'react-native-webview';
import type { WebViewMessageEvent } from 'react-native-webview';
import { originOf } from '../../../app/api/facade';
import { useIsOpen } from '../../../app/hooks/useIsOpen';
import { useLocation } from '../../../app/router/Router';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { ImageUrls } from '../../../ui/ImageUrls';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../../ui/SafeAreaViewWrapper';
import { ThemedIcon } from '../../../ui/themed/ThemedIcon';
import { useTailwind } from '../../../ui/themed/useTailwind';
import { WebViewWrapper } from '../../../ui/WebViewWrapper';
import type { KitServices } from '../KitServices';
import type { EsignStart } from '../types';
import { useTranslation } from '../useTranslation';
import { readEsignMessage } from './readEsignMessage';

type AadhaarWebViewProps = Pick<
  KitServices,
  'useBackHandler' | 'ErrorHandler' | 'CashoutService' | 'source'
>;

/** The web page on which the agreement is signed. */
export function AadhaarWebView({
  useBackHandler,
  ErrorHandler,
  CashoutService,
  source,
}: AadhaarWebViewProps) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  const { requestId = '', contractId = '' } =
    useLocation<Partial<EsignStart> | undefined>().state ?? {};
  // Stays the same object across redraws, so the web view isn't handed a new source while someone
  // is signing. Its address is also what the origin of a message is compared with.
  const page = useMemo(() => source(requestId), [source, requestId]);
  const isOpen = useIsOpen();
  const webView = useRef<WebView>(null);
  // True until the first navigation event says otherwise, so an early back press goes to the web
  // view and doesn't leave the screen.
  const canGoBack = useRef(true);
  // A ref, so that a second message or a back press sees the change without waiting for a redraw.
  const hasEnded = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);

  // The callback uses the closeOrBack that this same call returns, which works because it runs on
  // a press, after the assignment. While the error screen shows, the web view's ref is null, so
  // back leaves the screen.
  const { closeOrBack } = useBackHandler({
    onBackPressed() {
      // Behind a signature there is no page to go back to.
      if (webView.current && canGoBack.current && !hasEnded.current) webView.current.goBack();
      else closeOrBack();
      return true;
    },
  });

  async function handleMessage({ nativeEvent: { data, url } }: WebViewMessageEvent) {
    const message = readEsignMessage(data);
    // Messages that can't be read are dropped, and so is whatever follows the first accepted
    // result.
    if (!message || hasEnded.current) return;
    const { action, payload } = message;
    const host = originOf(url);
    // The e-sign page leads on to pages of others, and those have no say. But it may have moved itself:
    // then nobody can sign any more.
    if (host !== originOf(page.uri)) {
      // An ignored message doesn't end the flow: a later one from the right origin still counts.
      ErrorHandler.reportStringError(`Ignored the e-sign result ${action} of ${host}`);
      return;
    }
    // Set before the wait below, or a second message could report the result twice and step back
    // twice.
    hasEnded.current = true;
    if (action === 'esign-success') {
      // This promise never rejects, so the step back below is reached without a catch.
      await CashoutService.updateAadhaarEsignResult(payload, contractId);
    } else {
      // Any other action counts as a cancellation: it is logged, no result is sent, and the screen
      // closes all the same.
      ErrorHandler.reportStringError(
        `Aadhaar verification got cancelled due to reason - ${action}`,
      );
    }
    // Who has left meanwhile must not be taken a second step back.
    if (isOpen.current) closeOrBack();
  }

  const fill = tw.style('flex-1 bg-background');
  return (
    <SafeAreaViewWrapper style={fill}>
      <View style={fill}>
        {hasFailed ? (
          <ErrorScreen onRefresh={() => setHasFailed(false)} />
        ) : (
          <WebViewWrapper
            ref={webView}
            source={page}
            androidLayerType="hardware"
            javaScriptCanOpenWindowsAutomatically
            startInLoadingState
            renderLoading={() => (
              <View style={tw.style('absolute inset-0')}>
                <LoadingScreen />
              </View>
            )}
            onMessage={handleMessage}
            onNavigationStateChange={(state) => {
              canGoBack.current = state.canGoBack;
            }}
            onError={({ nativeEvent: { code } }) => {
              ErrorHandler.reportStringError(`Aadhaar page did not load: ${code}`);
              setHasFailed(true);
            }}
            // Phones end pages to save memory, as while the user looks up a code in another app.
            onRenderProcessGone={() => setHasFailed(true)}
            onContentProcessDidTerminate={() => setHasFailed(true)}
          />
        )}
        <ThemedIcon
          iconUrl={ImageUrls.CLOSE}
          iconSize="4"
          tintColor={tw.color('background')}
          onPress={closeOrBack}
          hitSlop={12}
          accessibilityLabel={translate('close')}
          wrapperStyle={tw.style('absolute left-4 top-4 p-2 rounded-full bg-primary')}
        />
      </View>
    </SafeAreaViewWrapper>
  );
}
