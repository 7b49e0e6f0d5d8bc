import { host } from '../host/host';
import { Linking } from './linking';

export interface PageState {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface LoadError {
  domain?: string;
  code: number;
  description: string;
}

type Told<More = unknown> = (event: { nativeEvent: PageState & More }) => void;

/** What a web view is given to tell of its page. */
export interface PageListeners {
  injectedJavaScript?: string;
  onLoadStart?: Told;
  onLoad?: Told;
  onLoadEnd?: Told<Partial<LoadError>>;
  onError?: Told<LoadError>;
  onHttpError?: Told<{ statusCode: number; description: string }>;
  onMessage?: Told<{ data: string }>;
  onNavigationStateChange?: (state: PageState) => void;
}

/** The address of a page that came as text. */
export const NOWHERE = 'about:blank';
const UNREACHABLE: LoadError = { code: -6, description: 'net::ERR_CONNECTION_REFUSED' };

const addressOf = ({ location }: Window) =>
  location.href === 'about:srcdoc' ? NOWHERE : location.href;

/** The status with which the server sent the page. */
function statusOf(page: Window): number {
  const [loading] = page.performance.getEntriesByType('navigation');
  return (loading as PerformanceNavigationTiming | undefined)?.responseStatus ?? 0;
}

/**
 * The page of a web view, in a frame. Two things a browser doesn't allow: it asks for pages itself,
 * so the method, headers and body of a source stay behind; and of a page of another host it shows
 * nothing but the host: no title, history, status or failure, and no script runs in it.
 */
export class PageFrame {
  frame: HTMLIFrameElement | null = null;
  listeners: PageListeners = {};
  /** Where the frame was last sent. */
  private address = '';

  constructor(private readonly show: (what: 'loading' | 'page' | LoadError) => void) {}

  /** The window of the page, if it is one of ours. */
  private get page(): Window | null {
    const page = this.frame?.contentWindow;
    try {
      return page?.location.href ? page : null;
    } catch {
      return null;
    }
  }

  private describe(loading = false): PageState {
    const { page } = this;
    return {
      url: this.address,
      title: page?.document.title ?? '',
      loading,
      canGoBack: page?.navigation.canGoBack ?? false,
      canGoForward: page?.navigation.canGoForward ?? false,
    };
  }

  /** An open page of ours has told already where it is sent. */
  sendTo(url: string) {
    if (url !== this.address) this.begin(url);
  }

  private begin(url: string) {
    this.address = url;
    const nativeEvent = this.describe(true);
    this.listeners.onLoadStart?.({ nativeEvent });
    this.listeners.onNavigationStateChange?.(nativeEvent);
  }

  private follow = (event: NavigateEvent) => {
    const { url, sameDocument } = event.destination;
    if (sameDocument) {
      this.address = url;
      return;
    }
    if (/^(https?|about):/.test(url)) return this.begin(url);
    // No web page: an app may know the address.
    event.preventDefault();
    Linking.openURL(url).catch(console.warn);
  };

  private tellState = () => this.listeners.onNavigationStateChange?.(this.describe());

  finish = () => {
    const { page, listeners } = this;
    // Into the browser's own error page nobody can look. Nor into another host's, so one of our
    // addresses must not forward there.
    if (!page && this.address.startsWith(window.location.origin)) return this.fail();
    if (page) {
      this.address = addressOf(page);
      page.navigation.addEventListener('navigate', this.follow);
      page.navigation.addEventListener('currententrychange', this.tellState);
      if (listeners.injectedJavaScript) this.injectJavaScript(listeners.injectedJavaScript);
      const statusCode = statusOf(page);
      if (statusCode >= 400) {
        listeners.onHttpError?.({
          nativeEvent: { ...this.describe(), statusCode, description: '' },
        });
      }
    }
    const nativeEvent = this.describe();
    listeners.onLoad?.({ nativeEvent });
    listeners.onLoadEnd?.({ nativeEvent });
    this.tellState();
    this.show('page');
  };

  private fail() {
    const nativeEvent = { ...this.describe(), ...UNREACHABLE };
    this.listeners.onError?.({ nativeEvent });
    this.listeners.onLoadEnd?.({ nativeEvent });
    this.show(UNREACHABLE);
  }

  hear = ({ source, origin, data }: MessageEvent) => {
    if (source !== this.frame?.contentWindow) return;
    // The page may have moved on since, so only the message itself tells whose it is.
    const page = origin === window.location.origin && this.page;
    const url = page ? addressOf(page) : `${origin}/`;
    this.listeners.onMessage?.({ nativeEvent: { ...this.describe(), url, data: String(data) } });
  };

  // What a screen may do with its web view.

  goBack() {
    const navigation = this.page?.navigation;
    if (navigation?.canGoBack) navigation.back();
  }

  reload() {
    this.show('loading');
    if (this.page) return this.page.location.reload();
    this.begin(this.address);
    if (this.frame) this.frame.src = this.address;
  }

  injectJavaScript(script: string) {
    const { page } = this;
    if (!page) return;
    const element = page.document.createElement('script');
    element.text = script;
    page.document.head.append(element);
  }

  postMessage(data: string) {
    const { page } = this;
    if (!page) return this.frame?.contentWindow?.postMessage(data, '*');
    // A page on Android hears it at the document, on an iPhone at the window.
    const hearer = host.platform === 'android' ? page.document : page;
    hearer.dispatchEvent(new MessageEvent('message', { data }));
  }
}
