// biome-ignore lint/suspicious/noReactNativeDeepImports: the package itself doesn't tell its version
import { version } from 'react-native/package.json';
import { Dimensions as WebDimensions } from 'react-native-web';
import { host } from '../host/host';

const [major, minor, patch] = version.split('.').map(Number);
const models = {
  android: { Version: 34, constants: { Manufacturer: host.maker, Model: 'Phone', Release: '14' } },
  ios: { Version: '17.5', constants: { systemName: 'iOS' } },
};

// The host has been started for its platform before anything reads this.
export const Platform = {
  OS: host.platform,
  Version: models[host.platform].Version,
  isPad: false,
  isTV: false,
  isTesting: false,
  constants: {
    ...models[host.platform].constants,
    reactNativeVersion: { major, minor, patch },
  },
  select: <Value>(choice: Partial<Record<'android' | 'ios' | 'native' | 'default', Value>>) =>
    host.platform in choice ? choice[host.platform] : (choice.native ?? choice.default),
};

type Sizes = ReturnType<typeof readSizes>;

/** The browser calls the desktop's whole screen "screen"; here it ends where the phone ends. */
function readSizes() {
  const window = WebDimensions.get('window');
  return { window, screen: window };
}

export const Dimensions = {
  get: (kind: keyof Sizes) => readSizes()[kind],
  set: () => {},
  addEventListener: (type: 'change', listener: (sizes: Sizes) => void) =>
    WebDimensions.addEventListener(type, () => listener(readSizes())),
};
