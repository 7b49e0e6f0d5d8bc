import type { Gateway } from '../../recharge/paymentMethods';

/** They take the money on a web page, the others in an app store. The first one offered is marked. */
export const PAGE_GATEWAYS = ['RZPAY', 'RZPCT'] as const satisfies Gateway[];

export type PageGateway = (typeof PAGE_GATEWAYS)[number];
export type StoreGateway = Exclude<Gateway, PageGateway>;

export const isPage = (gateway?: string): gateway is PageGateway =>
  PAGE_GATEWAYS.some((page) => page === gateway);
