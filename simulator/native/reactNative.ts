// What the module finds under the name "react-native" in the browser: the toolkit's web edition,
// and in place of what that lacks, the phone's own.
import { DeviceEventEmitter } from 'react-native-web';
import { host } from '../host/host';
import './errorUtils';

export * from 'react-native-web';
export { Alert } from './alert';
export { AppState } from './appState';
export { BackHandler } from './backHandler';
export { Dimensions, Platform } from './device';
export { unstable_createElement } from './drawings';
export { findNodeHandle, requireNativeComponent, UIManager } from './hostViews';
export { Keyboard, KeyboardAvoidingView } from './keyboard';
export { Linking } from './linking';
export { Modal } from './Modal';
export { Pressable } from './Pressable';
export { PermissionsAndroid } from './permissions';
export {
  Animated,
  FlatList,
  RefreshControl,
  ScrollView,
  SectionList,
  VirtualizedList,
} from './scrolling';
export { Share } from './share';
export { Text } from './Text';
export { Vibration } from './vibration';

host.deliver = (channel, event) => {
  // The log shows it among the calls, and so what it led to.
  const { eventAction, eventParams } = JSON.parse(event);
  host.record({ name: `→ ${eventAction}`, args: eventParams ? [eventParams] : [] });
  DeviceEventEmitter.emit(channel, event);
};

export const NativeModules = host.modules;
export const TurboModuleRegistry = {
  get: (name: string) => host.modules[name] ?? null,
  getEnforcing: (name: string) => host.modules[name],
};
