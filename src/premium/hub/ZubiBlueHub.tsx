import type { PlanType } from '../constants';
import type { SubscriptionData } from '../types';

interface ZubiBlueHubProps {
  hub: SubscriptionData['zubiBlueHub'];
  /** The user is at the document's photo. */
  showIdCollection: boolean;
  showMenu: boolean;
  onMenuClick: (menu: { show: boolean }) => void;
  planType: PlanType;
}

/** The menu of the premium screen. */
export function ZubiBlueHub(_: ZubiBlueHubProps) {
  return null;
}
