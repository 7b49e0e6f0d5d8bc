import type { KitServices } from '../KitServices';

export type FaceVerificationProps = Pick<
  KitServices,
  'useBackHandler' | 'RoutesList' | 'WalletEventsTracking' | 'ErrorHandler' | 'CashoutService'
>;

export function FaceVerification(_services: FaceVerificationProps) {
  return null;
}
