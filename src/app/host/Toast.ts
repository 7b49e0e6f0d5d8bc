import { NativeModules } from 'react-native';

interface HostToast {
  SHORT: number;
  LONG: number;
  show(message: string, duration: number): void;
}

/** The host's own toasts, which look the same over its screens and ours. */
export const Toast = NativeModules.Toast as HostToast;
