/*
 * Shows a web page in an iframe and answers to a screen as a phone's web view would. One PageFrame
 * lives as long as the component: it gets the load events and window messages, calls the screen's
 * listeners, and says through setShown whether a loading or error cover lies over the page. The
 * ref hands that same object to the screen.
 */
import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native-web';
import { type LoadError, NOWHERE, PageFrame, type PageListeners } from './PageFrame';
import { WEB_VIEW, withBridge } from './pageBridge';

interface WebViewProps extends PageListeners {
  source?: { uri?: string; html?: string };
  style?: object;
  containerStyle?: object;
  startInLoadingState?: boolean;
  renderLoading?: () => ReactNode;
  renderError?: (domain: string | undefined, code: number, description: string) => ReactNode;
  ref?: Ref<object>;
}

const defaultLoading = () => <Cover content={<ActivityIndicator />} />;
const defaultError = (_domain: string | undefined, _code: number, description: string) => (
  <Cover content={<Text>Error loading page: {description}</Text>} />
);

/** A web page inside the phone. */
export function WebView({
  ref,
  source: { uri, html } = {},
  style,
  containerStyle,
  startInLoadingState,
  renderLoading = defaultLoading,
  renderError = defaultError,
  ...listeners
}: WebViewProps) {
  // Without startInLoadingState the first load has no cover, but a later reload shows one either
  // way.
  const [shown, setShown] = useState<'loading' | 'page' | LoadError>(
    startInLoadingState ? 'loading' : 'page',
  );
  const [page] = useState(() => new PageFrame(setShown));
  // Renewed at each render, so the lasting PageFrame calls the current handlers.
  page.listeners = listeners;
  useImperativeHandle(ref, () => page, [page]);

  // Made absolute, because PageFrame compares it with the full address that the page reports. With
  // neither uri nor html there is no iframe.
  const address = uri ? new URL(uri, window.location.href).href : html && NOWHERE;
  // Runs in the commit that puts the iframe in, so onLoadStart is told before the page can finish.
  useLayoutEffect(() => {
    if (address) page.sendTo(address);
  }, [page, address]);

  useEffect(() => {
    window.addEventListener('message', page.hear);
    return () => window.removeEventListener('message', page.hear);
  }, [page]);

  return (
    <View style={[styles.fill, containerStyle]}>
      <View style={[styles.fill, styles.page, style]}>
        {address && (
          <iframe
            ref={(frame) => {
              page.frame = frame;
            }}
            name={WEB_VIEW}
            title="Web page"
            src={uri}
            srcDoc={html && withBridge(html)}
            onLoad={page.finish}
            style={{ border: 0, width: '100%', height: '100%' }}
          />
        )}
      </View>
      {shown === 'loading' && renderLoading()}
      {typeof shown === 'object' && renderError(shown.domain, shown.code, shown.description)}
    </View>
  );
}

const Cover = ({ content }: { content: ReactNode }) => (
  <View style={[StyleSheet.absoluteFill, styles.cover]}>{content}</View>
);

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  page: { backgroundColor: '#fff' },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
});

export default WebView;
