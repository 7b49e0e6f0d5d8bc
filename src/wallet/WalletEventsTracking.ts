import { EventModule } from '../app/analytics/EventModule';
import { useVgStore } from '../gifting/store';

export const WalletEventsTracking = {
  /** A photo for the identity check could not be uploaded. */
  walletKycVerificationActionEvent(action: string, userRole: 'user' | 'guardian') {
    EventModule.trackEventWithBalances({
      eventId: 800,
      action,
      user_role: userRole,
      verification_status: 'failure',
      failure_reason: 'image_not_uploaded',
      total_mints_earned: useVgStore.getState().totalOutflowEarned,
    });
  },
};
