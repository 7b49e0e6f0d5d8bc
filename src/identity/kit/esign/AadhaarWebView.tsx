import type { KitServices } from '../KitServices';

export type AadhaarWebViewProps = Pick<
  KitServices,
  'useBackHandler' | 'ErrorHandler' | 'CashoutService' | 'source'
>;

export function AadhaarWebView(_services: AadhaarWebViewProps) {
  return null;
}
