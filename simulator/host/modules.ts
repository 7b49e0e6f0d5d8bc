/*
 * Builds the native modules that the app finds on the simulated phone, as closures over one
 * SimulatedHost. Methods show their effects through host.show, and settings such as `purchase` are
 * read when a method is called, so a test can change them between two calls. Which methods exist
 * is settled when createModules runs, and SimulatedHost.start runs it again after applying its
 * options. A last pass over the tables drops what an older host lacks and wraps the methods so
 * that the host logs their calls.
 */
import { cameraModules } from './camera';
import { feedEntries } from './liveFeed';
import { countForGoal, goalCalls, memberCalls } from './liveRoom';
import { paymentPackages, visitApp } from './otherApps';
import type { HostModules, PurchaseOutcome, SimulatedHost } from './SimulatedHost';
import { soundModule } from './sound';
import { hostUserRecord } from './users';

type HostModule = NonNullable<HostModules[string]>;

/** Methods whose only trace is the log. */
function quiet(...names: string[]): HostModule {
  return Object.fromEntries(names.map((name) => [name, () => {}]));
}

/** What even the oldest host offers. */
const OLDEST_HOST = new Set([
  'Toast.SHORT',
  'Toast.LONG',
  'Toast.show',
  'Launcher.closeScreen',
  'Auth.getUserInfo',
  'Auth.launchLogin',
  'InAppBilling.startPurchaseFlow',
  'Config.getConfig',
  'LiveStream.sendGift',
]);

/** The others are codes with which a purchase fails. */
const STORE_STATUSES = new Set<PurchaseOutcome>(['SUCCESS', 'PENDING', 'FAILURE']);

/** The store tells our servers of a purchase, whatever the phone's own network is like. */
async function settlePurchase(purchase: object) {
  const body = JSON.stringify(purchase);
  // Unit tests may run without servers.
  await fetch('/simulator/store-purchases', { method: 'POST', body }).catch(() => {});
}

