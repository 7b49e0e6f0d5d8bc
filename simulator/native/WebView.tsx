import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native-web';

interface WebViewProps {
  source?: { uri?: string; html?: string };
  style?: object;
  title?: string;
  onLoadEnd?: () => void;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  onNavigationStateChange?: (state: { url: string; loading: boolean }) => void;
  ref?: Ref<object>;
}

/** A page inside the phone. Pages speak to the module the way they do there. */
export function WebView({ ref, source, style, onMessage, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const listener = useRef(onMessage);
  listener.current = onMessage;

  useImperativeHandle(ref, () => ({
    reload: () => frame.current?.contentWindow?.location.reload(),
    goBack: () => frame.current?.contentWindow?.history.back(),
    postMessage: (message: string) => frame.current?.contentWindow?.postMessage(message, '*'),
    injectJavaScript: () => {},
  }));

  useEffect(() => {
    const hear = ({ source: sender, data }: MessageEvent) => {
      if (sender === frame.current?.contentWindow) listener.current?.({ nativeEvent: { data } });
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  const load = () => {
    // Pages only know how to reach the module by this name.
    const page = frame.current?.contentWindow as (Window & { ReactNativeWebView?: object }) | null;
    try {
      if (page)
        page.ReactNativeWebView = { postMessage: (text: string) => window.postMessage(text) };
    } catch {
      // A page of another host keeps to itself.
    }
    props.onLoadEnd?.();
    props.onNavigationStateChange?.({ url: source?.uri ?? '', loading: false });
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title={props.title ?? 'Web page'}
        src={source?.uri}
        srcDoc={source?.html}
        onLoad={load}
        style={{ border: 0, flex: 1, width: '100%', height: '100%' }}
      />
    </View>
  );
}

export default WebView;
