import type { GatewayCode } from '../../app/rechargeOption';
import type { UserStore } from '../../app/user/userStore';

const ON_A_PAGE: GatewayCode[] = ['RZPAY', 'RZPCT'];

/** The checkout pages learn from us who pays, and take no money from a stranger. */
export const canPayOnPage = ({
  userData,
  codePushData,
}: Pick<UserStore, 'userData' | 'codePushData'>): boolean =>
  Boolean(userData?.userId && userData.secret && userData.appVersion && codePushData?.label);

/** The ways to pay that get a row in the list. */
export const offeredRows = (paymentOptions: GatewayCode[], canPayOnPage: boolean) =>
  paymentOptions.filter((option) => canPayOnPage || !ON_A_PAGE.includes(option));

/** What is marked before the user has chosen. */
export const getDefaultPaymentOption = (rows: GatewayCode[]) =>
  ON_A_PAGE.find((option) => rows.includes(option)) ?? rows[0];
