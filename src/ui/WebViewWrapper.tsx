import type { Ref } from 'react';
import WebView, { type WebViewProps } from 'react-native-webview';

interface WebViewWrapperProps extends WebViewProps {
  ref?: Ref<WebView>;
}

/**
 * Keeps nothing of its pages, no cookies either, for whoever uses the phone next. Some Android phones
 * crash on a web view that is fully opaque, or has no layer of its own.
 */
export const WebViewWrapper = ({ style, ...props }: WebViewWrapperProps) => (
  <WebView
    incognito
    cacheEnabled={false}
    androidLayerType="software"
    style={[{ opacity: 0.99 }, style]}
    {...props}
  />
);