export function createModules(host: SimulatedHost): HostModules {
  // Read once, so a later change of host.platform adds or removes no methods until the host starts
  // again.
  const isAndroid = host.platform === 'android';

  const openPage = (type: string, about: object) =>
    host.show({ page: { kind: 'launched', request: { type, ...about } } });
  const showPage = (json: string) =>
    host.show({ page: { kind: 'launched', request: JSON.parse(json) } });

  function showGift(json: string) {
    const gift = JSON.parse(json);
    // A new array, not a push: after a start the view is the shared NOTHING_SHOWN, and a push
    // would carry gifts over into the next start.
    host.show({ gifts: [...host.view.gifts, gift] });
    countForGoal(host, gift);
  }

  async function getConfig(key: string) {
    const value = host.configuration[key];
    // Strings go out as they are and other values as JSON, so 'true' stays true without added
    // quotes. A key that isn't configured yields the text "null", because
    // JSON.stringify(undefined) would give no string at all.
    return typeof value === 'string' ? value : JSON.stringify(value ?? null);
  }

  /** Android names the product, iOS hands over the whole pack. */
  async function purchase(product: string | { appleStoreProductId?: string }, orderId = 'order') {
    const purchaseToken = `simulated-purchase-${orderId}`;
    const { purchase: outcome } = host;
    // With 'billing_error', for example, the promise rejects with that code, and only Android adds
    // the order and its token. 'PENDING' and 'FAILURE' do not reject: they resolve below with that
    // status.
    if (!STORE_STATUSES.has(outcome)) {
      const userInfo = isAndroid ? { orderId, purchaseToken } : undefined;
      throw Object.assign(new Error(outcome), { code: outcome, userInfo });
    }
    const productId = typeof product === 'string' ? product : product.appleStoreProductId;
    // Awaited, so that the request to the servers has ended before the module gets the token and
    // can ask about it. Other statuses send the servers nothing.
    if (outcome === 'SUCCESS') await settlePurchase({ user: host.user, productId, orderId });
    return JSON.stringify({ orderId, purchaseToken, productId, status: outcome });
  }

  async function payInApp(url: string, packageName: string) {
    const fail = (code: string) => Promise.reject(Object.assign(new Error(code), { code }));
    // Checked before the visit, so a package that isn't installed rejects without the user leaving
    // the app.
    if (!paymentPackages(host).includes(packageName)) return fail('NO_ACTIVITY_FOUND');
    return (await visitApp(host, url)) ? 'Status=SUCCESS' : fail('USER_CANCELLED');
  }

  const modules: Record<string, HostModule> = {
    Toast: {
      SHORT: 0,
      LONG: 1,
      show: (text: string, duration: number) =>
        host.show({ toast: { text, isLong: duration === 1 } }),
    },
    Launcher: {
      ...quiet('eventListenerRegistered'),
      launch: showPage,
      closeScreen: () => host.show({ isModuleOpen: false }),
      // The launched page stays visible over a closed module, because host.show merges each change
      // and the second one leaves isModuleOpen alone.
      closeAndLaunch: (json: string) => {
        host.show({ isModuleOpen: false });
        showPage(json);
      },
    },
    Auth: {
      getUserInfo: async () => JSON.stringify(hostUserRecord(host.user, host.platform, host.older)),
      launchLogin: () => host.show({ page: { kind: 'login' } }),
      launchLoginV2: (referrer: string) => host.show({ page: { kind: 'login', referrer } }),
    },
    InAppBilling: {
      ...quiet('closePaymentFlow', 'queryPurchases'),
      startPurchaseFlow: purchase,
      startPurchaseFlowV2: purchase,
    },
    Config: {
      ...quiet('updateCodePushVersion'),
      getConfig,
      ...(!isAndroid && { getConfigV2: async (key: string) => host.configuration[key] ?? null }),
    },
    LiveStream: {
      ...quiet(
        'updateReminder',
        'updateReminderWithScheduleId',
        'updateSelectedTopics',
        'updateScheduleEventStatus',
        'onFreeCheersClaimed',
        'setConversationalCardHeight',
        'setRNViewHeight',
        'onRNFullScreenToggle',
        'updateCodePushVersion',
        'paymentCallback',
        'onLiveSpotPaymentResult',
        'updateSelectedParticipantGifting',
        'reportComment',
        'blockUser',
        'mentionUser',
        'updateApp',
        'refreshQuickGiftTray',
        'setLivestreamTournamentId',
        'copyToClipboard',
        'trackEvent',
        'trackTimeSpent',
      ),
      sendGift: showGift,
      setToPortraitMode: (callback: () => void) => {
        host.show({ isLandscape: false });
        callback();
      },
      ...memberCalls(host),
      ...goalCalls(host),
      getScheduleEventsStatus: async (json: string) => {
        const { scheduleIds } = JSON.parse(json) as { scheduleIds: string[] };
        // Each id asked about gets the same status: ['a', 'b'] with 'Success' gives
        // {"a":"Success","b":"Success"}.
        return JSON.stringify(Object.fromEntries(scheduleIds.map((id) => [id, host.teaserUpload])));
      },
      getLiveStreamAnalyticsInfo: async () => JSON.stringify({ livestreamId: 'simulated-live' }),
      [host.feedEntry]: feedEntries(host)[host.feedEntry],
    },
    VirtualGifting: { vgSendGiftCallback: showGift },
    Analytics: quiet('trackEvent', 'logFirebaseEventWithParams'),
    ...cameraModules(),
    ZubiSpotPayment: {
      ...quiet('paymentCallback'),
      openCouponSelectionScreen: (postIds: string) => openPage('coupons', { postIds }),
      openProfileScreen: (userId: string) => openPage('profile', { userId }),
      openChatScreen: (userId: string) => openPage('chat', { userId }),
      openPostInsightsScreen: (postId: string) => openPage('post insights', { postId }),
    },
    // The half of react-native-blob-util that has the system download a file.
    ReactNativeBlobUtil: {
      ...quiet('addListener', 'removeListeners', 'fetchBlobForm'),
      getConstants: () => ({ DownloadDir: '/downloads' }),
      fetchBlob: async (...args: unknown[]) => {
        // The library passes its arguments by position: the url is the fourth, and the callback is
        // the last.
        const [, , , url] = args;
        const onEnd = args.at(-1) as (error: string | null, kind?: string) => void;
        // Puts the callback off until fetchBlob has returned its promise, as a native call would
        // never answer within the call itself.
        await null;
        if (host.canDownload) onEnd(null, 'path');
        else onEnd(`Download manager failed to download from ${url}`);
      },
    },
    Intent: isAndroid
      ? {
          launchIntentForResult: payInApp,
          getListOfPackages: async () => paymentPackages(host),
        }
      : {},
  };

  const offered = Object.entries(modules).map(([name, module]) => {
    // On an older host Toast.show stays, while Auth.launchLoginV2 goes. A method added above is
    // absent there unless OLDEST_HOST names it as "Module.method".
    const methods = Object.entries(module).filter(
      ([method]) => !host.older || OLDEST_HOST.has(`${name}.${method}`),
    );
    const logged = methods.map(([method, value]) => [
      method,
      typeof value === 'function'
        ? (...args: unknown[]) => {
            // Recorded before the method runs, so a call that throws or rejects is in the log too.
            // The method is then called without its module as `this`, so it has to work through
            // closures.
            host.record({ name: `${name}.${method}`, args });
            return value(...args);
          }
        : value,
    ]);
    // A module without methods, such as Intent on iOS, becomes undefined but keeps its key.
    // SimulatedHost.start copies this result over the former modules with Object.assign, so a key
    // left out would let the module of the previous start live on.
    return [name, logged.length ? Object.fromEntries(logged) : undefined];
  });
  // The entries added here skip the wrapping above, so calls to the emitters' two methods leave no
  // trace in the log.
  return {
    ...Object.fromEntries(offered),
    RNSound: host.older ? undefined : soundModule(host),
    // The toolkit's own emitter needs these two methods of a module that sends events.
    ReactNativeEventEmitter: quiet('addListener', 'removeListeners'),
    ReactNativeEventEmitter2: quiet('addListener', 'removeListeners'),
  };
}
