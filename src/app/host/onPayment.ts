import { DeviceEventEmitter } from 'react-native';
import { PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT } from './hostEvents';

/** Hears each time that something was paid, whoever has asked about it. */
export function onPayment(listener: () => void): () => void {
  const payments = DeviceEventEmitter.addListener(PAYMENT_ACKNOWLEDGE_SUCCESS_EVENT, listener);
  return () => payments.remove();
}
