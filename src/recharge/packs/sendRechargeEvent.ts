/*
 * Builds the analytics event for a picked pack and sends it one of two ways. The pack gives price,
 * coins and benefit; the caller's `PickContext` gives the rest, such as balance, referrer and
 * room.
 */
import { EventModule } from '../../app/analytics/EventModule';
import type { useLivestreamData } from '../../app/hooks/useLivestreamData';
import type { RechargeOption } from '../../app/rechargeOption';
import { atGateway, bannerField, benefitOf, bonusFields, roomFields } from '../eventFields';
import type { RechargeGamificationConfig } from '../types';

const PACK_PICKED = 783;

type Room = ReturnType<typeof useLivestreamData>;

export interface PickContext extends Pick<Room, 'livestreamId' | 'iosEventData'> {
  /** From the wallet's usual page, with two packs in a row. */
  fromWallet: boolean;
  cheersBalance: number;
  requiredBalance: number;
  referrer: string;
  flashSale: boolean;
  /** Nobody tapped the pack. */
  automaticSelection: boolean;
  gamificationRechargeConfigData: RechargeGamificationConfig | null;
}

/** A pack was picked. */
export function sendRechargeEvent(pack: RechargeOption, context: PickContext) {
  const { gamificationRechargeConfigData: config } = context;
  const { amount, type } = benefitOf(pack);
  // The spread fields come last, so a key they share with the ones above would replace it. An
  // empty list of gateway offers leaves the type as it is.
  const event = {
    eventId: PACK_PICKED,
    required_balance: context.requiredBalance,
    inr_value: pack.amount,
    cheers_value: pack.virtualAmount,
    cheers_balance: context.cheersBalance,
    bonus_or_discount: amount,
    discount_type: pack.paymentGatewayOffer?.length ? atGateway(type) : type,
    referrer_component: context.referrer,
    flash_sale: context.flashSale,
    livestreamId: context.livestreamId,
    automaticSelection: context.automaticSelection,
    ...bonusFields(config),
    ...bannerField(config),
    ...roomFields(context),
  };
  // What isn't from the wallet's usual page goes the livestream way, even if no livestream is
  // known.
  if (context.fromWallet) EventModule.trackEvent(event);
  else EventModule.trackLivestreamEvents(event);
}
