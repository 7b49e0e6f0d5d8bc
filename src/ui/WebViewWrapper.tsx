import type { Ref } from 'react';
import WebView, { type WebViewProps } from 'react-native-webview';

interface WebViewWrapperProps extends WebViewProps {
  ref?: Ref<WebView>;
}

/** Some Android phones crash on a web view that is fully opaque, or has no layer of its own. */
export const WebViewWrapper = ({ style, ...props }: WebViewWrapperProps) => (
  <WebView androidLayerType="software" style={[{ opacity: 0.99 }, style]} {...props} />
);
