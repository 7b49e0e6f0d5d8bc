/*
 * Gathers the openings of all features into named groups and turns a chosen one into what the host
 * passes to the module. The groups for gifts, recharge, offers and payment are written out here,
 * built from shared paths and from toPay, which fills in a complete recharge option; the other
 * features bring a record of their own. findOpening takes a name or a path and gives an Opening,
 * and screenRequest reduces that to path, route state and component data. The remaining fields,
 * such as servers and phone, are not part of the request and have to be applied separately.
 */
import type { ComponentData, PaymentData } from '../../src/app/componentData';
import type { RechargeOption } from '../../src/app/rechargeOption';
import { picture } from '../api/gifts';
import { exploreOpenings } from './exploreOpenings';
import { familyOpenings } from './familyOpenings';
import { gameOpenings } from './gameOpenings';
import { inLiveRoom, onShortVideo } from './hostScreens';
import { itemOpenings } from './itemOpenings';
import { leaderboardOpenings } from './leaderboardOpenings';
import { leagueOpenings } from './leagueOpenings';
import { levelOpenings } from './levelOpenings';
import type { Opening, Openings } from './opening';
import { premiumOpenings } from './premiumOpenings';
import { scheduleOpenings } from './scheduleOpenings';
import { sheetOpenings } from './sheetOpenings';
import { spotOpenings } from './spotOpenings';
import { tutorialOpenings } from './tutorialOpenings';
import { walletOpenings } from './walletOpenings';

/**
 * Gift tray entries share this path and vary the phone, the servers, the events or the component
 * data. Only the short video one has another path.
 */
const tray = '/virtual-gifting/send';

/**
 * Entries append a query or '/coins-1100' to it, so it has to stay free of both a query and a
 * closing slash. Unlike the gift tray, the short video entry keeps this path and is told apart by
 * its route state.
 */
const recharge = '/virtual-gifting/recharge';
/**
 * Switches the flash sale off where an entry is about something else; 'Recharge sheet, sale' shows
 * it simply by leaving this out. It fills the whole coinShop record, so spreading it next to
 * another coinShop setting would lose one of the two, while it combines well with variants.
 */
const noSale = { coinShop: { hasFlashSale: false } };
/**
 * Spread first in each wallet entry, which then adds its servers or phone. The object is shared by
 * all of them, so change a copy and never the object itself.
 */
const fromWallet: Opening = {
  path: '/wallet/cheers/recharge?referrer=wallet',
  place: 'home',
  componentData: { referer: 'profile' },
};

/**
 * Already carries its query, so anything more has to be joined with an ampersand.
 */
const welcomePack = '/virtual-gifting/welcome-pack?referrer=Quick Gifts Offer Banner';
/**
 * Opened in two ways: from the profile on the home screen, and with the defaults of the live room.
 */
const agencies = '/offline-recharge-agencies';

/**
 * Payment entries share this path. What is bought comes in paymentData through toPay, and how it
 * may be paid comes in routeState. toPay({}) asks 499 for 500 coins; the entry with an offer of 10
 * sets finalAmount to 449, which is 499 less a tenth, rounded.
 */
const payment = '/virtual-gifting/payment';
/**
 * Spread into a route state next to one more field, such as mode or sourceScreen. Entries that
 * need a single way to pay, or none, write paymentOptions out instead.
 */
const eitherWay = { paymentOptions: ['RZPCT', 'GPLAY'] };

/** What the host, or the premium page, wants to be paid. */
const toPay = (rechargeOption: Partial<RechargeOption>, more?: PaymentData): ComponentData => ({
  ...inLiveRoom,
  paymentData: {
    rechargeOption: {
      optionId: 'coins-500',
      virtualAmount: 500,
      amount: 499,
      googlePlayProductId: 'coins-500.gplay',
      appleStoreProductId: 'coins-500.appst',
      razorPayProductId: 'coins-500.rzpay',
      razorPayCstmProductId: 'coins-500.rzpct',
      ...rechargeOption,
    },
    ...more,
  },
});

/** What brings no coins. */
const promotion = (amount: number): Partial<RechargeOption> => ({
  optionId: 'spot',
  virtualAmount: 0,
  amount,
  googlePlayProductId: 'spot.gplay',
  appleStoreProductId: 'spot.appst',
  razorPayProductId: 'spot.rzpay',
  razorPayCstmProductId: 'spot.rzpct',
});

/**
 * Groups by title, then openings by name. findOpening searches by name alone, so a name has to be
 * unique across all the groups: of two equal ones, the group listed first wins. Spreads are
 * shallow, which is why 'Gift tray, free cheers' spreads liveStreamData again inside the live
 * room; setting just freeCheersEnabled would drop its other fields. toPay merges the option field
 * by field: promotion replaces each of its defaults, while the subscription changes only the two
 * amounts and keeps the ids of coins-500.
 */
