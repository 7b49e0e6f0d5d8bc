import { EventModule } from '../app/analytics/EventModule';
import { useVgStore } from '../gifting/data/store';

type Redemption = 'success' | 'failure';
interface Balances {
  cheers_balance: number;
  mints_balance: number | null;
}

const totalEarned = () => ({ total_mints_earned: useVgStore.getState().totalOutflowEarned });

/** The whole analytics vocabulary of the wallet, of cashing out and of the identity checks. */
export const WalletEventsTracking = {
  /** Without balances, those of the store go along. */
  walletOpenEvent(
    redeemable: unknown,
    referrer: string,
    kyc_status: string | null,
    current_screen: string,
    balances?: Balances,
  ) {
    EventModule.trackEventWithBalances({
      eventId: 787,
      sale_banner_active: 0,
      referrer_component: referrer,
      kyc_status,
      redeemable,
      current_screen,
      ...balances,
    });
  },

  walletKycInitiateEvent(kyc_status: string, referrer_component: 'redeem_cta' | 'kyc_cta') {
    EventModule.trackEventWithBalances({
      eventId: 799,
      sale_banner_active: 0,
      referrer_component,
      kyc_status,
      ...totalEarned(),
    });
  },

  /** A photo for the identity check could not be uploaded. */
  walletKycVerificationActionEvent(action: string, userRole: 'user' | 'guardian') {
    EventModule.trackEventWithBalances({
      eventId: 800,
      action,
      user_role: userRole,
      verification_status: 'failure',
      failure_reason: 'image_not_uploaded',
      ...totalEarned(),
    });
  },

  /** A new bank account, or a payout. */
  walletRedeemEvent(
    referrer_component: string,
    mints_redeemed: number,
    redeem_status: Redemption,
    failure_reason: string,
  ) {
    EventModule.trackEventWithBalances({
      eventId: 801,
      referrer_component,
      mints_redeemed,
      redeem_status,
      failure_reason,
      ...totalEarned(),
    });
  },

  trackFAQTransactionHistoryEvent(action: string, referrer: string, current_screen: string) {
    EventModule.trackEventWithBalances({
      eventId: 802,
      action,
      referrer_component: referrer,
      current_screen,
    });
  },

  /** "Redeem" was pressed where nothing can be redeemed. */
  trackWalletRedeemOptions(kyc_status: string | null) {
    EventModule.trackEventWithBalances({
      eventId: 791,
      kyc_status,
      referrer_component: 'redeem_cta',
    });
  },

  downloadInvoiceEvent(referrer: string, invoice_id?: string, order_id?: string) {
    EventModule.trackEventWithBalances({
      eventId: 568504322,
      invoice_id,
      order_id,
      referrer_component: referrer,
    });
  },

  unlinkWalletEvent(referrer: string, status: string) {
    EventModule.trackEventWithBalances({
      eventId: 640005658,
      status,
      referrerComponent: referrer,
    });
  },
};

interface SpotTransactionEvent {
  action: 'download_invoice' | 'page_open';
  id?: string;
  referrer: string;
}

/** From the payment histories of other features, which show the wallet's rows. */
export function trackSpotTransactionEvent({ action, id, referrer }: SpotTransactionEvent) {
  EventModule.trackEvent({
    eventId: 1642548645,
    entrySrc: referrer,
    screenType: 'spot_transaction_history',
    action,
    spotId: id,
  });
}
