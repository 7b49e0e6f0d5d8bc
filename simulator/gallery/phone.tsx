/*
 * Two pages for trying out what the phone does for the app. The first fires alerts, sharing, a
 * permission request and links, and prints the last answer beside the app states passed through so
 * far. The second loads a choice of sources into a web view and keeps a short log of its messages,
 * errors and finished navigations. On both pages the callbacks report through one small function,
 * say or tell, which puts the outcome into state as text.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Alert,
  AppState,
  Linking,
  // biome-ignore lint/correctness/useReactNativePlatformComponents: iPhones answer with a refusal
  PermissionsAndroid,
  ScrollView,
  Share,
  Text,
  View,
} from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import settings from '../../settings.json';
import { Button } from '../../src/ui/Button';
import { ErrorScreen } from '../../src/ui/ErrorScreen';
import { LoadingScreen } from '../../src/ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../src/ui/SafeAreaViewWrapper';
import { Timer } from '../../src/ui/Timer';
import { tw } from '../../src/ui/tw';

const PAYMENT = 'upi://pay?pa=zubi@bank&pn=Zubi&am=499&tr=gallery';
/**
 * No slash is added between the two parts, so paymentUrl has to end with its own separator.
 */
const BANK = `${settings.environments.production.paymentUrl}sample-bank`;

/** What the phone does for the app, and how it answered last. */
function System() {
  const [answer, setAnswer] = useState('Nothing yet');
  // Starts with the present state because the listener below hears changes alone; without it the
  // list would lack the state the page was opened in.
  const [states, setStates] = useState<string[]>([AppState.currentState]);
  // Fixed at mount, 600,000 ms or ten minutes ahead. Worked out in the render itself, the end
  // would move away with each answer that redraws the page.
  const [end] = useState(() => Date.now() + 600_000);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) =>
      setStates((before) => [...before, state]),
    );
    return () => subscription.remove();
  }, []);

  // Strings are shown as they are and everything else as JSON, so a link that opens and resolves
  // with true reads "true".
  const say = (value: unknown) =>
    setAnswer(typeof value === 'string' ? value : JSON.stringify(value));
  // Both outcomes end in say, so a refused link shows its error text and leaves no unhandled
  // rejection. The rejection is expected to carry a message.
  const run = (work: Promise<unknown>) => work.then(say, (error) => say(error.message));
  // Alert.alert returns no promise, so run cannot follow it and each button reports for itself.
  const ask = () =>
    Alert.alert('Cancel payment?', 'Your coins have not been paid for.', [
      { text: 'Keep paying', style: 'cancel', onPress: () => say('Keep paying') },
      { text: 'Cancel it', style: 'destructive', onPress: () => say('Cancel it') },
    ]);

  return (
    <SafeAreaViewWrapper>
      <ScrollView style={tw.style('flex-1 bg-black')} contentContainerStyle={tw.style('p-4 gap-3')}>
        <Text style={tw.style('title')}>{answer}</Text>
        <Text style={tw.style('subHead text-disabled')}>{states.join(', ')}</Text>
        <Timer expirationTime={end} timerOffset={0} />
        <Button text="Alert" onClick={ask} />
        <Button text="Share" onClick={() => run(Share.share({ message: 'Ravi is live' }))} />
        <Button
          text="Photos"
          onClick={() =>
            run(PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.READ_MEDIA_IMAGES))
          }
        />
        <Button text="Settings" onClick={() => Linking.openSettings()} />
        <Button text="Payment app" onClick={() => run(Linking.openURL(PAYMENT))} />
        <Button text="Unknown app" onClick={() => run(Linking.openURL('nobody://pay'))} />
        <Button text="Browser" onClick={() => run(Linking.openURL(BANK))} />
      </ScrollView>
    </SafeAreaViewWrapper>
  );
}

/**
 * 'Another host' differs from Bank only if the address contains //localhost; replace leaves any
 * other address as it was. Text needs no server: its inline script posts a message as soon as the
 * page is parsed.
 */
const sources = {
  Bank: { uri: BANK },
  'Another host': { uri: BANK.replace('//localhost', '//bank.localhost') },
  Missing: { uri: `${BANK}/missing` },
  Text: { html: '<script>ReactNativeWebView.postMessage("Hello")</script>' },
};

/** A web page with all that it tells. */
function Page() {
  const web = useRef<WebView>(null);
  const [source, setSource] = useState<{ uri: string } | { html: string }>(sources.Bank);
  const [told, setTold] = useState<string[]>([]);
  // Keeps the last six lines: with a to f in the log, adding g leaves b to g. It works from the
  // previous list, since several callbacks can arrive before the next render and would otherwise
  // overwrite each other's lines.
  const tell = (text: string) => setTold((before) => [...before, text].slice(-6));
  const hear = ({ nativeEvent: { data, url } }: WebViewMessageEvent) => tell(`${data} from ${url}`);

  return (
    <SafeAreaViewWrapper>
      <View style={tw.style('bg-black p-2 gap-1')}>
        <View style={tw.style('flex-row flex-wrap gap-1')}>
          {Object.entries(sources).map(([name, next]) => (
            <Button key={name} text={name} onClick={() => setSource(next)} />
          ))}
          <Button text="Go back" onClick={() => web.current?.goBack()} />
          <Button text="Greet" onClick={() => web.current?.postMessage('Greetings')} />
          <Button text="Reload" onClick={() => web.current?.reload()} />
        </View>
        <Text style={tw.style('caption h-28')}>{told.join('\n')}</Text>
      </View>
      <WebView
        ref={web}
        source={source}
        startInLoadingState
        renderLoading={() => (
          <View style={tw.style('absolute inset-0')}>
            <LoadingScreen />
          </View>
        )}
        renderError={() => (
          <View style={tw.style('absolute inset-0')}>
            <ErrorScreen onRefresh={() => web.current?.reload()} />
          </View>
        )}
        onMessage={hear}
        onError={({ nativeEvent }) => tell(nativeEvent.description)}
        onHttpError={({ nativeEvent }) => tell(`Status ${nativeEvent.statusCode}`)}
        onNavigationStateChange={({ title, loading, canGoBack }) => {
          // This event comes when loading starts as well as when it ends, so the check keeps the
          // log to finished loads. A page titled Bank with history behind it gives "Bank, with a
          // way back".
          if (!loading) tell(`${title || 'No title'}${canGoBack ? ', with a way back' : ''}`);
        }}
      />
    </SafeAreaViewWrapper>
  );
}

export default { 'Alerts, apps and permissions': System, 'Web page': Page };
