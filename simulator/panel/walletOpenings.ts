/*
 * Ready starting points for the wallet, cash-out and payment screens, as plain data keyed by
 * title. Each entry goes through `fromProfile`, which lays the entry's own wishes over a common
 * base: the home place and the profile as referer. When one is opened, `prepare` posts its
 * `servers` to the simulator before the screen is requested, so the screen finds the state that
 * its title promises.
 */
import type { Opening, Openings } from './opening';

/** As the host opens it from the user's profile. */
const fromProfile = (path: string, more?: Partial<Opening>): Opening => ({
  path,
  place: 'home',
  componentData: { referer: 'profile' },
  ...more,
});

/**
 * Shared by several entries. Spreading is shallow, so an entry that adds an `identityDesk` of its
 * own after this one would lose `isVerified`.
 */
const verified = { identityDesk: { isVerified: true } };
const history = '/wallet/transaction-history';
/**
 * The relation follows as the last part of the path, and the entries repeat it in `routeState`;
 * keep the two the same.
 */
const pan = '/cashout/kyc-verification';
const panImage = 'https://pictures.zubi.example/pan.png';

/**
 * `more` is spread last and replaces whole top-level fields. The cooling period, for instance,
 * keeps place `home` and referer `profile`, and its `servers` hold both `identityDesk: {
 * isVerified: true }` and `cashDesk: { isCoolingDown: true }`; without `...verified` only the
 * second would be sent. An entry with a `phone` wish makes the panel restart the phone, since
 * `usePhone` doesn't apply such wishes to a running module.
 */
export const walletOpenings: Openings = {
  Wallet: fromProfile('/wallet'),
  'Wallet, verified': fromProfile('/wallet', { servers: verified }),
  'Wallet, minor': fromProfile('/wallet', { servers: { identityDesk: { isMinor: true } } }),
  'Wallet, nothing to redeem yet': fromProfile('/wallet', {
    servers: { walletPage: { canAddCoins: false, canRedeem: false } },
  }),
  'Wallet, part not redeemable': fromProfile('/wallet', {
    servers: { ...verified, walletPage: { nonRedeemable: 900 } },
  }),
  'Wallet, iPhone': fromProfile('/wallet', { phone: { platform: 'ios' } }),

  Redeem: fromProfile('/cashout/redeem', { servers: verified }),
  'Redeem, cooling period': fromProfile('/cashout/redeem', {
    servers: { ...verified, cashDesk: { isCoolingDown: true } },
  }),
  'Redeem, phone check wanted': fromProfile('/cashout/redeem', {
    servers: { ...verified, cashDesk: { asksForPhone: true } },
  }),
  'Redeem, no account': fromProfile('/cashout/redeem', {
    servers: verified,
    phone: { user: 'ravi' },
  }),
  'Add bank account': fromProfile('/cashout/add-bank-account'),
  'Invoice of a cash-out': fromProfile(`${history}/ZODA/invoice`, {
    routeState: { title: 'Summary', bankId: 'hdfc', amountToRedeem: 500 },
  }),
  'Invoice, past': fromProfile(`${history}/ZODA/invoice`, {
    routeState: { title: 'Invoice', invoiceId: 'cashout-1' },
  }),

  'Transaction history': fromProfile(history),
  'Transaction history, earned': fromProfile(`${history}/zoda`),
  'Pending and failed orders': fromProfile(`${history}/failedTransactions`),
  'Wallet questions': fromProfile('/wallet/faq'),
  'Saved payment methods': fromProfile('/manage-payments'),
  'Saved payment methods, none': fromProfile('/manage-payments', { phone: { user: 'ravi' } }),

  'Phone check': fromProfile('/cashout/verification', {
    routeState: { flowScreen: 'CASH_OUT' },
    servers: { cashDesk: { asksForPhone: true } },
  }),
  'Phone check, linked': fromProfile('/cashout/verification/SUCCESS', {
    routeState: { flowScreen: 'CASH_OUT' },
  }),
  'Phone check, failed': fromProfile('/cashout/verification/FAILURE'),
  'PAN form': fromProfile(`${pan}/SELF?skipFace=0`, { routeState: { relation: 'SELF' } }),
  'PAN form, guardian': fromProfile(`${pan}/GUARDIAN`, {
    routeState: { relation: 'GUARDIAN' },
    servers: { identityDesk: { isMinor: true } },
  }),
  Selfie: fromProfile('/cashout/face-verification/SELF', {
    routeState: { relation: 'SELF', panImage },
  }),
  'Selfie, another face': fromProfile('/cashout/face-verification/SELF', {
    routeState: { relation: 'SELF', panImage },
    servers: { identityDesk: { facesMatch: false } },
  }),
  'E-sign': fromProfile('/cashout/e-sign', {
    routeState: { signerName: 'Asha Rao', isAdult: true },
  }),
  'E-sign, guardian': fromProfile('/cashout/e-sign', {
    routeState: { signerName: 'Asha Rao', isAdult: false },
    servers: { identityDesk: { isMinor: true } },
  }),
  'E-sign page': fromProfile('/cashout/aadhaar-verification', {
    routeState: { requestId: 'esign-1', contractId: 'contract-1' },
  }),
};
