/*
 * Fetches the welcome pack and the welcome back offer, and keeps the latest result of both in the
 * store. One shared routine serves the two: it asks for the products, then for the payment
 * methods, and joins both answers into a single offer. The result goes into the store and back to
 * the caller, while a failure is reported and then thrown again.
 */
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { offeredMethods } from '../../recharge/paymentMethods';
import type { WelcomeOffer } from '../../recharge/types';
import { VgService } from './service';
import type { Slice } from './slice';

/** The packs for new and for returning users, as last offered. */
export interface WelcomeOfferSlice {
  welcomePack: WelcomeOffer | null;
  welcomeBack: WelcomeOffer | null;

  /** Null when the user is offered none. */
  fetchWelcomePack: (referrer?: string) => Promise<WelcomeOffer | null>;
  fetchWelcomeBack: (referrer?: string) => Promise<WelcomeOffer | null>;
}

/**
 * The keys double as names of the state fields that receive the offers. With `as const` the
 * `answer` values stay literal types, so they can index the server's data.
 */
const OFFERS = {
  welcomePack: {
    offer: 'WELCOME_PACK',
    answer: 'welcomePackResponse',
    failure: 'Error fetching Welcome Pack',
  },
  welcomeBack: {
    offer: 'WELCOME_BACK',
    answer: 'welcomeBackResponse',
    failure: 'Error fetching Welcome Back',
  },
} as const;

export const welcomeOfferSlice: Slice<WelcomeOfferSlice> = (set) => {
  const fetchInto = (field: keyof typeof OFFERS) => async (referrer?: string) => {
    const { offer, answer, failure } = OFFERS[field];
    try {
      const { data } = await VgService.getRechargeListData({ offer, referrer });
      // Both answers must be in before anything is stored, so a failure of either call leaves the
      // previous offer as it was.
      const { data: payment } = await VgService.getPaymentsMethodsData();
      const response = data[answer];
      const welcomeOffer = response
        ? {
            ...response,
            isGIAPEnabled: payment.isGIAPEnabled,
            creditAmount: data.products?.[0]?.creditAmount ?? 0,
            availablePaymentOptions: payment.isRechargeBlocked
              ? payment
              : offeredMethods(payment).map(({ gatewayCode }) => gatewayCode),
          }
        : null;
      // Null is stored as well, which removes an offer that the user no longer has.
      set({ [field]: welcomeOffer });
      return welcomeOffer;
    } catch (error) {
      ErrorHandler.reportStringError(failure, error);
      // Callers have to handle the rejection; null would tell them that there is no offer.
      throw error;
    }
  };

  return {
    welcomePack: null,
    welcomeBack: null,
    fetchWelcomePack: fetchInto('welcomePack'),
    fetchWelcomeBack: fetchInto('welcomeBack'),
  };
};
