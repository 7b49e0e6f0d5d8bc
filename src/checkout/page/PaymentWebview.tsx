/*
 * Draws the checkout page with a bar above it, and a loading or error screen where the page can't
 * be seen. What the page says and does is handled in `useCheckoutPage`, which returns the props
 * for the web view and the flags that choose what is drawn. The back button, the close icon, the
 * error screen and the modal all leave through the same `closeWebview`.
 */
import { useAtomValue } from 'jotai';
import { KeyboardAvoidingView, Modal, View } from 'react-native';
import { isAndroid, PaymentReferrerSource } from '../../app/constants';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { translate } from '../../app/texts';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { ModalTapShield } from '../../ui/modals/ModalTapShield';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { type StyleInput, tw } from '../../ui/tw';
import { WebViewWrapper } from '../../ui/WebViewWrapper';
import type { PagePurchase } from './handshakeReply';
import { useCheckoutPage } from './useCheckoutPage';

interface PaymentWebviewProps extends PagePurchase {
  webviewContainerStyles?: StyleInput;
}

const cover = 'absolute inset-0';

/** The web page that takes the money, over the whole payment sheet. */
export function PaymentWebview({ webviewContainerStyles, ...purchase }: PaymentWebviewProps) {
  const { closeWebview, hasOwnWayOut, hasCrashed, webViewProps } = useCheckoutPage(purchase);
  const fillsRootView = useAtomValue(baseComponentDataAtom)?.shouldRemoveExtraTapableArea;
  const isInLivestream = purchase.referrerSource === PaymentReferrerSource.LIVESTREAM;

  // Returning true marks the press as handled, so that it doesn't also close something beneath the
  // page.
  useBackHandler({
    onBackPressed() {
      closeWebview();
      return true;
    },
  });

  // Shared by two cases: after a crash it replaces the web view, while after a failed load the web
  // view stays and draws it on top of itself.
  const error = <ErrorScreen btnText="Go Back" onRefresh={closeWebview} />;

  // Built once and placed below either in a modal or directly. The bar keeps its height when the
  // close icon goes, so the page doesn't jump: `h-8` in a livestream, otherwise `h-10` on iOS and
  // none on Android, which has a back button instead of the icon.
  const page = (
    <SafeAreaViewWrapper>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={isAndroid && !fillsRootView}
        style={tw.style('flex-1 bg-black')}
      >
        <View
          style={tw.style(
            'items-end justify-center px-4',
            isInLivestream ? 'h-8' : !isAndroid && 'h-10',
          )}
        >
          {!isAndroid && !hasOwnWayOut && (
            <Icon
              iconUrl={ImageUrls.CLOSE}
              onPress={closeWebview}
              hitSlop={12}
              accessibilityLabel={translate('close')}
            />
          )}
        </View>
        {hasCrashed ? (
          error
        ) : (
          <WebViewWrapper
            {...webViewProps}
            androidLayerType="hardware"
            startInLoadingState
            renderLoading={() => (
              <View style={tw.style(cover)}>
                <LoadingScreen />
              </View>
            )}
            renderError={() => <View style={tw.style(cover)}>{error}</View>}
          />
        )}
      </KeyboardAvoidingView>
    </SafeAreaViewWrapper>
  );

  // An open `Modal` on Android takes the back press for itself and reports it through
  // `onRequestClose`, so `useBackHandler` alone wouldn't do there.
  return (
    <View style={tw.style(cover, 'bg-black', webviewContainerStyles)}>
      {fillsRootView ? (
        <Modal supportedOrientations={['portrait', 'landscape']} onRequestClose={closeWebview}>
          {page}
          <ModalTapShield />
        </Modal>
      ) : (
        page
      )}
    </View>
  );
}
