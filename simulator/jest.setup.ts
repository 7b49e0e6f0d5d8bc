import { host } from './host/host';

// Unit tests run inside the simulated host, on iOS unless a test starts it otherwise.
host.start({ platform: 'ios' });

jest.mock('react-native/Libraries/BatchedBridge/NativeModules', () => {
  const current = require('./host/host').host;
  const toolkit = jest.requireActual('@react-native/jest-preset/jest/mocks/NativeModules').default;
  current.deliver = (channel: string, event: string) =>
    require('react-native').DeviceEventEmitter.emit(channel, event);
  return { __esModule: true, default: Object.assign(current.modules, toolkit) };
});

jest.mock('react-native/Libraries/Utilities/BackHandler', () => ({
  __esModule: true,
  default: jest.requireActual('./native/backHandler').BackHandler,
}));

// The rest stands in for packages whose other half is native code.

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest'),
);

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

jest.mock('react-native-keychain', () => {
  const kept = new Map<string, { username: string; password: string }>();
  return {
    ACCESSIBLE: {},
    setGenericPassword: async (username: string, password: string, options = { service: '' }) => {
      kept.set(options.service, { username, password });
      return options;
    },
    getGenericPassword: async (options = { service: '' }) => kept.get(options.service) ?? false,
    resetGenericPassword: async (options = { service: '' }) => kept.delete(options.service),
    getAllGenericPasswordServices: async () => [...kept.keys()],
  };
});

jest.mock('@d11/react-native-fast-image', () => {
  const { createElement } = require('react');
  const { Image } = require('react-native');
  const FastImage = (props: object) => createElement(Image, props);
  return {
    __esModule: true,
    default: Object.assign(FastImage, {
      resizeMode: { contain: 'contain', cover: 'cover', stretch: 'stretch', center: 'center' },
      priority: { low: 'low', normal: 'normal', high: 'high' },
      cacheControl: { immutable: 'immutable', web: 'web', cacheOnly: 'cacheOnly' },
      preload: jest.fn(),
    }),
  };
});

jest.mock('react-native-webview', () => {
  const { createElement } = require('react');
  const { View } = require('react-native');
  const WebView = (props: object) => createElement(View, props);
  return { __esModule: true, default: WebView, WebView };
});

// The running script came with the host app, and no newer one waits.
jest.mock('@revopush/react-native-code-push', () => {
  const codePush = () => (component: unknown) => component;
  return Object.assign(codePush, {
    CheckFrequency: { ON_APP_START: 0, ON_APP_RESUME: 1, MANUAL: 2 },
    InstallMode: { IMMEDIATE: 0, ON_NEXT_RESTART: 1, ON_NEXT_RESUME: 2, ON_NEXT_SUSPEND: 3 },
    SyncStatus: {
      UP_TO_DATE: 0,
      UPDATE_INSTALLED: 1,
      UPDATE_IGNORED: 2,
      UNKNOWN_ERROR: 3,
      SYNC_IN_PROGRESS: 4,
      CHECKING_FOR_UPDATE: 5,
      AWAITING_USER_ACTION: 6,
      DOWNLOADING_PACKAGE: 7,
      INSTALLING_UPDATE: 8,
    },
    UpdateState: { RUNNING: 0, PENDING: 1, LATEST: 2 },
    checkForUpdate: jest.fn(async () => null),
    getUpdateMetadata: jest.fn(async () => null),
    notifyAppReady: jest.fn(async () => {}),
    sync: jest.fn(async () => 0),
  });
});
