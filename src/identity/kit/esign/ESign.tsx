import type { KitServices } from '../KitServices';

export type ESignProps = Pick<
  KitServices,
  'useBackHandler' | 'RoutesList' | 'ErrorHandler' | 'CashoutService'
>;

export function ESign(_services: ESignProps) {
  return null;
}
