/*
 * Prepares the world of a unit test: it starts the host, then puts simulated modules in the place
 * of those that need a phone. Native modules and the back button lead to the simulator's own code,
 * the keychain lives in memory, and pictures and web views become plain elements. Jest lifts the
 * mock calls above the imports, so each factory loads what it needs by itself.
 */
import { host } from './host/host';

// Unit tests run inside the simulated host, on iOS unless a test starts it otherwise.
host.start({ platform: 'ios' });

jest.mock('react-native/Libraries/BatchedBridge/NativeModules', () => {
  // Required here because the factory can run before the import above has been carried out.
  const current = require('./host/host').host;
  const toolkit = jest.requireActual('@react-native/jest-preset/jest/mocks/NativeModules').default;
  // The emitter is looked up at each delivery, not while the native modules are still being put
  // together.
  current.deliver = (channel: string, event: string) =>
    require('react-native').DeviceEventEmitter.emit(channel, event);
  // This adds to the host's own modules object instead of copying it. Where both have a module of
  // the same name, the toolkit's wins.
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
  // One entry for each service: setting a service again replaces its entry.
  const kept = new Map<string, { username: string; password: string }>();
  return {
    ACCESSIBLE: {},
    setGenericPassword: async (username: string, password: string, options = { service: '' }) => {
      kept.set(options.service, { username, password });
      return options;
    },
    // An unknown service gives false, not null or an error.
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

jest.mock('@revopush/react-native-code-push', () => jest.requireActual('./native/codePush'));
