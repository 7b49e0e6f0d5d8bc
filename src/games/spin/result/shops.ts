import { isAndroid } from '../../../app/constants';
import type { RechargeOption } from '../../../app/rechargeOption';
import { RoutesList } from '../../../app/router/paths';
import { screenPath } from '../../../app/router/screenPath';
import { PaymentScreenMode } from '../../../recharge/enums';
import type { WonPack } from '../types';

/** Where coins are sold. */
interface Shop {
  mode: PaymentScreenMode;
  payment: string;
  recharge: string;
  /** The recharge page lies below the wheel. */
  isBelow?: boolean;
}

const shops: Record<string, Shop | undefined> = {
  [RoutesList.FULLSCREEN_WALLET_SPINWHEEL]: {
    mode: PaymentScreenMode.WALLET,
    payment: RoutesList.FULLSCREEN_WALLET_PAYMENT,
    recharge: screenPath(RoutesList.FULLSCREEN_WALLET_CHEERS),
  },
  [RoutesList.FULLSCREEN_WALLET_CHEERS_SPINWHEEL]: {
    mode: PaymentScreenMode.WALLET,
    payment: RoutesList.FULLSCREEN_WALLET_CHEERS_PAYMENT_SELECTION,
    recharge: screenPath(RoutesList.FULLSCREEN_WALLET_CHEERS),
    isBelow: true,
  },
};

/** The wheel has a path of its own in a live room, or that of the game centre. */
const inLiveRoom: Shop = {
  mode: PaymentScreenMode.VG,
  payment: RoutesList.BOTTOMSHEET_PAYMENT,
  recharge: screenPath(RoutesList.BOTTOMSHEET_RECHARGE_LIST),
};

/** The shop for a wheel that is shown under this path. */
export const shopAt = (pathname: string) => shops[pathname] ?? inLiveRoom;

/** The won pack, as the payment sheet knows packs. */
export function toRechargeOption(pack: WonPack): RechargeOption {
  const { inFlowCurrency, discountedAmount, gPayProductId, rzPayProductId, appleStoreId } = pack;
  return {
    optionId: (isAndroid ? gPayProductId : appleStoreId) ?? '',
    virtualAmount: inFlowCurrency,
    amount: discountedAmount,
    googlePlayProductId: gPayProductId,
    razorPayProductId: rzPayProductId,
    appleStoreProductId: appleStoreId,
    paymentGatewayOffer: [],
    razorPayCstmProductId: rzPayProductId,
  };
}
