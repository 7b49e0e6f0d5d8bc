import { LivestreamService } from '../../app/LivestreamService';
import { LevelsWrapper } from '../../ui/shells/LevelsWrapper';
import { paymentPages } from '../../wallet/history/paymentPages';
import { SpotPayments } from './SpotPayments';

const payments = paymentPages(LivestreamService.fetchLiveSpotTransactionHistory);

/** What a creator has paid for the promotion of live streams. */
export const LiveSpotTransactionHistory = () => (
  <LevelsWrapper>
    <SpotPayments service={payments} />
  </LevelsWrapper>
);
