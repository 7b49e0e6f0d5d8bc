import type { KitServices } from '../KitServices';

export type KYCVerificationProps = Pick<
  KitServices,
  'useBackHandler' | 'CashoutService' | 'RoutesList' | 'WalletEventsTracking' | 'ErrorHandler'
>;

export function KYCVerification(_services: KYCVerificationProps) {
  return null;
}
