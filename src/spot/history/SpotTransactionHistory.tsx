import { BlackPage } from '../../ui/shells/BlackPage';
import { paymentPages } from '../../wallet/history/paymentPages';
import { ZubiSpotService } from '../service';
import { SpotPayments } from './SpotPayments';

const payments = paymentPages(ZubiSpotService.fetchZubiSpotTransactionHistory);

/** What a creator has paid for the promotion of videos. */
export const SpotTransactionHistory = () => (
  <BlackPage underHomeBar>
    <SpotPayments service={payments} />
  </BlackPage>
);
