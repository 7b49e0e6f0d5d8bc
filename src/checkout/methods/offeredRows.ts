import type { UserStore } from '../../app/user/userStore';
import type { Gateway } from '../../recharge/paymentMethods';
import { isPage, PAGE_GATEWAYS } from '../gateways/pages';

/** The checkout pages learn from us who pays, and take no money from a stranger. */
export const canPayOnPage = ({
  userData,
  codePushData,
}: Pick<UserStore, 'userData' | 'codePushData'>): boolean =>
  Boolean(userData?.userId && userData.secret && userData.appVersion && codePushData?.label);

/** The ways to pay that get a row in the list. */
export const offeredRows = (paymentOptions: Gateway[], canPayOnPage: boolean) =>
  paymentOptions.filter((option) => canPayOnPage || !isPage(option));

/** What is marked before the user has chosen. */
export const getDefaultPaymentOption = (rows: Gateway[]) =>
  PAGE_GATEWAYS.find((option) => rows.includes(option)) ?? rows[0];
