/*
 * Checks which route of the real table findScreen picks for a path, and with which params. The
 * cases cover overlapping routes, nested paths, trailing slashes and paths that lead nowhere. No
 * screen file is imported, as load is never called.
 */
import { RoutesList } from '../router/paths';
import { findScreen } from './RouteScreens';

const { FULLSCREEN_WALLET_CHEERS, FULLSCREEN_LIVE_EXPLORER, ZUBI_PREMIUM } = RoutesList;

// A null route means that no screen may be found. The explorer rows show that a longer path fits
// only at a slash: /live-explorer/home/schedule-livestream/42 is found, /live-explorer/homepage
// isn't.
test.each<[path: string, route: string | null, params?: object]>([
  // Rows that overlap: the more special path stands first.
  [
    '/wallet/transaction-history/failedTransactions',
    '/wallet/transaction-history/failedTransactions',
  ],
  ['/schedule-livestream/add', '/schedule-livestream/add'],
  ['/schedule-livestream/7', '/schedule-livestream/:id', { id: '7' }],
  ['/liveleaderboard/faq', '/liveleaderboard/faq'],
  ['/creator/levels', '/creator/levels'],
  ['/creator/levels/2', '/creator/levels/:faqId?', { faqId: '2' }],
  ['/live-league/faq', '/live-league/faq'],
  ['/live-league/42', '/live-league/:tournamentId', { tournamentId: '42' }],
  ['/zubi-premium/transaction-history', '/zubi-premium/transaction-history'],
  [
    '/campaign-leaderboard/see-all',
    '/campaign-leaderboard/:campaignName',
    { campaignName: 'see-all' },
  ],

  // Nested screens reach the one that shows them.
  ['/wallet/payment', RoutesList.FULLSCREEN_WALLET, { subRoute: 'payment' }],
  ['/wallet/payment/blocked-payment', '/wallet/payment/blocked-payment'],
  ['/wallet/other', null],
  ['/wallet/cheers/recharge/payment', FULLSCREEN_WALLET_CHEERS, { selectedRechargeId: 'payment' }],
  ['/live-explorer/home/schedule-livestream/42', FULLSCREEN_LIVE_EXPLORER],
  ['/live-explorer/homepage', null],

  ['/zubi-premium/', ZUBI_PREMIUM],
  ['/virtual-gifting/recharge/', RoutesList.BOTTOMSHEET_RECHARGE_LIST],
  ['/user/challenges', null],
  ['/virtual-gifting', null],
  ['/store/50%', null],
  ['/schedule-livestream/50%', null],
])('%s leads to %s', (path, route, params = {}) => {
  // A malformed escape such as 50% must come out as no match here, not as a thrown error.
  const match = findScreen(path)?.match ?? null;
  expect(match?.pattern ?? null).toBe(route);
  // Only the params listed in a row are compared, so a row without any says nothing about them.
  expect(match?.params ?? {}).toMatchObject(params);
});