export const openings: Record<string, Openings> = {
  Gifts: {
    'Gift tray': { path: tray },
    'Gift tray, streamer': { path: tray, phone: { user: 'ravi' } },
    'Gift tray, co-hosts': {
      path: tray,
      events: {
        COHOST_GIFTING_DATA: {
          cohostGiftingEnabled: true,
          selectedParticipant: '1002',
          participants: [
            { memberId: '1002', profileThumb: picture('man') },
            { memberId: 'g1', profileThumb: picture('avatar-meera') },
            { memberId: 'g4', profileThumb: picture('avatar-kabir') },
          ],
        },
      },
    },
    'Gift tray, logged out': { path: tray, phone: { user: 'nobody' } },
    'Gift tray, free cheers': {
      path: tray,
      componentData: {
        ...inLiveRoom,
        liveStreamData: { ...inLiveRoom.liveStreamData, freeCheersEnabled: true },
      },
    },
    'Gift tray, landscape': { path: tray, isLandscape: true },
    'Gift tray, older host': { path: tray, phone: { older: 'yes' } },
    'Gift tray, quantity from a list': {
      path: tray,
      servers: { giftTray: { pickerMethod: 'DROP_DOWN' } },
    },
    'Gift tray, quantity by holding': {
      path: tray,
      servers: { giftTray: { pickerMethod: 'LONG_PRESS' } },
    },
    'Gift tray, short video': {
      path: '/feed-virtual-gifting/send',
      componentData: onShortVideo,
      place: 'short video',
    },
    'Received gifts': { path: '/virtual-gifting/received-gifts', phone: { user: 'ravi' } },
    'Free cheers won': { path: '/virtual-gifting/reward', routeState: { freeCheersAmount: 50 } },
  },
  Recharge: {
    'Recharge sheet': { path: recharge, servers: noSale },
    'Recharge sheet, sale': { path: recharge },
    'Recharge sheet, sale that ends': { path: recharge, servers: { coinShop: { saleLasts: 6 } } },
    'Recharge sheet, short video': {
      path: recharge,
      routeState: { isFeedVg: true, referrerSource: 'video_feed' },
      componentData: onShortVideo,
      place: 'short video',
      servers: noSale,
    },
    'Recharge sheet, coins for the host': {
      path: recharge,
      componentData: { ...inLiveRoom, paymentData: { requiredAmount: 2000 } },
    },
    'Recharge sheet, gift too dear': {
      path: `${recharge}?referrer=insufficient_balance_livestream`,
      routeState: {
        giftData: { giftId: 'castle', giftName: 'Castle', inFlowCurrency: 4999 },
        count: 1,
      },
    },
    'Recharge sheet, blocked': {
      path: recharge,
      servers: { coinShop: { isRechargeBlocked: true } },
    },
    'Recharge sheet, logged out': { path: recharge, phone: { user: 'nobody' } },
    'Recharge sheet, button in each row': {
      path: recharge,
      servers: { coinShop: { viewMeta: { newColorThemes: true, listViewWithButton: true } } },
    },
    'Recharge sheet, classic look': {
      path: recharge,
      servers: { coinShop: { viewMeta: {}, hasPromotion: true } },
    },
    'Recharge sheet, iPhone': { path: recharge, phone: { platform: 'ios' } },
    'Recharge sheet, back asks to stay': {
      path: `${recharge}/coins-1100`,
      servers: { variants: { zubi_live_recharge_popup_v1: 'variant-2' }, ...noSale },
    },
    'Wallet recharge': { ...fromWallet, servers: noSale },
    'Wallet recharge, one column': {
      ...fromWallet,
      servers: { coinShop: { viewMeta: { newColorThemes: true, listViewWalletRecharge: true } } },
    },
    'Wallet recharge, promotion': { ...fromWallet, servers: { coinShop: { hasPromotion: true } } },
    'Wallet recharge, iPhone': { ...fromWallet, phone: { platform: 'ios' } },
  },
  Offers: {
    'Welcome pack': { path: welcomePack },
    'Welcome pack, not eligible': {
      path: welcomePack,
      servers: { welcomeDesk: { isEligible: false } },
    },
    'Welcome pack, none': { path: welcomePack, servers: { welcomeDesk: { hasOffers: false } } },
    'Welcome pack, blocked': {
      path: welcomePack,
      servers: { coinShop: { isRechargeBlocked: true } },
    },
    'Welcome pack, logged out': { path: welcomePack, phone: { user: 'nobody' } },
    'Welcome back': { path: '/welcome-back' },
    'Welcome back, logged out': { path: '/welcome-back', phone: { user: 'nobody' } },
    'Recharge blocked': {
      path: '/wallet/payment/blocked-payment',
      routeState: {
        blockedRechargeData: {
          rechargeBlockedMessage: 'You have bought as many coins as you can this month',
        },
      },
      place: 'home',
    },
    'Coin pack locked': {
      path: '/recharge-blocked-screen',
      routeState: { title: 'Not yet', text: 'This pack opens at level 10' },
    },
    'Recharge agencies': { path: agencies, place: 'home', componentData: { referer: 'profile' } },
    'Recharge agencies, live room': { path: agencies },
  },
  Payment: {
    'Payment, ways to pay': {
      path: payment,
      routeState: eitherWay,
      componentData: toPay({
        discountOffer: { offer: 10, finalAmount: 449 },
        paymentGatewayOffer: [
          {
            gatewayName: 'RZPCT',
            offerTitle: '50 more with UPI',
            extraVirtualAmountOffer: { extraVirtualAmount: 50 },
          },
        ],
      }),
    },
    'Payment, checkout page': {
      path: payment,
      routeState: { paymentOptions: ['RZPCT'] },
      componentData: toPay({}),
    },
    'Payment, standard page': {
      path: payment,
      routeState: { paymentOptions: ['RZPAY'] },
      componentData: toPay({}),
    },
    'Payment, app store': {
      path: payment,
      routeState: { paymentOptions: ['APPST'] },
      componentData: toPay({}),
      phone: { platform: 'ios' },
    },
    'Payment, store choice': {
      path: payment,
      routeState: { ...eitherWay, isGIAPEnabled: true },
      componentData: toPay({}),
    },
    'Payment, welcome pack': {
      path: payment,
      routeState: { ...eitherWay, sourceScreen: 'WELCOME_PACK' },
      componentData: toPay({ optionId: 'welcome-pack', virtualAmount: 100, amount: 29 }),
    },
    'Payment, no way to pay': {
      path: payment,
      routeState: { paymentOptions: [] },
      componentData: toPay({}),
    },
    'Payment, coins for the host': {
      path: payment,
      routeState: { ...eitherWay, mode: 'LIVE_REQUEST' },
      componentData: toPay({}, { requiredAmount: 500, redirectionMetaData: 'request-1' }),
    },
    'Payment, promoted video': {
      path: payment,
      place: 'home',
      routeState: { mode: 'SPOT_PAYMENT' },
      componentData: toPay(promotion(199), {
        initialStep: 'AmountPayment',
        commonBodyData: { entity: 'SPOT', entityId: 'spot-1' },
        redirectionMetaData: 'spot-1',
      }),
    },
    'Payment, promoted live': {
      path: payment,
      routeState: { mode: 'LIVE_SPOT' },
      componentData: toPay(promotion(299), {
        initialStep: 'AmountPayment',
        commonBodyData: { entity: 'LIVE_SPOT', entityId: 'live-1' },
      }),
    },
    'Payment, subscription': {
      path: payment,
      place: 'home',
      routeState: { mode: 'ZUBI_BLUE' },
      componentData: toPay(
        { virtualAmount: 0, amount: 99 },
        { isSubscription: true, commonBodyData: { entity: 'ZUBI_PREMIUM', entityId: 'plan-1' } },
      ),
    },
  },
  Wallet: walletOpenings,
  Leaderboards: leaderboardOpenings,
  'Scheduled lives': scheduleOpenings,
  'Live explore': exploreOpenings,
  Games: gameOpenings,
  League: leagueOpenings,
  Items: itemOpenings,
  Levels: levelOpenings,
  'Live room sheets': sheetOpenings,
  Tutorials: tutorialOpenings,
  Premium: premiumOpenings,
  Spots: spotOpenings,
  Families: familyOpenings,
  Others: {
    'No such screen': { path: '/nowhere' },
  },
};

/** A ready opening by its name, or any path as the live room would open it. */
export function findOpening(nameOrPath: string): Opening {
  // Object.hasOwn keeps inherited names out: with a plain lookup a text such as 'toString' would
  // be found in the first group.
  const ready = Object.values(openings).find((group) => Object.hasOwn(group, nameOrPath));
  // 'Gift tray' gives its ready entry. A text that matches no name is taken as a path and becomes
  // { path } alone, so the live room defaults apply; nothing checks here that such a screen
  // exists, and no error is raised.
  return ready?.[nameOrPath] ?? { path: nameOrPath };
}

/** What the host says about a screen that it opens. */
export function screenRequest({ path, routeState, componentData = inLiveRoom }: Opening) {
  // The default fills in only when componentData is undefined. An opening that brings its own
  // replaces the live room's data entirely, which is why entries that need both spread inLiveRoom
  // themselves. A missing routeState is passed on as undefined.
  return { pathName: path, routeState, componentData };
}
