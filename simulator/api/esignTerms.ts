import type { EsignTerms } from '../../src/wallet/identityTypes';

/** What a creator signs. */
export const esignTerms: EsignTerms['contract'] = [
  {
    sectionId: 'payout',
    sectionTitle: 'Payout terms',
    data: [{ id: 'payout-1', type: 'paragraph', data: 'Earnings are paid out in rupees.' }],
  },
];
